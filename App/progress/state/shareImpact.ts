/*
 * Two thunks that each log a step of sharing, dispatch its action without a payload and resolve to
 * true. Neither does the sharing itself.
 */
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

const logStart = logger('app:redux:modules:users:user-impact-share-started')
const logShare = logger('app:redux:modules:users:social-impact-share')

/** Analytics counts who begins to share their impact, and who goes through with it. */
export const userImpactShareStarted = (): Thunk<Promise<true>> => async (dispatch) => {
  logStart('Social share of user impact started')
  // Nothing is awaited before this, so the action is dispatched before the thunk returns its
  // promise.
  dispatch({type: ACTION_TYPES.USER_IMPACT_SHARE_STARTED})
  return true
}

export const socialImpactShare = (): Thunk<Promise<true>> => async (dispatch) => {
  logShare('Social share of user impact')
  dispatch({type: ACTION_TYPES.USER_IMPACT_SOCIAL_SHARE})
  return true
}
