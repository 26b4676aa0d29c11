/*
 * Tells the conversation list, a new request and an open thread apart by route name and params.
 * The list and a new request each have an event, while an open thread has neither name nor
 * properties.
 */
import {getArticle} from '@/listing/state/article'
import {subcategoryFromArticle} from '@/listing/state/subcategory'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {ANALYTICS_EVENTS} from '../events'
import {trackingSectionFromSubcategory} from '../vocabulary'
import {BaseTracker} from './BaseTracker'

export class ConversationTracker extends BaseTracker {
  /** A thread without a conversation is a new request. */
  private get isRequest() {
    const {REQUEST_WITH_TIME, MESSAGES} = ROUTE_NAMES
    // This route serves both cases: conversationId 7 means an existing thread, while articleId 12
    // on its own means a request.
    if (this._routeName === MESSAGES) return !this._currentRouteParams?.conversationId
    return this._routeName === REQUEST_WITH_TIME
  }

  override get _eventName() {
    if (this._routeName === ROUTE_NAMES.CONVERSATIONS) return 'NAVIGATE_CONVERSATIONS'
    return this.isRequest ? ANALYTICS_EVENTS.ARTICLE_REQUEST_STARTED : undefined
  }

  override get _properties() {
    if (!this.isRequest) return undefined
    const article_id = this._currentRouteParams?.articleId as number | undefined
    const listing = getArticle(this._state, article_id)
    // An article that is not in the store still gives an event, with 'food' as its section and no
    // collection.
    return {
      article_id,
      article_section: trackingSectionFromSubcategory(subcategoryFromArticle(listing)),
      collection_id: listing?.collectionId,
    }
  }
}
