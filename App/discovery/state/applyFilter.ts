/*
 * Connects the filter tray with the store. `getFilterChoices` turns the stored filters of a
 * section into what the controls show, and `applyFilter` takes the same shape back, saves what
 * differs, reloads the lists and tracks the outcome. Each choice has its own way of being saved,
 * listed in `saves`, and one that fails does not hold up the others. The lists and the event rest
 * on what the store holds after the saving, not on what was asked for.
 */
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {MixPanel} from '@/analytics/providers/MixPanel'
import {
  foodSource,
  getTrackingCategoryFromSectionView,
  location,
  MAIN_BROWSER_FILTER,
  sortOrder,
  TrackingSection,
} from '@/analytics/vocabulary'
import {t} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {getGeolocationPermissions} from '@/core/startup/permissions'
import type {RootState, Thunk} from '@/core/store/types'
import {tellFailure} from '@/core/tellFailure'
import {SceneView} from '@/listing/state/kinds'
import {alert} from '@/platform/alert'
import {getCurrentPosition} from '@/platform/geolocation'
import {GPS_OPTIONS} from '../map/constants'
import {reload} from './articleLists'
import {setAvailabilityFilter, setCollectionLinkedFilter, setDistance, setLocation, setOrder} from './filterActions'
import {LocationFilterValue} from './filterOptions'
import {type AvailabilityFilter, CollectionFilter} from './filters'
import {orders} from './orders'
import {getFilterData} from './searchRequest'

const log = logger('app:components:articles-filter')

/** What the tray's controls show. A section without a control lacks its value. */
export interface FilterChoices {
  distance?: string
  order?: string
  location: string
  availability?: string
  collection?: string
}

/**
 * The location is not stored as a choice but derived: coordinates in the filter mean the position
 * of the device, none mean the home.
 */
export function getFilterChoices(state: RootState, sceneView: string): FilterChoices {
  const {range_to, sortBy, latitude, availability, withCollection} = getFilterData(state, sceneView)
  const {CURRENT, NOTIFICATION} = LocationFilterValue
  return {
    distance: range_to,
    order: sortBy,
    location: latitude ? CURRENT : NOTIFICATION,
    availability,
    collection: withCollection,
  }
}

const saveLocation =
  (sceneView: string, choice: string): Thunk<Promise<unknown>> =>
  async (dispatch) => {
    // Clearing the coordinates is what chooses the home, as `getFilterChoices` then finds no
    // latitude.
    if (choice !== LocationFilterValue.CURRENT) return dispatch(setLocation(null, null, sceneView))
    log('Attempting to locate device')
    // Throwing here leaves the stored location untouched. The text is already translated because
    // `applyFilter` shows it to the user as it is.
    if (!(await getGeolocationPermissions())) throw new Error(t('global.location.permissionRequest'))
    const {latitude, longitude} = await getCurrentPosition(GPS_OPTIONS)
    return dispatch(setLocation(latitude, longitude, sceneView))
  }

type Save = (sceneView: string, choice: string) => Thunk<Promise<unknown>>

/** In the order in which they are saved. */
const saves: Record<keyof FilterChoices, Save> = {
  distance: setDistance,
  order: setOrder,
  location: saveLocation,
  availability: (sceneView, choice) => setAvailabilityFilter(sceneView, choice as AvailabilityFilter),
  collection: (sceneView, choice) => setCollectionLinkedFilter(sceneView, choice as CollectionFilter),
}

/**
 * The tables from here on translate the app's values into the words of the analytics. A value
 * without an entry gives undefined, so the event has no word for it.
 */
const sections: Record<string, string> = {
  [SceneView.BROWSE_FREE_FOOD]: TrackingSection.FREE_FOOD,
  [SceneView.BROWSE_FREE_PRODUCT]: TrackingSection.FREE_PRODUCT,
  [SceneView.BROWSE_SELL_PRODUCT]: TrackingSection.SELL_PRODUCT,
  [SceneView.BROWSE_BORROW]: TrackingSection.BORROW,
  [SceneView.BROWSE_WANTED_PRODUCT]: TrackingSection.WANTED_PRODUCT,
}
const foodSources: Record<string, string> = {
  [CollectionFilter.ALL]: 'all',
  [CollectionFilter.WITHOUT_COLLECTION]: foodSource.PERSONAL,
  [CollectionFilter.WITH_COLLECTION]: foodSource.VOLUNTEER,
}
const sortOrders: Record<string, string> = {
  [orders.LAST_LISTED_DESCENDING]: sortOrder.NEWEST,
  [orders.DISTANCE_ASCENDING]: sortOrder.CLOSEST,
  [orders.PRICE_ASCENDING]: sortOrder.LOWEST_PRICE,
  [orders.PRICE_DESCENDING]: sortOrder.HIGHEST_PRICE,
}

/**
 * For example, `browse-sell-product` with distance '10.0' and order 'price_asc' becomes section
 * 'sell_product', maximum distance '10.0' and sort order 'lowest_price'.
 */
export const filterEvent = (sceneView: string, choices: FilterChoices) => ({
  availability: choices.availability,
  'section-category': getTrackingCategoryFromSectionView(sceneView),
  section: sections[sceneView],
  food_source: foodSources[choices.collection ?? ''],
  maximum_distance: choices.distance,
  sort_by: sortOrders[choices.order ?? ''],
  location: choices.location === LocationFilterValue.CURRENT ? location.CURRENT_LOCATION : location.HOME,
  filter: MAIN_BROWSER_FILTER,
})

/** Saves the choices that differ from the stored ones, and loads the lists anew if there were any. */
export const applyFilter =
  (sceneView: string, choices: FilterChoices): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // Read once before the loop, so each choice is compared with the state before any saving,
    // whatever an earlier save has changed.
    const stored = getFilterChoices(getState(), sceneView)
    let hasChanged = false
    for (const [name, save] of Object.entries(saves) as [keyof FilterChoices, Save][]) {
      const choice = choices[name]
      // Undefined means that the section has no such control, not that the filter should be
      // cleared.
      if (choice === undefined || choice === stored[name]) continue
      // Set before the attempt, so a refused choice also leads to a reload and an event. With a
      // denied location, for instance, the list is loaded again around the home.
      hasChanged = true
      try {
        // Waits for each save before the next begins, so the order of `saves` holds and a failure
        // is caught for the one choice it belongs to.
        await dispatch(save(sceneView, choice))
      } catch (failure) {
        log(`Failed saving the ${name} filter`, failure)
        // Only the device explains itself; a refusal of the service is never shown as it is.
        if (name === 'location') alert('', (failure as Error).message)
        else tellFailure(failure)
      }
    }
    if (!hasChanged) return
    log(`Updating results for ${sceneView}`)
    // Not awaited, so the caller need not wait for the lists. Its failure therefore needs a catch
    // of its own.
    dispatch(reload(sceneView)).catch((failure: unknown) => log('Failed updating results', failure))
    // Read again after the saving, so that the event reports what holds now. If distance '10.0'
    // was refused, the former distance is tracked.
    const inForce = getFilterChoices(getState(), sceneView)
    await MixPanel.trackWithProperties(ANALYTICS_EVENTS.PRESS_APPLY_BROWSE_FILTER, filterEvent(sceneView, inForce))
  }
