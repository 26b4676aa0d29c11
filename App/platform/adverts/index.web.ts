/*
 * Answers for the adverts SDK in browsers: starting does nothing, no consent form is on offer, and
 * storing information is always refused.
 */
import type {AdvertConsent} from './types'

export const initialiseMobileAds = async () => {}

export const TEST_BANNER_UNIT = 'ca-app-pub-3940256099942544/6300978111'

/** The advertising network serves phones only. */
export const advertConsent: AdvertConsent = {
  requestInfoUpdate: async () => ({status: 'undetermined', isFormAvailable: false}),
  showForm: async () => ({status: 'undetermined'}),
  mayStoreInformation: async () => false,
}
