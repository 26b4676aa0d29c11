import {ERROR_CODES, SERVER_ERROR_MESSAGES} from '@/core/api/errorCodes'
import {type ApiError, CLIENT_ERROR, OFFLINE} from '@/core/api/errors'
import {tellFailure} from '@/core/tellFailure'
import {redirectToVerificationSMS} from '@/navigation/redirects/accounts'

const {SUSPENDED, NOT_VERIFIED} = SERVER_ERROR_MESSAGES.user

/** Whether the service says this of a field: among its messages, or within its only one. */
export const says = (messages: unknown, message: string) =>
  (Array.isArray(messages) || typeof messages === 'string') && messages.includes(message)

/** What the service has refused, by field; nothing after any other failure. */
export function refusedFields({type, error}: Partial<ApiError>): Record<string, unknown> {
  return type === CLIENT_ERROR && typeof error === 'object' && error !== null ? error : {}
}

/** Why somebody's words are not published. Whoever still has to verify their phone number is led there. */
export function refusalCode(failure: Partial<ApiError>): string {
  const {user} = refusedFields(failure)
  if (says(user, NOT_VERIFIED)) {
    redirectToVerificationSMS()
    return ERROR_CODES.user.NOT_VERIFIED
  }
  if (says(user, SUSPENDED)) return ERROR_CODES.user.SUSPENDED
  return failure.type === OFFLINE ? ERROR_CODES.OFFLINE : ERROR_CODES.GENERIC
}

/** Says what no field and no other screen says. */
export const tellCode = (code: unknown) => tellFailure({type: code})
