/*
 * Posts a view of a listing to the service and resolves with true; the reply is not used and no
 * action of its own follows.
 */
import {callService} from '@/core/api/callService'
import {logger} from '@/core/log'
import type {Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:articles:register-view')

/** Counts one more look at a listing. */
export const registerArticleView =
  (articleId: number): Thunk<Promise<true>> =>
  async (dispatch) => {
    log('Registering view of article', articleId)
    try {
      await dispatch(callService('POST', `/api/v1/articles/${articleId}/view`))
      return true
    } catch (failure) {
      log('Failed registering article view', failure)
      // The caller has to handle this, even if a lost view does not matter to it.
      throw failure
    }
  }
