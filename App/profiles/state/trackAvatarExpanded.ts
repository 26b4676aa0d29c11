/*
 * Tells the store that an avatar was expanded; the log line is written when the thunk is made, the
 * action goes out when it is dispatched.
 */
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:users:avatar-expanded')

export const trackAvatarExpanded = (userId?: number): Thunk<Promise<true>> => {
  log(`Avatar expanded for ID ${userId}`)
  return async (dispatch) => {
    dispatch({type: ACTION_TYPES.USER_AVATAR_EXPANDED, payload: {userId}})
    return true
  }
}
