/*
 * Forwards events, screens, searches and the user's id to Firebase Analytics, each through one
 * check that an app is configured.
 */
import {
  type Analytics,
  getAnalytics,
  logEvent,
  logScreenView,
  logSearch,
  setUserId,
} from '@react-native-firebase/analytics'
import {getApps} from '@react-native-firebase/app'
import type {FirebaseAnalyticsClient} from './types'

/**
 * The check runs on every call, so nothing is remembered from an earlier one. Without an app the
 * promise still completes, and callers need no check of their own.
 */
const whenConfigured = async (call: (analytics: Analytics) => void | Promise<void>) => {
  if (getApps().length > 0) await call(getAnalytics())
}

export const firebaseAnalytics: FirebaseAnalyticsClient = {
  logEvent: (name, parameters) => whenConfigured((analytics) => logEvent(analytics, name, parameters)),
  logScreenView: (parameters) => whenConfigured((analytics) => logScreenView(analytics, parameters)),
  logSearch: (parameters) => whenConfigured((analytics) => logSearch(analytics, parameters)),
  setUserId: (userId) => whenConfigured((analytics) => setUserId(analytics, userId)),
}
