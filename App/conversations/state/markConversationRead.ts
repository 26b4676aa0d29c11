import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {readConversations} from './conversations'

const log = logger('app:redux:modules:conversations:mark-read')

/**
 * On this device only; the service notices when the messages are loaded. The unread count falls with it, so one that
 * has been read already stays as it is.
 */
export const markConversationRead =
  (id: number): Thunk<Promise<true>> =>
  async (dispatch, getState) => {
    if (readConversations(getState(), 'items', id, 'state') !== 'unread') return true
    log(`Marking conversation ${id} as read`)
    dispatch({type: ACTION_TYPES.CONVERSATION_READ, payload: id})
    return true
  }
