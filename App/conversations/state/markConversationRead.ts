import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:conversations:mark-read')

/** On this device only; the service notices when the messages are loaded. */
export const markConversationRead =
  (id: number): Thunk<Promise<true>> =>
  async (dispatch) => {
    log(`Marking conversation ${id} as read`)
    dispatch({type: ACTION_TYPES.CONVERSATION_READ, payload: id})
    return true
  }
