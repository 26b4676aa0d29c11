import {ANALYTICS_EVENTS} from '@/analytics/events'
import {MixPanel} from '@/analytics/providers/MixPanel'
import {TrackingSection} from '@/analytics/vocabulary'
import {getConversation} from '@/conversations/state/conversations'
import {fetchConversation} from '@/conversations/state/fetchConversation'
import {sendMessage} from '@/conversations/state/sendMessage'
import {callService} from '@/core/api/callService'
import {SERVER_ERROR_MESSAGES} from '@/core/api/errorCodes'
import type {ApiError} from '@/core/api/errors'
import {sendOnce} from '@/core/api/sendOnce'
import {logger} from '@/core/log'
import type {Thunk} from '@/core/store/types'
import {getArticle} from '@/listing/state/article'
import {fetchListOfArticles} from '@/listing/state/fetchArticlesById'
import {getRequestId} from '@/listing/state/requestDecision'
import {redirectToVerificationSMS} from '@/navigation/redirects/accounts'

const log = logger('app:redux:modules:articles:offer')

export interface Offer {
  articleId: number
  /** The buyer's conversation about the listing, if there is one. */
  conversationId: number | null
  /** In minor units. */
  offeredPrice: number
  currency?: string
}

interface Reply {
  conversation_id: number
}

interface Tried {
  price: number
  /** The offer that the seller had before. Whoever does not know it could not tell it from this one. */
  earlier: number | null | undefined
}

function isNotVerified(failure: unknown) {
  const {error} = failure as Partial<ApiError>
  return (typeof error === 'string' || Array.isArray(error)) && error.includes(SERVER_ERROR_MESSAGES.offer.NOT_VERIFIED)
}

/** The buyer's conversation, if it holds an offer that the seller has not answered yet, other than the earlier one. */
const findOffer =
  (articleId: number, earlier: number | null): Thunk<Promise<Reply | undefined>> =>
  async (dispatch, getState) => {
    await dispatch(fetchListOfArticles([articleId]))
    const id = getRequestId(getArticle(getState(), articleId))
    if (!id) return undefined
    await dispatch(fetchConversation(id))
    const offerId = getConversation(getState(), id)?.lastPendingOfferId
    return offerId && offerId !== earlier ? {conversation_id: id} : undefined
  }

/**
 * Offers a price for a listing, which opens a conversation if there is none yet. There a first offer is followed by the
 * note that says when the buyer can come. Resolves with the conversation, or without one when the buyer has to verify
 * their phone number first. Rejects with the failure.
 */
export const articleOffer =
  ({articleId, conversationId, offeredPrice, currency}: Offer, note?: string): Thunk<Promise<number | undefined>> =>
  async (dispatch, getState) => {
    log('Make an offer...')
    const body = {article_id: articleId, conversation_id: conversationId, offered_price: offeredPrice, currency}
    try {
      const {conversation_id: id} = await sendOnce<Reply, Tried>({
        key: `offer-${articleId}`,
        before: {
          price: offeredPrice,
          earlier: conversationId && getConversation(getState(), conversationId)?.lastPendingOfferId,
        },
        send: () => dispatch(callService('POST', `/api/v2/articles/${articleId}/offers`, body)),
        async find(tried) {
          // Of two prices nobody could tell which one has arrived. The latest to be sent holds.
          if (tried.price !== offeredPrice) tried.earlier = undefined
          return tried.earlier === undefined ? undefined : dispatch(findOffer(articleId, tried.earlier))
        },
      })
      if (note) {
        dispatch(sendMessage(id, note, {notification: false}))
        const about = {article_id: articleId, article_section: TrackingSection.SELL_PRODUCT}
        MixPanel.trackWithProperties(ANALYTICS_EVENTS.ARTICLE_REQUEST_FIRST_MESSAGE, about)
      }
      return id
    } catch (failure) {
      log(`Failed to make an offer on listing ${articleId}`, failure)
      if (!isNotVerified(failure)) throw failure
      redirectToVerificationSMS()
      return undefined
    }
  }
