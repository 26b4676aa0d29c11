import {callService} from '@/core/api/callService'
import {logger} from '@/core/log'
import type {Thunk} from '@/core/store/types'
import {getArticle} from '@/listing/state/article'
import {subcategoryFromArticle} from '@/listing/state/subcategory'
import {redirectToPickupArrangedBanner} from '@/navigation/redirects/modals'
import type {HandoverPoints} from './points'

const log = logger('app:redux:modules:articles:unavailable')

interface Unavailable {
  articleId: number
  /** The one conversation that goes on. */
  conversationId: number
  points: HandoverPoints
  /** The service tells the others who have asked. */
  notify?: boolean
  /** The user's conversations with them are put away. */
  archive?: boolean
}

/** Settles the requests of everybody who does not get a listing. */
export const setArticleUnavailable =
  ({articleId, conversationId, points, notify = false, archive = false}: Unavailable): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const body = {conversation_id: conversationId, notify, archive}
    await dispatch(callService('POST', `/api/v2/articles/${articleId}/unavailable`, body))
    log('Article set as unavailable')
    redirectToPickupArrangedBanner({points, subcategory: subcategoryFromArticle(getArticle(getState(), articleId))})
  }
