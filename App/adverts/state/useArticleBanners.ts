import {areArticleBannersEnabled} from '@/core/config/featureFlags'
import {useBanners} from './consent'
import {useManualIosFBTrackingSetup} from './tracking'

/** Whether banner adverts stand between the listings. */
export function useArticleBanners() {
  const hasBanners = useBanners(areArticleBannersEnabled())
  useManualIosFBTrackingSetup(hasBanners)
  return hasBanners
}
