import type {RootState} from '@/core/store/types'
import {isBorrow, isSell, isWanted} from '@/listing/state/kinds'
import {getPointsCalculator, pointsCalculatorsConfig} from '@/progress/state/pointsCalculators'

/** The rule by which the owner of a listing is rewarded for handing it over. */
function ownerRule(subcategory: string) {
  if (isBorrow(subcategory)) return 'borrow-adder'
  if (isSell(subcategory)) return 'sell-adder'
  return isWanted(subcategory) ? 'wanted-adder' : 'offered-adder'
}

/** What a handover earns, by the name of its rule; no number while the rules have not arrived. */
export type HandoverPoints = Readonly<Record<string, number | undefined>>

export function handlePoints(state: RootState, subcategory: string): HandoverPoints {
  const rule = ownerRule(subcategory)
  return {[rule]: getPointsCalculator(state, pointsCalculatorsConfig[rule])?.points || undefined}
}

export const calculatePoints = (points: HandoverPoints, subcategory: string) => points[ownerRule(subcategory)]
