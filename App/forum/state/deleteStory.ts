import {callService} from '@/core/api/callService'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

/** Takes back a post of the user's own. */
export const deleteStory =
  (id: number): Thunk<Promise<true>> =>
  async (dispatch) => {
    await dispatch(callService('DELETE', `/api/v2/feed/stories/${id}`))
    dispatch({type: ACTION_TYPES.STORY_DELETE_SUCCESS, payload: id})
    return true
  }
