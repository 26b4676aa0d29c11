import {fetchPage} from '@/core/api/fetchPage'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {RootState, Thunk} from '@/core/store/types'
import {readConversations} from './conversations'

function filterQuery(state: RootState) {
  const {archived, order, userId, articleId} = readConversations(state, 'parameters', 'current')
  const user = userId ? `&with_user=${userId}` : ''
  const article = articleId ? `&article_id=${articleId}` : ''
  return `include_archived=${archived}&order=${order}${user}${article}`
}

/** Loads a page of the conversation list, under the filters the list has now. */
export const fetchConversations =
  (page?: number, resultsPerPage?: number): Thunk<Promise<true>> =>
  (dispatch, getState) => {
    const address = `/api/v2/conversations?${filterQuery(getState())}`
    return dispatch(
      fetchPage({
        slice: 'conversations',
        address,
        page,
        resultsPerPage,
        type: ACTION_TYPES.CONVERSATIONS_FETCH_SUCCESS,
      }),
    )
  }
