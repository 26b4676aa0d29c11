/*
 * Builds and sends the requests behind the action buttons. Those whose reply does not matter go
 * through notify, which sends them and, after success, dispatches a bare action type for the
 * slices; magicAccessTokenFetch returns its reply instead. Both log a failure and reject, so
 * telling the user is left to the caller.
 */
import {apiRequest} from '@/core/api/apiRequest'
import {authenticatedFetch} from '@/core/api/authenticatedFetch'
import {callService} from '@/core/api/callService'
import type {HTTP_METHODS} from '@/core/api/http'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {type Log, logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

const logToken = logger('app:redux:modules:account:magic-token-fetch')
const logFriend = logger('app:redux:modules:account:invite-friend')
const logEvent = logger('app:redux:modules:account:custom-user-event')
const logCall = logger('app:redux:modules:app:custom-api-call')

export const INVITE_FRIEND_EVENT = 'invite-a-friend'

export interface ApplicationAccess {
  /** The application's address, without a "/" at its end. */
  base_uri: string
  /** Signs the user in there, once. */
  token: string
}

/** Asks for the way into an outside web application. Says nothing about why it failed. */
export const magicAccessTokenFetch =
  (application: string): Thunk<Promise<ApplicationAccess>> =>
  async (dispatch) => {
    logToken(`Fetching the token for ${application}`)
    try {
      // The name is cut out of a button's action and may hold anything but a "/", so it is encoded
      // to stay a single query value.
      const access = await dispatch(
        callService<ApplicationAccess>('GET', `/oauth/magic?name=${encodeURIComponent(application)}`),
      )
      logToken('Magic access token fetch success')
      return access
    } catch (failure) {
      logToken('Failed fetching application token', failure)
      // The rejection carries undefined, so the cause is found only in the log line above, and a
      // catch must not read properties from it.
      return Promise.reject()
    }
  }

/** Sends a request whose reply nobody reads, then tells the slices. */
const notify =
  (log: Log, request: () => Request, type: string, done: string, failed: string): Thunk<Promise<true>> =>
  async (dispatch, getState) => {
    try {
      // request() is called inside the try, so an endpoint that requestTo refuses is logged and
      // rejected like a failed call, with nothing sent.
      await authenticatedFetch(request(), dispatch, getState())
    } catch (failure) {
      log(failed, failure)
      throw failure
    }
    log(done)
    dispatch({type})
    return true
  }

export function inviteAFriend() {
  logFriend('Sending invite-a-friend...')
  return notify(
    logFriend,
    () => apiRequest('PUT', `/api/v2/user/events/${INVITE_FRIEND_EVENT}`),
    ACTION_TYPES.INVITE_A_FRIEND,
    'Invite a friend event sent',
    'Failed sending invite-a-friend',
  )
}

export function sendCustomUserEvent(event: string, filter: readonly string[]) {
  logEvent(`Sending the event ${event}`)
  return notify(
    logEvent,
    () => apiRequest('POST', '/api/v2/analytics', {event, filter}),
    ACTION_TYPES.CUSTOM_USER_EVENT,
    'Custom user event sent to trackers',
    'Failed custom user event',
  )
}

/** The call carries the user's token, so it must not lead anywhere but to the service. */
function requestTo(endpoint: string, method: string) {
  // The closing "/" makes the comparison end at a whole segment: with a base ending in "/base", an
  // address that goes on as "/base2" does not pass.
  const service = `${EnvironmentConfig.API_URL}/`
  const isPath = /^\/(?![/\\])/.test(endpoint)
  // URL resolves dot segments before the comparison, so "/../x" after a base ending in "/base"
  // becomes a neighbour of it and is refused.
  if (!isPath || !new URL(EnvironmentConfig.API_URL + endpoint).href.startsWith(service)) {
    throw new Error('The endpoint is not a path of the service')
  }
  return apiRequest(method as keyof typeof HTTP_METHODS, endpoint)
}

export function customApiCall(endpoint: string, method: string) {
  logCall(`Calling ${method} ${endpoint}`)
  return notify(
    logCall,
    () => requestTo(endpoint, method),
    ACTION_TYPES.CUSTOM_API_CALL_SUCCESS,
    'Custom API call success',
    `Failed custom API call ${method} ${endpoint}`,
  )
}
