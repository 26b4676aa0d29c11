/*
 * Sends a like as POST and its withdrawal as DELETE to the same address, then puts the likes from
 * the reply into the store, which stays unchanged until the service has answered. If the comment
 * or its post is gone, `tellGone` tells the user and fetches the post again.
 */
import {LIKE_ACTION} from '@/analytics/vocabulary'
import {callService} from '@/core/api/callService'
import {isNotFound} from '@/core/api/errors'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import type {LikeAction} from '@/listing/state/like'
import type {LikeReply} from './normaliseStory'
import {tellGone} from './tellGone'

const log = logger('app:redux:modules:stories:toggle-comment-like')

/** Tells the service that the user likes a comment, or no longer does. Resolves with whether it is still there. */
export const toggleCommentLike =
  (storyId: number, commentId: number, action: LikeAction): Thunk<Promise<boolean>> =>
  async (dispatch) => {
    try {
      const method = action === LIKE_ACTION.UNLIKE ? 'DELETE' : 'POST'
      const address = `/api/v2/feed/stories/${storyId}/comments/${commentId}/like`
      const data = await dispatch(callService<LikeReply>(method, address))
      dispatch({type: ACTION_TYPES.STORY_COMMENT_TOGGLE_LIKE_SUCCESS, payload: {storyId, commentId, data, action}})
      return true
    } catch (failure) {
      log('Failed toggle story comment like', failure)
      // Other failures are thrown on, so that the caller does not mistake a lost connection for a
      // deleted comment.
      if (!isNotFound(failure)) throw failure
      dispatch(tellGone(storyId))
      return false
    }
  }
