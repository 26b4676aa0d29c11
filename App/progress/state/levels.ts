import {currentLocale} from '@/core/i18n/t'
import {useSelector} from '@/core/store/hooks'
import {reader} from '@/core/store/records'
import type {RootState} from '@/core/store/types'
import {readAccount} from '@/profiles/state/account'

/** What the service calls something, in each of its languages. */
export interface Names {
  en?: string
  es?: string
}

export interface Level {
  /** The least points that reach the level. */
  points: number
  title: string
  names?: Names
  images: {
    icon?: string
    /** Fills the bar on the way to the next level. */
    progress?: string
    /** Small, to stand at the end of that bar. */
    levelIndicator?: string
  }
  /** Its place in the order of thresholds, "0" for the lowest. */
  orderedId: string
}

/** A level as the service sends it. */
export type ServerLevel = Omit<Level, 'orderedId' | 'images'> & {images: Record<string, string>}

export type Levels = Readonly<Record<string, Level>>

/** What one kind of action earns. */
export interface PointsCalculator {
  title: string
  names?: Names
  points?: number
  priority: number
}

/** The rules of one section, such as "offered". */
export interface PointsCalculatorGroup {
  id: number | string
  title: string
  names?: Names
  priority: number
  description?: {names?: Names}
  calculators: readonly PointsCalculator[]
}

interface LevelsState {
  /** `hasFailed` tells of the latest attempt to load them. */
  userLevels: {hasLoaded: boolean; hasFailed: boolean; items: Levels}
  pointsCalculators: {hasLoaded: boolean; items: Readonly<Record<string, PointsCalculatorGroup>>}
}

export const readLevels = reader<LevelsState>()('levels')

export const getAccountPoints = (state: RootState) => readAccount(state, 'activity', 'points', 'total')
export const useAccountPoints = () => useSelector(getAccountPoints)

export const getUserLevels = (state: RootState) => readLevels(state, 'userLevels', 'items')
export const useUserLevels = () => useSelector(getUserLevels)

/** The levels as they are kept: under their places from the lowest to the highest. */
export function sortLevels(levels: readonly ServerLevel[]): Record<string, Level> {
  const ascending = [...levels].sort((a, b) => a.points - b.points)
  return Object.fromEntries(
    ascending.map(({images: {level_indicator: levelIndicator, ...images}, ...level}, index) => [
      String(index),
      {...level, images: {...images, levelIndicator}, orderedId: String(index)},
    ]),
  )
}

export const getLevelById = (levels: Levels, id: string | number): Level | undefined => levels[String(id)]

export const getNextLevel = (levels: Levels, id?: string) =>
  id === undefined ? undefined : getLevelById(levels, Number(id) + 1)

export const isMaxLevel = (levels: Levels, id?: string) => id === String(Object.keys(levels).length - 1)

/** How far above a threshold points count as having only just reached it, in per cent of the threshold. */
const BUFFER_PERCENT = 1

export const calculateBuffer = (threshold: number, points: number) =>
  points >= threshold && points - threshold < (threshold / 100) * BUFFER_PERCENT

/** The highest level whose threshold the points reach, or the lowest when they reach none. */
export function calculateUserLevel(levels: Levels, points?: number): Level | undefined {
  const ascending = Object.values(levels).sort((a, b) => Number(a.orderedId) - Number(b.orderedId))
  return ascending.findLast((level) => points !== undefined && level.points <= points) ?? ascending[0]
}

export const getLevelIdByPoints = (levels: Levels, points?: number) => calculateUserLevel(levels, points)?.orderedId

/** The level of the signed-in user. */
export const useCurrentLevelId = () =>
  useSelector((state) => {
    const points = getAccountPoints(state)
    return points === undefined ? undefined : getLevelIdByPoints(getUserLevels(state), points)
  })

/** Names that come from the service, in the device's language. */
export const getTranslation = (names?: Names) => (currentLocale === 'es' ? names?.es : names?.en)
