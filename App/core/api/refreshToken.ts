import {EnvironmentConfig} from '../config/EnvironmentConfig'
import {logger} from '../log'
import {ACCESS_TOKEN_KEY, REFRESH_TOKEN_KEY, storage} from '../storage/storage'
import type {RootState} from '../store/types'
import {within} from '../wait'
import {type ApiError, AUTHENTICATION_REQUIRED, apiError, UNKNOWN_ERROR} from './errors'
import {CONTENT_TYPE, HTTP_METHODS, JSON_CONTENT_TYPE, send, statusClass} from './http'

const log = logger('app:core:api:refresh-token')

/** While a renewal runs every other request waits, in all browser tabs. */
const TIME_OUT_MS = 15_000

/** The OAuth grant type. */
export const REFRESH_TOKEN = 'refresh_token'

export interface RefreshedAuthentication {
  authentication: {accessToken: string; createdAt: number; expiresIn: number}
}

interface TokenReply {
  access_token?: string
  refresh_token?: string
  created_at: number
  expires_in: number
  error?: string
}

/** Asks for new tokens, and leaves it to the caller to store them. */
export const requestToken = (refreshToken: string): Promise<TokenReply> =>
  within(TIME_OUT_MS, async (signal) => {
    const response = await send(
      new Request(`${EnvironmentConfig.API_URL}/oauth/token`, {
        method: HTTP_METHODS.POST,
        headers: {[CONTENT_TYPE]: JSON_CONTENT_TYPE},
        // Credentials that are not configured are undefined, and so left out.
        body: JSON.stringify({
          client_id: EnvironmentConfig.CLIENT_ID,
          client_secret: EnvironmentConfig.CLIENT_SECRET,
          grant_type: REFRESH_TOKEN,
          refresh_token: refreshToken,
        }),
        signal,
      }),
    )
    // A service in trouble has not refused the token, so the user stays signed in.
    if (statusClass(response) === 5 || response.status === 429)
      throw new Error(`Token endpoint answered ${response.status}`)
    return response.json()
  })

async function renew(refreshToken: string, isCurrent: () => boolean): Promise<RefreshedAuthentication | ApiError> {
  const reply = await requestToken(refreshToken)
  // Signed out or in meanwhile, or renewed by another browser tab: this reply says nothing about the session of now.
  if (!isCurrent()) throw new Error('The session changed while its token was renewed')
  if (reply.error) return apiError(AUTHENTICATION_REQUIRED, reply)
  if (!reply.access_token) return apiError(AUTHENTICATION_REQUIRED)

  storage.set(REFRESH_TOKEN_KEY, reply.refresh_token || refreshToken)
  storage.set(ACCESS_TOKEN_KEY, reply.access_token)
  return {
    authentication: {accessToken: reply.access_token, createdAt: reply.created_at, expiresIn: reply.expires_in},
  }
}

/** Renews the tokens with the stored refresh token, or with the one given when none is stored. Hold the mutex. */
async function refreshWith(fallback?: string): Promise<RefreshedAuthentication> {
  const stored = storage.getString(REFRESH_TOKEN_KEY)
  const refreshToken = stored || fallback
  if (!refreshToken) throw apiError(AUTHENTICATION_REQUIRED)
  const isCurrent = () => storage.getString(REFRESH_TOKEN_KEY) === stored

  const result = await renew(refreshToken, isCurrent).catch((failure) => {
    log('Refreshing the token failed')
    return apiError(UNKNOWN_ERROR, failure)
  })
  if ('type' in result) throw result
  return result
}

export const attemptToRefreshToken = (state: Pick<RootState, 'authentication'>) =>
  refreshWith(state.authentication.refreshToken)

export const apiAttemptToRefreshToken = () => refreshWith()
