import type {TextKey} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {BANNER_TYPES, type BannerState, type BannerType} from '@/core/store/preferences'
import type {Thunk} from '@/core/store/types'
import type {ColorName} from './theme/metrics'
import {type BOTTOM, TOP} from './theme/names'

export const NO_DELAY = 0
export const SHOW_DELAY = 1000
export const HIDE_DELAY = 3000
/** Out of sight, from beyond the header or the tab bar. */
export const SLIDE_DISTANCE = 200

export const log = logger('app:components:generic-banner')

/** Clears the banner's record, so that the next one can show. */
export const hideBanner = (): Thunk<Promise<boolean>> => {
  log('Hiding banner')
  return async (dispatch) => {
    dispatch({type: ACTION_TYPES.BANNER_HIDE})
    return true
  }
}

export interface BannerParameters {
  /** The key of its text. */
  title?: TextKey
  values?: Record<string, unknown>
  placement?: typeof TOP | typeof BOTTOM
  /** At the very top of the screen, instead of under the header. */
  noHeader?: boolean
  /** At the very bottom of the screen, instead of above the tab bar. */
  noBottomTabs?: boolean
  /** Waits before it slides in, for what closes at the same moment. */
  delay?: boolean
  backgroundColour?: ColorName
}

type Meta = BannerState['meta']

const parameters: Record<BannerType, (meta: Meta) => BannerParameters> = {
  [BANNER_TYPES.VERIFICATION_SMS]: ({phone}) => ({
    title: 'components.banner.verificationSms.title',
    values: {phone},
    placement: TOP,
    noHeader: true,
  }),
  [BANNER_TYPES.PROFILE_UPDATE]: () => ({title: 'components.banner.profile.title', delay: true}),
  [BANNER_TYPES.ACCOUNT_UPDATE]: () => ({title: 'components.banner.accountUpdate.title', delay: true}),
  [BANNER_TYPES.ARTICLE_UPDATE]: () => ({title: 'components.banner.articleUpdate.title', noBottomTabs: true}),
  [BANNER_TYPES.ARTICLE_INACTIVE]: () => ({title: 'components.banner.articleInactive.title', noBottomTabs: true}),
  [BANNER_TYPES.ARTICLES_MAP_NO_RESULTS]: () => ({title: 'components.banner.articlesMapNoResults.title'}),
  // Ratings are kept out of ten and shown as five stars.
  [BANNER_TYPES.RATING]: ({rating = 0}) => ({
    title: 'components.banner.rating.title',
    values: {rating: rating / 2},
    noBottomTabs: true,
  }),
  [BANNER_TYPES.STORY_COMMENT_COPIED]: () => ({title: 'components.banner.story.commentCopied'}),
  [BANNER_TYPES.OFFLINE]: () => ({
    title: 'components.banner.offline.title',
    placement: TOP,
    backgroundColour: 'errorRed',
  }),
}

export const bannerParameters = ({type, meta}: BannerState): BannerParameters =>
  type && type in parameters ? parameters[type](meta) : {}
