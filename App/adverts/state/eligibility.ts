import {useSelector} from '@/core/store/hooks'
import type {RootState} from '@/core/store/types'
import type {ArticleItem} from '@/listing/state/article'
import {isFree} from '@/listing/state/kinds'
import {subcategoryFromArticle} from '@/listing/state/subcategory'
import {isWeb} from '@/platform/checks'
import {readAccount} from '@/profiles/state/account'

const MILLISECONDS_IN_ONE_WEEK = 604_800_000
const FEWEST_OFFERED = 10
const FEWEST_RECEIVED = 4

/** New neighbours see no banners. An account of unknown age counts as an old one. */
const isOldEnough = (state: RootState) =>
  !(Date.now() - Date.parse(readAccount(state, 'createdAt') ?? '') < MILLISECONDS_IN_ONE_WEEK)

/** Whether banners of the advertising network may be shown. */
export const useBannerAdsEligibility = () => useSelector(isOldEnough) && !isWeb()

function isBusySharer(state: RootState) {
  const counts = readAccount(state, 'activity', 'articles')
  return (
    (counts?.pickups_offered_no_payment_type_90_days ?? 0) >= FEWEST_OFFERED &&
    (counts?.recent_received_pickups ?? 0) >= FEWEST_RECEIVED
  )
}

/** Whether the user may be asked to watch a video advert: only those who share a lot are. */
export const useAdsEligibility = () => useSelector(isBusySharer) && !isWeb()

/** Whether a video advert stands before the request for a listing. */
export const shouldShowAd = (article: ArticleItem, isEligible?: boolean) =>
  isEligible === true && isFree(subcategoryFromArticle(article))
