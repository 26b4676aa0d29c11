/*
 * Adds the payloads of the progress actions to the shared store types, so that
 * Action<'BADGES_EARNED'>, for one, carries a list of numbers.
 */
import type {ServerBadge} from './badges'
import type {PointsCalculatorGroup, ServerLevel} from './levels'

/**
 * The imports above make this file a module, so the block extends the existing declaration instead
 * of declaring a module anew.
 */
declare module '@/core/store/types' {
  interface Payloads {
    BADGES_CELEBRATED: undefined
    BADGES_EARNED: readonly number[]
    BADGES_USER_FETCH_SUCCESS: {userId: number; badgeIds: readonly number[]; total: number}
    BADGE_FETCH_SUCCESS: ServerBadge
    BADGE_LIST_FETCH_SUCCESS: readonly ServerBadge[]
    BADGE_USER_ACHIEVABLE_LIST: readonly number[]
    BADGE_USER_EARNED_ACHIEVABLE_LIST: {badges: readonly ServerBadge[]; total: number; totalAchievable: number}
    COMMUNITY_IMPACT_FETCH_SUCCESS: Record<string, unknown>
    LEVEL_UP: undefined
    LEVEL_UP_CELEBRATED: undefined
    LEVELS_FETCH_SUCCESS: readonly ServerLevel[]
    LEVELS_POINTS_FETCH_SUCCESS: readonly PointsCalculatorGroup[]
    USER_IMPACT_FETCH_SUCCESS: Record<string, unknown>
  }
}
