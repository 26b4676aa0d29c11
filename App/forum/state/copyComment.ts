import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {copyText} from '@/platform/clipboard'

/** The bars that mark links are nothing to paste. */
const withoutBars = (content: string) => content.replaceAll('||', '').replaceAll('|', ' ')

/** Copies a comment and says so. */
export const copyComment =
  (content: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    await copyText(withoutBars(content))
    dispatch({type: ACTION_TYPES.STORY_COMMENT_COPIED})
  }
