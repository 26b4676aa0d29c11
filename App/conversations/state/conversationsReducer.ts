import {fromJS, is, List} from 'immutable'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer} from '@/core/store/createReducer'
import {placePage} from '@/core/store/pageOrder'
import {mergeReply} from '@/core/store/records'
import type {Action, Slice} from '@/core/store/types'
import {cleanConversation, cleanMessages, type ServerConversation} from './records'

const parameters = {archived: false, order: 'unread_then_updated', articleId: null, userId: null}

const initialState = fromJS({
  items: {},
  order: [],
  parameters: {current: parameters, previous: parameters},
  filters: {users: [], articles: []},
  hasMore: false,
}) as unknown as Slice

function pageArrived(state: Slice, {payload, pagination}: Action<'CONVERSATIONS_FETCH_SUCCESS'>) {
  const page = payload as ServerConversation[]
  const ids = page.map(({id}) => id)
  const current = state.getIn(['parameters', 'current'])
  // Other filters give another list.
  const isSameList = is(current, state.getIn(['parameters', 'previous']))
  const order = isSameList ? (state.get('order') as List<number>) : List<number>()
  return mergeReply(state, {items: Object.fromEntries(page.map((record) => [record.id, cleanConversation(record)]))})
    .set('order', placePage(order, ids, pagination))
    .set('hasMore', page.length >= pagination.resultsPerPage)
    .setIn(['parameters', 'previous'], current)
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
  [ACTION_TYPES.CONVERSATIONS_FETCH_SUCCESS]: pageArrived,
  [ACTION_TYPES.CONVERSATION_THREAD_FETCH_SUCCESS]: threadArrived,
  [ACTION_TYPES.CONVERSATION_READ]: (state, {payload: id}) => state.setIn(['items', String(id), 'state'], 'active'),
  [ACTION_TYPES.CLEAN_CACHED_DATA]: () => initialState,
})
