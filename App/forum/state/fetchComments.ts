/*
 * Loads one page of a post's comments, with their total, into the store. A failure is reported and
 * thrown again; when the service no longer finds the post, the post itself is asked for first, so
 * that `fetchStory` can clear it away.
 */
import {apiRequest} from '@/core/api/apiRequest'
import {authenticatedFetch} from '@/core/api/authenticatedFetch'
import {isNotFound} from '@/core/api/errors'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {PAGINATION, pageQuery, RESPONSE_HEADERS} from '@/core/api/pagination'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Action, Thunk} from '@/core/store/types'
import {fetchStory} from './fetchStory'

const log = logger('app:redux:modules:stories:fetch-comments')

/** Loads a page of a post's comments, the newest first. */
export const fetchComments =
  (
    storyId: number,
    page: number = PAGINATION.INITIAL_PAGE,
    resultsPerPage: number = PAGINATION.RESULTS_PER_PAGE_TINY,
  ): Thunk<Promise<true>> =>
  async (dispatch, getState) => {
    log(`Fetching comments for story #${storyId}...`)
    try {
      const address = `/api/v2/feed/stories/${storyId}/comments?${pageQuery(page, resultsPerPage)}`
      // The whole response is needed here, since the total stands in a header and the comments in
      // the body.
      const response = await authenticatedFetch(apiRequest('GET', address), dispatch, getState())
      // Without the header the total is 0; a header of "30" gives 30.
      const total = Number.parseInt(response.headers.get(RESPONSE_HEADERS.TOTAL_COMMENT_COUNT) ?? '0', 10)
      // The page size travels along so that a short page can be told from a full one: 5 comments
      // at a size of 25 are the last, even if the total says 30.
      const arrived: Action<'STORIES_COMMENTS_FETCH_SUCCESS'> = {
        type: ACTION_TYPES.STORIES_COMMENTS_FETCH_SUCCESS,
        payload: {id: storyId, comments: await response.json(), total},
        pagination: {resultsPerPage},
      }
      dispatch(arrived)
      return true
    } catch (failure) {
      log('Failed story comments fetch')
      genericErrorHandler(dispatch, failure)
      // The post has been deleted meanwhile, and asking for it takes away its page and card.
      if (isNotFound(failure)) await dispatch(fetchStory(storyId)).catch(() => log('The story is not up to date'))
      // The caller gets the failure of the comments, whatever became of the request for the post.
      throw failure
    }
  }
