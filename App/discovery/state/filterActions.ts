/*
 * Makes the thunks that change how the listings of a view are sorted, centred and narrowed down.
 * Each setting goes out as an action that names its view, mostly after filterSettings has mapped
 * it, and the reducer merges it into the filters of that view. Nothing here loads listings again.
 * Only setDistance calls the service before it dispatches.
 */
import {callService} from '@/core/api/callService'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {SceneView} from '@/listing/state/kinds'
import {notificationRange} from '@/profiles/state/preferenceKeys'
import {type AvailabilityFilter, type CollectionFilter, validRange} from './filters'
import {filterSettings} from './views'

const logOrder = logger('app:redux:modules:articles:set-sorting-order')
const logDistance = logger('app:redux:modules:articles:set-distance')
const logLocation = logger('app:redux:modules:articles:set-location')
const logAvailability = logger('app:redux:modules:articles:set-availability-filter')
const logCollection = logger('app:redux:modules:articles:set-with-collection')

export const setOrder = (sceneView: string, sortBy: string): Thunk<Promise<true>> => {
  logOrder(`Setting ${sceneView} sort order filter to ${sortBy}`)
  return async (dispatch) => {
    dispatch({type: ACTION_TYPES.ARTICLES_SORTING_FILTER, payload: {sortBy, sceneView: filterSettings(sceneView)}})
    return true
  }
}

/**
 * The text has to match exactly: '2.0' passes, while '2', the '0' that stands for off, and
 * undefined do not.
 */
const isValid = (range?: string) => Object.values<string | undefined>(validRange).includes(range)

/** How far a list reaches is also how far alerts of its kind do, so the service has to accept it first. */
export const setDistance = (sceneView: string, range?: string): Thunk<Promise<true>> => {
  logDistance('Updating filter distance preferences...', sceneView, range)
  // A range of '3.0' is replaced by '2.0', and that value is both sent to the service and stored,
  // so the two cannot differ.
  const distance = isValid(range) ? range : validRange.TWO_KILOMETRE
  // The view has to be one that notificationRange knows, as the cast lets any string through. It
  // is looked up as given, before filterSettings maps it for the store.
  const preferences = {[notificationRange[sceneView as keyof typeof notificationRange]]: distance}
  return async (dispatch) => {
    try {
      await dispatch(callService('PUT', '/api/v1/users/preferences', preferences))
    } catch (failure) {
      logDistance('Failed preferences update', failure)
      // Throwing skips the dispatch below, so the stored distance stays as it was and the caller
      // learns of the failure.
      throw failure
    }
    logDistance(`Preferences update success setting ${sceneView} distance filter to ${distance}`)
    dispatch({type: ACTION_TYPES.ARTICLE_DISTANCE_FILTER, payload: {distance, sceneView: filterSettings(sceneView)}})
    return true
  }
}

export const filterOpened =
  (category: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    dispatch({type: ACTION_TYPES.ARTICLES_FILTER_OPENED, payload: {category}})
  }

type Degrees = number | null

/** Without a whole position the list has its centre at home again. */
export const setLocation = (
  latitude: Degrees,
  longitude: Degrees,
  sceneView: string = SceneView.BROWSE_FREE_FOOD,
): Thunk<Promise<true>> => {
  // The type is tested and not the truth of the value, so a latitude of 0 is a place. One missing
  // coordinate clears both: 51.5 with null is stored as null and null.
  const isPlace = typeof latitude === 'number' && typeof longitude === 'number'
  const place = isPlace ? {latitude, longitude} : {latitude: null, longitude: null}
  if (isPlace) logLocation(`Setting location filter for sceneView ${sceneView}`)
  return async (dispatch) => {
    dispatch({type: ACTION_TYPES.ARTICLES_FILTER_LOCATION, payload: {...place, sceneView}})
    return true
  }
}

export const setAvailabilityFilter = (sceneView: string, availability: AvailabilityFilter): Thunk<Promise<void>> => {
  logAvailability(`Setting ${sceneView} availability filter to ${availability}`)
  return async (dispatch) => {
    const payload = {sceneView: filterSettings(sceneView), availability}
    // The action type speaks of a toggle, but the payload carries the chosen value itself, so
    // dispatching it twice leaves the same filter.
    dispatch({type: ACTION_TYPES.ARTICLE_AVAILABILITY_FILTER_TOGGLE, payload})
  }
}

export const setCollectionLinkedFilter = (
  sceneView: string,
  withCollection: CollectionFilter,
): Thunk<Promise<void>> => {
  logCollection(`Setting ${sceneView} collection linked filter to ${withCollection}`)
  return async (dispatch) => {
    const payload = {withCollection, sceneView: filterSettings(sceneView)}
    // As with availability, this sets the value and does not flip it.
    dispatch({type: ACTION_TYPES.ARTICLE_WITH_COLLECTION_FILTER_TOGGLE, payload})
  }
}
