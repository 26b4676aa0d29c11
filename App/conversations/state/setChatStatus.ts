import {callService} from '@/core/api/callService'
import {logger} from '@/core/log'
import type {Thunk} from '@/core/store/types'
import type {ChatState} from './values'

const log = logger('app:redux:modules:conversations:chat-status')

/** Tells the others what the user is doing. Nothing depends on it, so a failure is handed back and never thrown. */
export const setChatStatus =
  (conversationId: number, state: ChatState): Thunk<Promise<unknown>> =>
  async (dispatch) => {
    try {
      await dispatch(callService('PUT', `/api/v2/conversations/${conversationId}/chat_state`, {state}))
      return undefined
    } catch (failure) {
      log('Failed to report the chat state', failure)
      return failure
    }
  }
