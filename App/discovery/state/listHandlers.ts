import {fromJS, List} from 'immutable'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {placePage} from '@/core/store/pageOrder'
import type {Action, Handlers, Slice} from '@/core/store/types'
import {isMap, isSearch} from '@/listing/state/kinds'
import type {ServerListing} from '@/listing/state/normaliseArticle'
import {storeArticles} from '@/listing/state/storeArticles'
import {initialState, listPath} from './articlesState'

/** Not among the shared types: only this slice answers a fetch that failed. */
export const ARTICLES_FETCH_FAIL = 'ARTICLES_FETCH_FAIL'

const INITIAL_PAGE = 1
const NO_IDS = List<number>()

const idsOf = (listings: readonly ServerListing[]): number[] => listings.map(({id}) => id)

/** False for the reply to a fetch that a newer one has replaced. */
const isCurrent = (state: Slice, path: readonly string[], request?: number) =>
  request === undefined || state.getIn([...path, 'request']) === request

const emptied = (state: Slice, path: readonly string[]) => state.setIn(path, initialState.getIn(path))

/** Another section, filter or home asks for another list: what the old one held must not pass for the new one. */
function renewed(state: Slice, path: readonly string[], url?: string): Slice {
  if (path[0] !== 'browse' || state.getIn([...path, 'url']) === url) return state
  return path[1] === 'nearby' ? emptied(emptied(state, path), ['browse', 'further']) : emptied(state, path)
}

function started(
  state: Slice,
  {payload: {page = INITIAL_PAGE, request, url, ...query}}: Action<'ARTICLES_FETCH_START'>,
): Slice {
  const {sceneView, further, terms} = query
  const path = listPath(sceneView, further)
  if (!path) return state
  const list = page === INITIAL_PAGE ? renewed(state, path, url).mergeIn(path, {request, url}) : state
  return list.mergeIn(path, {
    // The search says for itself when it shows that it is loading.
    hasLoaded: isSearch(sceneView) && list.getIn([...path, 'hasLoaded']),
    isLoading: true,
    hasFailed: false,
    asked: fromJS({sceneView, further, terms, page}),
  })
}

function failed(state: Slice, {payload: {sceneView, further, request}}: Action<'ARTICLES_FETCH_FAIL'>): Slice {
  const path = listPath(sceneView, further)
  if (!path || !isCurrent(state, path, request)) return state
  return state.mergeIn(path, {hasLoaded: true, isLoading: false, hasFailed: true})
}

function mapResults(state: Slice, articles: readonly ServerListing[]): Slice {
  const order = List(idsOf(articles)).toOrderedSet().toList()
  return state
    .setIn(['map', 'order'], order)
    .setIn(['map', 'activeOrder'], order.take(1))
    .mergeIn(['map'], {hasLoaded: true, isLoading: false, regionChanged: false})
}

/** Writes a page into its list, and says whether another one may follow. */
function listPage(state: Slice, path: readonly string[], {articles, pagination}: Action['payload']): Slice {
  const stored = (state.getIn([...path, 'order']) as List<number> | undefined) ?? NO_IDS
  const base = pagination.page === INITIAL_PAGE ? NO_IDS : stored
  return state
    .setIn([...path, 'order'], placePage(base, idsOf(articles), pagination))
    .mergeIn(path, {hasMore: articles.length >= pagination.resultsPerPage, hasLoaded: true, isLoading: false})
}

function fetched(state: Slice, {payload}: Action<'ARTICLES_FETCH_BY_LOCATION_SUCCESS'>): Slice {
  if (!payload?.sceneView) return state
  const {sceneView, further = false, articles, request} = payload
  const stored = storeArticles(state, articles)
  const path = listPath(sceneView, further) ?? ['browse', 'nearby']
  if (!isCurrent(state, path, request)) return stored
  if (isMap(sceneView)) return mapResults(stored, articles)
  const placed = listPage(stored, path, payload)
  return further ? placed : placed.setIn(['browse', 'further', 'hasMore'], false)
}

function searched(state: Slice, {payload}: Action<'ARTICLES_SEARCH_RESULTS'>): Slice {
  const stored = storeArticles(state, payload.articles)
  if (!isCurrent(state, ['search'], payload.request)) return stored
  return listPage(stored, ['search'], payload).setIn(['search', 'terms'], payload.terms)
}

export const listHandlers: Handlers<Slice> = {
  [ACTION_TYPES.ARTICLES_FETCH_START]: started,
  [ARTICLES_FETCH_FAIL]: failed,
  [ACTION_TYPES.ARTICLES_FETCH_BY_LOCATION_SUCCESS]: fetched,
  [ACTION_TYPES.ARTICLES_SEARCH_RESULTS]: searched,
  [ACTION_TYPES.ARTICLES_SEARCH_LOADING]: (state, {payload}) => state.setIn(['search', 'hasLoaded'], payload.hasLoaded),
  [ACTION_TYPES.ARTICLES_SEARCH_CLEAR]: (state) => state.set('search', initialState.get('search')),
  [ACTION_TYPES.ARTICLES_MAP_ACTIVE_LIST]: (state, {payload}) => state.setIn(['map', 'activeOrder'], List(payload)),
  [ACTION_TYPES.ARTICLES_MAP_LOCATION_CHANGED]: (state) =>
    state.getIn(['map', 'lockRegionChange']) ? state : state.setIn(['map', 'regionChanged'], true),
  [ACTION_TYPES.ARTICLES_MAP_LOCK_REGION_CHANGED]: (state, {payload}) =>
    state.setIn(['map', 'lockRegionChange'], payload),
  [ACTION_TYPES.SET_AVAILABLE_COLLECTION_SLOTS]: (state, {payload}) => state.set('availableCollectionSlots', payload),
  [ACTION_TYPES.DISPLAY_VOLUNTEER_ADVERTISEMENT]: (state, {payload}) =>
    state.set('displayVolunteerAdvertisement', payload),
}
