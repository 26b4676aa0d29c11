import {isWeb} from '@/platform/checks'
import {within} from '../wait'

export const HTTP_METHODS = {POST: 'POST', PUT: 'PUT', DELETE: 'DELETE', GET: 'GET', PATCH: 'PATCH'} as const

export const HTTP_STATUS = {
  CLIENT_ERROR: 422,
  NOT_FOUND: 404,
  SERVER_ERROR: 500,
  NOT_ALLOWED: 401,
  BAD_REQUEST: 400,
  // Classes: the status divided by 100, rounded down.
  GENERAL_CLIENT_ERROR: 4,
  GENERAL_SUCCESS: 2,
  GENERAL_REDIRECT: 3,
} as const

export const statusClass = (response: Response) => Math.floor(response.status / 100)

export const CONTENT_TYPE = 'content-type'
export const APPLICATION_JSON = 'application/json'
export const TEXT_PLAIN = 'text/plain'
export const CHARSET_UTF_8 = 'charset=UTF-8'
export const MULTIPART_FORM_DATA = 'multipart/form-data'

export const JSON_CONTENT_TYPE = `${APPLICATION_JSON};${CHARSET_UTF_8}`
/** What the platform gives a request whose body is a text. */
export const TEXT_CONTENT_TYPE = `${TEXT_PLAIN};${CHARSET_UTF_8}`

/** The one message of a request that did not reach the network, whatever the platform calls it. */
export const NETWORK_ERROR = 'Network request failed'

/**
 * Form data is labelled "multipart/form-data" by its sender. A browser then leaves out the boundary between the
 * fields, without which the service cannot read them, so it is taken from the body, whose first line it is.
 */
async function labelBoundary(request: Request) {
  if (request.headers.get(CONTENT_TYPE) !== MULTIPART_FORM_DATA) return
  const body = await request.clone().blob()
  const [firstLine = ''] = (await body.slice(0, 200).text()).split('\r\n')
  request.headers.set(CONTENT_TYPE, `${MULTIPART_FORM_DATA}; boundary=${firstLine.slice(2)}`)
}

/** A reply that has not begun by then is not coming: nobody should look at a placeholder for ever. */
const TIME_OUT_MS = 30_000

/**
 * Sends a request. Every way in which it can fail to arrive, or to be answered in time, rejects with the message
 * `NETWORK_ERROR`.
 */
export async function send(request: Request): Promise<Response> {
  if (isWeb()) await labelBoundary(request)
  // Only what is read may be given up: whoever sends something must not be told that it failed when it may arrive.
  const isRead = request.method === HTTP_METHODS.GET
  try {
    return await (isRead ? within(TIME_OUT_MS, (signal) => fetch(request, {signal})) : fetch(request))
  } catch (failure) {
    if (request.signal?.aborted) throw failure
    throw new TypeError(NETWORK_ERROR, {cause: failure})
  }
}
