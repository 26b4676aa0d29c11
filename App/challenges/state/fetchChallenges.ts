import {callService} from '@/core/api/callService'
import {fetchPage} from '@/core/api/fetchPage'
import {PAGINATION, pageQuery} from '@/core/api/pagination'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {reload} from '@/core/store/pagedList'
import type {Thunk} from '@/core/store/types'
import {readChallenges} from './challenge'
import type {ServerChallenge} from './normaliseChallenge'

/** Loads a page of the challenges that the user may still take on. */
export const fetchChallenges = (page?: number, resultsPerPage?: number) =>
  fetchPage({
    slice: 'challenges',
    page,
    resultsPerPage,
    address: '/api/v2/challenges',
    type: ACTION_TYPES.CHALLENGE_LIST_FETCH_SUCCESS,
  })

/** Brings the offer up to date, as far as it has been loaded. */
export const refreshChallenges = () => reload(readChallenges, ({page}) => fetchChallenges(page))

/** Loads what follows the last of them, or asks once more for what could not be loaded. */
export const fetchMoreChallenges = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  const {isLoading, hasMore, page = 0} = readChallenges(getState())
  if (!isLoading && hasMore) await dispatch(fetchChallenges(page + 1))
}

/** Loads one challenge. */
export const fetchChallenge =
  (id: number): Thunk<Promise<true>> =>
  async (dispatch) => {
    const payload = await dispatch(callService<ServerChallenge>('GET', `/api/v2/challenges/${id}`))
    dispatch({type: ACTION_TYPES.CHALLENGE_FETCH_SUCCESS, payload})
    return true
  }

/** Loads challenges of the same kind. */
export const fetchSimilarChallenges =
  (
    challengeId: number,
    page: number = PAGINATION.INITIAL_PAGE,
    resultsPerPage: number = PAGINATION.RESULTS_PER_PAGE,
  ): Thunk<Promise<true>> =>
  async (dispatch) => {
    const address = `/api/v2/challenges/${challengeId}/similar?${pageQuery(page, resultsPerPage)}`
    const challenges = await dispatch(callService<ServerChallenge[]>('GET', address))
    dispatch({type: ACTION_TYPES.CHALLENGE_SIMILAR_LIST_FETCH_SUCCESS, payload: {challengeId, challenges}})
    return true
  }
