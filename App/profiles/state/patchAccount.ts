import {callService} from '@/core/api/callService'
import {type ApiError, CLIENT_ERROR} from '@/core/api/errors'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:account:utils:patch-account')

/**
 * Changes fields of the account, named as the service names them. Each extra action type is dispatched with the new
 * record too. Rejects with the kind of the failure and, if the service refused a field, with its reasons.
 */
export const patchAccount =
  (fields: object, actionTypes: readonly string[] = []): Thunk<Promise<true>> =>
  async (dispatch) => {
    try {
      const account = await dispatch(callService('PATCH', '/users', fields))
      log('Account update success')
      for (const type of [ACTION_TYPES.ACCOUNT_UPDATE, ...actionTypes]) dispatch({type, payload: account})
      return true
    } catch (failure) {
      const {type, error} = (failure ?? {}) as Partial<ApiError>
      log('Failed account update', type)
      genericErrorHandler(dispatch, failure)
      throw {type: type ?? failure, reason: type === CLIENT_ERROR ? error?.errors : undefined}
    }
  }
