/*
 * Tells callers that no page can be shown inside the app, so `open` rejects.
 */
import type {InAppBrowser} from './types'

export const isAvailable: InAppBrowser['isAvailable'] = async () => false

export const open: InAppBrowser['open'] = async () => {
  throw new Error('Browsers open pages in a tab')
}

export const close: InAppBrowser['close'] = async () => undefined
