import {fetchPage} from '@/core/api/fetchPage'
import {PAGINATION} from '@/core/api/pagination'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {RootState, Thunk} from '@/core/store/types'
import {ALL, getFeed, readStories} from './stories'

const NEWEST_FIRST = 'id_desc'

function feedAddress(state: RootState) {
  const category = readStories(state, 'filter', 'category')
  return `/api/v2/feed/community?order=${NEWEST_FIRST}${category === ALL ? '' : `&category_id=${category}`}`
}

const fetchFeedPage =
  (page: number, resultsPerPage: number): Thunk<Promise<true>> =>
  (dispatch, getState) => {
    const address = feedAddress(getState())
    return dispatch(
      fetchPage({slice: 'stories', address, page, resultsPerPage, type: ACTION_TYPES.STORIES_FETCH_SUCCESS}),
    )
  }

/** Loads a page of the feed, under the category that is chosen. The first page begins an empty list. */
export const fetchStories =
  (
    page: number = PAGINATION.INITIAL_PAGE,
    resultsPerPage: number = PAGINATION.RESULTS_PER_PAGE_SMALL,
  ): Thunk<Promise<true>> =>
  (dispatch) => {
    if (page === PAGINATION.INITIAL_PAGE) dispatch({type: ACTION_TYPES.STORIES_INITIAL_FETCH_START})
    return dispatch(fetchFeedPage(page, resultsPerPage))
  }

/** Loads the newest stories, while those that are there stay on screen until then. */
export const refreshStories = () => fetchFeedPage(PAGINATION.INITIAL_PAGE, PAGINATION.RESULTS_PER_PAGE_SMALL)

/** For somebody who comes to the feed: loads it when it is empty and nobody has asked yet. */
export const openFeed = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const {isLoading, order} = getFeed(getState())
  if (!isLoading && order.length === 0) await dispatch(refreshStories())
}

/** Loads what follows the end of the feed. */
export const fetchMoreStories = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const {isLoading, hasMore, page} = getFeed(getState())
  if (isLoading || !hasMore || page === undefined) return
  await dispatch(fetchFeedPage(page + 1, PAGINATION.RESULTS_PER_PAGE_SMALL))
}

/** Asks once more for the page that could not be loaded. */
export const retryStories = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const {isLoading, asked} = getFeed(getState())
  if (!isLoading && asked) await dispatch(fetchFeedPage(asked.page, PAGINATION.RESULTS_PER_PAGE_SMALL))
}
