import {useEffect, useState} from 'react'
import {sendEvent} from '@/analytics/facade'
import {advertConsent} from '@/platform/adverts'
import {useBannerAdsEligibility} from './eligibility'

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

/** Whether a place that is switched on shows banners to this user. */
export function useBanners(isSwitchedOn: boolean) {
  const isWanted = useBannerAdsEligibility() && isSwitchedOn
  const [hasConsent, setHasConsent] = useState(false)
  useEffect(() => {
    if (!isWanted) return
    let isCurrent = true
    hasConsentForAdMobAds().then((answer) => isCurrent && setHasConsent(answer))
    return () => {
      isCurrent = false
    }
  }, [isWanted])
  return isWanted && hasConsent
}
