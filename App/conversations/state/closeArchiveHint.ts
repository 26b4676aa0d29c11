/*
 * Closes the archive hint with a single store action, without any request, and resolves to true.
 */
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:conversations:archive-hint')

export const closeArchiveHint = (): Thunk<Promise<true>> => async (dispatch) => {
  log('Hiding archive message hint')
  dispatch({type: ACTION_TYPES.CONVERSATION_ARCHIVE_HINT_CLOSE})
  return true
}
