import {apiRequest} from '@/core/api/apiRequest'
import {authenticatedFetch} from '@/core/api/authenticatedFetch'
import {type ApiError, CLIENT_ERROR} from '@/core/api/errors'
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
  async (dispatch, getState) => {
    try {
      const response = await authenticatedFetch(apiRequest('PATCH', '/users', fields), dispatch, getState())
      const account = await response.json()
      log('Account update success')
      for (const type of [ACTION_TYPES.ACCOUNT_UPDATE, ...actionTypes]) dispatch({type, payload: account})
      return true
    } catch (failure) {
      const {type, error} = (failure ?? {}) as Partial<ApiError>
      log('Failed account update', type)
      throw {type: type ?? failure, reason: type === CLIENT_ERROR ? error?.errors : undefined}
    }
  }
