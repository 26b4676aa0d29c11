import {numberFormat} from '@/core/format/numberFormat'
import {currentLanguageTag, type Translate} from '@/core/i18n/t'
import {getLevelById, getNextLevel, getTranslation, isMaxLevel, type Levels} from './levels'

/** Points as people read them, such as "1,500". */
export const formatPoints = (points: number) => numberFormat(currentLanguageTag, {}).format(points)

/** How much of the way from a level to the next is still ahead, from 0 to 1. */
export function getFractionRemaining(levels: Levels, id: string, points: number) {
  const from = getLevelById(levels, id)?.points ?? 0
  const to = getNextLevel(levels, id)?.points
  if (to === undefined || to <= from) return 0
  return Math.min(Math.max((to - points) / (to - from), 0), 1)
}

interface Standing {
  levels: Levels
  id: string
  points: number
  /** What giving one thing away earns. */
  offeredPoints?: number
}

/** How far the next level is. */
export function getText({levels, id, points}: Standing, t: Translate) {
  if (points === 0) return t('scenes.levels.progressBar.description.zeroPoints')
  if (isMaxLevel(levels, id)) return t('scenes.levels.progressBar.description.maxLevel')
  const next = getNextLevel(levels, id)
  if (!next) return ''
  const count = next.points - points
  return t('scenes.levels.progressBar.description.midLevels', {
    count,
    pointsNeeded: formatPoints(count),
    nextLevel: getTranslation(next.names),
  })
}

/** What would lead there. */
export function getTip({levels, id, points, offeredPoints}: Standing, t: Translate) {
  if (!offeredPoints) return ''
  if (points === 0) return t('scenes.levels.progressBar.pointsClue.zeroPoints')
  if (isMaxLevel(levels, id)) return t('scenes.levels.progressBar.pointsClue.maxLevel')
  const missing = (getNextLevel(levels, id)?.points ?? points) - points
  return t('scenes.levels.progressBar.pointsClue.midLevels', {count: Math.ceil(missing / offeredPoints)})
}
