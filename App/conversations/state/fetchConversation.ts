/*
 * Fetches a conversation into the store, or marks its id as not found. Both outcomes resolve with
 * true, so a caller has to look in the store to tell them apart.
 */
import {callService} from '@/core/api/callService'
import {CLIENT_ERROR, errorType} from '@/core/api/errors'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import type {ServerConversation} from './records'

const log = logger('app:redux:modules:conversations:fetch-conversation')

/** Loads one conversation. One that the service does not show this user is marked as not found. */
export const fetchConversation =
  (id: number): Thunk<Promise<true>> =>
  async (dispatch) => {
    log(`Fetching conversation #${id}...`)
    const notFound = () => {
      dispatch({type: ACTION_TYPES.CONVERSATION_NOT_FOUND, payload: {id}})
      return true as const
    }
    // Written as a negation so that NaN is caught too, which `id < 1` would let through. Neither 0
    // nor NaN reaches the service.
    if (!(id >= 1)) return notFound()
    try {
      dispatch({
        type: ACTION_TYPES.CONVERSATION_FETCH_SUCCESS,
        payload: await dispatch(callService<ServerConversation>('GET', `/api/v2/conversations/${id}`)),
      })
      log('Conversation fetch success')
      return true
    } catch (failure) {
      log('Failed conversation fetch')
      // Only client errors count as not found. Others, such as a server error, go to the general
      // handler and reject.
      if (errorType(failure) === CLIENT_ERROR) return notFound()
      genericErrorHandler(dispatch, failure)
      throw failure
    }
  }
