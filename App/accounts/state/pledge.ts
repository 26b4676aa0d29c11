import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

/*
 * The answer to the community pledge. It is only tracked, never kept: who starts another sign-up is asked again.
 */

export const accept = (): Thunk<Promise<void>> => async (dispatch) => {
  dispatch({type: ACTION_TYPES.ONBOARDING_PLEDGE_ACCEPT})
}

export const reject = (): Thunk<Promise<void>> => async (dispatch) => {
  dispatch({type: ACTION_TYPES.ONBOARDING_PLEDGE_REJECT})
}
