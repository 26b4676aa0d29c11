/*
 * Works out the user's level from their points, and the next level as the one whose id is one
 * higher. The result is a flat set of event properties in which whatever cannot be known is
 * undefined.
 */
import type {RootState} from '@/core/store/types'
import {getAccountPoints, getLevelById, getLevelIdByPoints, getUserLevels} from '@/progress/state/levels'
import {origin} from '../vocabulary'

export interface LevelsTracking {
  totalPoints?: number
  remainingPoints?: number
  currentLevel?: string
  nextLevel?: string
  origin?: string
}

/** Where the user stands between two levels, and from where they came to look. */
export function getLevelsTracking(state: RootState, from?: string): LevelsTracking {
  const totalPoints = getAccountPoints(state)
  // Without points the origin is passed on as given, and the main menu default below does not
  // apply.
  if (totalPoints === undefined) return {origin: from}
  const levels = getUserLevels(state)
  const id = getLevelIdByPoints(levels, totalPoints)
  // This relies on level ids being consecutive. For 60 points the id is 0, so level 1 at 100
  // points is next and 40 remain; when no next level is found, both its title and the remaining
  // points are undefined.
  const next = getLevelById(levels, Number(id) + 1)
  return {
    totalPoints,
    remainingPoints: next?.points === undefined ? undefined : next.points - totalPoints,
    currentLevel: id === undefined ? undefined : getLevelById(levels, id)?.title,
    nextLevel: next?.title,
    origin: from ?? origin.MAIN_MENU,
  }
}
