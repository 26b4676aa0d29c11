/*
 * Searches for people around the user's home and reads the result back from the users slice. The
 * search parameters live in the store: setDistance changes the current ones, and loadNearbyUsers
 * combines them with the home location into a query. Setting a distance loads nothing by itself,
 * so a search has to be dispatched afterwards; isNearbyCurrent tells whether one is due. The
 * selectors then read the total and the coordinates that the last accepted reply left behind.
 */
import {createSelector} from 'reselect'
import {apiRequest} from '@/core/api/apiRequest'
import {authenticatedFetch} from '@/core/api/authenticatedFetch'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {PAGINATION} from '@/core/api/pagination'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {RootState, Thunk} from '@/core/store/types'
import {validRange} from '@/discovery/state/filters'
import {firstLocation} from '@/discovery/state/firstLocation'
import {orders} from '@/discovery/state/orders'
import type {Coordinate} from '@/platform/map/types'
import {getHome} from './account'
import {readUsers} from './users'

const log = logger('app:redux:modules:users:nearby')

const USER_COUNT = 'X-User-Count'

const getParameters = (state: RootState) => readUsers(state, 'nearby', 'parameters', 'current')

export const getNearbyRange = (state: RootState) => getParameters(state).range || validRange.TWO_KILOMETRE

/** Whether the people that are known are those of the present home and distance. */
export function isNearbyCurrent(state: RootState) {
  // There are no previous parameters until a search has been stored, so before that nothing counts
  // as current.
  const {current, previous} = readUsers(state, 'nearby', 'parameters')
  if (!previous) return false
  // Only distance and place are compared, strictly. A change of order or of the creation dates
  // alone leaves the list current.
  return (['range', 'latitude', 'longitude'] as const).every((name) => current[name] === previous[name])
}

/** How many people live in range, as the service counts them: more than are listed. */
export const getNearbyTotal = (state: RootState) => readUsers(state, 'nearby', 'total')

/** Where the people nearby live, nearest first. Some keep it to themselves. */
export const getNearbyCoordinates = createSelector(
  (state: RootState) => readUsers(state, 'nearby', 'order'),
  (state: RootState) => readUsers(state, 'items'),
  (order, items): Coordinate[] =>
    order.flatMap((id) => {
      // An id without a record, or a record without a location, becomes an empty object here and
      // adds nothing to the result, so there may be fewer coordinates than ids. A coordinate of 0
      // is kept, as only undefined is tested for.
      const {latitude, longitude} = items[id]?.location ?? {}
      return latitude === undefined || longitude === undefined ? [] : [{latitude, longitude}]
    }),
)

/** Sets how far away people may live to count as nearby. */
export const setDistance =
  (distance: string): Thunk<Promise<true>> =>
  async (dispatch) => {
    log('Setting users near by distance...')
    // An unknown distance is not refused but replaced, so '3' is stored as the two-kilometre
    // range.
    const payload = Object.values<string>(validRange).includes(distance) ? distance : validRange.TWO_KILOMETRE
    dispatch({type: ACTION_TYPES.USERS_NEAR_ME_UPDATE_DISTANCE, payload})
    return true
  }

function nearbyQuery(state: RootState, page: number, resultsPerPage: number) {
  const parameters = getParameters(state)
  // The location among the search parameters is put forward ahead of the home.
  const {latitude, longitude} = firstLocation<number | string>(parameters, getHome(state))
  const query = new URLSearchParams({
    page: String(page),
    per_page: String(resultsPerPage),
    order: parameters.order || orders.DISTANCE_ASCENDING,
    exclude_user: String(parameters.excludeUser ?? true),
    range_to: getNearbyRange(state),
    latitude: String(latitude),
    longitude: String(longitude),
  })
  // Unlike the parameters above, the creation dates have no default and are sent only when set.
  if (parameters.createdTo) query.set('created_to', parameters.createdTo)
  if (parameters.createdFrom) query.set('created_from', parameters.createdFrom)
  return query
}

/**
 * Shared by all calls, whatever page they ask for. If request 1 is still open when request 2
 * starts, the counter stands at 2 and the reply to request 1 is dropped, whichever arrives first.
 * Pages that are all wanted must therefore be loaded one after another.
 */
let latestRequest = 0

/** Loads the people around the home location. A reply that a newer request has overtaken is dropped. */
export const loadNearbyUsers =
  (
    page: number = PAGINATION.INITIAL_PAGE,
    resultsPerPage: number = PAGINATION.RESULTS_PER_PAGE_MAX,
  ): Thunk<Promise<true>> =>
  async (dispatch, getState) => {
    log('Fetching users near by...')
    const request = ++latestRequest
    const path = `/api/v1/users/close-to?${nearbyQuery(getState(), page, resultsPerPage)}`
    try {
      const response = await authenticatedFetch(apiRequest('GET', path), dispatch, getState())
      const payload = await response.json()
      // Checked only after the body has been read, because a newer request may start during either
      // wait. The overtaken caller gets true, not an error.
      if (request !== latestRequest) return true
      log('Users near me fetch success')
      // Headers are text, so the fallback is turned into text as well. It counts only the people
      // on this page.
      const total = response.headers.get(USER_COUNT) ?? String(payload.length)
      dispatch({
        type: ACTION_TYPES.USERS_NEAR_ME_FETCH_SUCCESS,
        payload,
        pagination: {page, resultsPerPage, total},
      })
      return true
    } catch (failure) {
      log('Failed users near me fetch', failure)
      genericErrorHandler(dispatch, failure)
      // Thrown again after the general handling, so that the caller learns of the failure too.
      throw failure
    }
  }
