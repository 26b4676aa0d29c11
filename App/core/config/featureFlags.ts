import {remoteConfigClient} from '@/platform/remoteConfigClient'
import {apiAuthenticatedFetch} from '../api/apiAuthenticatedFetch'
import {apiRequest} from '../api/apiRequest'

// Each getter reads the value of now, so that one fetched later counts from the next call.

export const isUsageModelApplied = () => remoteConfigClient.getBoolean('usage_model')

export const isDefaultNonFoodSection = () => remoteConfigClient.getString('browse_default_section') === 'non-food'

/** The browse view to open when none is given. */
export const browseDefaultSection = () => (isDefaultNonFoodSection() ? 'browse-free-product' : 'browse-free-food')

export const areArticleBannersEnabled = () => remoteConfigClient.getBoolean('article_banner_ads')

/** Listings between two banner adverts; 0 when not known. */
export const articleBannerSpacing = () => remoteConfigClient.getNumber('article_banner_spacing')

export const showInlineAdaptiveBanners = () => remoteConfigClient.getBoolean('show_inline_adaptive_banners')

export const isConversationsBannerEnabled = () => remoteConfigClient.getBoolean('conversations_banner_ad')

export const showExpiringSoonLabels = () => remoteConfigClient.getBoolean('show_expiring_soon_labels')

export const showEventsFeature = () => remoteConfigClient.getString('show_events') === 'show-events-feature'

export const queryKeys = {ENABLED: 'enabled'} as const

/** For the query cache: the names of the features that the service has switched on. */
export const enabledBackendFeatureFlagsQuery = async (): Promise<string[]> => {
  const response = await apiAuthenticatedFetch(apiRequest('GET', '/api/v2/features/enabled'))
  return response.json()
}
