import {logger} from '../log'
import {CLIENT_ERROR, SERVER_ERROR, UNKNOWN_ERROR} from './errors'
import {HTTP_STATUS, statusClass} from './http'

const log = logger('app:core:api:handle-response-status')

const clientErrors: number[] = [
  HTTP_STATUS.CLIENT_ERROR,
  HTTP_STATUS.NOT_FOUND,
  HTTP_STATUS.NOT_ALLOWED,
  HTTP_STATUS.BAD_REQUEST,
]

function kindOf(status: number) {
  if (clientErrors.includes(status)) return CLIENT_ERROR
  return status === HTTP_STATUS.SERVER_ERROR ? SERVER_ERROR : UNKNOWN_ERROR
}

/** For calls sent without a token: the parsed body, or a rejection with the parsed body and its error kind as `type`. */
export async function handleResponseStatus(response: Response) {
  log(`Status ${response.status}`)
  const body = await response.json()
  const success: number[] = [HTTP_STATUS.GENERAL_SUCCESS, HTTP_STATUS.GENERAL_REDIRECT]
  if (success.includes(statusClass(response))) return body
  throw {...body, type: kindOf(response.status)}
}
