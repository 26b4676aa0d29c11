import {logger} from '../log'
import {ACCESS_TOKEN_KEY, REFRESH_TOKEN_KEY, storage} from '../storage/storage'
import {ACTION_TYPES} from '../store/actionTypes'
import type {AuthenticationSlice} from '../store/slices'
import type {Thunk} from '../store/types'
import {wait} from '../wait'
import {apiRequest} from './apiRequest'
import {refuseOffline} from './authenticatedFetch'
import {AUTHENTICATION_REQUIRED, apiError} from './errors'
import {HTTP_STATUS, statusClass} from './http'
import {requestToken} from './refreshToken'
import {endSession, mayNeedNewToken, refusal, sendSigned} from './sendWithToken'

const log = logger('app:core:api:logout')

const SETTLING_TIME = 50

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

/** Empties the store of tokens. From here on only their receiver knows them. */
function takeTokens({accessToken, refreshToken}: AuthenticationSlice) {
  const tokens = {
    accessToken: storage.getString(ACCESS_TOKEN_KEY) || accessToken,
    refreshToken: storage.getString(REFRESH_TOKEN_KEY) || refreshToken,
  }
  storage.set(ACCESS_TOKEN_KEY, '')
  storage.set(REFRESH_TOKEN_KEY, '')
  return tokens
}

/** The service only takes a valid token to end a session with, so one that has expired is renewed for this. */
async function revoke({accessToken, refreshToken}: ReturnType<typeof takeTokens>) {
  const send = (token: string) => sendSigned(apiRequest('POST', '/oauth/revoke', {token}), token)
  if (!accessToken) throw apiError(AUTHENTICATION_REQUIRED)
  let response = await send(accessToken)
  if (mayNeedNewToken(response) && refreshToken) {
    const {access_token} = await requestToken(refreshToken)
    if (!access_token) throw apiError(AUTHENTICATION_REQUIRED)
    response = await send(access_token)
  }
  if (statusClass(response) !== HTTP_STATUS.GENERAL_SUCCESS) throw await refusal(response)
}

/** Signs out on this device, and gives what the service still takes for a session. */
const leave = (): Thunk<ReturnType<typeof takeTokens>> => (dispatch, getState) => {
  const tokens = takeTokens(getState().authentication)
  dispatch(cleanCachedData())
  dispatch({type: ACTION_TYPES.LOGOUT})
  endSession()
  return tokens
}

/** For a session that the service has ended by itself: there is nothing to revoke. */
export const leaveEndedSession = (): Thunk<Promise<void>> => async (dispatch) => {
  dispatch(leave())
  await wait(SETTLING_TIME)
}

/**
 * Signs out at once and then revokes the token. Rejects when that failed, with the user signed out all the same, so
 * nothing needs to wait for it.
 */
export const logout = (): Thunk<Promise<true>> => async (dispatch, getState) => {
  const state = getState()
  const tokens = dispatch(leave())
  try {
    refuseOffline(dispatch, state)
    await revoke(tokens)
    log('Logged out')
  } catch (failure) {
    log('Revoking the token failed')
    throw failure
  }
  // Lets screens settle in their signed-out form before the caller moves on.
  await wait(SETTLING_TIME)
  return true
}
