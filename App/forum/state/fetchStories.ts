import {fetchPage} from '@/core/api/fetchPage'
import {PAGINATION} from '@/core/api/pagination'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {RootState, Thunk} from '@/core/store/types'
import {ALL, readStories} from './stories'

const NEWEST_FIRST = 'id_desc'

function feedAddress(state: RootState) {
  const category = readStories(state, 'filter', 'category')
  return `/api/v2/feed/community?order=${NEWEST_FIRST}${category === ALL ? '' : `&category_id=${category}`}`
}

/** Loads a page of the feed, under the category that is chosen. */
export const fetchStories =
  (
    page: number = PAGINATION.INITIAL_PAGE,
    resultsPerPage: number = PAGINATION.RESULTS_PER_PAGE_SMALL,
  ): Thunk<Promise<true>> =>
  (dispatch, getState) => {
    if (page === PAGINATION.INITIAL_PAGE) dispatch({type: ACTION_TYPES.STORIES_INITIAL_FETCH_START})
    const address = feedAddress(getState())
    return dispatch(
      fetchPage({slice: 'stories', address, page, resultsPerPage, type: ACTION_TYPES.STORIES_FETCH_SUCCESS}),
    )
  }
