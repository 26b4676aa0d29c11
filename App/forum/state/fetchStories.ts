import {apiRequest} from '@/core/api/apiRequest'
import {authenticatedFetch} from '@/core/api/authenticatedFetch'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {PAGINATION, pageQuery} from '@/core/api/pagination'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {RootState, Thunk} from '@/core/store/types'
import {ALL} from './storiesReducer'

const log = logger('app:redux:modules:stories:fetch-stories')

const NEWEST_FIRST = 'id_desc'

function feedPath(state: RootState, page: number, resultsPerPage: number) {
  const category = state.stories.getIn(['filter', 'category'])
  const filter = category === ALL ? '' : `&category_id=${category}`
  return `/api/v2/feed/community?${pageQuery(page, resultsPerPage)}&order=${NEWEST_FIRST}${filter}`
}

export const fetchStories =
  (
    page: number = PAGINATION.INITIAL_PAGE,
    resultsPerPage: number = PAGINATION.RESULTS_PER_PAGE_SMALL,
  ): Thunk<Promise<true>> =>
  async (dispatch, getState) => {
    if (page === PAGINATION.INITIAL_PAGE) dispatch({type: ACTION_TYPES.STORIES_INITIAL_FETCH_START})
    try {
      const request = apiRequest('GET', feedPath(getState(), page, resultsPerPage))
      const response = await authenticatedFetch(request, dispatch, getState())
      const payload = await response.json()
      dispatch({type: ACTION_TYPES.STORIES_FETCH_SUCCESS, payload, pagination: {page, resultsPerPage}})
      log('Stories fetch success')
      return true
    } catch (failure) {
      log('Failed stories fetch')
      genericErrorHandler(dispatch, failure)
      throw failure
    }
  }
