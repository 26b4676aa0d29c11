import {callService} from '@/core/api/callService'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {logger} from '@/core/log'
import {openMissingStep} from '@/core/startup/checkUserState'
import {keepTrying} from '@/core/startup/keepTrying'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {isWeb} from '@/platform/checks'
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

interface Fetch {
  accessToken: string
  /** Dispatched with the record first. Whoever joins the fetch adds theirs. */
  actionTypes: string[]
  result?: Promise<true>
}

let running: Fetch | undefined

const ended = (fetch: Fetch) => {
  if (running === fetch) running = undefined
}

const load =
  (fetch: Fetch): Thunk<Promise<true>> =>
  async (dispatch, getState) => {
    const pointsBefore = getAccountPoints(getState())
    try {
      const account = await dispatch(callService<ServerAccount>('GET', '/api/v2/users/me')).finally(() => ended(fetch))
      for (const type of fetch.actionTypes) {
        dispatch({type, payload: account})
        if (type === ACTION_TYPES.ACCOUNT_LOGIN && !isWeb()) sendOn(account.current_state)
      }
      dispatch({type: ACTION_TYPES.ACCOUNT_UPDATE, payload: account})
      // Nobody needs to wait for this, nor for the code of it.
      keepTrying(() => import('@/progress/state/celebrate')).then(({celebrate}) =>
        dispatch(celebrate(pointsBefore, account.activity?.points?.total)),
      )
      return true
    } catch (failure) {
      log('Failed account fetch', failure)
      genericErrorHandler(dispatch, failure)
      throw failure
    }
  }

/**
 * Loads the signed-in user's record; each extra action type is dispatched with it first. The log-in and several
 * screens ask for it at the same moment, so one request serves them all.
 */
export const fetchAccount =
  (actionTypes: readonly string[] = []): Thunk<Promise<true>> =>
  (dispatch, getState) => {
    const {accessToken} = getState().authentication
    if (running?.result && running.accessToken === accessToken) {
      running.actionTypes.push(...actionTypes)
      return running.result
    }
    const fetch: Fetch = {accessToken, actionTypes: [...actionTypes]}
    running = fetch
    fetch.result = dispatch(load(fetch))
    return fetch.result
  }
