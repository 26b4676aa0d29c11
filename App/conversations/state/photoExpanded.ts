/*
 * Reports that somebody opened the photo of a message: logs the message's id, dispatches an action
 * that carries it and resolves to true.
 */
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:conversations:photo-expanded')

export const photoExpanded =
  (messageId: number): Thunk<Promise<true>> =>
  async (dispatch) => {
    log('Conversation photo expanded for ID', messageId)
    dispatch({type: ACTION_TYPES.CONVERSATION_PHOTO_EXPANDED, payload: {messageId}})
    return true
  }
