import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import type {ArticleCategory} from '@/listing/state/kinds'

const log = logger('app:redux:modules:preferences:hide-article-adverts')

/** Takes away what is advertised above the listings of a category. */
export const hideArticleAdverts = (articleCategory: ArticleCategory): Thunk<Promise<void>> => {
  log(`Hiding ${articleCategory} article adverts`)
  return async (dispatch) => {
    dispatch({type: ACTION_TYPES.HIDE_ARTICLE_ADVERTS, payload: {articleCategory}})
  }
}
