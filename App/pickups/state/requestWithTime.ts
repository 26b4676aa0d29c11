import {createConversation} from '@/conversations/state/createConversation'
import {createMessage, type Draft} from '@/conversations/state/createMessage'
import {MEDIA} from '@/conversations/state/values'
import type {Thunk} from '@/core/store/types'
import {getArticle} from '@/listing/state/article'
import {getRequestId} from '@/listing/state/requestDecision'

/** With this the time fails whose request has arrived. */
export const TIME_NOT_SENT = 'TIME_NOT_SENT'

/**
 * Asks for a free listing, and proposes a time in the conversation that this opens. When only the time has failed, the
 * next try sends nothing else. Rejects with an error code.
 */
export const requestWithTime =
  (articleId: number, message: string, time: Draft): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const known = getRequestId(getArticle(getState(), articleId))
    const conversationId = known ?? (await dispatch(createConversation(articleId, message)))
    try {
      await dispatch(createMessage(conversationId, time, {media: MEDIA.DATE_TIME}))
    } catch {
      throw TIME_NOT_SENT
    }
  }
