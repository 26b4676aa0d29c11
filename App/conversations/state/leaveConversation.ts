/*
 * Leaves a conversation at the service first and updates the store only after that has worked, so
 * a failure changes nothing here.
 */
import {callService} from '@/core/api/callService'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {markConversationRead} from './markConversationRead'

const log = logger('app:redux:modules:conversations:leave')

/** Leaves a group. */
export const leaveConversation = (id: number): Thunk<Promise<true>> => {
  log(`Leaving conversation ${id}...`)
  return async (dispatch) => {
    try {
      await dispatch(callService('DELETE', `/api/v2/conversations/${id}`))
      log('Leaving conversation success')
      // Goes by the state still stored for the conversation, so it runs before the leaving is
      // announced.
      dispatch(markConversationRead(id))
      dispatch({type: ACTION_TYPES.CONVERSATION_LEAVE_SUCCESS, payload: {id}})
      return true
    } catch (failure) {
      log('Failed leaving conversation', failure)
      throw failure
    }
  }
}
