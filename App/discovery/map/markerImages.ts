/*
 * Holds the pictures for markers and clusters on the map, each in an active and an inactive form
 * under the keys `ACTIVE` and `INACTIVE`. Single markers are looked up by subcategory first,
 * clusters by state alone.
 */
import {Subcategory} from '@/listing/state/kinds'
import {
  MAP_ACTIVE_BORROW,
  MAP_ACTIVE_FREE_FOOD,
  MAP_ACTIVE_FREE_PRODUCT,
  MAP_ACTIVE_SELL_PRODUCT,
  MAP_CLUSTER_ACTIVE,
  MAP_CLUSTER_INACTIVE,
  MAP_INACTIVE_BORROW,
  MAP_INACTIVE_FREE_FOOD,
  MAP_INACTIVE_FREE_PRODUCT,
  MAP_INACTIVE_SELL_PRODUCT,
  WANTED_MEGAPHONE_ACTIVE,
  WANTED_MEGAPHONE_INACTIVE,
} from '@/ui/images'
import type {Picture} from '@/ui/picture'
import {fontColors} from '@/ui/theme/names'
import {ACTIVE, INACTIVE} from './constants'

type Pair = Readonly<Record<typeof ACTIVE | typeof INACTIVE, Picture>>

const wanted: Pair = {[ACTIVE]: WANTED_MEGAPHONE_ACTIVE, [INACTIVE]: WANTED_MEGAPHONE_INACTIVE}

/**
 * Any string may be looked up, and one that is not listed gives undefined, so check the pair
 * before choosing a state. Both wanted kinds share one pair.
 */
export const markerImage: Readonly<Record<string, Pair | undefined>> = {
  [Subcategory.FREE_FOOD]: {[ACTIVE]: MAP_ACTIVE_FREE_FOOD, [INACTIVE]: MAP_INACTIVE_FREE_FOOD},
  [Subcategory.FREE_PRODUCT]: {[ACTIVE]: MAP_ACTIVE_FREE_PRODUCT, [INACTIVE]: MAP_INACTIVE_FREE_PRODUCT},
  [Subcategory.SELL_PRODUCT]: {[ACTIVE]: MAP_ACTIVE_SELL_PRODUCT, [INACTIVE]: MAP_INACTIVE_SELL_PRODUCT},
  [Subcategory.BORROW]: {[ACTIVE]: MAP_ACTIVE_BORROW, [INACTIVE]: MAP_INACTIVE_BORROW},
  [Subcategory.WANTED_PRODUCT]: wanted,
  [Subcategory.WANTED_FOOD]: wanted,
}

/**
 * Picture and colour sit together so that they change together when a cluster becomes active.
 */
export const clusterImage = {
  [ACTIVE]: {image: MAP_CLUSTER_ACTIVE, color: fontColors.WHITE},
  [INACTIVE]: {image: MAP_CLUSTER_INACTIVE, color: fontColors.DARK},
} as const
