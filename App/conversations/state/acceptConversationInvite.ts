/*
 * Trades the uid of an invitation for the id of a conversation, records the success in the store,
 * opens the success modal and hands the id back to the caller.
 */
import {callService} from '@/core/api/callService'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {redirectToSuccessModal} from '@/navigation/redirects/modals'

const log = logger('app:redux:modules:conversations:invite')

/** Joins the group conversation that an invitation leads to. */
export const acceptConversationInvite =
  (uid: string): Thunk<Promise<{conversationId: number}>> =>
  async (dispatch) => {
    log('Accepting conversation invite')
    try {
      const {conversation_id: conversationId} = await dispatch(
        callService<{conversation_id: number}>('POST', '/api/v2/conversations/invite', {uid}),
      )
      log('Conversation invite success', conversationId)
      dispatch({type: ACTION_TYPES.CONVERSATION_INVITE_SUCCESS, payload: {conversationId}})
      redirectToSuccessModal({type: 'conversation-invite-accept', meta: {conversationId}})
      return {conversationId}
    } catch (failure) {
      // Failures are only logged here: no action tells the store of them, and the caller has to
      // handle the rejection.
      log('Failed conversation invite', failure)
      throw failure
    }
  }
