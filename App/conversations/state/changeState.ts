/*
 * Archives and unarchives conversations on the service and, only once it has agreed, in the store.
 * Both actions run through one function that differs by the action's name alone. A failure leaves
 * the stored state as it was, is offered to two handlers and then reaches the caller.
 */
import {callService} from '@/core/api/callService'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {getArticle} from '@/listing/state/article'
import {subcategoryFromArticle} from '@/listing/state/subcategory'
import {getConversation} from './conversations'
import {markConversationRead} from './markConversationRead'
import {noticeGone} from './noticeGone'
import {type ConversationState, conversationStates} from './values'

const log = logger('app:redux:modules:conversations:archive')

/**
 * The keys are also the last part of the request's path, so renaming one changes the address that
 * is called.
 */
const RESULTS = {archive: conversationStates.ARCHIVED, unarchive: conversationStates.ACTIVE} satisfies Record<
  string,
  ConversationState
>

const performStateUpdate = (id: number, action: keyof typeof RESULTS): Thunk<Promise<true>> => {
  log(`${action === 'archive' ? 'Archiving' : 'Unarchiving'} conversation #${id}...`)
  return async (dispatch, getState) => {
    // Taken before the request, so the details sent with the update are those from when the user
    // acted.
    const state = getState()
    try {
      await dispatch(callService('PUT', `/api/v2/conversations/${id}/${action}`))
      log(`Conversation ${action} success`)
      const conversation = getConversation(state, id)
      const listing = getArticle(state, conversation?.articleId)
      // An archived conversation no longer counts as unread.
      dispatch(markConversationRead(id))
      // The store may know neither the conversation nor its listing; their fields are then
      // undefined, and only id and state are certain.
      dispatch({
        type: ACTION_TYPES.CONVERSATION_STATE_UPDATE,
        payload: {
          id,
          state: RESULTS[action],
          articleId: conversation?.articleId,
          conversationType: conversation?.type,
          conversationOwnerId: conversation?.ownerId,
          subcategory: listing && subcategoryFromArticle(listing),
        },
      })
      return true
    } catch (failure) {
      log(`Failed to ${action} conversation ${id}`, failure)
      dispatch(noticeGone(id, failure))
      genericErrorHandler(dispatch, failure)
      throw failure
    }
  }
}

export const archive = (id: number) => performStateUpdate(id, 'archive')
export const unarchive = (id: number) => performStateUpdate(id, 'unarchive')
