/*
 * Has the service copy a listing, tells the store which listing the copy came from, and hands any
 * failure on after reporting it.
 */
import {callService} from '@/core/api/callService'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:user-articles:clone')

/** Copies one of the user's listings on the service, and gives the id of the copy. */
export const cloneArticle =
  (id: number): Thunk<Promise<number>> =>
  async (dispatch) => {
    log(`Cloning article ${id}...`)
    try {
      const copy: {id: number} = await dispatch(callService('POST', `/api/v2/articles/${id}/clone`))
      // Dispatched before the id is returned, so that the form already knows the original when a
      // caller goes on to set up the copy.
      dispatch({type: ACTION_TYPES.ARTICLE_DUPLICATE_SUCCESS, payload: copy, originalArticleId: id})
      return copy.id
    } catch (failure) {
      log('Failed to clone article')
      genericErrorHandler(dispatch, failure)
      throw failure
    }
  }
