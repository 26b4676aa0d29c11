import type {RootState, Thunk} from '@/core/store/types'
import {getConversation, latestOf, readConversations} from './conversations'
import type {ServerMessage, UnsentMessage} from './records'

const NOTHING: readonly UnsentMessage[] = []

export const getUnsent = (state: Pick<RootState, 'conversations'>, conversationId: number | string) =>
  readConversations(state, 'unsent', conversationId) ?? NOTHING

let count = 0

/** Puts a text at the end of what waits to be sent. */
export const queueMessage =
  (conversationId: number, body: string, extra?: Pick<UnsentMessage, 'notification'>): Thunk =>
  (dispatch, getState) => {
    const after = latestOf(getConversation(getState(), conversationId)?.messages)?.id
    count += 1
    const message = {key: `${Date.now()}-${count}`, body, after, isSending: true, ...extra}
    dispatch(changeUnsent(conversationId, (unsent) => [...unsent, message]))
  }

/** Marks one as on its way, or as failed. */
export const markSending = (conversationId: number, key: string, isSending: boolean) =>
  changeUnsent(conversationId, (unsent) => unsent.map((one) => (one.key === key ? {...one, isSending} : one)))

export const dropUnsent = (conversationId: number, key: string) =>
  changeUnsent(conversationId, (unsent) => unsent.filter((one) => one.key !== key))

const changeUnsent =
  (conversationId: number, change: (unsent: readonly UnsentMessage[]) => readonly UnsentMessage[]): Thunk =>
  (dispatch, getState) => {
    const unsent = change(getUnsent(getState(), conversationId))
    dispatch({type: 'UNSENT_MESSAGES_CHANGED', payload: {conversationId, unsent}})
  }

/**
 * Leaves out what has arrived after all. The service may have taken a message whose reply was lost, and nobody should
 * send it twice.
 */
export function withoutArrived(unsent: readonly UnsentMessage[], arrived: readonly ServerMessage[]) {
  let left = unsent
  for (const {id, body} of [...arrived].sort((a, b) => a.id - b.id)) {
    const same = left.filter(({after, ...one}) => after !== undefined && id > after && one.body.trim() === body?.trim())
    // Of two that say the same, the one on its way is more likely to have arrived than the one that failed.
    const found = same.find(({isSending}) => isSending) ?? same[0]
    // Those written after it count from there, also when they say the same.
    if (found) left = left.filter((one) => one !== found).map((one) => ({...one, after: Math.max(one.after ?? 0, id)}))
  }
  return left
}
