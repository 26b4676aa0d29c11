/*
 * Loads one user's impact figures, with at most one request under way per user id. `running` holds
 * only unfinished requests, so it is no cache: a call after the end fetches afresh.
 */
import {callService} from '@/core/api/callService'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Dispatch, Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:users:user-impact-fetch')

async function load(userId: number, dispatch: Dispatch): Promise<true> {
  log('Fetching user impact data...', userId)
  try {
    const payload = await dispatch(callService<Record<string, unknown>>('GET', `/api/v2/users/${userId}/impact`))
    dispatch({type: ACTION_TYPES.USER_IMPACT_FETCH_SUCCESS, payload, userId})
    return true
  } catch (failure) {
    log('Failed user impact fetch', failure)
    genericErrorHandler(dispatch, failure)
    throw failure
  }
}

const running = new Map<number, Promise<true>>()

/** Loads what somebody's sharing has come to. Whoever asks while that runs gets the same answer. */
export const fetchUserImpact =
  (userId: number): Thunk<Promise<true>> =>
  (dispatch) => {
    // `finally` passes a rejection on to all who share the promise, and clears the entry either
    // way so that a retry is possible. It runs later than the `set` below, even if the request
    // ends at once.
    const request = running.get(userId) ?? load(userId, dispatch).finally(() => running.delete(userId))
    running.set(userId, request)
    return request
  }
