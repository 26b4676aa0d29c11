import {SceneView} from '@/listing/state/kinds'
import {orders} from './orders'

/** The distances that a list can reach, in kilometres, written as the service writes them. */
export const validRange = {
  HALF_KILOMETRE: '0.5',
  ONE_KILOMETRE: '1.0',
  TWO_KILOMETRE: '2.0',
  FIVE_KILOMETRE: '5.0',
  TEN_KILOMETRE: '10.0',
  TWENTYFIVE_KILOMETRE: '25.0',
} as const
/** Alerts of a kind are off; its list still reaches as far as the fallback. */
export const OFF = '0'
export type Range = (typeof validRange)[keyof typeof validRange] | typeof OFF

export const FALLBACK_RANGE = validRange.TWENTYFIVE_KILOMETRE
export const FIFTY_KILOMETERS = 50
/** How far the listings further away may be. */
export const MAX_RANGE = 100

export const defaultRange = {
  [SceneView.BROWSE_FREE_FOOD]: validRange.TWO_KILOMETRE,
  [SceneView.BROWSE_FREE_PRODUCT]: validRange.FIVE_KILOMETRE,
  [SceneView.BROWSE_BORROW]: validRange.TWO_KILOMETRE,
  [SceneView.BROWSE_WANTED_PRODUCT]: validRange.FIVE_KILOMETRE,
  [SceneView.BROWSE_SELL_PRODUCT]: validRange.FIVE_KILOMETRE,
} as const

export const BrowseSort = {
  DEFAULT: orders.LAST_LISTED_DESCENDING,
  type: {CLOSEST: orders.DISTANCE_ASCENDING, NEWEST: orders.LAST_LISTED_DESCENDING},
} as const

/** Whether listings from volunteers' business collections show. */
export const CollectionFilter = {WITHOUT_COLLECTION: '0', WITH_COLLECTION: '1', ALL: '-1'} as const
export type CollectionFilter = (typeof CollectionFilter)[keyof typeof CollectionFilter]

export const AvailabilityFilter = {AVAILABLE: 'available', JUST_GONE: 'just_gone', ALL: 'all'} as const
export type AvailabilityFilter = (typeof AvailabilityFilter)[keyof typeof AvailabilityFilter]

/** The settings of one view. Without a location it lists around the home. */
export interface BrowseFilter {
  sortBy?: string
  range_to?: string
  latitude?: number | null
  longitude?: number | null
  withCollection?: CollectionFilter
  availability?: AvailabilityFilter
}
