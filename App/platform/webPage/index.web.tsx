import type {WebPageProps} from './types'

/** Shows an outside page inside the app. */
export const WebPage = ({url, title, onLoad}: WebPageProps) => (
  <iframe
    src={url}
    title={title}
    onLoad={onLoad}
    allow="fullscreen"
    style={{width: '100%', height: '100%', border: 0, background: 'white'}}
  />
)
