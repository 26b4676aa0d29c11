import {logger} from '../log'
import type {Dispatch, Thunk} from '../store/types'
import {API_ERROR_TYPES, errorType} from './errors'
import {logout} from './logout'

const log = logger('app:core:api:generic-error-handler')

type ErrorHandlers = Record<string, (dispatch: Dispatch) => unknown>

const nothing = () => undefined

/** Whoever hears of it first signs out; the others must not empty what the next person is typing. */
const loseSession = (): Thunk => (dispatch, getState) => {
  // How the revoke ends is nobody's concern here.
  if (getState().authentication.accessToken) dispatch(logout()).catch(nothing)
}

const defaults: ErrorHandlers = {
  [API_ERROR_TYPES.AUTHENTICATION_REQUIRED]: (dispatch) => dispatch(loseSession()),
  [API_ERROR_TYPES.CLIENT_ERROR]: nothing,
  [API_ERROR_TYPES.UNKNOWN_ERROR]: nothing,
  [API_ERROR_TYPES.SERVER_ERROR]: nothing,
  [API_ERROR_TYPES.OFFLINE]: nothing,
}

/** Treats what an asynchronous action leaves over of a failure. True when the failure's kind had a handler. */
export function genericErrorHandler(dispatch: Dispatch, failure: unknown, overrides: ErrorHandlers = {}): boolean {
  const handlers = new Map(Object.entries({...defaults, ...overrides}))
  const handler = handlers.get(errorType(failure))
  if (!handler) log('No handler found, using the fallback')
  const chosen = handler ?? handlers.get(API_ERROR_TYPES.UNKNOWN_ERROR)
  chosen?.(dispatch)
  return handler !== undefined
}
