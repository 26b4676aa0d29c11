/*
 * Registers the tokens of this device with the service and removes them again. Both functions are
 * thunks that dispatch their success action only after the request has gone through, and then
 * resolve to true. A failure is logged and gives undefined, so a caller has to look at the result
 * instead of catching.
 */
import {Platform} from 'react-native'
import {apiRequest} from '@/core/api/apiRequest'
import {authenticatedFetch} from '@/core/api/authenticatedFetch'
import {callService} from '@/core/api/callService'
import {version} from '@/core/config/version'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {appVersion} from '@/platform/device'

const log = logger('app:services:push-notifications:device-token')

/** Tells the service where to send the user's pushes. Never rejects. */
export const addDeviceToken =
  (token: string, fcm_token: string): Thunk<Promise<true | undefined>> =>
  async (dispatch, getState) => {
    log('Adding device token...')
    // The version from the config stands in when appVersion() gives null or undefined.
    const body = {
      token,
      fcm_token,
      os_version: Platform.Version,
      platform: Platform.OS,
      application_version: appVersion() ?? version,
    }
    const request = apiRequest('POST', '/api/v1/devices/tokens', body)
    try {
      // Awaited inside the try, so that a rejection skips the success action and ends in the
      // catch.
      await authenticatedFetch(request, dispatch, getState())
      log('Device token added to server')
      dispatch({type: ACTION_TYPES.DEVICE_TOKEN_CREATE_SUCCESS})
      return true
    } catch (failure) {
      log('Failed adding device token', failure)
      return undefined
    }
  }

/** The device gets no more of the user's pushes. Never rejects. */
export const removeDeviceToken =
  (token: string): Thunk<Promise<true | undefined>> =>
  async (dispatch) => {
    log('Remove device token...')
    try {
      // The token is part of the path, so it is encoded: a token a:b/c becomes a%3Ab%2Fc and stays
      // one segment.
      await dispatch(callService('DELETE', `/api/v1/devices/tokens/${encodeURIComponent(token)}`))
      log('Device token removed from server')
      dispatch({type: ACTION_TYPES.DEVICE_TOKEN_REMOVE_SUCCESS})
      return true
    } catch (failure) {
      log('Failed removing device token', failure)
      return undefined
    }
  }
