import {fetchPage} from '@/core/api/fetchPage'
import {PAGINATION} from '@/core/api/pagination'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {RootState, Thunk} from '@/core/store/types'
import {readAccount} from '@/profiles/state/account'
import {getConversationList, readConversations} from './conversations'
import {ConversationOrder, conversationStates} from './values'

/** A further page belongs to the list that is there, whatever has been chosen since that was asked for. */
function filterQuery(state: RootState, page: number) {
  const filters = page === PAGINATION.INITIAL_PAGE ? 'current' : 'asked'
  const {archived, order, userId, articleId} = readConversations(state, 'parameters', filters)
  const user = userId ? `&with_user=${userId}` : ''
  const article = articleId ? `&article_id=${articleId}` : ''
  return `include_archived=${archived}&order=${order}${user}${article}`
}

/**
 * The list begins with what is unread. Once something else follows, it knows the number, and the tab changes together
 * with the cards.
 */
const countUnread = (): Thunk => (dispatch, getState) => {
  const state = getState()
  const {order, hasMore} = getConversationList(state)
  const {order: sorting, userId, articleId} = readConversations(state, 'parameters', 'previous')
  const isUnread = (id: number) => readConversations(state, 'items', id, 'state') === conversationStates.UNREAD
  const unread = order.filter(isUnread).length
  const isComplete = sorting === ConversationOrder.UNREAD && !userId && !articleId
  if (!isComplete || (unread === order.length && hasMore)) return
  const unreadCounters = {...readAccount(state, 'unreadCounters'), conversations: {unread}}
  dispatch({type: ACTION_TYPES.ACCOUNT_UNREAD_NOTIFICATION_COUNT, payload: {unreadCounters}})
}

/** Loads a page of the conversation list. A first one follows the filters as they are now. */
export const fetchConversations =
  (page: number = PAGINATION.INITIAL_PAGE, resultsPerPage?: number): Thunk<Promise<true>> =>
  async (dispatch, getState) => {
    const address = `/api/v2/conversations?${filterQuery(getState(), page)}`
    const type = ACTION_TYPES.CONVERSATIONS_FETCH_SUCCESS
    await dispatch(fetchPage({slice: 'conversations', address, page, resultsPerPage, type}))
    dispatch(countUnread())
    return true
  }
