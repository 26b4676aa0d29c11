import {callService} from '@/core/api/callService'
import {ERROR_CODES, SERVER_ERROR_MESSAGES} from '@/core/api/errorCodes'
import {type ApiError, CLIENT_ERROR} from '@/core/api/errors'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {RootState, Thunk} from '@/core/store/types'
import {navigationService} from '@/navigation/navigationService'
import {redirectToSuccessModal} from '@/navigation/redirects/modals'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {getAccount, type Verification} from '@/profiles/state/account'
import {successModalType} from '@/ui/success/successModalType'

const logRequest = logger('app:redux:modules:users:request-verification-code')
const logSend = logger('app:redux:modules:users:send-verification-code')
const logBanner = logger('app:redux:modules:preferences:show-verification-resend-banner')

export const SMS = 'sms'
export const WHATSAPP = 'whatsapp'
export const EMAIL = 'email'
export const FACEBOOK = 'facebook'
/** How a code reaches a phone. */
export type CodeMethod = typeof SMS | typeof WHATSAPP

export const REQUIRED = 'required'
export const PENDING = 'pending'
export const COMPLETED = 'completed'
export const BLOCKED = 'blocked'

export const steps = {REQUEST: 'request-step', CONFIRM: 'confirm-step'} as const
export type Step = (typeof steps)[keyof typeof steps]
export const INITIAL_STEP = steps.REQUEST

/** From this length on a code may be sent. */
export const CODE_INPUT_LENGTH_VALIDATION = 3

const CODE_LENGTH = 6

/** The code in a text that was typed or pasted, perhaps with blanks in it or words around it. */
export const codeIn = (text: string) => text.replace(/\D/g, '').slice(0, CODE_LENGTH)

const {verification: codes, BLOCKED: BLOCKED_NUMBER} = ERROR_CODES.user
const {verification: texts, BLOCKED: BLOCKED_TEXT} = SERVER_ERROR_MESSAGES.user

type Refusals = readonly (readonly [field: string, text: string, code: string])[]

/** In the order in which they count when several hold. */
const REQUEST_REFUSALS: Refusals = [
  ['method', texts.TOO_SOON, codes.TOO_SOON],
  ['value', texts.NUMBER_ALREADY_USED, codes.NUMBER_ALREADY_USED],
  ['value', BLOCKED_TEXT, BLOCKED_NUMBER],
  ['value', texts.SMS_SENDING_FAILED, codes.SMS_SENDING_FAILED],
  ['value', texts.INVALID_RECIPIENT, codes.INVALID_RECIPIENT],
]
const REFUSALS_WITHOUT_VALUE: Refusals = [
  ['method', texts.TOO_SOON, codes.TOO_SOON],
  ['method', texts.NUMBER_ALREADY_USED, codes.NUMBER_ALREADY_USED],
]
const CONFIRM_REFUSALS: Refusals = [
  ['code', texts.BLANK_CODE, codes.BLANK_CODE],
  ['code', texts.INVALID_CODE, codes.INVALID_CODE],
]

/** The service sends a field's refusal as one text, or as a list of texts. */
const contains = (field: unknown, text: string) =>
  (typeof field === 'string' || Array.isArray(field)) && field.includes(text)

function codeOf(failure: unknown, refusals: (body: Record<string, unknown>) => Refusals): string {
  const {type, error} = (failure ?? {}) as Partial<ApiError>
  if (type !== CLIENT_ERROR || !error) return ERROR_CODES.GENERIC
  return refusals(error).find(([field, text]) => contains(error[field], text))?.[2] ?? ERROR_CODES.GENERIC
}

const requestRefusals = (body: Record<string, unknown>) => ('value' in body ? REQUEST_REFUSALS : REFUSALS_WITHOUT_VALUE)

/** Has a code sent to a phone number. Rejects with an error code. */
export const requestCode =
  (method: CodeMethod, value: string): Thunk<Promise<true>> =>
  async (dispatch) => {
    dispatch({type: ACTION_TYPES.VERIFICATION_STARTED})
    try {
      const payload = await dispatch(callService<Verification>('PUT', '/api/v2/users/verification', {method, value}))
      logRequest('Verification code requested')
      dispatch({type: ACTION_TYPES.VERIFICATION_UPDATED, payload})
      return true
    } catch (failure) {
      const code = codeOf(failure, requestRefusals)
      logRequest('Failed while requesting a code', code)
      throw code
    }
  }

/** Confirms a phone number with the code that arrived, and then leaves for the success screen. */
export const sendCode =
  (method: CodeMethod, value: string, code: string): Thunk<Promise<true>> =>
  async (dispatch) => {
    try {
      const payload = await dispatch(
        callService<Verification>('POST', '/api/v2/users/verification/confirm', {method, value, code}),
      )
      logSend('Verification code sent', method)
      dispatch({type: ACTION_TYPES.VERIFICATION_UPDATED, payload})
      dispatch({type: ACTION_TYPES.VERIFICATION_COMPLETED})
    } catch (failure) {
      const reason = codeOf(failure, () => CONFIRM_REFUSALS)
      logSend('Failed while sending a code', reason)
      throw reason
    }
    // The user may have closed the screen meanwhile.
    if (navigationService.isCurrentRoute(ROUTE_NAMES.VERIFICATION_SMS)) navigationService.back()
    redirectToSuccessModal({type: successModalType.VERIFICATION_SMS})
    return true
  }

/** Tells that another code is on its way. */
export const showVerificationResendBanner =
  (phone: string): Thunk<Promise<true>> =>
  async (dispatch) => {
    logBanner('Showing verification resend banner')
    dispatch({type: ACTION_TYPES.VERIFICATION_RESEND, payload: {phone}})
    return true
  }

/** Whether a code is on its way to this number. */
export function isAwaitingCode(state: RootState, method: CodeMethod, value: string) {
  const known = getAccount(state).verifications?.[method]
  return known?.status === PENDING && known.value === value
}

/** Where the verification screen starts: a code that is on its way only needs to be typed in. */
export function getOpeningState(state: RootState, filter?: CodeMethod): {step: Step; value: string} {
  const known = filter && getAccount(state).verifications?.[filter]
  return {step: known?.status === PENDING ? steps.CONFIRM : INITIAL_STEP, value: known?.value ?? ''}
}
