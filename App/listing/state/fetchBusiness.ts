/*
 * Fetches one business by its id, hands the reply to the store and resolves with that same reply.
 */
import {callService} from '@/core/api/callService'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import type {Business} from '@/creation/state/collections'

const log = logger('app:redux:modules:collections:fetch-business')

/** Asks who a listing was collected from. */
export const fetchBusiness =
  (id: number): Thunk<Promise<Business>> =>
  async (dispatch) => {
    try {
      const payload = await dispatch(callService<Business>('GET', `/api/v3/businesses/${id}`))
      log('business fetch success', payload)
      dispatch({type: ACTION_TYPES.BUSINESS_FETCH_SUCCESS, payload})
      return payload
    } catch (failure) {
      log('Failed business fetch', failure)
      // Thrown on after logging, so the caller has to handle the rejection; the success action is
      // not dispatched when the request fails.
      throw failure
    }
  }
