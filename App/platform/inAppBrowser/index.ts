import {
  dismissBrowser,
  openBrowserAsync,
  type WebBrowserOpenOptions,
  WebBrowserPresentationStyle,
} from 'expo-web-browser'
import {AppState} from 'react-native'
import type {InAppBrowser} from './types'

const config: WebBrowserOpenOptions = {
  dismissButtonStyle: 'done',
  readerMode: false,
  presentationStyle: WebBrowserPresentationStyle.FULL_SCREEN,
  enableBarCollapsing: true,
  showTitle: true,
  enableDefaultShareMenuItem: true,
  showInRecents: true,
  useProxyActivity: false,
}

/** Android shows the page in front of the app and does not say when it ends: the app then comes back to the front. */
const backInFront = () =>
  new Promise<void>((resolve) => {
    let left = AppState.currentState !== 'active'
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') left = true
      else if (left) {
        subscription.remove()
        resolve()
      }
    })
  })

export const isAvailable: InAppBrowser['isAvailable'] = async () => true

export const open: InAppBrowser['open'] = async (url) => {
  const {type} = await openBrowserAsync(url, config)
  if (type === 'locked') throw new Error('Another page is already shown')
  if (type === 'opened') await backInFront()
  return type === 'dismiss' ? 'dismiss' : 'cancel'
}

export const close: InAppBrowser['close'] = async () => {
  try {
    await dismissBrowser()
  } catch {
    // No page was shown.
  }
}
