/*
 * Sends the claim to the service, then moves the challenge to the completed list in the store. If
 * the request fails, the promise rejects and the store stays as it was.
 */
import {callService} from '@/core/api/callService'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {getAccountId} from '@/profiles/state/account'
import {challengeFigures, getStatus} from './challenge'
import {challengeStatus} from './constants'
import type {ServerParticipation} from './normaliseChallenge'
import {askAnew} from './participation'

const log = logger('app:redux:modules:challenges:complete')

/** Claims the points of a challenge that the user has taken on. They are given once. */
export const completeChallenge =
  (id: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // The account and the figures come from this snapshot, so they belong to the moment of the
    // claim even if the store changes during the request.
    const state = getState()
    if (getStatus(state, id) === challengeStatus.COMPLETED) return
    log(`Completing challenge ${id}...`)
    const status = await dispatch(callService<ServerParticipation>('PUT', `/api/v2/challenges/${id}/completed`))
    const payload = {id, status, userId: getAccountId(state) ?? 0, ...challengeFigures(state, id)}
    dispatch({type: ACTION_TYPES.CHALLENGE_COMPLETE_SUCCESS, payload})
    // This follows the success action, so that a list still loading is requested again after the
    // local change.
    dispatch(askAnew(challengeStatus.INCOMPLETE, challengeStatus.COMPLETED))
  }
