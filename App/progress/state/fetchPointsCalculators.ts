import {apiRequest} from '@/core/api/apiRequest'
import {authenticatedFetch} from '@/core/api/authenticatedFetch'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:levels:fetch-points-calculators')

/** Loads how many points each kind of action earns. */
export const fetchPointsCalculators = (): Thunk<Promise<true>> => async (dispatch, getState) => {
  log('Fetching points calculators...')
  try {
    const response = await authenticatedFetch(
      apiRequest('GET', '/api/v2/user/points/calculators'),
      dispatch,
      getState(),
    )
    dispatch({type: ACTION_TYPES.LEVELS_POINTS_FETCH_SUCCESS, payload: await response.json()})
    log('Points calculators fetch success')
    return true
  } catch (failure) {
    log('Failed points calculators')
    throw failure
  }
}
