import {callService} from '@/core/api/callService'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {logger} from '@/core/log'
import {openMissingStep} from '@/core/startup/checkUserState'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {isWeb} from '@/platform/checks'
import {checkLevelUp} from '@/progress/state/checkLevelUp'
import {getAccountPoints} from '@/progress/state/levels'
import type {ServerAccount} from './account'

const log = logger('app:redux:modules:account:utils:account-fetch')

function sendOn(state?: string) {
  try {
    openMissingStep(state)
  } catch (failure) {
    log('Failed to redirect by user state', failure)
  }
}

/** Loads the signed-in user's record; each extra action type is dispatched with it first. */
const accountFetch =
  (actionTypes: readonly string[] = []): Thunk<Promise<true>> =>
  async (dispatch, getState) => {
    const pointsBefore = getAccountPoints(getState())
    try {
      const account = await dispatch(callService<ServerAccount>('GET', '/api/v2/users/me'))
      for (const type of actionTypes) {
        dispatch({type, payload: account})
        if (type === ACTION_TYPES.ACCOUNT_LOGIN && !isWeb()) sendOn(account.current_state)
      }
      await dispatch(checkLevelUp(pointsBefore, account.activity?.points?.total))
      dispatch({type: ACTION_TYPES.ACCOUNT_UPDATE, payload: account})
      return true
    } catch (failure) {
      log('Failed account fetch', failure)
      genericErrorHandler(dispatch, failure)
      throw failure
    }
  }

let running: {accessToken: string; fetch: Promise<true>} | undefined

/** Several screens ask for the account as they open: one request serves them all, the one of the log-in too. */
export const fetchAccount =
  (actionTypes?: readonly string[]): Thunk<Promise<true>> =>
  (dispatch, getState) => {
    const {accessToken} = getState().authentication
    if (!actionTypes && running?.accessToken === accessToken) return running.fetch
    const fetch = dispatch(accountFetch(actionTypes)).finally(() => {
      if (running?.fetch === fetch) running = undefined
    })
    running = {accessToken, fetch}
    return fetch
  }
