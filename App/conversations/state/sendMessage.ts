import {logger} from '@/core/log'
import type {Thunk} from '@/core/store/types'
import {createMessage} from './createMessage'
import {fetchMessages} from './fetchMessages'
import {isThreadOpen} from './isThreadOpen'
import {dropUnsent, getUnsent, markSending, queueMessage} from './outbox'
import type {UnsentMessage} from './records'
import {setChatStatus} from './setChatStatus'
import {ChatState} from './values'

const log = logger('app:redux:modules:conversations:messages:send-message')

/** How long after a message an answer is looked for. */
export const FETCH_MESSAGE_DELAY = 3000

const sending = new Set<number>()

/** Sends what waits, one after another, so that it arrives in the order in which it was written. */
const sendQueue =
  (conversationId: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (sending.has(conversationId)) return
    sending.add(conversationId)
    const next = () => getUnsent(getState(), conversationId).find(({isSending}) => isSending)
    for (let message = next(); message; message = next()) {
      const {key, notification} = message
      try {
        await dispatch(createMessage(conversationId, message, {notification}))
        dispatch(dropUnsent(conversationId, key))
        dispatch(followUp(conversationId))
      } catch {
        dispatch(markSending(conversationId, key, false))
      }
    }
    sending.delete(conversationId)
  }

const followUp =
  (conversationId: number): Thunk =>
  (dispatch) => {
    // Loading an answer marks it as read, which it is only in front of the user.
    const readAgain = () =>
      isThreadOpen(conversationId) &&
      dispatch(fetchMessages(conversationId)).catch((failure) => log('Failed to read', failure))
    setTimeout(readAgain, FETCH_MESSAGE_DELAY)
    dispatch(setChatStatus(conversationId, ChatState.INACTIVE))
  }

/** Sends a text. Until the service has it, it stands in the thread as unsent. */
export const sendMessage =
  (conversationId: number, body: string, extra?: Pick<UnsentMessage, 'notification'>): Thunk<Promise<void>> =>
  (dispatch) => {
    dispatch(queueMessage(conversationId, body, extra))
    return dispatch(sendQueue(conversationId))
  }

export const sendAgain =
  (conversationId: number, key: string): Thunk<Promise<void>> =>
  (dispatch) => {
    dispatch(markSending(conversationId, key, true))
    return dispatch(sendQueue(conversationId))
  }
