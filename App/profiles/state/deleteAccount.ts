import {callService} from '@/core/api/callService'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {leaveEndedSession} from '@/core/api/logout'
import {logger} from '@/core/log'
import type {Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:account:delete')

/** Deletes the user's account and signs them out. The service refuses any code but its own, which it then names. */
export const deleteAccount =
  (confirm: string): Thunk<Promise<true>> =>
  async (dispatch) => {
    log('Deleting account...')
    try {
      await dispatch(callService('DELETE', '/users', {confirm}))
    } catch (failure) {
      log('Failed account delete')
      // An earlier try whose answer was lost may have deleted the account, and with it the session.
      genericErrorHandler(dispatch, failure)
      throw failure
    }
    log('Account delete success')
    await dispatch(leaveEndedSession())
    return true
  }
