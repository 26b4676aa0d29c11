/*
 * Adds the payload types of the article list, filter and map actions to the store's Payloads
 * interface by declaration merging. It holds types only and leaves nothing at run time. A key that
 * is also declared elsewhere in Payloads must have the same type there, or compilation fails.
 */
import type {Pagination} from '@/core/store/pageOrder'
import type {ServerListing} from '@/listing/state/normaliseArticle'
import type {Coordinate} from '@/platform/map/types'
import type {BrowseFilter} from './filters'

interface Asked {
  sceneView: string
  further?: boolean
  terms?: string
  /** Tells the latest fetch of a list from earlier ones. */
  request?: number
}

/**
 * Results carry the query they answer, so whoever receives them can match view, terms and request
 * number without looking elsewhere.
 */
interface Arrived extends Asked {
  articles: readonly ServerListing[]
  pagination: Pagination
  /** A newer fetch has taken the place of this one. */
  isLate?: boolean
}

/**
 * Pick keeps a field optional if BrowseFilter has it so. Filter<'sortBy'>, for instance, holds
 * sortBy and the view it applies to.
 */
type Filter<Field extends keyof BrowseFilter> = Pick<BrowseFilter, Field> & {sceneView: string}

declare module '@/core/store/types' {
  interface Payloads {
    ARTICLES_FETCH_START: Asked & {page?: number; url?: string; isSearch?: boolean}
    ARTICLES_FETCH_FAIL: Asked & {reason: string}
    ARTICLES_FETCH_BY_LOCATION_SUCCESS: Arrived
    ARTICLES_SEARCH_RESULTS: Arrived
    ARTICLES_SEARCH_LOADING: {hasLoaded: boolean}
    ARTICLES_SET_SECTIONS_VIEW: {sceneView: string}

    ARTICLES_SORTING_FILTER: Filter<'sortBy'>
    ARTICLES_FILTER_LOCATION: Filter<'latitude' | 'longitude'>
    ARTICLES_FILTER_OPENED: {category: string}
    ARTICLE_DISTANCE_FILTER: {sceneView: string; distance?: string}
    ARTICLE_AVAILABILITY_FILTER_TOGGLE: Filter<'availability'>
    ARTICLE_WITH_COLLECTION_FILTER_TOGGLE: Filter<'withCollection'>

    ARTICLES_MAP_ACTIVE_LIST: readonly number[]
    ARTICLES_MAP_LOCATION_CHANGED: Coordinate
    ARTICLES_MAP_LOCK_REGION_CHANGED: boolean

    SET_AVAILABLE_COLLECTION_SLOTS: number
    DISPLAY_VOLUNTEER_ADVERTISEMENT: boolean
  }
}
