import {callService} from '@/core/api/callService'
import {fetchPage} from '@/core/api/fetchPage'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {inBatches} from '@/core/api/inBatches'
import {RESPONSE_HEADERS} from '@/core/api/pagination'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import type {ServerBadge} from './badges'

const log = logger('app:redux:modules:badges:fetch')

const FULL_BATCH = 25

const countIn = ({headers}: Response, name: string) => Number.parseInt(headers.get(name) ?? '0', 10)

/** Loads one badge. */
export const fetchBadge =
  (id: number): Thunk<Promise<true>> =>
  async (dispatch) => {
    try {
      const payload = await dispatch(callService<ServerBadge>('GET', `/api/v2/badges/${id}`))
      dispatch({type: ACTION_TYPES.BADGE_FETCH_SUCCESS, payload})
      return true
    } catch (failure) {
      log('Failed badge fetch', failure)
      genericErrorHandler(dispatch, failure)
      throw failure
    }
  }

/** Loads badges by id. */
export const fetchListOfBadges =
  (ids: readonly number[] = []): Thunk<Promise<true>> =>
  async (dispatch) => {
    try {
      const payload = await dispatch(callService<ServerBadge[]>('GET', `/api/v2/badges/list/${ids.join(',')}`))
      dispatch({type: ACTION_TYPES.BADGE_LIST_FETCH_SUCCESS, payload})
      return true
    } catch (failure) {
      log('Failed badge list fetch', failure)
      genericErrorHandler(dispatch, failure)
      throw failure
    }
  }

/** Asks for a badge. Those that a screen asks for together are fetched in one request. */
export const queueBadgeFetch = inBatches(FULL_BATCH, fetchListOfBadges)

/** Loads a page of the badges that somebody has earned. The badges themselves come with their pictures. */
export const fetchUserBadges = (userId: number, page?: number, resultsPerPage?: number) =>
  fetchPage({
    slice: 'badges',
    path: ['users', String(userId)],
    page,
    resultsPerPage,
    address: `/api/v2/badges/user/${userId}`,
    type: ACTION_TYPES.BADGES_USER_FETCH_SUCCESS,
    payload: (badgeIds: number[], response) => ({
      userId,
      badgeIds,
      total: countIn(response, RESPONSE_HEADERS.TOTAL_BADGE_COUNT),
    }),
  })

/** Loads a page of all badges, and which of them the user has earned. */
export const fetchBadges = (page?: number, resultsPerPage?: number) =>
  fetchPage({
    slice: 'badges',
    path: ['account', 'earnedAchievable'],
    page,
    resultsPerPage,
    address: '/api/v2/badges',
    type: ACTION_TYPES.BADGE_USER_EARNED_ACHIEVABLE_LIST,
    payload: (badges: ServerBadge[], response) => ({
      badges,
      total: countIn(response, RESPONSE_HEADERS.TOTAL_BADGE_COUNT),
      totalAchievable: countIn(response, RESPONSE_HEADERS.ACHIEVABLE_BADGE_COUNT),
    }),
  })

/** Loads a page of the badges that the user can still earn. */
export const fetchAchievableBadges = (page?: number, resultsPerPage?: number) =>
  fetchPage({
    slice: 'badges',
    path: ['account', 'achievable'],
    page,
    resultsPerPage,
    address: '/api/v2/badges/advertisable',
    type: ACTION_TYPES.BADGE_USER_ACHIEVABLE_LIST,
  })
