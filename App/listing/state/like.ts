import {LIKE_ACTION} from '@/analytics/vocabulary'
import {callService} from '@/core/api/callService'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:articles:toggle-like')

/** What the service says of a listing's likes. */
export interface Likes {
  by_user: boolean
  likes: number
}

export type LikeAction = (typeof LIKE_ACTION)[keyof typeof LIKE_ACTION]

/** Tells the service that the user likes a listing, or no longer does. */
export const toggleArticleLike =
  (articleId: number, action: LikeAction): Thunk<Promise<true>> =>
  async (dispatch) => {
    log('Toggle like...', action)
    try {
      const method = action === LIKE_ACTION.UNLIKE ? 'DELETE' : 'POST'
      const data = await dispatch(callService<Likes>(method, `/api/v1/articles/${articleId}/like`))
      log('Toggled Article Like', data)
      dispatch({type: ACTION_TYPES.ARTICLE_TOGGLE_LIKE_SUCCESS, payload: {articleId, data, action}})
      return true
    } catch (failure) {
      log('Failed toggle article like', failure)
      throw failure
    }
  }
