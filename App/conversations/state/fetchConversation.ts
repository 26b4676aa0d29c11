import {apiRequest} from '@/core/api/apiRequest'
import {authenticatedFetch} from '@/core/api/authenticatedFetch'
import {CLIENT_ERROR, errorType} from '@/core/api/errors'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:conversations:fetch-conversation')

/** Loads one conversation. One that the service does not show this user is marked as not found. */
export const fetchConversation =
  (id: number): Thunk<Promise<true>> =>
  async (dispatch, getState) => {
    log(`Fetching conversation #${id}...`)
    const notFound = () => {
      dispatch({type: ACTION_TYPES.CONVERSATION_NOT_FOUND, payload: {id}})
      return true as const
    }
    if (!(id >= 1)) return notFound()
    try {
      const response = await authenticatedFetch(apiRequest('GET', `/api/v2/conversations/${id}`), dispatch, getState())
      dispatch({type: ACTION_TYPES.CONVERSATION_FETCH_SUCCESS, payload: await response.json()})
      log('Conversation fetch success')
      return true
    } catch (failure) {
      log('Failed conversation fetch')
      if (errorType(failure) === CLIENT_ERROR) return notFound()
      genericErrorHandler(dispatch, failure)
      throw failure
    }
  }
