import {isNotFound} from '@/core/api/errors'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

/** A conversation ends for both when one of the two blocks the other, also while it is open. */
export const noticeGone =
  (id: number, failure: unknown): Thunk =>
  (dispatch) => {
    if (isNotFound(failure)) dispatch({type: ACTION_TYPES.CONVERSATION_NOT_FOUND, payload: {id}})
  }
