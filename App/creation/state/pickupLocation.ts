/*
 * Reads and sets the place where things are picked up. A point chosen in the form wins over the
 * user's home, and choosing one also clears the form's error about the place.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {RootState, Thunk} from '@/core/store/types'
import type {Coordinate} from '@/platform/map/types'
import {getHome} from '@/profiles/state/account'
import {readForm} from './form'

/**
 * Checks the type, not truthiness, so that a latitude or longitude of 0 still counts as chosen.
 */
const isPoint = (place: Partial<Coordinate>): place is Coordinate =>
  typeof place.latitude === 'number' && typeof place.longitude === 'number'

/** Where the things can be picked up: the chosen point, or else home. */
export function getPickupPoint(state: RootState) {
  const chosen = readForm(state, 'pickupLocation')
  return isPoint(chosen) ? chosen : getHome(state)
}

export const setArticlePickupLocation =
  (latitude: number, longitude: number): Thunk<Promise<true>> =>
  async (dispatch) => {
    const pickupLocation = {latitude, longitude, error: null}
    dispatch({type: ACTION_TYPES.ARTICLE_FIELD_CHANGE, payload: {pickupLocation}})
    return true
  }
