/*
 * Holds the inbox: the conversations by id, the order in which they are listed, the filters, and
 * what the user has begun but not finished. Records and order are kept apart, so a conversation
 * can be stored without being listed. Filters pass through three stages: a choice changes current,
 * asking for a first page copies it to asked, and that page's arrival copies it to previous.
 * Handlers for threads and filters come from their own modules and work on the same slice.
 */
import {fromJS, is, List} from 'immutable'
import {PAGINATION} from '@/core/api/pagination'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer} from '@/core/store/createReducer'
import {NOT_FOUND} from '@/core/store/loadStatus'
import {isCurrent, PAGE_ASKED, pageArrived, pageAsked, pagedListHandlers} from '@/core/store/pagedList'
import {mergeReply, toSlice} from '@/core/store/records'
import type {Action, Handlers, Slice} from '@/core/store/types'
import type {ConversationParameters} from './conversations'
import {filterHandlers} from './filterHandlers'
import {itemPath, removeFromOrder, toFront} from './order'
import {cleanConversation, type ServerConversation} from './records'
import {threadHandlers} from './threadHandlers'
import {ConversationOrder, type PickupState, pickupStates} from './values'

const logState = logger('app:redux:modules:conversations:stateHandlers')
const logPickup = logger('app:redux:modules:conversations:pickupStateHandlers')

const parameters: ConversationParameters = {
  archived: false,
  order: ConversationOrder.UNREAD,
  articleId: null,
  userId: null,
}

/**
 * The three sets of filters start out equal, so the first list that arrives does not count as a
 * change of filter.
 */
const initialState = toSlice({
  items: {},
  order: [],
  parameters: {current: parameters, asked: parameters, previous: parameters},
  filters: {users: [], articles: []},
  drafts: {},
  requests: {},
  unsent: {},
  handovers: {},
  hasMore: false,
})

/**
 * Records are merged into those already there, and the order is left as it is.
 */
const storeAll = (state: Slice, records: readonly ServerConversation[]) =>
  mergeReply(state, {items: Object.fromEntries(records.map((record) => [record.id, cleanConversation(record)]))})

/** Filters may be chosen while a page is on its way; it still answers those that it was asked for with. */
function conversationsAsked(state: Slice, {payload: {slice, path, ...question}}: Action<'PAGE_ASKED'>): Slice {
  // Other paged lists announce their pages with the same action.
  if (slice !== 'conversations') return state
  const asked = pageAsked(state, path, question)
  // Only a first page begins a new list. Later pages go on with the filters of the first, even if
  // the user has chosen others since.
  return question.page === PAGINATION.INITIAL_PAGE
    ? asked.setIn(['parameters', 'asked'], state.getIn(['parameters', 'current']))
    : asked
}

function conversationsArrived(
  state: Slice,
  {payload, pagination, request}: Action<'CONVERSATIONS_FETCH_SUCCESS'>,
): Slice {
  const stored = storeAll(state, payload)
  // A reply to an outdated request still brings usable records, but it may change neither the
  // order nor the filters that the list stands for.
  if (!isCurrent(state, [], request)) return stored
  const filters = state.getIn(['parameters', 'asked'])
  // Coming back to the same list loads its pages again, one after the other; other filters give another list.
  const keepsLater = is(filters, state.getIn(['parameters', 'previous']))
  // If previous has no user and asked has user 7, the later entries are dropped and previous takes
  // over user 7. Asking again with the same filter then finds both equal and keeps them. The
  // comparison is by value, not by identity.
  return pageArrived(stored, [], {ids: payload.map(({id}) => id), pagination, request, keepsLater}).setIn(
    ['parameters', 'previous'],
    filters,
  )
}

function conversationArrived(state: Slice, {payload}: Action<'CONVERSATION_FETCH_SUCCESS'>): Slice {
  const stored = storeAll(state, [payload])
  return payload.state === 'unread' ? toFront(stored, payload.id) : stored
}

/** A request's conversation exists as soon as the service has taken the request; its record comes later. */
function conversationCreated(state: Slice, {payload}: Action<'CONVERSATION_CREATE_SUCCESS'>): Slice {
  // Ids may come as numbers or as texts; both 30 and '30' give 30, so comparisons elsewhere hold.
  const number = (id: number | string) => Number.parseInt(String(id), 10)
  // Merged and not set, so fields that an earlier record has brought survive.
  return state.mergeIn(itemPath(payload.conversation_id), {
    articleId: number(payload.article_id),
    ownerId: number(payload.user_id),
    participants: List([number(payload.recipientId)]),
  })
}

function stateChanged(state: Slice, {payload}: Action<'CONVERSATION_STATE_UPDATE'>): Slice {
  logState(`Updating conversation ${payload.id} state to ${payload.state}`)
  // With archived ones hidden, archiving 2 in the list 1, 2, 3 leaves 1, 3. The record stays in
  // items with its new state, so an open thread can still read it.
  const leavesList = payload.state === 'archived' && !state.getIn(['parameters', 'current', 'archived'])
  return (leavesList ? removeFromOrder(state, payload.id) : state).setIn(
    [...itemPath(payload.id), 'state'],
    payload.state,
  )
}

/**
 * The outer call fixes the pickup state and returns the handler, so four action types share one
 * implementation.
 */
const handover =
  (pickupState: PickupState) =>
  (state: Slice, {payload: {conversationId}}: {payload: {conversationId: number | string}}) => {
    logPickup(`Set pickup state to ${pickupState} for conversation ${conversationId}`)
    return state.setIn([...itemPath(conversationId), 'pickupState'], pickupState)
  }

const recordHandlers: Handlers<Slice> = {
  [ACTION_TYPES.CONVERSATION_FETCH_SUCCESS]: conversationArrived,
  // Stores the conversations without listing them, since they do not answer a question about the
  // inbox.
  [ACTION_TYPES.CONVERSATION_FETCH_WITH_USER_SUCCESS]: (state, {payload}) => storeAll(state, payload),
  [ACTION_TYPES.CONVERSATION_CREATE_SUCCESS]: conversationCreated,
  // Without a try to remember, the entry for that draft is removed.
  REQUEST_TRIED: (state, {payload: {draft, tried}}) => {
    const path = ['requests', draft]
    return tried ? state.setIn(path, fromJS(tried)) : state.deleteIn(path)
  },
  // Also works for an id that was never stored: it creates a record with nothing but this status,
  // which the card then reports as stored and gone.
  [ACTION_TYPES.CONVERSATION_NOT_FOUND]: (state, {payload: {id}}) =>
    state.setIn([...itemPath(id), 'loadStatus'], NOT_FOUND),
  [ACTION_TYPES.CONVERSATION_STATE_UPDATE]: stateChanged,
  // Overwrites any state, 'archived' included, so when a conversation is archived this has to come
  // before the change of state.
  [ACTION_TYPES.CONVERSATION_READ]: (state, {payload: id}) => state.setIn([...itemPath(id), 'state'], 'active'),
  // Leaves both places at once; an id that remained in the order would point to no record.
  [ACTION_TYPES.CONVERSATION_LEAVE_SUCCESS]: (state, {payload: {id}}) =>
    removeFromOrder(state, id).deleteIn(itemPath(id)),
  [ACTION_TYPES.PICKUP_CREATED]: handover(pickupStates.PICKUP_CREATED),
  [ACTION_TYPES.PICKUP_DELETED]: handover(pickupStates.PICKUP_DELETED),
  [ACTION_TYPES.PICKUP_REJECTED]: handover(pickupStates.PICKUP_REJECTED),
  [ACTION_TYPES.OFFER_REJECTED]: handover(pickupStates.OFFER_DECLINED),
  // Handovers are kept under the id as text. An empty list of steps means that nothing is left to
  // do, so the entry goes.
  HANDOVER_CHANGED: (state, {payload: {conversationId, ...left}}) => {
    const path = ['handovers', String(conversationId)]
    return left.steps.length > 0 ? state.setIn(path, fromJS(left)) : state.deleteIn(path)
  },
}

/**
 * With equal keys the later entry wins, so the order of these sets matters: the PAGE_ASKED handler
 * stands after the general list handlers, and a type repeated further down would silently replace
 * an earlier one.
 */
export const conversationsReducer = createReducer<Slice>(initialState, {
  [ACTION_TYPES.CONVERSATIONS_FETCH_SUCCESS]: conversationsArrived,
  ...pagedListHandlers('conversations'),
  [PAGE_ASKED]: conversationsAsked,
  ...recordHandlers,
  ...threadHandlers,
  ...filterHandlers,
})
