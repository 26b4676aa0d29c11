/*
 * Gathers people from listings, conversations, searches and lists into one set of records. Those
 * replies go through storePeople, which merges each person into items and notes when they arrived;
 * nearby pages also keep their order as ids, apart from the records. Ratings and impacts are
 * written straight into one person, even one who is not loaded yet. State is Immutable, so
 * handlers return a new slice or the one they were given.
 */
import {fromJS, is, List} from 'immutable'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer} from '@/core/store/createReducer'
import {pageArrived, pagedListHandlers} from '@/core/store/pagedList'
import {placePage} from '@/core/store/pageOrder'
import {mergeReply, toSlice} from '@/core/store/records'
import type {Action, Slice} from '@/core/store/types'
import {articleListPath, normaliseCommunityImpact, normaliseUser, normaliseUserImpact} from './users'

type Person = {id: number} & Record<string, unknown>

const initialState = toSlice({
  items: {},
  arrivedAt: {},
  nearby: {parameters: {current: {}}, order: [], hasMore: true, total: 0},
})

/** Full records: each person counts as loaded from now on. */
function storePeople(state: Slice, people: readonly (Person | null | undefined)[]): Slice {
  // Lists may have gaps, such as a listing without a user; these go before anything reads an id.
  const known = people.filter((person): person is Person => Boolean(person))
  // Somebody who occurs twice in a reply, as in two conversations, is stored once: the later entry
  // replaces the earlier one before the merge.
  const items = Object.fromEntries(known.map((one) => [String(one.id), {...normaliseUser(one), loadStatus: 'LOADED'}]))
  const now = Date.now()
  return state
    .set('items', mergeReply(state.get('items'), items))
    .mergeIn(['arrivedAt'], Object.fromEntries(known.map(({id}) => [String(id), now])))
}

const idsOf = (records: readonly {id?: unknown}[]) => records.map(({id}) => id as number)

/**
 * Adds a page of people nearby. A page of the same search is placed into the order so far, while
 * one of a changed search starts from an empty list, so that their ids do not mix. If the range
 * goes from '5' to '10', the first page that follows starts anew; previous then holds '10' as
 * well, and the second page joins the first.
 */
function nearbyPage(state: Slice, {payload, pagination}: Action<'USERS_NEAR_ME_FETCH_SUCCESS'>): Slice {
  const current = state.getIn(['nearby', 'parameters', 'current'])
  // Compares by value, as equal maps need not be the same object. Before the first page there is
  // no previous search, so this is false.
  const isSameSearch = is(current, state.getIn(['nearby', 'parameters', 'previous']))
  const order = isSameSearch ? (state.getIn(['nearby', 'order']) as List<number>) : List<number>()
  // A full page suggests another one: with 20 results per page, 20 people set hasMore to true and
  // 19 set it to false.
  return storePeople(state, payload)
    .setIn(['nearby', 'order'], placePage(order, idsOf(payload), pagination))
    .setIn(['nearby', 'hasMore'], payload.length >= pagination.resultsPerPage)
    .setIn(['nearby', 'total'], Number.parseInt(pagination.total, 10))
    .setIn(['nearby', 'parameters', 'previous'], current)
}

function listingsPage(state: Slice, {payload, pagination, request}: Action<'USER_ARTICLES_FETCH_SUCCESS'>): Slice {
  const {articles, userId, sceneView} = payload
  const path = articleListPath(userId)
  const list = pageArrived(state, path, {ids: idsOf(articles), pagination, request})
  // If pageArrived hands back the very same state, the page was not taken in, and the filter must
  // go on naming the one that the stored ids answer.
  return list === state ? state : list.setIn([...path, 'sceneView'], sceneView)
}

function ownRecord(state: Slice, {payload}: Action<'ACCOUNT_UPDATE'>): Slice {
  // The account spells the name first_name, inside name. If the user has no record yet, setIn
  // creates one, without a loadStatus.
  const named = state.setIn(['items', String(payload.id), 'firstName'], payload.name?.first_name)
  const home = payload.notifications?.home
  if (!home) return named
  // The nearby search starts from home. Once home has moved, current differs from previous, and
  // nearbyPage begins a new order.
  const position = {latitude: home.latitude, longitude: home.longitude}
  return mergeReply(named, {nearby: {parameters: {current: position}}})
}

function savedProfile(state: Slice, {payload}: Action<'USER_UPDATE'>): Slice {
  const path = ['items', String(payload.id)]
  const saved = fromJS(normaliseUser({...payload, loadStatus: 'LOADED'})) as Slice
  // The merge is shallow on purpose of the lists: entries are replaced whole, so a like that was
  // removed disappears, while fields that were not sent, such as the rating, stay.
  return state.updateIn(path, (stored) => (stored ? (stored as Slice).merge(saved) : saved))
}

/**
 * Replaces the whole summary instead of merging it, so no by_user of the former rating outlives a
 * deletion whose reply lacks it. An action without a userId changes nothing.
 */
export function ratingHandler(
  state: Slice,
  {userId, payload}: Action<'USER_RATING_SUCCESS' | 'USER_RATING_DELETED'>,
): Slice {
  return userId === undefined ? state : state.setIn(['items', String(userId), 'rating'], fromJS(payload))
}

export const usersReducer = createReducer<Slice>(initialState, {
  ...pagedListHandlers('users'),
  [ACTION_TYPES.ACCOUNT_UPDATE]: ownRecord,
  [ACTION_TYPES.USER_UPDATE]: savedProfile,
  // A reply without articles stores nobody.
  [ACTION_TYPES.ARTICLES_FETCH_BY_LOCATION_SUCCESS]: (state, {payload}) =>
    storePeople(
      state,
      (payload?.articles ?? []).map(({user}: {user?: Person}) => user),
    ),
  // Flattens the participants of all threads into one list; a thread without any adds nothing.
  [ACTION_TYPES.CONVERSATIONS_FETCH_SUCCESS]: (state, {payload}) =>
    storePeople(
      state,
      payload.flatMap(({participants}: {participants?: Person[]}) => participants ?? []),
    ),
  // A thread opened by its address names everybody in it, too.
  [ACTION_TYPES.CONVERSATION_FETCH_SUCCESS]: (state, {payload}) => storePeople(state, payload.participants ?? []),
  [ACTION_TYPES.CONVERSATION_FILTER_USERS]: (state, {payload}) => storePeople(state, payload),
  [ACTION_TYPES.USERS_LIST_FETCH_SUCCESS]: (state, {payload}) => storePeople(state, payload),
  [ACTION_TYPES.USERS_NEAR_ME_FETCH_SUCCESS]: nearbyPage,
  // Changes only the current search. The previous one keeps the old range, and by that nearbyPage
  // knows that the next page must not join the old order.
  [ACTION_TYPES.USERS_NEAR_ME_UPDATE_DISTANCE]: (state, {payload}) =>
    state.setIn(['nearby', 'parameters', 'current', 'range'], payload),
  [ACTION_TYPES.USER_RATING_SUCCESS]: ratingHandler,
  [ACTION_TYPES.USER_RATING_DELETED]: ratingHandler,
  [ACTION_TYPES.USER_ARTICLES_FETCH_SUCCESS]: listingsPage,
  // Takes the place of an earlier impact. The loadStatus set here is that of the impact, so the
  // person does not count as loaded through it.
  [ACTION_TYPES.USER_IMPACT_FETCH_SUCCESS]: (state, {userId, payload}) =>
    state.setIn(['items', String(userId), 'impact'], fromJS(normaliseUserImpact(payload))),
  // Has a key of its own beside impact, so either reply can arrive first without overwriting the
  // other.
  [ACTION_TYPES.COMMUNITY_IMPACT_FETCH_SUCCESS]: (state, {userId, payload}) =>
    state.setIn(['items', String(userId), 'communityImpact'], fromJS(normaliseCommunityImpact(payload))),
})
