/*
 * Loads a single post and keeps its load status true to what happened. A start action marks it as
 * loading, and then exactly one of three actions follows: success, not found, or failed with the
 * earlier status. After a client error the post's page is left as well, and both kinds of failure
 * reach the caller.
 */
import {callService} from '@/core/api/callService'
import {CLIENT_ERROR, errorType} from '@/core/api/errors'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {LOADING} from '@/core/store/loadStatus'
import type {Thunk} from '@/core/store/types'
import {leaveStory} from './leaveStory'
import type {ServerStory} from './normaliseStory'
import {readStories} from './stories'

const log = logger('app:redux:modules:stories:fetch-story')

/** Loads one post. */
export const fetchStory =
  (id: number): Thunk<Promise<true>> =>
  async (dispatch, getState) => {
    log(`Fetching story ${id}...`)
    // Must be read before the start action, which would overwrite it.
    const loadStatus = readStories(getState(), 'items', id, 'loadStatus')
    // A second caller resolves at once and does not wait for the post.
    if (loadStatus === LOADING) return true
    dispatch({type: ACTION_TYPES.STORY_FETCH_START, payload: {id}})
    try {
      const payload = await dispatch(callService<ServerStory>('GET', `/api/v2/feed/community/${id}`))
      dispatch({type: ACTION_TYPES.STORY_FETCH_SUCCESS, payload})
      return true
    } catch (failure) {
      if (errorType(failure) === CLIENT_ERROR) {
        log(`Story not found ${id}`)
        dispatch({type: ACTION_TYPES.STORY_NOT_FOUND, payload: {id}})
        leaveStory(id)
      } else {
        log(`Failed story fetch ${id}`)
        // A post that was `LOADED` before goes back to `LOADED`, so its old content stays usable
        // and it can be asked for again.
        dispatch({type: 'STORY_FETCH_FAILED', payload: {id, loadStatus}})
        genericErrorHandler(dispatch, failure)
      }
      throw failure
    }
  }
