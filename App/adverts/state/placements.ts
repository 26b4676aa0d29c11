import {Platform} from 'react-native'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {PRODUCTION} from '@/core/config/environments'
import {TEST_BANNER_UNIT} from '@/platform/adverts'

/** Where banners stand. Each place has a unit of its own for each kind of phone. */
export const AdPlacement = {
  BROWSE: 'browse',
  BROWSE_INLINE: 'browseInline',
  ARTICLE: 'article',
  CONVERSATIONS: 'conversations',
} as const
export type AdPlacement = (typeof AdPlacement)[keyof typeof AdPlacement]

/** Empty where a released app has none: neighbours must never see the network's test adverts. */
const unitOf = (placement: AdPlacement) => () => {
  const {ENV, ADVERT_UNITS} = EnvironmentConfig
  if (ENV !== PRODUCTION || Platform.OS === 'web') return TEST_BANNER_UNIT
  return new URLSearchParams(ADVERT_UNITS).get(`${placement}.${Platform.OS}`) ?? ''
}

export const getBrowseBannerAdUnitId = unitOf(AdPlacement.BROWSE)
export const getBrowseInlineBannerAdUnitId = unitOf(AdPlacement.BROWSE_INLINE)
export const getArticleBannerAdUnitId = unitOf(AdPlacement.ARTICLE)
export const getConversationsBannerAdUnitId = unitOf(AdPlacement.CONVERSATIONS)
