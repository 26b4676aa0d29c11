/*
 * Reads from the store what the listings map shows and where it looks, and makes the thunks that
 * change this. Selectors built with `createSelector` keep their result while their inputs stay the
 * same; the comparisons by value serve where a list was rebuilt with equal contents. The map's
 * centre comes from the last focus in the preferences, with home to fall back on.
 */
import {createSelector} from 'reselect'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {readPreferences} from '@/core/store/preferences'
import type {RootState, Thunk} from '@/core/store/types'
import {readArticles} from '@/listing/state/article'
import type {SceneView} from '@/listing/state/kinds'
import type {Coordinate} from '@/platform/map/types'
import {getAccountId, getHome} from '@/profiles/state/account'
import {type ArticlesMapRecord, readLists} from '../state/articlesState'
import {firstLocation} from '../state/firstLocation'
import {mapLocation} from './region'

const logActive = logger('app:redux:modules:articles:set-map-active-articles')
const logLock = logger('app:redux:modules:articles:set-map-lock-region-changed')
const logFocus = logger('app:redux:modules:preferences:set-map-focus-location')

export interface ArticlePoint {
  id: number
  coordinate: Coordinate
}

export const getArticlesMap = (state: RootState): ArticlesMapRecord => readLists(state, 'map')

export const getMapView = (state: RootState) => readPreferences(state, 'map', 'activeSceneView') as SceneView

/**
 * Without an account the input is undefined, and `firstLocation` has to come up with a coordinate
 * from that.
 */
export const getMapHome = createSelector(
  [(state: RootState) => (getAccountId(state) ? getHome(state) : undefined)],
  (home): Coordinate => firstLocation(home),
)

/** What the map looks at, and where the next search looks. */
export function getMapCentre(state: RootState): Coordinate {
  const {latitude, longitude} = getMapHome(state)
  const focus = readPreferences(state, 'map', 'location')
  // Both halves of the focus must be set, or home is used: latitude 48 without a longitude gives
  // home, while 0, 0 counts as a place. The object is new on each call, so compare it by value.
  return mapLocation(latitude, longitude, focus?.latitude, focus?.longitude)
}

/** The listings on the map. Phones' maps fail on a point without coordinates. */
export const getArticlePoints = createSelector(
  [(state: RootState) => getArticlesMap(state).order, ({articles}: RootState) => articles],
  (order, articles): readonly ArticlePoint[] =>
    order.flatMap((id) => {
      // A listing without a location yields two undefined values here, which the next check turns
      // into no point at all.
      const {latitude, longitude} = readArticles({articles}, 'items', id, 'location') ?? {}
      const isPlaced = Number.isFinite(latitude) && Number.isFinite(longitude)
      return isPlaced ? [{id, coordinate: {latitude, longitude} as Coordinate}] : []
    }),
)

/** By value, since the store often builds a list anew without changing it. */
export const isSameIds = (one: readonly number[], other: readonly number[]) =>
  one.length === other.length && one.every((id, at) => id === other[at])

/**
 * Order counts. The lengths are compared first because `every` walks only `one`, and a list that
 * merely begins the other would pass as equal.
 */
export const isSamePoints = (one: readonly ArticlePoint[], other: readonly ArticlePoint[]) =>
  one.length === other.length && one.every((point, at) => isSamePoint(point, other[at]))

/**
 * A missing `other` fails on the id, so its coordinate is not read.
 */
const isSamePoint = (one: ArticlePoint, other?: ArticlePoint) =>
  one.id === other?.id &&
  one.coordinate.latitude === other.coordinate.latitude &&
  one.coordinate.longitude === other.coordinate.longitude

/**
 * The log line is written when the thunk is made, the action sent when it is dispatched.
 */
export const setActiveArticleIds = (ids: readonly number[]): Thunk<Promise<void>> => {
  logActive('Setting ids', ids)
  return async (dispatch) => {
    dispatch({type: ACTION_TYPES.ARTICLES_MAP_ACTIVE_LIST, payload: ids})
  }
}

/**
 * Passes on just the two coordinates, so the deltas of a whole region do not end up in the store.
 */
export const setMapFocusLocation = ({latitude, longitude}: Coordinate): Thunk<Promise<void>> => {
  logFocus('Setting the focus of the map')
  return async (dispatch) => {
    dispatch({type: ACTION_TYPES.ARTICLES_MAP_LOCATION_CHANGED, payload: {latitude, longitude}})
  }
}

/** While locked, a move of the map does not offer to search the new area. */
export const setMapLockRegionChanged = (locked: boolean): Thunk<Promise<void>> => {
  logLock(`Setting lock flag to ${locked}`)
  return async (dispatch) => {
    dispatch({type: ACTION_TYPES.ARTICLES_MAP_LOCK_REGION_CHANGED, payload: locked})
  }
}
