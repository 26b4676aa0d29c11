import {HOURS_IN_DAY} from '@/core/format/time'
import {Subcategory} from './kinds'
import {
  DEFAULT_FOOD_EXPIRY,
  DEFAULT_PRODUCT_EXPIRY,
  DEFAULT_WANTED_FOOD_EXPIRY,
  DEFAULT_WANTED_PRODUCT_EXPIRY,
  MIDNIGHT_EXPIRY,
} from './listingDefaults'

const countTo = (last: number) => Array.from({length: last}, (_, index) => index + 1)

/** The durations that a listing can have: a few hours for a new one, every hour for one that runs already, then days. */
export const VISIBLE_HOURS: readonly number[] = [1, 2, 3, 4, 6, 8]
export const HOURS: readonly number[] = countTo(HOURS_IN_DAY - 1)
export const DAYS: readonly number[] = countTo(28)

/** How long a listing of each kind stays unless somebody chooses; the others have no end. */
export const DEFAULT_EXPIRY_BY_SUBCATEGORY: {readonly [Kind in Subcategory]?: number} = {
  [Subcategory.FREE_FOOD]: DEFAULT_FOOD_EXPIRY,
  [Subcategory.FREE_PRODUCT]: DEFAULT_PRODUCT_EXPIRY,
  [Subcategory.WANTED_FOOD]: DEFAULT_WANTED_FOOD_EXPIRY,
  [Subcategory.WANTED_PRODUCT]: DEFAULT_WANTED_PRODUCT_EXPIRY,
}

/**
 * The duration of free food that comes closest to the given hours: the next whole day, from one day on. People with
 * collections list until midnight unless the hours say more.
 */
export function getClosestFoodArticleExpiry(hours?: number, hasCollections = false): number {
  if (!hours || !(hours > 0)) return hasCollections ? MIDNIGHT_EXPIRY : DEFAULT_FOOD_EXPIRY
  if (hours <= HOURS_IN_DAY) return hours
  return DAYS.map((days) => days * HOURS_IN_DAY).find((offered) => offered >= hours) ?? hours
}
