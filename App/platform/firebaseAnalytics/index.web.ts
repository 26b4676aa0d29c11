import type {FirebaseAnalyticsClient} from './types'

const nothing = async () => {}

/** App analytics belongs to the phone apps. */
export const firebaseAnalytics: FirebaseAnalyticsClient = {
  logEvent: nothing,
  logScreenView: nothing,
  logSearch: nothing,
  setUserId: nothing,
}
