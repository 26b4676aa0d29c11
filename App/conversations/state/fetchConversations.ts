import {apiRequest} from '@/core/api/apiRequest'
import {authenticatedFetch} from '@/core/api/authenticatedFetch'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {PAGINATION, pageQuery} from '@/core/api/pagination'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {plain} from '@/core/store/records'
import type {RootState, Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:conversations:fetch-conversations')

interface Parameters {
  archived: boolean
  order: string
  articleId: number | null
  userId: number | null
}

function filterQuery(state: RootState) {
  const {archived, order, userId, articleId} = plain<Parameters>(state.conversations.getIn(['parameters', 'current']))
  const user = userId ? `&with_user=${userId}` : ''
  const article = articleId ? `&article_id=${articleId}` : ''
  return `include_archived=${archived}&order=${order}${user}${article}`
}

/** Loads a page of the conversation list, under the filters the list has now. */
export const fetchConversations =
  (
    page: number = PAGINATION.INITIAL_PAGE,
    resultsPerPage: number = PAGINATION.RESULTS_PER_PAGE,
  ): Thunk<Promise<true>> =>
  async (dispatch, getState) => {
    log('Fetching conversations...')
    try {
      const query = `${pageQuery(page, resultsPerPage)}&${filterQuery(getState())}`
      const request = apiRequest('GET', `/api/v2/conversations?${query}`)
      const response = await authenticatedFetch(request, dispatch, getState())
      const payload = await response.json()
      dispatch({type: ACTION_TYPES.CONVERSATIONS_FETCH_SUCCESS, payload, pagination: {page, resultsPerPage}})
      log('Conversation fetch success')
      return true
    } catch (failure) {
      log('Failed conversations fetch')
      genericErrorHandler(dispatch, failure)
      throw failure
    }
  }
