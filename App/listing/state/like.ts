import {LIKE_ACTION} from '@/analytics/vocabulary'
import {apiRequest} from '@/core/api/apiRequest'
import {authenticatedFetch} from '@/core/api/authenticatedFetch'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:articles:toggle-like')

type LikeAction = (typeof LIKE_ACTION)[keyof typeof LIKE_ACTION]

/** Tells the service that the user likes a listing, or no longer does. */
export const toggleArticleLike =
  (articleId: number, action: LikeAction): Thunk<Promise<true>> =>
  async (dispatch, getState) => {
    log('Toggle like...', action)
    try {
      const method = action === LIKE_ACTION.UNLIKE ? 'DELETE' : 'POST'
      const request = apiRequest(method, `/api/v1/articles/${articleId}/like`)
      const response = await authenticatedFetch(request, dispatch, getState())
      const data = await response.json()
      log('Toggled Article Like', data)
      dispatch({type: ACTION_TYPES.ARTICLE_TOGGLE_LIKE_SUCCESS, payload: {articleId, data, action}})
      return true
    } catch (failure) {
      log('Failed toggle article like', failure)
      throw failure
    }
  }
