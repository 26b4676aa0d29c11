import {logger} from '../log'
import {ACTION_TYPES} from '../store/actionTypes'
import type {Dispatch, RootState, Thunk} from '../store/types'
import {apiError, OFFLINE} from './errors'
import {attemptToRefreshToken} from './refreshToken'
import {sendWithToken} from './sendWithToken'

const log = logger('app:core:api:authenticated-fetch')

/** Also brings up the offline banner, on every refused call. */
export const setDeviceOffline = (): Thunk<Promise<true>> => async (dispatch) => {
  log('Showing the offline banner')
  dispatch({type: ACTION_TYPES.APP_CONNECTION_STATUS, payload: false})
  return true
}

/** Throws when the device is known to be offline. */
export function refuseOffline(dispatch: Dispatch, {app}: Pick<RootState, 'app'>) {
  if (app.isConnected !== false) return
  dispatch(setDeviceOffline())
  throw apiError(OFFLINE)
}

/**
 * The one way in which asynchronous actions reach the service. Completes with a 2xx response;
 * anything else rejects with an `ApiError`, which `genericErrorHandler` knows how to treat.
 */
export const authenticatedFetch = (
  request: Request,
  dispatch: Dispatch,
  state: Pick<RootState, 'app' | 'authentication'>,
): Promise<Response> =>
  sendWithToken(request, {
    accessToken: state.authentication.accessToken,
    beforeSend: () => refuseOffline(dispatch, state),
    refresh: async () => {
      const refreshed = await attemptToRefreshToken(state)
      log('Refreshed the token')
      dispatch({type: ACTION_TYPES.REFRESH_TOKEN_SUCCESS, payload: refreshed.authentication})
      return refreshed
    },
  })
