/*
 * Keeps the challenge records by id, the deck on offer, and each user's lists, totals and
 * standings in one immutable slice. The deck and the users' lists share the same helpers, which
 * differ only in the path they are given. Fetched pages go through `listArrived`, while taking on,
 * completing and giving up a challenge edit the lists at once, without waiting for a reload. Those
 * edits compare the stored standing first, so a repeated action does not move a total twice. For
 * this the old standing has to be read before it is overwritten or deleted.
 */
import {fromJS, List} from 'immutable'
import {PAGINATION} from '@/core/api/pagination'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer} from '@/core/store/createReducer'
import {isCurrent, pageArrived, pagedListHandlers} from '@/core/store/pagedList'
import {mergeReply, toSlice} from '@/core/store/records'
import type {Action, Handlers, Slice} from '@/core/store/types'
import type {ListedStatus} from './challenge'
import {type ChallengeStatus, challengeSections, challengeStatus} from './constants'
import {normaliseChallenges} from './normaliseChallenge'

/**
 * `hasMore` starts as true because `fetchMoreChallenges` loads nothing without it; with no `page`
 * stored yet, that thunk asks for page 1.
 */
const initialState = toSlice({
  items: {},
  order: [],
  hasMore: true,
  helps: {},
  references: {},
  affiliates: {},
  incompleteLimitWarning: 0,
  users: {},
  section: challengeSections.STACK,
  showIntroduction: true,
})

const {INITIAL_PAGE, RESULTS_PER_PAGE} = PAGINATION
const {INCOMPLETE, COMPLETED} = challengeStatus

type Path = readonly string[]

/**
 * The empty path puts the deck's `order`, `page` and `hasMore` at the root of the slice.
 */
const STACK: Path = []
/**
 * Ids become strings because an immutable Map treats 7 and '7' as different keys, and records
 * built from plain objects have string keys.
 */
const userPath = (userId: number): Path => ['users', String(userId)]
const listPath = (userId: number, status: ChallengeStatus) => [...userPath(userId), 'byStatus', status]
const standing = (userId: number, id: number) => [...userPath(userId), 'byChallengeId', String(id)]

const idsAt = (state: Slice, path: Path) => state.getIn([...path, 'order'], List()) as List<number>

type Page = Pick<Action, 'pagination' | 'request'> & {ids: readonly number[]}

/** Puts a page at its place. What stood behind the end of the list has gone. */
function listArrived(state: Slice, path: Path, {ids, pagination, request}: Page) {
  // `keepsLater` is asked for on every page, so a short page has to cut off the tail itself,
  // below.
  const arrived = pageArrived(state, path, {ids, pagination, request, keepsLater: true})
  if (ids.length >= pagination.resultsPerPage) return arrived
  // With 20 to a page, 5 ids on page 2 put the end at 20 + 5 = 25, and whatever stood from the
  // 26th place on is dropped.
  const end = (pagination.page - 1) * pagination.resultsPerPage + ids.length
  const rest = idsAt(arrived, path).take(end)
  return arrived.mergeIn(path, {order: rest, hasMore: false, page: pagination.page})
}

/** What follows on the service has moved up, so a page that is no longer full is asked for again. */
function withoutId(state: Slice, path: Path, id: number) {
  const order = idsAt(state, path)
  if (!order.includes(id)) return state
  const left = order.filter((one) => one !== id)
  // `page` counts only pages that are still full. With 20 to a page and 40 ids loaded, removing
  // one leaves 39, so `page` falls from 2 to 1 and the next request is for page 2 again. The
  // minimum keeps it from ever rising here.
  const page = Math.min(
    (state.getIn([...path, 'page']) as number | undefined) ?? 0,
    Math.floor(left.size / RESULTS_PER_PAGE),
  )
  return state.mergeIn(path, {order: left, page})
}

/**
 * The card to begin with. It stays while the offer begins as it did before; when something new has come to the front,
 * that is shown first. A further page changes nothing.
 */
function topCardAfter(state: Slice, page: number, ids: readonly number[], order: List<number>) {
  const top = state.get('topCardId') as number | undefined
  // Only the first page's worth of the old deck is compared. If it was 7, 8 and the reply begins
  // 5, 7, the card changes to the first of the new order; an empty old deck counts as unchanged.
  const known = idsAt(state, STACK).take(RESULTS_PER_PAGE)
  const isAsBefore = page > INITIAL_PAGE || known.every((id, index) => ids[index] === id)
  return top !== undefined && isAsBefore && order.includes(top) ? top : order.first()
}

function stackArrived(state: Slice, {payload, pagination, request}: Action<'CHALLENGE_LIST_FETCH_SUCCESS'>) {
  const stored = mergeReply(state, normaliseChallenges(payload))
  // The records are worth keeping even when the page itself is out of date; only the order and the
  // top card are left alone then.
  if (!isCurrent(state, STACK, request)) return stored
  const ids = payload.map(({id}) => id)
  const arrived = listArrived(stored, STACK, {ids, pagination, request})
  // `topCardAfter` gets the state from before the page arrived, since `arrived` already holds the
  // new order and would have nothing to compare with.
  return arrived.set('topCardId', topCardAfter(state, pagination.page, ids, idsAt(arrived, STACK)))
}

function similarArrived(state: Slice, {payload}: Action<'CHALLENGE_SIMILAR_LIST_FETCH_SUCCESS'>) {
  const {challengeId, challenges} = payload
  const similar = List(challenges.map(({id}) => id))
  // The ids replace the earlier ones rather than joining them, whichever page was asked for.
  return mergeReply(state, normaliseChallenges(challenges)).setIn(['items', String(challengeId), 'similar'], similar)
}

function ownPage(state: Slice, {payload, pagination, request}: Action<'CHALLENGE_PARTICIPATION_LIST_FETCH_SUCCESS'>) {
  const {state: status, challengesState, userId, totalCount} = payload
  const path = listPath(userId, status)
  if (!isCurrent(state, path, request)) return state
  const ids = challengesState.map(({challenge_id: id}) => id)
  const arrived = listArrived(state, path, {ids, pagination, request})
  const order = idsAt(arrived, path)
  return arrived.withMutations((next) => {
    // The total lies beside the lists under `byStatus`. A reply without a total sets it to
    // undefined, which `count` then leaves alone.
    next.setIn([...userPath(userId), 'byStatus', 'totalCount', status], totalCount)
    for (const id of ids) next.setIn([...standing(userId, id), 'status'], status)
    // They may have been given up on another device.
    const gone = idsAt(state, path).filter((id) => !order.includes(id) && statusOf(state, userId, id) === status)
    // Only ids that fell out of the list while their old standing still matched it are forgotten.
    // One that has since moved from incomplete to completed keeps its standing.
    for (const id of gone) next.deleteIn(standing(userId, id))
  })
}

/** Totals that the service has not told yet stay unknown. */
const count = (state: Slice, userId: number, status: ListedStatus, by: 1 | -1) =>
  state.updateIn([...userPath(userId), 'byStatus', 'totalCount', status], (total) =>
    typeof total === 'number' ? Math.max(total + by, 0) : total,
  )

/**
 * A missing total counts as 0 here, unlike in `count`, and the result never falls below 0. A
 * challenge that is not in the store is not created, as the updater then returns undefined.
 */
const countPerson = (state: Slice, id: number, by: 1 | -1) =>
  state.updateIn(['items', String(id)], (item) =>
    (item as Slice | undefined)?.updateIn(['participants', 'total'], (total) =>
      Math.max(((total as number) ?? 0) + by, 0),
    ),
  )

const statusOf = (state: Slice, userId: number, id: number) => state.getIn([...standing(userId, id), 'status'])

const setStatus = (state: Slice, userId: number, id: number, status: ChallengeStatus) =>
  state.setIn([...standing(userId, id), 'status'], status)

const takeOffList = (state: Slice, userId: number, id: number) => {
  // The total drops only if the challenge stood as incomplete, but the id is taken out of the list
  // either way. Callers must therefore pass the state before the standing is changed.
  const isListed = statusOf(state, userId, id) === INCOMPLETE
  return withoutId(isListed ? count(state, userId, INCOMPLETE, -1) : state, listPath(userId, INCOMPLETE), id)
}

const addToList = (state: Slice, path: Path, add: (order: List<number>) => List<number>) =>
  state.updateIn([...path, 'order'], List<number>(), (order) => add(order as List<number>))

function standingChanged(state: Slice, {payload}: Action<'CHALLENGE_USER_STATE_UPDATE'>) {
  const {id: takenOn, status, userId} = payload
  const id = status.challenge_id
  const before = statusOf(state, userId, id)
  // A repeated answer ends here, so neither the list nor the two totals grow twice.
  if (before === status.state) return state
  const known = setStatus(state, userId, id, status.state)
  // Whatever was not done just now is in the service's counts already, and comes with its list.
  if (takenOn === undefined || status.state !== INCOMPLETE) return known
  const listed = addToList(known, listPath(userId, INCOMPLETE), (order) => order.push(id))
  return countPerson(count(listed, userId, INCOMPLETE, 1), id, 1)
}

function completed(state: Slice, {payload: {id, status, userId}}: Action<'CHALLENGE_COMPLETE_SUCCESS'>) {
  if (statusOf(state, userId, id) === COMPLETED) return state
  // `takeOffList` runs first because it needs the old standing; once that read as completed, the
  // incomplete total would stay one too high.
  const off = setStatus(takeOffList(state, userId, id), userId, id, status.state)
  // The filter prevents a duplicate when a loaded page already holds the id. It goes to the front
  // because this list is fetched with the latest completion first.
  const listed = addToList(off, listPath(userId, COMPLETED), (order) => order.filter((one) => one !== id).unshift(id))
  return count(listed, userId, COMPLETED, 1)
}

function givenUp(state: Slice, {payload: {id, userId}}: Action<'CHALLENGE_DELETE_SUCCESS'>) {
  // `fetchParticipationState` also sends this action for challenges the user never took on, and
  // those must not lower any count.
  if (statusOf(state, userId, id) === undefined) return state
  return countPerson(takeOffList(state, userId, id), id, -1).deleteIn(standing(userId, id))
}

const ownHandlers: Handlers<Slice> = {
  [ACTION_TYPES.CHALLENGE_PARTICIPATION_LIST_FETCH_SUCCESS]: ownPage,
  [ACTION_TYPES.CHALLENGE_PARTICIPATION_LEVELS_FETCH_SUCCESS]: (state, {payload: {levels, challengeState}}) =>
    state.setIn(['levels', challengeState], fromJS(levels)),
  [ACTION_TYPES.CHALLENGE_USER_STATE_UPDATE]: standingChanged,
  [ACTION_TYPES.CHALLENGE_COMPLETE_SUCCESS]: completed,
  [ACTION_TYPES.CHALLENGE_DELETE_SUCCESS]: givenUp,
}

/**
 * Where two entries share an action type, the later one wins, so the order of the spreads matters.
 */
export const challengesReducer = createReducer<Slice>(initialState, {
  ...pagedListHandlers('challenges'),
  ...ownHandlers,
  [ACTION_TYPES.CHALLENGE_LIST_FETCH_SUCCESS]: stackArrived,
  [ACTION_TYPES.CHALLENGE_FETCH_SUCCESS]: (state, {payload}) => mergeReply(state, normaliseChallenges([payload])),
  [ACTION_TYPES.CHALLENGE_SIMILAR_LIST_FETCH_SUCCESS]: similarArrived,
  [ACTION_TYPES.CHALLENGE_REMOVE_FROM_AVAILABLE]: (state, {payload: {id}}) => withoutId(state, STACK, id),
  // Without an id the choice is cleared, and the next page of the deck to arrive picks the first
  // card.
  [ACTION_TYPES.CHALLENGE_SET_TOP_CARD]: (state, {payload: {id}}) => state.set('topCardId', id),
  [ACTION_TYPES.CHALLENGE_INCOMPLETE_LIMIT_SHOW]: (state, {payload}) => state.set('incompleteLimitWarning', payload),
  [ACTION_TYPES.CHALLENGE_INCOMPLETE_LIMIT_HIDE]: (state) => state.set('incompleteLimitWarning', 0),
  [ACTION_TYPES.CHALLENGE_INTRODUCTION_CLOSE]: (state) => state.set('showIntroduction', false),
  [ACTION_TYPES.CHALLENGE_SET_SECTION]: (state, {payload = challengeSections.STACK}) => state.set('section', payload),
})
