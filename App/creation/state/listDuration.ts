/*
 * Works out how many hours a listing stays, and stores a duration after checking it. A sale gets
 * the maximum whatever the form holds; for other kinds the stored hours come first, then a default
 * that depends on the collection slot.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {RootState, Thunk} from '@/core/store/types'
import {DEFAULT_COLLECTION_ID} from '@/listing/state/article'
import {isSell} from '@/listing/state/kinds'
import {
  DEFAULT_FOOD_EXPIRY,
  MAXIMUM_EXPIRY_TIME_HOURS,
  MIDNIGHT_EXPIRY,
  MINIMUM_EXPIRY_TIME_HOURS,
} from '@/listing/state/listingDefaults'
import {readForm} from './form'

/** How long the listing will stay, in hours. */
export function getListDuration(state: RootState) {
  if (isSell(readForm(state, 'category'))) return MAXIMUM_EXPIRY_TIME_HOURS
  const isCollected = (readForm(state, 'collectionSlot', 'id') ?? DEFAULT_COLLECTION_ID) !== DEFAULT_COLLECTION_ID
  return readForm(state, 'listItemFor') || (isCollected ? MIDNIGHT_EXPIRY : DEFAULT_FOOD_EXPIRY)
}

/**
 * The midnight value is let through by itself, so it need not lie between the two limits.
 */
const isPossible = (hours: number) =>
  hours === MIDNIGHT_EXPIRY || (hours >= MINIMUM_EXPIRY_TIME_HOURS && hours <= MAXIMUM_EXPIRY_TIME_HOURS)

/** `change` says more about the duration, such as that somebody has chosen it. */
export const setListDuration =
  (hours: number, change: {isDurationChosen?: boolean} = {}): Thunk =>
  (dispatch) => {
    // Hours outside the limits give way to the default; they are not moved to the nearest limit.
    const listItemFor = isPossible(hours) ? hours : DEFAULT_FOOD_EXPIRY
    dispatch({type: ACTION_TYPES.ARTICLE_FIELD_CHANGE, payload: {listItemFor, ...change}})
  }
