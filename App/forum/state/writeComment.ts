import {callService} from '@/core/api/callService'
import {ERROR_CODES, SERVER_ERROR_MESSAGES} from '@/core/api/errorCodes'
import {type ApiError, CLIENT_ERROR, errorType} from '@/core/api/errors'
import {t} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {alert} from '@/platform/alert'
import type {ServerComment} from './normaliseStory'
import {refusalCode, refusedFields, says, tellCode} from './refusal'

const log = logger('app:redux:modules:stories:write-comment')

const {NOT_FOUND, story, user} = ERROR_CODES

const isTooLong = (failure: Partial<ApiError>) =>
  says(refusedFields(failure).content, SERVER_ERROR_MESSAGES.story.comment.TOO_LONG)

const commentsOf = (storyId: number) => `/api/v2/feed/stories/${storyId}/comments`

/** Adds a comment to a post. Rejects with an error code. */
export const createComment =
  (storyId: number, content: string): Thunk<Promise<true>> =>
  async (dispatch) => {
    try {
      const payload = await dispatch(callService<ServerComment>('POST', commentsOf(storyId), {content}))
      dispatch({type: ACTION_TYPES.STORY_COMMENT_CREATE_SUCCESS, payload})
      return true
    } catch (reason) {
      log('Failed creating comment', reason)
      const failure = reason as Partial<ApiError>
      const code = refusalCode(failure)
      throw isTooLong(failure) ? story.comment.TOO_LONG : code
    }
  }

/** Changes a comment of the user's own. Rejects with an error code. */
export const editComment =
  (storyId: number, id: number, content: string): Thunk<Promise<true>> =>
  async (dispatch) => {
    try {
      const payload = await dispatch(callService<ServerComment>('PUT', `${commentsOf(storyId)}/${id}`, {content}))
      dispatch({type: ACTION_TYPES.STORY_COMMENT_EDIT_SUCCESS, payload})
      return true
    } catch (failure) {
      log('Failed editing comment', failure)
      if (isTooLong(failure as Partial<ApiError>)) throw story.comment.TOO_LONG
      throw errorType(failure) === CLIENT_ERROR ? NOT_FOUND : refusalCode(failure as Partial<ApiError>)
    }
  }

/** Says why a comment is not there. */
export function tellCommentFailure(code: unknown) {
  if (code === user.SUSPENDED) alert('', t('components.storyCommentCreate.error.userSuspended'))
  else if (code === story.comment.TOO_LONG)
    alert(t('components.storyCommentCreate.error.title'), t('components.storyCommentCreate.error.description'))
  // The screen that verifies the phone number speaks for itself.
  else if (code !== user.NOT_VERIFIED) tellCode(code)
}
