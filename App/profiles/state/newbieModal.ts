/*
 * Opens and closes the newbie modal with one action each; opening passes on the newbie status and,
 * if given, a user. The log entry is written when the thunk is created, before it is dispatched.
 */
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {NEWBIE} from './userStatus'

const log = logger('app:redux:modules:preferences:newbie-modal')

export const showNewbieModal = (userId?: number): Thunk<Promise<void>> => {
  log('Showing newbie modal')
  return async (dispatch) => {
    dispatch({type: ACTION_TYPES.NEWBIE_MODAL_SHOW, payload: {status: NEWBIE, userId}})
  }
}

export const closeNewbieModal = (): Thunk<Promise<void>> => {
  log('Closing newbie modal')
  return async (dispatch) => {
    dispatch({type: ACTION_TYPES.NEWBIE_MODAL_CLOSE})
  }
}
