/*
 * Tells the service that the user has accepted a charter and then notes it in the store.
 */
import {callService} from '@/core/api/callService'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:story:charter')

/** Records that the user has accepted a charter. */
export const registerCharter =
  (event: string): Thunk<Promise<true>> =>
  async (dispatch) => {
    try {
      await dispatch(callService('PUT', `/api/v2/user/events/${event}`))
    } catch (failure) {
      log('Failed sending charter', failure)
      throw failure
    }
    // Reached only after the service has taken the request; a failure leaves the store without the
    // acceptance and rejects.
    dispatch({type: ACTION_TYPES.CHARTER_ACCEPTED, payload: {event}})
    return true
  }
