import {takeTurns} from '@/platform/browserTabs'
import {logger} from '../log'
import {ACCESS_TOKEN_KEY, storage} from '../storage/storage'
import {AUTHENTICATION_REQUIRED, apiError, CLIENT_ERROR, OFFLINE, SERVER_ERROR, UNKNOWN_ERROR} from './errors'
import {
  APPLICATION_JSON,
  CONTENT_TYPE,
  HTTP_STATUS,
  JSON_CONTENT_TYPE,
  NETWORK_ERROR,
  send,
  statusClass,
  TEXT_CONTENT_TYPE,
} from './http'
import {mutex} from './mutex'
import {announceRecovery} from './recovery'
import type {RefreshedAuthentication} from './refreshToken'
import {addSignatureHeader} from './signature'

const log = logger('app:core:api:authenticated-request')

/** What the two fetches do differently. */
interface Caller {
  /** Taken when no token is stored. */
  accessToken?: string
  /** Throws when the request should not go out at all. */
  beforeSend?: () => void
  refresh: () => Promise<RefreshedAuthentication>
}

const storedToken = () => storage.getString(ACCESS_TOKEN_KEY)

/** Adds the token, the JSON headers and the signature, and sends. */
export async function sendSigned(request: Request, token: string) {
  request.headers.set('Authorization', `Bearer ${token}`)
  request.headers.set('Accept', APPLICATION_JSON)
  if (request.headers.get(CONTENT_TYPE) === TEXT_CONTENT_TYPE) request.headers.set(CONTENT_TYPE, JSON_CONTENT_TYPE)
  try {
    const signed = await addSignatureHeader(request)
    const start = Date.now()
    const response = await send(signed)
    log(`${response.status} after ${Date.now() - start} ms: ${request.url.split('?')[0]}`)
    return response
  } catch (failure) {
    // A caller that gave up on its request has not lost its session.
    if (request.signal?.aborted) throw failure
    if (failure instanceof Error && failure.message === NETWORK_ERROR) throw apiError(OFFLINE)
    throw apiError(AUTHENTICATION_REQUIRED, failure)
  }
}

export async function refusal(response: Response) {
  if (response.status === HTTP_STATUS.NOT_FOUND) return apiError(CLIENT_ERROR, response)
  if (statusClass(response) !== HTTP_STATUS.GENERAL_CLIENT_ERROR) return apiError(SERVER_ERROR, response)
  return apiError(CLIENT_ERROR, await response.json())
}

export const mayNeedNewToken = ({status}: Response) =>
  status === HTTP_STATUS.BAD_REQUEST || status === HTTP_STATUS.NOT_ALLOWED

let session = 0

/**
 * Ends every request that is under way: what they bring belongs to the person who has just signed out, and must
 * neither reach nor sign out the next one.
 */
export const endSession = () => {
  session += 1
}

/** Throws once the session of now has ended. */
function watchSession() {
  const current = session
  return () => {
    if (session !== current) throw apiError(UNKNOWN_ERROR, new Error('The session has ended'))
  }
}

/** What a reply holds may arrive long after its head, when its reader has signed out. */
function guarded(response: Response, checkSession: () => void) {
  const [json, text] = [response.json.bind(response), response.text.bind(response)]
  response.json = () => json().finally(checkSession)
  response.text = () => text().finally(checkSession)
  return response
}

/**
 * Sends a request with the access token. When the service refuses the token, it is renewed once and the request
 * sent again; of several requests refused together only the first renews it, the others find the new one stored.
 */
export async function sendWithToken(request: Request, caller: Caller): Promise<Response> {
  let fallback = caller.accessToken
  let hasRefreshed = false
  const checkSession = watchSession()
  const renewToken = async (refused?: string) => {
    checkSession()
    // Another browser tab may have had its turn first.
    if (storedToken() !== refused) return
    log('Attempting to refresh token')
    try {
      fallback = (await caller.refresh()).authentication.accessToken
      hasRefreshed = true
    } catch (failure) {
      checkSession()
      // Where tabs cannot take turns, another may have been faster.
      if (!storedToken() || storedToken() === refused) throw failure
    }
  }
  for (;;) {
    const stored = await mutex.runExclusive(storedToken)
    checkSession()
    const token = stored || fallback
    if (!token) throw apiError(AUTHENTICATION_REQUIRED)
    caller.beforeSend?.()

    const response = await sendSigned(request.clone(), token).finally(checkSession)
    if (statusClass(response) === HTTP_STATUS.GENERAL_SUCCESS) return guarded(response, checkSession)
    // A browser keeps the connection until all of a reply has been read, and it has only a few.
    response
      .clone()
      .text()
      .catch(() => log('A refusal ended early'))
    if (hasRefreshed || !mayNeedNewToken(response)) throw await refusal(response)

    const isFirst = await mutex.runExclusive(async () => {
      if (storedToken() !== stored) return false
      await takeTurns(() => renewToken(stored))
      return true
    })
    // Those who could not wait this long have failed.
    if (isFirst) announceRecovery()
  }
}
