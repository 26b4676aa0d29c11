import {getConversation, latestOf, readConversations} from '@/conversations/state/conversations'
import {createConversation} from '@/conversations/state/createConversation'
import {createMessage} from '@/conversations/state/createMessage'
import {fetchConversation} from '@/conversations/state/fetchConversation'
import {MEDIA} from '@/conversations/state/values'
import {beginAnew} from '@/core/api/sendOnce'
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
    const draft = timeDraft(articleId)
    const tried = readConversations(getState(), 'requests', draft)
    const known = getRequestId(getArticle(getState(), articleId))
    if (!tried) beginAnew(draft)
    try {
      // Tells which messages were there before this one.
      if (known && !tried) await dispatch(fetchConversation(known))
    } catch {
      throw TIME_NOT_SENT
    }
    const after = tried?.after ?? latestOf(getConversation(getState(), known)?.messages)?.id ?? 0
    const remember = () => dispatch({type: 'REQUEST_TRIED', payload: {draft, tried: {articleId, body: time, after}}})
    remember()
    const conversationId = known ?? (await dispatch(createConversation(articleId, message)))
    try {
      const proposal = {key: draft, body: time, after, mayHaveArrived: tried !== undefined}
      await dispatch(createMessage(conversationId, proposal, {media: MEDIA.DATE_TIME}))
    } catch {
      // On the way the thread may have shown the same words of an earlier request, which ends that one.
      remember()
      const text = readConversations(getState(), 'drafts', draft) ?? time
      dispatch({type: 'MESSAGE_DRAFTED', payload: {thread: draft, text}})
      throw TIME_NOT_SENT
    }
  }
