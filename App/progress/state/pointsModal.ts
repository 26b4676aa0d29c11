import {getLevelsTracking} from '@/analytics/screenTrackers/getLevelsTracking'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

/** Opens what explains karma points, and tells analytics from where. */
export const showPointsModal =
  (origin: string): Thunk<void> =>
  (dispatch, getState) =>
    void dispatch({type: ACTION_TYPES.POINTS_MODAL_SHOW, tracking: getLevelsTracking(getState(), origin)})
