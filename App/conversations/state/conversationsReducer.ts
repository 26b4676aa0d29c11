import {fromJS, is} from 'immutable'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer} from '@/core/store/createReducer'
import {isCurrent, pageArrived, pagedListHandlers} from '@/core/store/pagedList'
import {mergeReply} from '@/core/store/records'
import type {Action, Slice} from '@/core/store/types'
import {cleanConversation, cleanMessages} from './records'

const parameters = {archived: false, order: 'unread_then_updated', articleId: null, userId: null}

const initialState = fromJS({
  items: {},
  order: [],
  parameters: {current: parameters, previous: parameters},
  filters: {users: [], articles: []},
  hasMore: false,
}) as unknown as Slice

function conversationsArrived(
  state: Slice,
  {payload, pagination, request}: Action<'CONVERSATIONS_FETCH_SUCCESS'>,
): Slice {
  const items = Object.fromEntries(payload.map((record) => [record.id, cleanConversation(record)]))
  const stored = mergeReply(state, {items})
  if (!isCurrent(state, [], request)) return stored
  const filters = state.getIn(['parameters', 'current'])
  // Coming back to the same list loads its pages again, one after the other; other filters give another list.
  const keepsLater = is(filters, state.getIn(['parameters', 'previous']))
  return pageArrived(stored, [], {ids: payload.map(({id}) => id), pagination, request, keepsLater}).setIn(
    ['parameters', 'previous'],
    filters,
  )
}

function threadArrived(
  state: Slice,
  {payload: {id, messages}, pagination}: Action<'CONVERSATION_THREAD_FETCH_SUCCESS'>,
) {
  const thread = {messages: cleanMessages(messages), hasMoreMessages: messages.length >= pagination.resultsPerPage}
  const merged = mergeReply(state, {items: {[id]: thread}})
  const path = ['items', String(id), 'state']
  return merged.getIn(path) === 'unread' ? merged.setIn(path, 'active') : merged
}

export const conversationsReducer = createReducer<Slice>(initialState, {
  [ACTION_TYPES.CONVERSATIONS_FETCH_SUCCESS]: conversationsArrived,
  ...pagedListHandlers('conversations'),
  [ACTION_TYPES.CONVERSATION_THREAD_FETCH_SUCCESS]: threadArrived,
  [ACTION_TYPES.CONVERSATION_READ]: (state, {payload: id}) => state.setIn(['items', String(id), 'state'], 'active'),
  [ACTION_TYPES.CLEAN_CACHED_DATA]: () => initialState,
})
