import type {Thunk} from '@/core/store/types'
import {redirectToLevelUpModal} from '@/navigation/redirects/modals'
import {getLevelIdByPoints, getUserLevels} from './levels'

/** Celebrates when the points have carried the user into a higher level. */
export const checkLevelUp =
  (previous?: number, latest?: number): Thunk<Promise<void>> =>
  async (_dispatch, getState) => {
    if (previous === undefined || latest === undefined || latest <= previous) return
    const levels = getUserLevels(getState())
    const level = (points: number) => Number(getLevelIdByPoints(levels, points) ?? 0)
    if (level(latest) > level(previous)) redirectToLevelUpModal()
  }
