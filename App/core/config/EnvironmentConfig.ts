import {Platform} from 'react-native'
import settings from './environment.json'
import type {EnvironmentName} from './environments'

/** What `tools/lib/appSettings.ts` writes for the environment of a build. An absent value is not configured. */
export interface EnvironmentSettings {
  ENV: EnvironmentName
  API_URL: string
  STORAGE_PREFIX: string
  CLIENT_ID?: string
  CLIENT_SECRET?: string
  DIGEST_SIGNATURE_VERSION?: string
  DIGEST_SHARED_KEY?: string
  /** Ten characters that prove a link to a conversation's photo was made by the app. */
  PHOTO_LINK_SALT: string
  GOOGLE_MAPS_API_KEY?: string
  MIXPANEL_KEY?: string
  /** Tells whether the native projects carry the advertising service's set-up. */
  FACEBOOK_APP_ID?: string | number
  /** The advertising network's units, as "browse.ios=ca-app-pub-1/2&browse.android=…"; see `AdPlacement`. */
  ADVERT_UNITS?: string
  TRANSLATION_TEXT_URL?: string
  VOLUNTEER_HUB_APPLICATION_NAME: string
  VOLUNTEER_HUB_BASE_URL: string
  REMEMBER_COLLECTION_DURATION_MS?: number
  APPLE_APP_ID?: string
  ANDROID_APP_ID?: string
  /** Where the rating prompt leads when neither the prompt nor the store page can be opened. */
  RATING_FALLBACK_URL: string
  UPGRADE_LINK: string
  /** Where the pages with the guide's videos lie. */
  VIDEO_PAGES_URL: string
  /** Host names, without scheme or path. */
  PRODUCTION_WEB_HOST: string
  STAGING_WEB_HOST: string
  SHARE_LINK_HOST: string
  NEIGHBOUR_NETWORK_HOST: string
  HELP_SITE_DOMAIN: string
  /** Where people's pictures of the social network are asked for. */
  FACEBOOK_GRAPH_URL?: string
  GEOLOCATION_URL: string
  PLACES_URL: string
  /** Holds the placeholders {z}, {x} and {y}. */
  MAP_TILES_URL: string
  /** Switches of the web build, such as "usage_model=true&article_banner_spacing=5"; phones fetch theirs. */
  REMOTE_CONFIG?: string
}

const built = settings as EnvironmentSettings
const isWeb = Platform.OS === 'web'

// Browsers reach the service through the web host only, which spares them cross-origin requests.
const service = isWeb ? `${globalThis.location.origin}/xhr` : built.API_URL
/** A value such as "/places" is a path of the service. */
const absolute = (address: string) => (address.startsWith('/') ? service + address : address)

export const EnvironmentConfig: EnvironmentSettings & {__TEST__: boolean} = {
  ...built,
  API_URL: service,
  TRANSLATION_TEXT_URL: built.TRANSLATION_TEXT_URL && absolute(built.TRANSLATION_TEXT_URL),
  FACEBOOK_GRAPH_URL: built.FACEBOOK_GRAPH_URL && absolute(built.FACEBOOK_GRAPH_URL),
  GEOLOCATION_URL: absolute(built.GEOLOCATION_URL),
  PLACES_URL: absolute(built.PLACES_URL),
  MAP_TILES_URL: absolute(built.MAP_TILES_URL),
  VIDEO_PAGES_URL: absolute(built.VIDEO_PAGES_URL),
  __TEST__: process.env.NODE_ENV === 'test',
}
