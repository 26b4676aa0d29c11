/*
 * Asks the service to take a challenge on, then records the standing, removes the card from the
 * deck and renews an incomplete list that is still loading. A failure is sorted into two codes:
 * the limit, which is put in the store for its warning, and everything else.
 */
import {callService} from '@/core/api/callService'
import {ERROR_CODES, SERVER_ERROR_MESSAGES} from '@/core/api/errorCodes'
import {type ApiError, CLIENT_ERROR, errorType} from '@/core/api/errors'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {getAccountId} from '@/profiles/state/account'
import {challengeFigures} from './challenge'
import {challengeStatus, DEFAULT_MAXIMUM_INCOMPLETE_CHALLENGES} from './constants'
import type {ServerParticipation} from './normaliseChallenge'
import {askAnew} from './participation'

const log = logger('app:redux:modules:challenges:participate')

const {TOO_MANY_INCOMPLETE_CHALLENGES, INCOMPLETE_CHALLENGE_LIMIT} = SERVER_ERROR_MESSAGES.challenge

/** The limit that the service names when somebody already has as many challenges as they may. */
function limitIn(failure: unknown): number | undefined {
  // For other kinds of failure this is false rather than a list, which the next check turns away
  // together with a missing `challenge` entry.
  const reasons = errorType(failure) === CLIENT_ERROR && (failure as ApiError).error?.challenge
  if (!Array.isArray(reasons) || !reasons.includes(TOO_MANY_INCOMPLETE_CHALLENGES)) return undefined
  const limit = reasons.find((reason) => String(reason).includes(INCOMPLETE_CHALLENGE_LIMIT))
  // The number is read from behind the last hyphen, so a reason ending in '-5' gives 5. With no
  // such reason the text is 'undefined', which parses to NaN and falls back to the default of 3,
  // as 0 does.
  return Number.parseInt(String(limit).split('-').pop() ?? '', 10) || DEFAULT_MAXIMUM_INCOMPLETE_CHALLENGES
}

interface Options {
  tracking?: {origin: string}
}

/** Takes a challenge on. Rejects with a code; the limit has shown itself by then, any other failure is still to be told. */
export const participate =
  (id: number, {tracking}: Options = {}): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState()
    const userId = getAccountId(state) ?? 0
    try {
      const status = await dispatch(callService<ServerParticipation>('POST', `/api/v2/challenges/${id}/participate`))
      const payload = {id, status, userId, ...challengeFigures(state, id)}
      // The `id` in the payload marks this as just taken on; without it the reducer would store
      // the standing but leave the list and the counts alone.
      dispatch({type: ACTION_TYPES.CHALLENGE_USER_STATE_UPDATE, payload, tracking: {origin: tracking?.origin}})
    } catch (failure) {
      log(`Failed to take on challenge ${id}`)
      const limit = limitIn(failure)
      if (limit === undefined) throw ERROR_CODES.GENERIC
      dispatch({type: ACTION_TYPES.CHALLENGE_INCOMPLETE_LIMIT_SHOW, payload: limit})
      throw ERROR_CODES.challenge.TOO_MANY_INCOMPLETE_CHALLENGES
    }
    // The card leaves the deck only after success, since both failure paths throw before this
    // point.
    dispatch({type: ACTION_TYPES.CHALLENGE_REMOVE_FROM_AVAILABLE, payload: {id}})
    dispatch(askAnew(challengeStatus.INCOMPLETE))
  }
