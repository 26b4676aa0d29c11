import {WebView} from 'react-native-webview'
import type {WebPageProps} from './types'

/** Shows an outside page inside the app. */
export const WebPage = ({url, title, onLoad}: WebPageProps) => (
  <WebView source={{uri: url}} accessibilityLabel={title} onLoadEnd={onLoad} allowsFullscreenVideo />
)
