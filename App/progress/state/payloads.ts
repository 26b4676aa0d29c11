import type {PointsCalculatorGroup} from './pointsCalculators'

declare module '@/core/store/types' {
  interface Payloads {
    COMMUNITY_IMPACT_FETCH_SUCCESS: Record<string, unknown>
    LEVELS_POINTS_FETCH_SUCCESS: readonly PointsCalculatorGroup[]
    USER_IMPACT_FETCH_SUCCESS: Record<string, unknown>
  }
}
