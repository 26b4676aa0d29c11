/*
 * Turns store actions about browsing, filtering and searching listings into events. Section views
 * and filter changes go to Google Analytics alone, while searches and manual refreshes go through
 * sendEvent to the other services too.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {sendEvent} from '../facade'
import {googleAnalyticsService} from '../providers/googleAnalyticsService'
import {TRACKING_KEYS} from '../vocabulary'
import type {Rows} from './row'

export const browsingEvents: Rows = {
  [ACTION_TYPES.ARTICLES_SET_SECTIONS_VIEW]: ({payload}) => googleAnalyticsService.logScreenView(payload?.sceneView),
  [ACTION_TYPES.ARTICLES_FILTER_OPENED]: ({payload}) =>
    googleAnalyticsService.logEvent('filter_opened', {category: payload?.category}),
  [ACTION_TYPES.ARTICLES_SORTING_FILTER]: ({payload}) => googleAnalyticsService.logEvent('items_sorting', payload),
  [ACTION_TYPES.ARTICLE_DISTANCE_FILTER]: ({payload}) => googleAnalyticsService.logEvent('items_distance', payload),
  // A fetch counts as a search only when isSearch is exactly true; other fetches send nothing.
  [ACTION_TYPES.ARTICLES_FETCH_START]: ({payload}) => {
    if (payload?.isSearch === true) sendEvent('ARTICLE_SEARCH_STARTED', {value: payload.terms})
  },
  // Google hears of this twice, as its own search event and through sendEvent. Missing articles
  // count as 0 results.
  [ACTION_TYPES.ARTICLES_SEARCH_RESULTS]: ({payload}) => {
    googleAnalyticsService.logSearch(payload?.terms)
    sendEvent('ARTICLE_SEARCH_COMPLETED', {value: payload?.terms, number: payload?.articles?.length ?? 0})
  },
  [ACTION_TYPES.ARTICLE_SEARCH_CLEARED]: () => sendEvent('ARTICLE_SEARCH_CLEARED'),
  // The payload is itself the key of what was refreshed, not an object.
  [ACTION_TYPES.REFRESHING_CONTENT]: ({payload}, {distinct_id}) => {
    if (payload === TRACKING_KEYS.ARTICLE_BROWSE) sendEvent('article-browse-manual-refresh', {distinct_id})
  },
}
