/*
 * Writes filter settings into the slice, under the filters of the map or of the browse lists. All
 * of it goes through setFilter, which merges, so a handler changes only the settings it names.
 * Account actions end up there too: preferences decide how far lists reach, and a new home moves
 * the centre of the free views.
 */
import {Map as ImmutableMap} from 'immutable'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Handlers, Slice} from '@/core/store/types'
import {isMap, SceneView} from '@/listing/state/kinds'
import {notificationRange} from '@/profiles/state/preferenceKeys'
import {initialState} from './articlesState'
import type {BrowseFilter} from './filters'

const FREE_VIEWS = [SceneView.BROWSE_FREE_FOOD, SceneView.BROWSE_FREE_PRODUCT]

function setFilter(state: Slice, view: string, settings: BrowseFilter): Slice {
  const path = [isMap(view) ? 'map' : 'browse', 'filters', view]
  // Merging {range_to: '5.0'} leaves a stored sortBy alone. A view without settings starts from an
  // empty map.
  return state.updateIn(path, (stored) => ((stored ?? ImmutableMap()) as Slice).merge({...settings}))
}

/** A list reaches as far as the alerts of its kind do. */
const rangesFrom = (preferences: Record<string, string> = {}) =>
  Object.entries(notificationRange).map(([view, key]) => [view, preferences[key]] as const)

export const filterHandlers: Handlers<Slice> = {
  // A range that the update leaves out keeps its stored value. The text '0' is not empty, so it
  // counts as given and is stored.
  [ACTION_TYPES.ACCOUNT_UPDATE]: (state, {payload}) =>
    rangesFrom(payload.preferences).reduce(
      (next, [view, range]) => (range ? setFilter(next, view, {range_to: range}) : next),
      state,
    ),
  // Here each range is written even when it is missing, so none stays behind from before the
  // login.
  [ACTION_TYPES.ACCOUNT_LOGIN]: (state, {payload}) =>
    rangesFrom(payload.preferences).reduce((next, [view, range]) => setFilter(next, view, {range_to: range}), state),
  [ACTION_TYPES.ACCOUNT_LOCATION_CHANGE]: (state, {payload}) => {
    const {latitude, longitude} = payload.notifications?.home ?? {}
    // Only the order goes back to its initial value; the other fields of the further list stay.
    const emptied = state.setIn(['browse', 'further', 'order'], initialState.getIn(['browse', 'further', 'order']))
    return FREE_VIEWS.reduce((next, view) => setFilter(next, view, {latitude, longitude}), emptied)
  },
  [ACTION_TYPES.ARTICLES_SORTING_FILTER]: (state, {payload: {sceneView, sortBy}}) =>
    setFilter(state, sceneView, {sortBy}),
  [ACTION_TYPES.ARTICLES_FILTER_LOCATION]: (state, {payload: {sceneView, latitude, longitude}}) =>
    setFilter(state, sceneView, {latitude, longitude}),
  [ACTION_TYPES.ARTICLE_DISTANCE_FILTER]: (state, {payload: {sceneView, distance}}) =>
    setFilter(state, sceneView, {range_to: distance}),
  [ACTION_TYPES.ARTICLE_WITH_COLLECTION_FILTER_TOGGLE]: (state, {payload: {sceneView, withCollection}}) =>
    setFilter(state, sceneView, {withCollection}),
  [ACTION_TYPES.ARTICLE_AVAILABILITY_FILTER_TOGGLE]: (state, {payload: {sceneView, availability}}) =>
    setFilter(state, sceneView, {availability}),
}
