/*
 * Fetches a page of a thread, marks the conversation as read and hands the messages to the store.
 * `createMessage` also relies on it to find out whether a message has arrived, so it resolves only
 * after the store has been told.
 */
import {callService} from '@/core/api/callService'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {PAGINATION, pageQuery} from '@/core/api/pagination'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {markConversationRead} from './markConversationRead'
import {noticeGone} from './noticeGone'
import type {ServerMessage} from './records'

const log = logger('app:redux:modules:conversations:messages:fetch-messages')

/** Loads a page of a conversation's messages. */
export const fetchMessages =
  (
    id: number,
    page: number = PAGINATION.INITIAL_PAGE,
    resultsPerPage: number = PAGINATION.RESULTS_PER_PAGE,
  ): Thunk<Promise<true>> =>
  async (dispatch) => {
    log(`Fetching thread for conversation #${id}...`)
    try {
      const messages = await dispatch(
        callService<ServerMessage[]>('GET', `/api/v2/conversations/${id}/messages?${pageQuery(page, resultsPerPage)}`),
      )
      // Loading them is what tells the service, so the unread count falls here too.
      dispatch(markConversationRead(id))
      // The page travels beside the payload, so that reducers can tell which part of the thread
      // these messages are.
      dispatch({
        type: ACTION_TYPES.CONVERSATION_THREAD_FETCH_SUCCESS,
        payload: {id, messages},
        pagination: {page, resultsPerPage},
      })
      log('Conversation thread fetch success')
      return true
    } catch (failure) {
      log('Failed conversation thread fetch')
      // Runs for each failure, ahead of the general handler. The failure is then thrown on, so
      // that nobody takes the stored thread for a fresh one.
      dispatch(noticeGone(id, failure))
      genericErrorHandler(dispatch, failure)
      throw failure
    }
  }
