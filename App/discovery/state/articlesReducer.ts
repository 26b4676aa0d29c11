/*
 * Combines the handler tables for listings, lists and filters into one reducer over an immutable
 * slice. Listings sit under items, keyed by id as text, while the lists hold only ids. Handlers
 * that receive whole listings pass them to storeArticles, and then change the order of a list
 * where one is concerned. As the tables are spread into one object, a handler in a later table
 * replaces an earlier one for the same action type; the two do not both run.
 */
import {List} from 'immutable'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer} from '@/core/store/createReducer'
import {NOT_FOUND} from '@/core/store/loadStatus'
import {isCurrent, pageArrived, pagedListHandlers} from '@/core/store/pagedList'
import {placePage} from '@/core/store/pageOrder'
import {mergeReply} from '@/core/store/records'
import type {Action, Handlers, Slice} from '@/core/store/types'
import {storeArticles} from '@/listing/state/storeArticles'
import {initialState} from './articlesState'
import {filterHandlers} from './filterHandlers'
import {listHandlers} from './listHandlers'

// biome-ignore lint/suspicious/noExplicitAny: listings as the service sends them.
type ServerListing = any

/**
 * Map keys are compared with their type, so 12 and '12' would be two entries. Turning each id into
 * text here keeps them one.
 */
const itemPath = (id: unknown) => ['items', String(id)]

/** Changes a listing that the app holds; an unknown one stays unknown. */
const changeItem = (state: Slice, id: unknown, path: string[], change: (value: unknown) => unknown) =>
  state.hasIn(itemPath(id)) ? state.updateIn([...itemPath(id), ...path], change) : state

function createdByUser(state: Slice, {payload}: Action<'ARTICLE_CREATE_SUCCESS' | 'ARTICLE_DUPLICATE_SUCCESS'>): Slice {
  const order = state.getIn(['user', 'order']) as List<number>
  // The ordered set keeps the first place of an id. With [4, 9] stored, a created 9 gives [9, 4,
  // 9] and then [9, 4].
  const newestFirst = List([payload.id]).concat(order).toOrderedSet().toList()
  return storeArticles(state, [payload]).setIn(['user', 'order'], newestFirst)
}

/**
 * A page of the user's own listings. Where a filter stays, coming back loads its pages again one by one, and the rest
 * of the list waits for its turn.
 */
function ownPage(state: Slice, {payload, pagination, request}: Action<'OWN_ARTICLES_FETCH_SUCCESS'>): Slice {
  const {articles, sceneView} = payload
  const stored = storeArticles(state, articles)
  // A reply that isCurrent turns down still refreshes the listings themselves, but it must not
  // touch the order of the list.
  if (!isCurrent(stored, ['user'], request)) return stored
  // Read from the state before this reply. The view is overwritten a few lines below, and after
  // that the comparison would always hold.
  const keepsLater = state.getIn(['user', 'sceneView']) === sceneView
  const ids = articles.map(({id}: ServerListing) => id)
  const list = pageArrived(stored, ['user'], {ids, pagination, request, keepsLater}).setIn(
    ['user', 'sceneView'],
    sceneView,
  )
  if (ids.length >= pagination.resultsPerPage) return list
  // Nothing follows a page that is not full, whatever stood there before.
  const end = (pagination.page - 1) * pagination.resultsPerPage + ids.length
  // Page 3 with 20 to a page and 7 ids ends at 2 * 20 + 7 = 47, so whatever stood from the 48th
  // place on goes. An empty page 3 cuts at 40.
  return list
    .updateIn(['user', 'order'], (order) => (order as List<number>).take(end))
    .mergeIn(['user'], {hasMore: false, page: pagination.page})
}

/** The reply calls the pictures of a saved listing its photos. */
const saved = (state: Slice, {payload}: Action<'ARTICLE_EDIT_SUCCESS' | 'ARTICLE_RELIST_SUCCESS'>) =>
  storeArticles(state, [payload.photos ? {...payload, images: payload.photos} : payload])

/** Listings asked for by id. One that the service left out is not there any more. */
function byId(state: Slice, {payload, articleIds = []}: Action<'ARTICLES_FETCH_BY_ID_SUCCESS'>): Slice {
  // Both sides are compared as text, so an id asked for as '12' finds a listing whose id is 12.
  const found = new Set(payload.map(({id}: ServerListing) => String(id)))
  const missing = articleIds.filter((id: unknown) => !found.has(String(id)))
  // Each marker is keyed by text like the stored listings but keeps the id in the form it was
  // asked for. Without articleIds there are no markers.
  const markers = Object.fromEntries(missing.map((id: unknown) => [String(id), {id, loadStatus: NOT_FOUND}]))
  const stored = storeArticles(state, payload)
  return stored.set('items', mergeReply(stored.get('items'), markers))
}

const itemHandlers: Handlers<Slice> = {
  ...pagedListHandlers('articles'),
  OWN_ARTICLES_FETCH_SUCCESS: ownPage,
  [ACTION_TYPES.ARTICLE_CREATE_SUCCESS]: createdByUser,
  [ACTION_TYPES.ARTICLE_DUPLICATE_SUCCESS]: createdByUser,
  [ACTION_TYPES.ARTICLE_EDIT_SUCCESS]: saved,
  [ACTION_TYPES.ARTICLE_RELIST_SUCCESS]: saved,
  [ACTION_TYPES.ARTICLE_FIELD_UPDATE_SUCCESS]: (state, {payload}) => storeArticles(state, [payload]),
  [ACTION_TYPES.ARTICLE_TOGGLE_LIKE_SUCCESS]: (state, {payload: {articleId, data}}) =>
    state
      .setIn([...itemPath(articleId), 'reactions', 'byUser'], data.by_user)
      .setIn([...itemPath(articleId), 'reactions', 'likes'], data.likes),
  [ACTION_TYPES.CONVERSATION_CREATE_SUCCESS]: (state, {payload}) =>
    changeItem(state, payload.article_id, ['conversations', 'requestId'], () => Number(payload.conversation_id)),
  [ACTION_TYPES.CONVERSATIONS_FETCH_SUCCESS]: (state, {payload}) =>
    storeArticles(
      state,
      payload.map(({article}: ServerListing) => article),
    ),
  [ACTION_TYPES.CONVERSATION_FETCH_SUCCESS]: (state, {payload}) => storeArticles(state, [payload.article]),
  [ACTION_TYPES.CONVERSATION_FILTER_ARTICLES]: (state, {payload}) => storeArticles(state, payload),
  // A listing without pickups starts from an empty list. A user who is already in it gets the same
  // list back, so a repeated event adds nobody twice.
  [ACTION_TYPES.PICKUP_CREATED]: (state, {payload: {articleId, userId}}) =>
    changeItem(state, articleId, ['pickups', 'users'], (users = List()) =>
      (users as List<number>).includes(userId) ? users : (users as List<number>).push(userId),
    ),
  // The whole path is checked first, because a listing without pickups would hand undefined to the
  // filter below.
  [ACTION_TYPES.PICKUP_DELETED]: (state, {payload: {articleId, userId}}) =>
    state.hasIn([...itemPath(articleId), 'pickups', 'users'])
      ? changeItem(state, articleId, ['pickups', 'users'], (users) =>
          (users as List<number>).filter((id) => id !== userId),
        )
      : state,
  [ACTION_TYPES.ARTICLES_FETCH_BY_ID_SUCCESS]: byId,
  [ACTION_TYPES.USER_ARTICLES_FETCH_SUCCESS]: (state, {payload}) => storeArticles(state, payload.articles),
}

export const articlesReducer = createReducer<Slice>(initialState, {
  ...itemHandlers,
  ...listHandlers,
  ...filterHandlers,
  [ACTION_TYPES.COMMUNITY_IMPACT_ARTICLES_FETCH_SUCCESS]: (state, {payload: {articles, pagination}}) => {
    // Page 1 starts from an empty list, so a reload replaces the old order. Later pages build on
    // what is there, which is undefined until something has been loaded.
    const base =
      pagination.page === 1 ? List<number>() : ((state.get('community') as List<number> | undefined) ?? List<number>())
    const ids = articles.map(({id}: ServerListing) => id)
    return storeArticles(state, articles).set('community', placePage(base, ids, pagination))
  },
  [ACTION_TYPES.SHOW_EXPIRING_SOON_INFO]: (state, {payload}) =>
    state.set('showExpiringSoonInformationOverlay', payload.visible),
  [ACTION_TYPES.SHOW_LUCKY_DIP_INFO]: (state, {payload}) =>
    state.set('showLuckyDipInformationOverlay', payload.visible),
})
