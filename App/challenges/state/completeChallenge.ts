import {apiRequest} from '@/core/api/apiRequest'
import {authenticatedFetch} from '@/core/api/authenticatedFetch'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {getChallengeName, getDifficulty, getHelps, getParticipants} from './challengeSelectors'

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
      userId: state.account.get('id'),
      challengeName: getChallengeName(id, state),
      difficulty: getDifficulty(id, state),
      helps: getHelps(id, state),
      participants: getParticipants(id, state),
    }
    dispatch({type: ACTION_TYPES.CHALLENGE_COMPLETE_SUCCESS, payload})
  }
