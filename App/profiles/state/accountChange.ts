import {logger} from '@/core/log'
import {updatePreferences} from '@/core/startup/lifecycleActions'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {patchAccount} from './patchAccount'

const log = logger('app:redux:modules:account:account-change')

interface AccountFields {
  first_name: string
  last_name: string
  email: string
}

/**
 * Saves who the user is, and then how amounts and distances are shown to them. The banner that confirms it waits for
 * both. Rejects with the first failure.
 */
export const accountChange =
  (fields: AccountFields, preferences: Record<string, string>): Thunk<Promise<void>> =>
  async (dispatch) => {
    log('Updating account details...')
    await dispatch(patchAccount(fields))
    await dispatch(updatePreferences(preferences))
    dispatch({type: ACTION_TYPES.ACCOUNT_DETAILS_CHANGE})
  }
