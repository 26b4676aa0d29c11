/*
 * Makes a thunk that reports an expanded photo to the store, without a request to the service.
 */
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:articles:photo-expanded')

/** Somebody looks at a photo full-screen, which analytics counts. */
export function photoExpanded(articleId: number): Thunk<Promise<true>> {
  // Logged when the thunk is made, before it is dispatched.
  log('Article photo expanded for ID', articleId)
  return async (dispatch) => {
    dispatch({type: ACTION_TYPES.ARTICLE_PHOTO_EXPANDED, payload: {articleId}})
    return true
  }
}
