import {LIKE_ACTION} from '@/analytics/vocabulary'
import {callService} from '@/core/api/callService'
import {isNotFound} from '@/core/api/errors'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import type {LikeAction} from '@/listing/state/like'
import type {LikeReply} from './normaliseStory'
import {tellGone} from './tellGone'

/** Tells the service that the user likes a post, or no longer does. Resolves with whether the post is still there. */
export const toggleLike =
  (id: number, action: LikeAction): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    const method = action === LIKE_ACTION.UNLIKE ? 'DELETE' : 'POST'
    try {
      const data = await dispatch(callService<LikeReply>(method, `/api/v2/feed/stories/${id}/like`))
      dispatch({type: ACTION_TYPES.STORY_TOGGLE_LIKE_SUCCESS, payload: {id, data, action}})
      return true
    } catch (failure) {
      if (!isNotFound(failure)) throw failure
      dispatch(tellGone(id))
      return false
    }
  }
