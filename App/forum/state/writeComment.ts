/*
 * Creates and edits comments, and turns failures into codes that the user can be told about. Both
 * writers put the reply of the service into the store, and throw a code in place of the failure,
 * which `tellCommentFailure` can then explain. Creating goes through `sendOnce`, because a
 * repeated POST could add the comment twice; an edit is a PUT to a known id and is sent directly.
 */
import {callService} from '@/core/api/callService'
import {ERROR_CODES, SERVER_ERROR_MESSAGES} from '@/core/api/errorCodes'
import {type ApiError, isNotFound} from '@/core/api/errors'
import {PAGINATION, pageQuery} from '@/core/api/pagination'
import {sendOnce} from '@/core/api/sendOnce'
import {t} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {alert} from '@/platform/alert'
import {getAccountId} from '@/profiles/state/account'
import type {ServerComment} from './normaliseStory'
import {refusalCode, refusedFields, says, tellCode} from './refusal'
import {readStories} from './stories'
import {tellGone} from './tellGone'
import {newCommentOn} from './useUnsentWords'

const log = logger('app:redux:modules:stories:write-comment')

const {NOT_FOUND, story, user} = ERROR_CODES

/**
 * A missing post or comment is settled first. After that, a refusal of `content` for its length
 * wins over the general code, so that the user learns what to shorten.
 */
function codeOf(reason: unknown) {
  const failure = reason as Partial<ApiError>
  if (isNotFound(failure)) return NOT_FOUND
  const code = refusalCode(failure)
  const isTooLong = says(refusedFields(failure).content, SERVER_ERROR_MESSAGES.story.comment.TOO_LONG)
  return isTooLong ? story.comment.TOO_LONG : code
}

const commentsOf = (storyId: number) => `/api/v2/feed/stories/${storyId}/comments`

/** Adds a comment, unless an earlier try has, whose answer was lost. */
const post =
  (storyId: number, content: string): Thunk<Promise<ServerComment>> =>
  (dispatch, getState) =>
    sendOnce({
      key: newCommentOn(storyId),
      before: Math.max(0, ...Object.keys(readStories(getState(), 'items', storyId)?.comments ?? {}).map(Number)),
      // `before` above is the highest comment id held for the post: 9 when 4 and 9 are held, and 0
      // when there are none.
      send: () => dispatch(callService<ServerComment>('POST', commentsOf(storyId), {content})),
      find: async (latest) => {
        const newest = pageQuery(PAGINATION.INITIAL_PAGE, PAGINATION.RESULTS_PER_PAGE_SMALL)
        const comments = await dispatch(callService<ServerComment[]>('GET', `${commentsOf(storyId)}?${newest}`))
        const ownId = getAccountId(getState())
        // All three tests are needed. The id rules out an older comment with the same words, such
        // as a second "Thanks", the account rules out the same words from somebody else, and
        // trimming ignores spaces at either end. Only the first page of comments is searched.
        return comments.find((one) => one.id > latest && one.user_id === ownId && one.content.trim() === content.trim())
      },
    })

/** Adds a comment to a post. Rejects with an error code. */
export const createComment =
  (storyId: number, content: string): Thunk<Promise<true>> =>
  async (dispatch) => {
    try {
      const payload = await dispatch(post(storyId, content))
      // The reply carries the id and the `story_id` by which the reducer files the comment.
      dispatch({type: ACTION_TYPES.STORY_COMMENT_CREATE_SUCCESS, payload})
      return true
    } catch (failure) {
      log('Failed creating comment', failure)
      throw codeOf(failure)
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
      throw codeOf(failure)
    }
  }

/** Says why a comment is not there. */
export const tellCommentFailure =
  (storyId: number, code: unknown): Thunk =>
  (dispatch) => {
    // Loading the post again shows whether the post itself is gone or just the comment.
    if (code === NOT_FOUND) dispatch(tellGone(storyId))
    else if (code === user.SUSPENDED) alert('', t('components.storyCommentCreate.error.userSuspended'))
    else if (code === story.comment.TOO_LONG)
      alert(t('components.storyCommentCreate.error.title'), t('components.storyCommentCreate.error.description'))
    // The screen that verifies the phone number speaks for itself.
    else if (code !== user.NOT_VERIFIED) tellCode(code)
  }
