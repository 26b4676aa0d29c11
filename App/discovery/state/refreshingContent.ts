import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

/** Tells analytics that the user refreshed something by hand. */
export const refreshingContent =
  (payload: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({type: ACTION_TYPES.REFRESHING_CONTENT, payload})
  }
