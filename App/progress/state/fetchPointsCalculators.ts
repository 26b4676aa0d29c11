/*
 * Loads the rules for earning points into the store, and leaves a failure to the caller after
 * logging it.
 */
import {callService} from '@/core/api/callService'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import type {PointsCalculatorGroup} from './levels'

const log = logger('app:redux:modules:levels:fetch-points-calculators')

/** Loads how many points each kind of action earns. */
export const fetchPointsCalculators = (): Thunk<Promise<true>> => async (dispatch) => {
  log('Fetching points calculators...')
  try {
    // The reply is awaited while the action is being built, so a failed request throws before any
    // success is dispatched.
    dispatch({
      type: ACTION_TYPES.LEVELS_POINTS_FETCH_SUCCESS,
      payload: await dispatch(callService<PointsCalculatorGroup[]>('GET', '/api/v2/user/points/calculators')),
    })
    log('Points calculators fetch success')
    return true
  } catch (failure) {
    log('Failed points calculators')
    throw failure
  }
}
