import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {copyText} from '@/platform/clipboard'

/** Says that a comment has been copied. */
export const copyCommentSuccess = (): Thunk<Promise<true>> => async (dispatch) => {
  dispatch({type: ACTION_TYPES.STORY_COMMENT_COPIED})
  return true
}

/** The bars that once marked links are nothing to paste. */
const withoutBars = (content: string) => content.replaceAll('||', '').replaceAll('|', ' ')

export const copyComment =
  (content = ''): Thunk<Promise<true>> =>
  async (dispatch) => {
    await copyText(withoutBars(content))
    return dispatch(copyCommentSuccess())
  }
