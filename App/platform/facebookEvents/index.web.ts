import type {FacebookEvents} from './types'

/** The logger belongs to the phone apps. */
export const facebookEvents: FacebookEvents = {
  async logEvent() {},
  async allowAdvertiserTracking() {},
}
