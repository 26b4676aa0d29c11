import type {RefObject} from 'react'
import {logger} from '@/core/log'
import type {Dispatch, Thunk} from '@/core/store/types'
import type {Coordinate, MapHandle} from '@/platform/map/types'
import {fetchArticles} from '../state/fetchArticles'
import {
  getArticlePoints,
  getArticlesMap,
  getMapCentre,
  getMapView,
  setMapFocusLocation,
  setMapLockRegionChanged,
} from './articlesMapState'
import {ANIMATION_WAITING_TIME, ZOOM_LEVEL} from './constants'
import {type MaybeMap, zoomMap} from './locate'
import {getDelta, getDeltaToShowAll, isCloseBy} from './region'

const log = logger('app:helpers:map')

/** Zooms that are still under way. The first to end must not unlock the map for the others. */
let zooms = 0

/** Shows the centre and everything up to the farthest point, without that counting as a move by the user. */
export function zoomArticlesMap(
  map: MaybeMap,
  centre: Coordinate,
  farthest: Coordinate | undefined,
  dispatch: Dispatch,
) {
  zooms++
  dispatch(setMapLockRegionChanged(true))
  log(farthest ? 'Articles found, zooming' : 'No Articles found, zooming')
  const size = farthest ? getDeltaToShowAll(centre, farthest) : getDelta(ZOOM_LEVEL.EXTRA_LARGE)
  zoomMap(map, {...centre, ...size})
  setTimeout(() => {
    zooms--
    if (zooms === 0) dispatch(setMapLockRegionChanged(false))
  }, ANIMATION_WAITING_TIME)
}

/**
 * Loads the listings of where the map is. Resolves with whether it still waits for them then: it may have been moved
 * since, or have asked for something else.
 */
const fetchForMap = (): Thunk<Promise<boolean>> => async (dispatch, getState) => {
  const asked = getMapCentre(getState())
  const loading = dispatch(fetchArticles({sceneView: getMapView(getState())}))
  const {request} = getArticlesMap(getState())
  await loading.catch((failure) => log('Failed fetching the listings of the map', failure))
  if (getArticlesMap(getState()).request !== request) return false
  const centre = getMapCentre(getState())
  if (isCloseBy(asked, centre)) return true
  // The reply made the map count as unmoved.
  dispatch(setMapFocusLocation(centre))
  return false
}

const zoomToArticles =
  (map: MaybeMap): Thunk =>
  (dispatch, getState) => {
    // The service sends the nearest first.
    const farthest = getArticlePoints(getState()).at(-1)
    zoomArticlesMap(map, getMapCentre(getState()), farthest?.coordinate, dispatch)
  }

/** Loads the listings of the view and shows them all. Without any the map stays where it is. */
export const showArticles =
  (map: RefObject<MapHandle | null>): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isAwaited = await dispatch(fetchForMap())
    const hasArticles = !getArticlesMap(getState()).hasFailed && getArticlePoints(getState()).length > 0
    if (isAwaited && hasArticles) dispatch(zoomToArticles(map.current))
  }

/** The same on the user's demand, so that something is seen to happen whatever comes of it. */
export const searchThisArea =
  (map: RefObject<MapHandle | null>): Thunk<Promise<void>> =>
  async (dispatch) => {
    if (await dispatch(fetchForMap())) dispatch(zoomToArticles(map.current))
  }

export const refreshArticles = (): Thunk<Promise<unknown>> => (dispatch) => dispatch(fetchForMap())
