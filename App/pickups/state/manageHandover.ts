/*
 * Sends one request about a handover and, once the service has accepted it, dispatches an action
 * that describes it. The listing must already be in the store, as the action takes its collection,
 * section and subcategory from there. If the request fails, nothing is dispatched and the caller
 * gets an error code.
 */
import {origin} from '@/analytics/vocabulary'
import {callService} from '@/core/api/callService'
import {ERROR_CODES} from '@/core/api/errorCodes'
import {CLIENT_ERROR, errorType} from '@/core/api/errors'
import type {HTTP_METHODS} from '@/core/api/http'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {getArticle} from '@/listing/state/article'
import {subcategoryFromArticle} from '@/listing/state/subcategory'
import {redirectToPickupArrangedBanner} from '@/navigation/redirects/modals'
import type {HandoverPoints} from './points'

const log = logger('app:redux:modules:articles:manage-handover')

export interface Handover {
  articleId: number
  /** Who has asked for the listing. */
  userId: number
  conversationId: number
}

export interface Arranged extends Handover {
  points?: HandoverPoints
  /** Whether the banner with the points opens. */
  showSuccessModal?: boolean
}

interface Call {
  type: 'PICKUP_CREATED' | 'PICKUP_DELETED' | 'PICKUP_REJECTED' | 'PICKUP_DID_NOT_ATTEND' | 'OFFER_REJECTED'
  method: keyof typeof HTTP_METHODS
  /** What follows the listing's address. */
  path: string
  body?: object
}

/** Sends one request of a handover, and tells the store once the service has taken it. Rejects with an error code. */
export const manageHandover =
  ({type, method, path, body}: Call, {points, showSuccessModal = true, ...handover}: Arranged): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const listing = getArticle(getState(), handover.articleId)
    // Checked before the request, so that an unknown listing fails while nothing has changed at
    // the service.
    if (!listing) throw ERROR_CODES.GENERIC
    try {
      await dispatch(callService(method, `/api/v2/articles/${handover.articleId}/${path}`, body))
    } catch (failure) {
      log('Failed setting pickup status', failure)
      // Callers see just two codes: NOT_FOUND for whatever counts as a client error, and GENERIC
      // for the rest.
      throw errorType(failure) === CLIENT_ERROR ? ERROR_CODES.NOT_FOUND : ERROR_CODES.GENERIC
    }
    const {collectionId, section} = listing
    const subcategory = subcategoryFromArticle(listing)
    dispatch({
      type,
      payload: {...handover, showSuccessModal, collectionId, section, subcategory, points},
      tracking: {origin: origin.CONVERSATION},
    })
    // Accepting an offer also has this type, so it opens the banner too. Leaving out
    // showSuccessModal means true, but without points there is no banner.
    if (type === ACTION_TYPES.PICKUP_CREATED && showSuccessModal && points)
      redirectToPickupArrangedBanner({points, subcategory})
  }
