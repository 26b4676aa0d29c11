import type {CSSProperties, SyntheticEvent} from 'react'
import {loadOnceOnline} from './loadOnceOnline'
import {isScrolling} from './scrolling'
import type {PhotoProps} from './types'

const FILL: CSSProperties = {position: 'absolute', inset: 0, width: '100%', height: '100%'}
const PICTURE: CSSProperties = {...FILL, objectFit: 'cover', transition: 'opacity 150ms'}

const backgrounds = new Map<number, CSSProperties>()

function background(picture: number): CSSProperties {
  const known = backgrounds.get(picture)
  if (known) return known
  const style = {...FILL, background: `url("${(picture as unknown as {uri: string}).uri}") center / cover`}
  backgrounds.set(picture, style)
  return style
}

/**
 * Only a photo that has yet to arrive fades in: one that the browser holds is there at once. During a scroll nobody
 * sees them fade, and dozens at a time would slow it.
 */
const hideUntilLoaded = (picture: HTMLImageElement | null) => {
  if (picture && !picture.complete && !isScrolling()) picture.style.opacity = '0'
}
const show = ({currentTarget}: SyntheticEvent<HTMLImageElement>) => {
  currentTarget.style.opacity = '1'
}

/** A photo from the service that fills its parent. In a recycled row it never shows the photo of the row before. */
export const Photo = ({uri, preview, placeholder, onError}: PhotoProps) => (
  <div style={placeholder ? background(placeholder) : FILL}>
    {preview ? <div style={{...FILL, background: `url("${preview}") center / cover`}} /> : null}
    {uri ? (
      <img
        key={uri}
        ref={hideUntilLoaded}
        src={uri}
        alt=""
        draggable={false}
        onLoad={show}
        onError={({currentTarget}) => {
          loadOnceOnline(currentTarget)
          onError?.()
        }}
        style={PICTURE}
      />
    ) : null}
  </div>
)
