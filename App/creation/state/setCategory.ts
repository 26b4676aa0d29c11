import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {Subcategory} from '@/listing/state/kinds'
import {MIDNIGHT_EXPIRY} from '@/listing/state/listingDefaults'
import {DEFAULT_EXPIRY_BY_SUBCATEGORY} from '@/listing/state/listingDurations'
import {readCollections} from './collections'

/** Makes the form one of another kind of listing, with the duration that is usual for it. */
export const setCategory =
  (category: Subcategory = Subcategory.FREE_FOOD): Thunk =>
  (dispatch, getState) => {
    const isCollected = category === Subcategory.FREE_FOOD && readCollections(getState(), 'assignable').length > 0
    const listItemFor = isCollected ? MIDNIGHT_EXPIRY : DEFAULT_EXPIRY_BY_SUBCATEGORY[category]
    dispatch({type: ACTION_TYPES.ARTICLE_FIELD_CHANGE, payload: {category, listItemFor}})
  }
