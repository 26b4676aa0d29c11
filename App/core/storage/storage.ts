/*
 * Names the keys and opens the synchronous store for them. The strings are what the device's data
 * is filed under, so changing one leaves a value saved under the old string unread.
 */
import {openKeyValueStore} from '@/platform/keyValueStore'

export const ACCESS_TOKEN_KEY = 'access.token'
export const REFRESH_TOKEN_KEY = 'refresh.token'
export const DEVELOPMENT_ENV_KEY = 'development.env'
export const VIDEO_CACHE_MAP = 'video.cache'
export const EVENTS_FILTER_ORDER_BY = 'events.filter.order'
export const EVENTS_FILTER_EVENT_TYPE = 'events.filter.type'
export const EVENTS_FILTER_INTERESTED = 'events.filter.interested'

export const STORAGE_KEYS = {
  ACCESS_TOKEN_KEY,
  REFRESH_TOKEN_KEY,
  DEVELOPMENT_ENV_KEY,
  VIDEO_CACHE_MAP,
  EVENTS_FILTER_ORDER_BY,
  EVENTS_FILTER_EVENT_TYPE,
  EVENTS_FILTER_INTERESTED,
} as const

/** The app's one synchronous store: tokens and small settings. */
export const storage = openKeyValueStore('tavo.settings')
