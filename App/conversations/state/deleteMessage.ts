/*
 * Asks the service to delete a message and tells the store once that has succeeded. Failures are
 * logged and passed on to the caller.
 */
import {callService} from '@/core/api/callService'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:conversations:messages:delete-message')

/** Deletes one of the user's own messages. It stays in the thread, without what it said. */
export const deleteMessage =
  (conversationId: number, messageId: number): Thunk<Promise<true>> =>
  async (dispatch) => {
    log(`Deleting message ${messageId} from conversation ${conversationId}...`)
    try {
      await dispatch(callService('DELETE', `/api/v2/conversations/${conversationId}/message/${messageId}`))
      log('Message deletion success')
      // Waits for the service's answer, so a deletion that fails leaves the message in the store
      // as it was.
      dispatch({type: ACTION_TYPES.MESSAGE_DELETE_SUCCESS, payload: {conversationId, messageId}})
      return true
    } catch (failure) {
      log('Failed deleting message', failure)
      throw failure
    }
  }
