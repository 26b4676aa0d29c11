/*
 * Sends changed fields of a listing to the service and tells the store how it went. Success
 * dispatches the service's answer, followed by a second action if the new status calls for one.
 * Failure is logged, reported and thrown again, so callers still have to handle the rejection.
 */
import {callService} from '@/core/api/callService'
import {type ApiError, CLIENT_ERROR} from '@/core/api/errors'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {mapArticleServerErrors} from '@/creation/state/mapArticleServerErrors'
import type {ServerListing} from '@/listing/state/normaliseArticle'
import {ARTICLE_STATUS, type ArticleStatus} from '@/listing/state/status'

const log = logger('app:redux:modules:article:update')

export interface ChangedFields {
  status?: ArticleStatus
  section?: string
  payment_type?: string
  last_listed?: string
  price?: number
  /** Only the app reads the rest: for analytics, and to say on a banner that it has worked. */
  subcategory?: string
  tracking?: {origin: string}
  showBanner?: boolean
}

/**
 * An arranged pickup counts only with tracking: without it the status also fails the second check
 * and the result is undefined. INACTIVE needs no tracking.
 */
function statusAction({status, tracking}: ChangedFields) {
  if (status === ARTICLE_STATUS.PICKUP_ARRANGED && tracking) return ACTION_TYPES.ARTICLE_PICKUP_ARRANGED
  return status === ARTICLE_STATUS.INACTIVE ? ACTION_TYPES.ARTICLE_STATE_INACTIVE : undefined
}

/** Changes single fields of one of the user's listings. Resolves with its id, or rejects with the failure. */
export const updateArticle =
  (id: number, fields: ChangedFields = {}): Thunk<Promise<number>> =>
  async (dispatch) => {
    try {
      const payload = await dispatch(callService<ServerListing>('PATCH', `/api/v2/articles/${id}`, {article: fields}))
      log('Article field update success')
      const {showBanner, section, subcategory, tracking} = fields
      dispatch({type: ACTION_TYPES.ARTICLE_FIELD_UPDATE_SUCCESS, payload, showBanner})
      const type = statusAction(fields)
      // The collection comes from the service's answer, while section and subcategory are those
      // the caller passed in.
      if (type)
        dispatch({
          type,
          payload: {id, section, subcategory, collection: payload.collection},
          tracking: {origin: tracking?.origin},
        })
      return payload.id
    } catch (failure) {
      log('Failed article update', failure)
      const {type, error} = failure as ApiError
      // Only a client error is turned into form errors. The generic handler below runs for this
      // kind as well.
      if (type === CLIENT_ERROR)
        dispatch({type: ACTION_TYPES.ARTICLE_FIELD_UPDATE_FAIL, payload: mapArticleServerErrors(error)})
      genericErrorHandler(dispatch, failure)
      throw failure
    }
  }
