import {HTTP_STATUS} from './http'

export const AUTHENTICATION_REQUIRED = 'AUTHENTICATION_REQUIRED'
export const OFFLINE = 'OFFLINE'
/** The service refused the request; not to be mixed up with the status of this name in `HTTP_STATUS`. */
export const CLIENT_ERROR = 'CLIENT_ERROR'
export const SERVER_ERROR = 'SERVER_ERROR'
export const UNKNOWN_ERROR = 'UNKNOWN_ERROR'

export const API_ERROR_TYPES = {
  AUTHENTICATION_REQUIRED,
  OFFLINE,
  CLIENT_ERROR,
  SERVER_ERROR,
  UNKNOWN_ERROR,
} as const

export type ApiErrorType = (typeof API_ERROR_TYPES)[keyof typeof API_ERROR_TYPES]

/** What a failed call rejects with. */
export interface ApiError {
  type: ApiErrorType
  /** The response, its parsed body or the failure itself, as the kind has it. */
  // biome-ignore lint/suspicious/noExplicitAny: refusals have as many shapes as the service has forms.
  error?: any
}

export const apiError = (type: ApiErrorType, error?: unknown): ApiError =>
  error === undefined ? {type} : {type, error}

/** The kind of any failure. One without a kind of its own, such as a time-out or a broken reply, is unknown. */
export const errorType = (failure: unknown): string => (failure as Partial<ApiError> | undefined)?.type || UNKNOWN_ERROR

/** Whether the service does not know what a call was about, or not any more. */
export const isNotFound = (failure: unknown) =>
  (failure as Partial<ApiError> | null)?.error?.status === HTTP_STATUS.NOT_FOUND
