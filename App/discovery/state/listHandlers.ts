/*
 * Follows a fetch through the slice, from its start to its page or its failure. listPath turns the
 * view into the place of its list, and the shared functions for paged lists do the bookkeeping
 * there with the request mark. Listings in a reply are stored even when it comes late; only the
 * list then stays as it is. The map replaces its order as a whole, and the search keeps its own
 * say over hasLoaded.
 */
import {List} from 'immutable'
import {PAGINATION} from '@/core/api/pagination'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {pageArrived, pageAsked, pageFailed} from '@/core/store/pagedList'
import type {Action, Handlers, Slice} from '@/core/store/types'
import {isMap, isSearch} from '@/listing/state/kinds'
import type {ServerListing} from '@/listing/state/normaliseArticle'
import {storeArticles} from '@/listing/state/storeArticles'
import {initialState, listPath} from './articlesState'

/** Not among the shared types: only this slice answers a fetch that failed. */
export const ARTICLES_FETCH_FAIL = 'ARTICLES_FETCH_FAIL'

const idsOf = (listings: readonly ServerListing[]): number[] => listings.map(({id}) => id)

/**
 * The path has to exist in the initial state as well, or the list would become undefined.
 */
const emptied = (state: Slice, path: readonly string[]) => state.setIn(path, initialState.getIn(path))

/** Another section, filter or home asks for another list: what the old one held must not pass for the new one. */
function renewed(state: Slice, path: readonly string[], url?: string): Slice {
  // The same URL means a reload of the same list, whose rows can stay while it runs. Map and
  // search are never emptied here.
  if (path[0] !== 'browse' || state.getIn([...path, 'url']) === url) return state
  // A new nearby list takes the further one with it, while a new further list leaves the nearby
  // one alone.
  return path[1] === 'nearby' ? emptied(emptied(state, path), ['browse', 'further']) : emptied(state, path)
}

function started(state: Slice, {payload}: Action<'ARTICLES_FETCH_START'>): Slice {
  const {page = PAGINATION.INITIAL_PAGE, request, url, sceneView, further, terms} = payload
  const path = listPath(sceneView, further)
  if (!path) return state
  // Comparing comes before writing: with the new URL already in place, no list would ever look
  // changed. Later pages neither compare nor store theirs, as only the first page identifies a
  // list.
  const list = page === PAGINATION.INITIAL_PAGE ? renewed(state, path, url).mergeIn(path, {url}) : state
  const asked = pageAsked(list, path, {sceneView, further, terms, page, request})
  // A move while the listings load leaves them behind as much as one afterwards.
  if (isMap(sceneView)) return asked.setIn(['map', 'regionChanged'], false)
  // The search says for itself when it shows that it is loading.
  return isSearch(sceneView) ? asked.setIn([...path, 'hasLoaded'], list.getIn([...path, 'hasLoaded'])) : asked
}

function failed(state: Slice, {payload}: Action<'ARTICLES_FETCH_FAIL'>): Slice {
  const {sceneView, further, request, reason} = payload
  const path = listPath(sceneView, further)
  return path ? pageFailed(state, path, request, reason) : state
}

function mapResults(state: Slice, articles: readonly ServerListing[]): Slice {
  // A reply of [5, 3, 5] gives the order [5, 3] and the active card [5]. An empty reply empties
  // both.
  const order = List(idsOf(articles)).toOrderedSet().toList()
  return state
    .setIn(['map', 'order'], order)
    .setIn(['map', 'activeOrder'], order.take(1))
    .mergeIn(['map'], {hasLoaded: true, isLoading: false})
}

function fetched(state: Slice, {payload}: Action<'ARTICLES_FETCH_BY_LOCATION_SUCCESS'>): Slice {
  const {sceneView, further, articles, pagination, request, isLate} = payload
  const stored = storeArticles(state, articles)
  const path = listPath(sceneView, further)
  // Without a list to fill, or with an overtaken request, the listings are still worth keeping but
  // no order changes.
  if (!path || isLate) return stored
  if (isMap(sceneView)) return mapResults(stored, articles)
  return pageArrived(stored, path, {ids: idsOf(articles), pagination, request})
}

function searched(state: Slice, {payload}: Action<'ARTICLES_SEARCH_RESULTS'>) {
  const {articles, pagination, request, terms, isLate} = payload
  const stored = storeArticles(state, articles)
  if (isLate) return stored
  // The terms are written only together with results that were accepted, so they belong to the
  // rows in the list.
  return pageArrived(stored, ['search'], {ids: idsOf(articles), pagination, request}).setIn(['search', 'terms'], terms)
}

export const listHandlers: Handlers<Slice> = {
  [ACTION_TYPES.ARTICLES_FETCH_START]: started,
  [ARTICLES_FETCH_FAIL]: failed,
  [ACTION_TYPES.ARTICLES_FETCH_BY_LOCATION_SUCCESS]: fetched,
  [ACTION_TYPES.ARTICLES_SEARCH_RESULTS]: searched,
  // This sets the flag that the start of a search deliberately leaves unchanged.
  [ACTION_TYPES.ARTICLES_SEARCH_LOADING]: (state, {payload}) => state.setIn(['search', 'hasLoaded'], payload.hasLoaded),
  // The initial search counts as loaded and has no more pages, so a cleared one does not look as
  // if it were loading.
  [ACTION_TYPES.ARTICLES_SEARCH_CLEAR]: (state) => state.set('search', initialState.get('search')),
  [ACTION_TYPES.ARTICLES_MAP_ACTIVE_LIST]: (state, {payload}) => state.setIn(['map', 'activeOrder'], List(payload)),
  // While the lock is on, a move does not count as one, and the state comes back unchanged.
  [ACTION_TYPES.ARTICLES_MAP_LOCATION_CHANGED]: (state) =>
    state.getIn(['map', 'lockRegionChange']) ? state : state.setIn(['map', 'regionChanged'], true),
  [ACTION_TYPES.ARTICLES_MAP_LOCK_REGION_CHANGED]: (state, {payload}) =>
    state.setIn(['map', 'lockRegionChange'], payload),
  [ACTION_TYPES.SET_AVAILABLE_COLLECTION_SLOTS]: (state, {payload}) => state.set('availableCollectionSlots', payload),
  [ACTION_TYPES.DISPLAY_VOLUNTEER_ADVERTISEMENT]: (state, {payload}) =>
    state.set('displayVolunteerAdvertisement', payload),
}
