/*
 * Gives browsers the same messaging interface without any effect: promises resolve to undefined
 * and no listener is ever called.
 */
import type {AirshipClient} from './types'

const nothing = async () => undefined

/** The service has no browser half. */
export const airship: AirshipClient = {
  enableFeatures: nothing,
  identify: nothing,
  reset: nothing,
  addCustomEvent: nothing,
  associateIdentifier: nothing,
  getChannelId: nothing,
  enableNotifications: nothing,
  listen() {},
}
