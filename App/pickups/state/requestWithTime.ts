import {getConversation, latestOf, readConversations} from '@/conversations/state/conversations'
import {createConversation} from '@/conversations/state/createConversation'
import {createMessage} from '@/conversations/state/createMessage'
import {fetchConversation} from '@/conversations/state/fetchConversation'
import {MEDIA, pickupStates} from '@/conversations/state/values'
import {beginAnew} from '@/core/api/sendOnce'
import type {Thunk} from '@/core/store/types'
import {type ArticleItem, getArticle} from '@/listing/state/article'
import {getRequestId} from '@/listing/state/requestDecision'

/** With this the time fails whose request has arrived. */
export const TIME_NOT_SENT = 'TIME_NOT_SENT'

const ENDS: readonly (string | undefined)[] = [pickupStates.PICKUP_DELETED, pickupStates.PICKUP_REJECTED]

/**
 * What stands in the field for the time, by the listing that is asked for. Once the owner has said no or called the
 * pickup off, that request has ended, and a time belongs to another one.
 */
export function timeDraft(articleId: number, listing?: ArticleItem) {
  const state = listing?.conversations?.pickupState
  return ENDS.includes(state) ? `time-${articleId}-${state}` : `time-${articleId}`
}

/**
 * Asks for a free listing, and proposes a time in the conversation that this opens. When only the time has failed, the
 * next try sends nothing else. Rejects with an error code.
 */
export const requestWithTime =
  (articleId: number, message: string, time: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const draftNow = () => timeDraft(articleId, getArticle(getState(), articleId))
    const shown = draftNow()
    const left = readConversations(getState(), 'requests', shown)
    const known = getRequestId(getArticle(getState(), articleId))
    try {
      // Tells how the request stands, and which messages were there before this one.
      if (known) await dispatch(fetchConversation(known))
    } catch {
      throw TIME_NOT_SENT
    }
    const draft = draftNow()
    const tried = draft === shown ? left : undefined
    if (!tried) beginAnew(draft)
    const after = tried?.after ?? latestOf(getConversation(getState(), known)?.messages)?.id ?? 0
    dispatch({type: 'REQUEST_TRIED', payload: {draft, tried: {articleId, body: time, after}}})
    const conversationId = known ?? (await dispatch(createConversation(articleId, message)))
    try {
      const proposal = {key: draft, body: time, after, mayHaveArrived: tried !== undefined}
      await dispatch(createMessage(conversationId, proposal, {media: MEDIA.DATE_TIME}))
    } catch {
      throw TIME_NOT_SENT
    }
  }
