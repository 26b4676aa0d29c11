import {callService} from '@/core/api/callService'
import {isNotFound} from '@/core/api/errors'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

/** Takes back a post of the user's own. It may be gone already, from another device. */
export const deleteStory =
  (id: number): Thunk<Promise<true>> =>
  async (dispatch) => {
    try {
      await dispatch(callService('DELETE', `/api/v2/feed/stories/${id}`))
    } catch (failure) {
      if (!isNotFound(failure)) throw failure
    }
    dispatch({type: ACTION_TYPES.STORY_DELETE_SUCCESS, payload: id})
    return true
  }
