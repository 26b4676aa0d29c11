import {callService} from '@/core/api/callService'
import {CLIENT_ERROR, errorType} from '@/core/api/errors'
import {fetchPage} from '@/core/api/fetchPage'
import {RESPONSE_HEADERS} from '@/core/api/pagination'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {reload} from '@/core/store/pagedList'
import type {Thunk} from '@/core/store/types'
import {getAccountId} from '@/profiles/state/account'
import {getOwnChallenges, getStatus, type ListedStatus} from './challenge'
import {COMPLETED_AT_DESCENDING, challengeStatus} from './constants'
import type {ServerParticipation} from './normaliseChallenge'

const ORDER = {[challengeStatus.INCOMPLETE]: '', [challengeStatus.COMPLETED]: `?order=${COMPLETED_AT_DESCENDING}`}

/** A reply without the header tells no total. */
function totalOf({headers}: Response) {
  const total = Number.parseInt(headers.get(RESPONSE_HEADERS.TOTAL_COUNT_HEADER) ?? '', 10)
  return Number.isNaN(total) ? undefined : total
}

/** Loads a page of the user's own challenges in one state. */
export const fetchParticipation =
  (state: ListedStatus, page?: number, resultsPerPage?: number): Thunk<Promise<true>> =>
  (dispatch, getState) => {
    const userId = getAccountId(getState()) ?? 0
    return dispatch(
      fetchPage({
        slice: 'challenges',
        path: ['users', String(userId), 'byStatus', state],
        page,
        resultsPerPage,
        address: `/api/v2/challenge/participation/state/${state}${ORDER[state]}`,
        type: ACTION_TYPES.CHALLENGE_PARTICIPATION_LIST_FETCH_SUCCESS,
        payload: (challengesState: ServerParticipation[], response) => ({
          state,
          challengesState,
          userId,
          totalCount: totalOf(response),
        }),
      }),
    )
  }

/** Brings one of the user's lists up to date, as far as it has been loaded. */
export const refreshParticipation = (status: ListedStatus) =>
  reload(
    (state) => getOwnChallenges(state, status),
    ({page}) => fetchParticipation(status, page),
  )

/** Loads what follows the end of a list, or asks once more for what could not be loaded. */
export const fetchMoreParticipation =
  (status: ListedStatus): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const {isLoading, hasMore, page = 0} = getOwnChallenges(getState(), status)
    if (!isLoading && hasMore) await dispatch(fetchParticipation(status, page + 1))
  }

/** A list that was on its way when the user changed it would arrive as it was before, so it is asked for anew. */
export const askAnew =
  (...lists: ListedStatus[]): Thunk =>
  (dispatch, getState) => {
    for (const status of lists) {
      const {isLoading} = getOwnChallenges(getState(), status)
      // The list tells its own failure.
      if (isLoading) dispatch(refreshParticipation(status)).catch(() => undefined)
    }
  }

/** Asks how the user stands in one challenge. */
export const fetchParticipationState =
  (id: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const userId = getAccountId(getState()) ?? 0
    const before = getStatus(getState(), id)
    // What the user has done meanwhile is newer than the answer.
    const isLate = () => getStatus(getState(), id) !== before
    try {
      const status = await dispatch(callService<ServerParticipation>('GET', `/api/v2/challenges/${id}/participate`))
      if (!isLate()) dispatch({type: ACTION_TYPES.CHALLENGE_USER_STATE_UPDATE, payload: {status, userId}})
    } catch (failure) {
      // They have not taken it on, or have given it up on another device.
      if (errorType(failure) !== CLIENT_ERROR) throw failure
      if (isLate()) return
      dispatch({type: ACTION_TYPES.CHALLENGE_DELETE_SUCCESS, payload: {id, userId}})
    }
  }

/** Gives up a challenge that the user has taken on. */
export const deleteChallenge =
  (id: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const userId = getAccountId(getState()) ?? 0
    await dispatch(callService('DELETE', `/api/v2/challenges/${id}/participate`))
    dispatch({type: ACTION_TYPES.CHALLENGE_DELETE_SUCCESS, payload: {id, userId}})
    dispatch(askAnew(challengeStatus.INCOMPLETE))
  }
