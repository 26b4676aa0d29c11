/*
 * Fetches the community's impact figures and dispatches them with the id of the account that
 * asked, while failures reach both the generic handler and the caller.
 */
import {callService} from '@/core/api/callService'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {getAccountId} from '@/profiles/state/account'

const log = logger('app:redux:modules:users:community-impact-fetch')

/** Loads what the people around the user's home have given away and saved. */
export const fetchCommunityImpact = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  log('Fetching community impact data...')
  // Read before the request, so the reply carries the id of whoever asked even if the account
  // changes meanwhile.
  const userId = getAccountId(getState())
  try {
    const payload = await dispatch(callService<Record<string, unknown>>('GET', '/api/v2/users/community-impact'))
    dispatch({type: ACTION_TYPES.COMMUNITY_IMPACT_FETCH_SUCCESS, payload, userId})
  } catch (failure) {
    genericErrorHandler(dispatch, failure)
    throw failure
  }
}
