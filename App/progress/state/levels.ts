import {reader} from '@/core/store/records'
import type {RootState} from '@/core/store/types'
import {readAccount} from '@/profiles/state/account'
import type {PointsCalculatorGroup} from './pointsCalculators'

export interface Level {
  /** The least points that reach the level. */
  points: number
  title: string
  /** Its place in the order of thresholds, "0" for the lowest. */
  orderedId: string
}

export type Levels = Readonly<Record<string, Level>>

interface LevelsSlice {
  userLevels: {hasLoaded: boolean; isFetching: boolean; items: Levels}
  pointsCalculators: {hasLoaded: boolean; items: Readonly<Record<string, PointsCalculatorGroup>>}
}

export const readLevels = reader<LevelsSlice>()('levels')

export const getAccountPoints = (state: RootState) => readAccount(state, 'activity', 'points', 'total')

export const getUserLevels = (state: RootState) => readLevels(state, 'userLevels', 'items')

export const getLevelById = (levels: Levels, id: string | number): Level | undefined => levels[String(id)]

/** The highest level whose threshold the points reach, or the lowest when they reach none. */
export function calculateUserLevel(levels: Levels, points?: number): Level | undefined {
  const ascending = Object.values(levels).sort((a, b) => Number(a.orderedId) - Number(b.orderedId))
  return ascending.findLast((level) => points !== undefined && level.points <= points) ?? ascending[0]
}

export const getLevelIdByPoints = (levels: Levels, points?: number) => calculateUserLevel(levels, points)?.orderedId
