import {logger} from '@/core/log'
import type {Thunk} from '@/core/store/types'
import {fetchUserLevels} from './fetchUserLevels'
import {getLevelIdByPoints, getUserLevels, type Levels, readLevels} from './levels'
import {LEVEL_UP} from './news'

const log = logger('app:redux:modules:preferences:check-level-up')

/** Whether points have carried somebody into a higher level. Several levels at once count as one step. */
export function hasLeveledUp(previous: number | undefined, latest: number | undefined, levels: Levels) {
  if (previous === undefined || latest === undefined || latest <= previous) return false
  return Number(getLevelIdByPoints(levels, latest) ?? 0) > Number(getLevelIdByPoints(levels, previous) ?? 0)
}

/** Notes when the points have carried the user into a higher level. */
export const checkLevelUp =
  (previous?: number, latest?: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (latest === undefined) return
    try {
      // They are not kept from one start to the next, while points may have come in between.
      if (!readLevels(getState(), 'userLevels', 'hasLoaded')) await dispatch(fetchUserLevels())
    } catch (failure) {
      log('Without levels there is nothing to celebrate', failure)
    }
    if (hasLeveledUp(previous, latest, getUserLevels(getState()))) dispatch({type: LEVEL_UP})
  }
