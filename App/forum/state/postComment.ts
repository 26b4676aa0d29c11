import {logger} from '@/core/log'
import type {Thunk} from '@/core/store/types'
import {fetchComments} from './fetchComments'
import {readStories} from './stories'
import {forgetWords, newCommentOn} from './useUnsentWords'
import {createComment, tellCommentFailure} from './writeComment'

const log = logger('components:story-comment-create')

const running = new Set<number>()

/** Posts what is written below a post, and resolves with whether it is there. It stays written until then. */
export const postComment =
  (storyId: number): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const place = newCommentOn(storyId)
    const text = readStories(getState(), 'drafts', place)
    // Whoever has left the post and come back meanwhile finds the same words, and must not send them twice.
    if (!text?.trim() || running.has(storyId)) return false
    running.add(storyId)
    try {
      await dispatch(createComment(storyId, text))
    } catch (code) {
      log('Failed to post the comment', code)
      dispatch(tellCommentFailure(storyId, code))
      return false
    } finally {
      running.delete(storyId)
    }
    dispatch(fetchComments(storyId)).catch(() => log('The number of comments is not up to date'))
    dispatch(forgetWords(place, text))
    return true
  }
