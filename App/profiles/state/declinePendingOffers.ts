/*
 * Asks the service to decline the pending offers on a listing and reports the result to the store.
 * Success means only that the job was queued, not that the offers are already declined.
 */
import {callService} from '@/core/api/callService'
import {type ApiError, CLIENT_ERROR} from '@/core/api/errors'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {mapArticleServerErrors} from '@/creation/state/mapArticleServerErrors'

const log = logger('app:redux:modules:user-articles:decline-pending-offers')

/** Declines what people have offered for a listing that is for sale. The service may take its time over it. */
export const declinePendingOffers =
  (id: number): Thunk<Promise<void>> =>
  async (dispatch) => {
    try {
      await dispatch(callService('DELETE', `/api/v2/articles/${id}/offers/pending`, {reset_payment_type: true}))
      log('Decline pending offers job successfully queued')
      dispatch({type: ACTION_TYPES.DECLINE_PENDING_OFFERS_SUCCESS})
    } catch (failure) {
      log('Failed to queue decline pending offers job', failure)
      const {type, error} = failure as ApiError
      // Only a refused request has errors that can be mapped for display. Every failure still
      // reaches the generic handler and is rethrown, so the caller's promise rejects too.
      if (type === CLIENT_ERROR)
        dispatch({type: ACTION_TYPES.DECLINE_PENDING_OFFERS_FAIL, payload: mapArticleServerErrors(error)})
      genericErrorHandler(dispatch, failure)
      throw failure
    }
  }
