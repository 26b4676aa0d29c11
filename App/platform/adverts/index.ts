/*
 * Starts the mobile adverts SDK and wraps its consent calls, so that callers see the app's own
 * status names and not those of the library.
 */
import mobileAds, {AdsConsent, type AdsConsentStatus, TestIds} from 'react-native-google-mobile-ads'
import type {AdvertConsent, ConsentStatus} from './types'

export const initialiseMobileAds = async (): Promise<void> => {
  await mobileAds().initialize()
}

/** Shows sample adverts, which earn nothing. */
export const TEST_BANNER_UNIT = TestIds.BANNER

/**
 * Keyed by every status the SDK's type knows: one added there fails the type check here, where a
 * looser map would hand out undefined.
 */
const statuses: Record<`${AdsConsentStatus}`, ConsentStatus> = {
  UNKNOWN: 'undetermined',
  REQUIRED: 'required',
  NOT_REQUIRED: 'not-required',
  OBTAINED: 'obtained',
}

export const advertConsent: AdvertConsent = {
  async requestInfoUpdate() {
    const {status, isConsentFormAvailable} = await AdsConsent.requestInfoUpdate()
    return {status: statuses[status], isFormAvailable: isConsentFormAvailable}
  },
  async showForm() {
    const {status} = await AdsConsent.showForm()
    return {status: statuses[status]}
  },
  mayStoreInformation: async () => (await AdsConsent.getUserChoices()).storeAndAccessInformationOnDevice,
}
