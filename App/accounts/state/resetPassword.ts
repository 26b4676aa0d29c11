import {ERROR_CODES, SERVER_ERROR_MESSAGES} from '@/core/api/errorCodes'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {post} from './request'
import {isValidEmail} from './validation'

const log = logger('app:redux:modules:authentication:reset-password')

async function isUnknownAddress(response: Response) {
  const {message} = await response.json().catch(() => ({}))
  return message === SERVER_ERROR_MESSAGES.email.NOT_FOUND
}

/**
 * Has instructions for a new password e-mailed. An address without an account (which resolves true) is no failure:
 * nobody should learn here who has one.
 */
export const resetPassword =
  (email: string): Thunk<Promise<true | undefined>> =>
  async (dispatch) => {
    log('Attempting password reset')
    if (!isValidEmail(email)) throw ERROR_CODES.email.INVALID_ADDRESS
    const response = await post('/api/v1/users/reset-password', {reset_password_email: email})
    if (response.ok) {
      log('Password reset successful')
      dispatch({type: ACTION_TYPES.PASSWORD_RESET_REQUEST})
      return undefined
    }
    log('Failed password reset', response.status)
    if (await isUnknownAddress(response)) return true
    throw ERROR_CODES.GENERIC
  }
