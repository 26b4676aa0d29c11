import type {Thunk} from '@/core/store/types'
import {isWeb} from '@/platform/checks'
import {checkLevelUp} from './checkLevelUp'
import {checkNewBadges} from './checkNewBadges'

/** Looks for something to celebrate whenever the service has told how many points the user has. */
export const celebrate =
  (previous?: number, latest?: number): Thunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(checkLevelUp(previous, latest))
    if (isWeb()) await dispatch(checkNewBadges(previous, latest))
  }
