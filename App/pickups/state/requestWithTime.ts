import {readConversations} from '@/conversations/state/conversations'
import {createConversation} from '@/conversations/state/createConversation'
import {createMessage} from '@/conversations/state/createMessage'
import type {RequestTry} from '@/conversations/state/records'
import {MEDIA} from '@/conversations/state/values'
import type {Thunk} from '@/core/store/types'
import {getArticle} from '@/listing/state/article'
import {getRequestId} from '@/listing/state/requestDecision'

/** With this the time fails whose request has arrived. */
export const TIME_NOT_SENT = 'TIME_NOT_SENT'

/** What stands in the field for the time, by the listing that is asked for. */
export const timeDraft = (articleId: number) => `time-${articleId}`

/**
 * Asks for a free listing, and proposes a time in the conversation that this opens. When only the time has failed, the
 * next try sends nothing else. Rejects with an error code.
 */
export const requestWithTime =
  (articleId: number, message: string, time: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The same time may be proposed anew, such as after a pickup was called off: only an unfinished try counts.
    const mayHaveArrived = readConversations(getState(), 'requests', articleId) !== undefined
    const known = getRequestId(getArticle(getState(), articleId))
    const conversationId = known ?? (await dispatch(createConversation(articleId, message)))
    const remember = (tried?: RequestTry) => dispatch({type: 'REQUEST_TRIED', payload: {articleId, tried}})
    try {
      remember({body: message})
      const draft = {key: timeDraft(articleId), body: time, mayHaveArrived}
      await dispatch(createMessage(conversationId, draft, {media: MEDIA.DATE_TIME}))
      remember()
    } catch {
      throw TIME_NOT_SENT
    }
  }
