import {LIKE_ACTION} from '@/analytics/vocabulary'
import {callService} from '@/core/api/callService'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import type {LikeAction} from '@/listing/state/like'
import type {LikeReply} from './normaliseStory'

/** Tells the service that the user likes a post, or no longer does. */
export const toggleLike =
  (id: number, action: LikeAction): Thunk<Promise<true>> =>
  async (dispatch) => {
    const method = action === LIKE_ACTION.UNLIKE ? 'DELETE' : 'POST'
    const data = await dispatch(callService<LikeReply>(method, `/api/v2/feed/stories/${id}/like`))
    dispatch({type: ACTION_TYPES.STORY_TOGGLE_LIKE_SUCCESS, payload: {id, data, action}})
    return true
  }
