/*
 * Sends the description, likes and dislikes to the service and changes the store only once that
 * has succeeded. A failure goes to genericErrorHandler and is then thrown again, so that the
 * caller learns of it too.
 */
import {callService} from '@/core/api/callService'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:users:update-profile')

/** Saves what others read about the user. */
export const updateProfile =
  (id: number, description: string, likes: readonly string[], dislikes: readonly string[]): Thunk<Promise<void>> =>
  async (dispatch) => {
    log('Updating profile...')
    const profile = {description, entries: {likes, dislikes}}
    try {
      await dispatch(callService('PUT', '/api/v1/users/profile', profile))
    } catch (failure) {
      log('Failed profile update', failure)
      genericErrorHandler(dispatch, failure)
      throw failure
    }
    log('Profile update success')
    // The reply is not used: the store takes the values that were sent, and usersReducer merges
    // them into the person with this id.
    dispatch({type: ACTION_TYPES.USER_UPDATE, payload: {...profile, id}})
  }
