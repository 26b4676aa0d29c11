import {fetchHouseAds, randomWeightedChoice} from '@/adverts/state/houseAds'
import {downloadVideo, getVideoCache} from '@/adverts/state/videoCache'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {withSource} from '@/analytics/facade'
import {MixPanel} from '@/analytics/providers/MixPanel'
import type {EventProperties} from '@/analytics/recorder'
import {logger} from '@/core/log'
import type {Thunk} from '@/core/store/types'
import {wait} from '@/core/wait'
import {redirectToAdsModal} from '@/navigation/redirects/modals'
import {readAccount} from '@/profiles/state/account'
import type {ArticleItem} from './article'
import {subcategoryFromArticle} from './subcategory'

const log = logger('app:components:request-article')

/** Nobody waits longer than this to be shown an advert. */
const PATIENCE = 2000

/**
 * Asks the user to watch a video advert before their request, and tells whether it did. Only a video that is on the
 * device is offered; the others are fetched for the next time.
 */
export const offerAdvert =
  (article: ArticleItem, eventParams: EventProperties): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const refreshed = dispatch(fetchHouseAds()).catch((failure: unknown) => log('fetchHouseAds error: ', failure))
    await Promise.race([refreshed, wait(PATIENCE)])

    const adverts = readAccount(getState(), 'houseAds') ?? []
    const advert = randomWeightedChoice(adverts)
    const videoUrl = advert && getVideoCache(advert.video.url)
    if (!videoUrl) {
      for (const {video} of adverts) downloadVideo(video.url)
      MixPanel.trackWithProperties(ANALYTICS_EVENTS.ADVERT_UNAVAILABLE, withSource(eventParams))
      return false
    }
    redirectToAdsModal({
      videoUrl,
      action: advert.action,
      trackingTag: advert.tracking_tag,
      subcategory: subcategoryFromArticle(article),
      article,
    })
    MixPanel.trackWithProperties(ANALYTICS_EVENTS.PRESS_WATCH_ADVERT, {...eventParams, source: advert.tracking_tag})
    return true
  }
