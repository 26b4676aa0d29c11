import {apiRequest} from '@/core/api/apiRequest'
import {authenticatedFetch} from '@/core/api/authenticatedFetch'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {getAccountId} from '@/profiles/state/account'
import {challengeFigures} from './challenge'

const log = logger('app:redux:modules:challenges:complete')

/** Claims the points of a challenge that the user has taken on. */
export const completeChallenge =
  (id: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    log(`Completing challenge ${id}...`)
    const state = getState()
    const response = await authenticatedFetch(apiRequest('PUT', `/api/v2/challenges/${id}/completed`), dispatch, state)
    const payload = {
      id,
      status: await response.json(),
      userId: getAccountId(state),
      ...challengeFigures(state, id),
    }
    dispatch({type: ACTION_TYPES.CHALLENGE_COMPLETE_SUCCESS, payload})
  }
