/*
 * Loads the collections that are open to volunteers into the store; callers learn only that it
 * worked and read the data from there.
 */
import {callService} from '@/core/api/callService'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import type {ServerCollection} from './collections'

const log = logger('app:redux:modules:collections:fetch-available')

/** Asks which collections of surplus food look for volunteers. */
export const fetchAvailable = (): Thunk<Promise<true>> => {
  // Logged when the thunk is made, before it is dispatched.
  log('Getting available user collections')
  return async (dispatch) => {
    try {
      const payload = await dispatch(callService<ServerCollection[]>('GET', '/api/v2/collections/available'))
      log('Collections fetch success')
      dispatch({type: ACTION_TYPES.COLLECTIONS_AVAILABLE_FETCH_SUCCESS, payload})
      return true
    } catch (failure) {
      log('Failed collections fetch', failure)
      genericErrorHandler(dispatch, failure)
      // Thrown again after the handler has had it, so the promise rejects and a caller does not
      // take the failure for success.
      throw failure
    }
  }
}
