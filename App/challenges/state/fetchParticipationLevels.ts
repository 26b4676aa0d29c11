/*
 * Fetches the level counts for one list and hands them to the reducer, which replaces what it held
 * for that state. A failed request rejects and leaves the earlier counts in place.
 */
import {callService} from '@/core/api/callService'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import type {ListedStatus, ParticipationLevelCount} from './challenge'

const log = logger('app:redux:modules:challenges:fetch-participation-levels')

/** How many of the user's challenges in a state belong to each level. */
export const fetchParticipationLevels =
  (challengeState: ListedStatus): Thunk<Promise<true>> =>
  async (dispatch) => {
    log(`Fetching levels of ${challengeState} challenges...`)
    // `challengeState` travels with the levels because the reducer files them under it, so the
    // counts of one list do not overwrite those of the other.
    const payload = {
      levels: await dispatch(
        callService<ParticipationLevelCount[]>('GET', `/api/v2/challenge/participation/state/${challengeState}/levels`),
      ),
      challengeState,
    }
    dispatch({type: ACTION_TYPES.CHALLENGE_PARTICIPATION_LEVELS_FETCH_SUCCESS, payload})
    return true
  }
