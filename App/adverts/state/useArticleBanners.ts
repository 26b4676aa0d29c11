/*
 * Picks the unit for the inline or the plain banner and lets useBanners decide whether it shows.
 */
import {areArticleBannersEnabled, showInlineAdaptiveBanners} from '@/core/config/featureFlags'
import {useBanners} from './consent'
import {getBrowseBannerAdUnitId, getBrowseInlineBannerAdUnitId} from './placements'
import {useManualIosFBTrackingSetup} from './tracking'

/** Whether banner adverts stand between the listings. */
export function useArticleBanners() {
  const unitId = showInlineAdaptiveBanners() ? getBrowseInlineBannerAdUnitId() : getBrowseBannerAdUnitId()
  const hasBanners = useBanners(areArticleBannersEnabled(), unitId)
  // Tracking permission waits for this answer, so it is not asked for before consent to adverts is
  // settled.
  useManualIosFBTrackingSetup(hasBanners)
  return hasBanners
}
