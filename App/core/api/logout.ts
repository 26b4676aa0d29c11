import {EnvironmentConfig} from '../config/EnvironmentConfig'
import {logger} from '../log'
import {ACCESS_TOKEN_KEY, REFRESH_TOKEN_KEY, storage} from '../storage/storage'
import {ACTION_TYPES} from '../store/actionTypes'
import type {GetState, Thunk} from '../store/types'
import {authenticatedFetch} from './authenticatedFetch'
import {HTTP_METHODS} from './http'
import {endSession} from './sendWithToken'

const log = logger('app:core:api:logout')

let checkPermission: () => unknown = () => undefined

/** Cleaning also forgets whether push notifications are allowed, so start-up gives the check that finds out again. */
export const setPermissionCheck = (check: () => unknown) => {
  checkPermission = check
}

/** Drops everything the service can send again. */
export const cleanCachedData = (): Thunk<Promise<void>> => async (dispatch) => {
  log('Cleaning cached data')
  dispatch({type: ACTION_TYPES.CLEAN_CACHED_DATA})
  checkPermission()
}

/** The tokens of a session that is over, unless the user has signed in again since. */
function dropTokens(getState: GetState) {
  if (getState().authentication.accessToken) return
  storage.set(ACCESS_TOKEN_KEY, '')
  storage.set(REFRESH_TOKEN_KEY, '')
}

/** Signs out at once and then revokes the token; rejects when that failed, with the user signed out all the same. */
export const logout = (): Thunk<Promise<true>> => async (dispatch, getState) => {
  const state = getState()
  const token = storage.getString(ACCESS_TOKEN_KEY) || state.authentication.accessToken
  const request = new Request(`${EnvironmentConfig.API_URL}/oauth/revoke`, {
    method: HTTP_METHODS.POST,
    body: JSON.stringify({token}),
  })
  dispatch(cleanCachedData())
  dispatch({type: ACTION_TYPES.LOGOUT})
  endSession()
  try {
    // With the state from before, so that the request still counts as signed in.
    await authenticatedFetch(request, dispatch, state)
    log('Logged out')
  } catch (failure) {
    log('Revoking the token failed')
    throw failure
  } finally {
    dropTokens(getState)
  }
  // Lets screens settle in their signed-out form before the caller moves on.
  await new Promise((resolve) => setTimeout(resolve, 50))
  return true
}
