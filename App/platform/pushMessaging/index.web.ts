/*
 * Answers each call with a fixed result, so callers need no check for the platform.
 */
import type {PushMessaging} from './types'

const refused = async () => ({hasPermission: false, userDenied: false})
const nothing = async () => {}
/**
 * Drops the listener, but still returns a function to call when listening ends.
 */
const silent = () => () => {}

/** The web app gets no pushes. */
export const pushMessaging: PushMessaging = {
  getPermission: refused,
  requestPermission: refused,
  getTokens: async () => ({token: null, FCMToken: null}),
  onTokenRefresh: silent,
  getInitialNotification: async () => undefined,
  onMessage: silent,
  onNotificationOpened: silent,
  createChannels: nothing,
  createCategories: nothing,
  setBadgeCount: nothing,
}
