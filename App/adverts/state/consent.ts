import {useEffect, useState} from 'react'
import {sendEvent} from '@/analytics/facade'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {logger} from '@/core/log'
import {advertConsent, initialiseMobileAds} from '@/platform/adverts'
import {useBannerAdsEligibility} from './eligibility'

const log = logger('app:adverts:consent')

const RESULT = 'ADMOB_CONSENT_RESULT'

async function askForConsent() {
  const {status, isFormAvailable} = await advertConsent.requestInfoUpdate()
  const isAsked = isFormAvailable && (status === 'undetermined' || status === 'required')
  const answer = isAsked ? (await advertConsent.showForm()).status : status
  if (answer !== 'obtained') return answer === 'not-required'
  const canShowAds = await advertConsent.mayStoreInformation()
  if (isAsked) sendEvent(RESULT, {canShowAds})
  return canShowAds
}

/** Whether the advertising network may be asked for adverts. The user is asked first where the law says so. */
export const hasConsentForAdMobAds = () => askForConsent().catch(() => false)

/** The network hears nothing of the app before the user agrees, and nothing at all from a build without its units. */
async function startNetwork() {
  if (!(await hasConsentForAdMobAds())) return false
  try {
    await initialiseMobileAds()
    return true
  } catch (failure) {
    log('Error initialising ads', failure)
    return false
  }
}

/** Whether a place that is switched on and has a unit shows banners to this user. */
export function useBanners(isSwitchedOn: boolean, unitId: string) {
  const hasUnit = Boolean(EnvironmentConfig.ADVERT_UNITS && unitId)
  const isWanted = useBannerAdsEligibility() && isSwitchedOn && hasUnit
  const [hasConsent, setHasConsent] = useState(false)
  useEffect(() => {
    if (!isWanted) return
    let isCurrent = true
    startNetwork().then((answer) => isCurrent && setHasConsent(answer))
    return () => {
      isCurrent = false
    }
  }, [isWanted])
  return isWanted && hasConsent
}
