/*
 * Turns a view, its stored filters and the account's settings into the URL of a listings search.
 * generateRequestUrl reads the filter once, lets either the map builder or the list builder put
 * together name and value pairs, and encodes these as a query string. Helpers such as order and
 * collection return an array of pairs that is empty when their parameter does not apply, so the
 * builders can spread them without conditions. State is only read here; the one side effect is a
 * log line.
 */
import {PAGINATION} from '@/core/api/pagination'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {logger} from '@/core/log'
import {readPreferences} from '@/core/store/preferences'
import type {RootState} from '@/core/store/types'
import {isBrowse, isMap, isOffered, isSearch, SceneView} from '@/listing/state/kinds'
import type {Coordinate} from '@/platform/map/types'
import {getHome, readAccount} from '@/profiles/state/account'
import {notificationRange} from '@/profiles/state/preferenceKeys'
import {readLists} from './articlesState'
import {
  AvailabilityFilter,
  type BrowseFilter,
  CollectionFilter,
  FALLBACK_RANGE,
  FIFTY_KILOMETERS,
  MAX_RANGE,
  OFF,
  validRange,
} from './filters'
import {firstLocation} from './firstLocation'
import {orders} from './orders'
import {filterSettings, paymentTypeFromView, sectionsFromView} from './views'

const log = logger('app:redux:modules:articles:utils:generate-request-url')

/** Ranges of the service's status codes. */
export const TimeframedStatus = {
  ALL_ACTIVE: '10..19',
  PICKUP_ARRANGED_WITHIN_LAST_1_DAYS: '20..21',
  PICKUP_ARRANGED_WITHIN_LAST_7_DAYS: '20..23',
  ACTIVE_AND_PICKUP_ARRANGED_WITHIN_LAST_1_DAYS: '10..21',
  ACTIVE_AND_PICKUP_ARRANGED_WITHIN_LAST_7_DAYS: '10..23',
  ACTIVE_WITHIN_LAST_30_DAYS: '10..19,20..24,30..34',
} as const

type Parameter = [name: string, value: string | number]

/**
 * One shared object, so views without filters get the same reference on each call. It must not be
 * modified.
 */
const NO_FILTER: BrowseFilter = {}

/**
 * Only map and browse views have stored filters. Search views get NO_FILTER, so no filter setting
 * can narrow or sort a search.
 */
export function getFilterData(state: RootState | undefined, sceneView: string): BrowseFilter {
  if (!state || !(isMap(sceneView) || isBrowse(sceneView))) return NO_FILTER
  return readLists(state, isMap(sceneView) ? 'map' : 'browse', 'filters', filterSettings(sceneView)) ?? NO_FILTER
}

const getMapLocation = (state: RootState) => readPreferences(state, 'map', 'location')

const page = (number: number, resultsPerPage: number): Parameter[] => [
  ['page', number],
  ['per_page', resultsPerPage],
]

/**
 * Several sections travel in one parameter, joined by commas. Views without a payment type, such
 * as 'browse-borrow', leave payment_type out altogether.
 */
function sections(sceneView: string): Parameter[] {
  const paymentType = paymentTypeFromView(sceneView)
  const asked: Parameter[] = [['section', sectionsFromView(sceneView).join(',')]]
  return paymentType ? [...asked, ['payment_type', paymentType]] : asked
}

const location = ({latitude, longitude}: Coordinate): Parameter[] => [
  ['latitude', latitude],
  ['longitude', longitude],
]

/**
 * The further list and searches go by distance whatever the user has chosen. Elsewhere sortBy
 * decides, and without one the parameter is left out.
 */
function order(sceneView: string, {sortBy}: BrowseFilter, further: boolean): Parameter[] {
  const value = further || isSearch(sceneView) ? orders.DISTANCE_ASCENDING : sortBy
  return value ? [['order', value]] : []
}

/** How far the near list of a view reaches: its own setting, else that of the alerts of its kind. */
function nearRange(state: RootState, sceneView: string, {range_to}: BrowseFilter) {
  // Compared as numbers, so another spelling of the same number as OFF counts as off too.
  const isSet = (range?: string) => Boolean(range) && Number(range) !== Number(OFF)
  if (isSet(range_to)) return range_to as string
  // An explicit OFF ends here and does not fall through to the alert preference; a range that was
  // never chosen does.
  if (range_to === OFF) return FALLBACK_RANGE
  const key = notificationRange[sceneView as keyof typeof notificationRange]
  const preferred = readAccount(state, 'preferences', key)
  return preferred !== undefined && isSet(preferred) ? preferred : FALLBACK_RANGE
}

/**
 * The near and the further list of a browse view meet at the same distance. If near is '10', the
 * near list asks for range_to=10 and the further one for range_from=10 with range_to=MAX_RANGE.
 * Both must get the same filter and account settings, or listings between them would be missed or
 * shown twice. Searches and other views have a fixed reach and ignore "further".
 */
function range(state: RootState, sceneView: string, filter: BrowseFilter, further: boolean): Parameter[] {
  if (isSearch(sceneView)) return [['range_to', FIFTY_KILOMETERS]]
  if (!isBrowse(sceneView)) return [['range_to', validRange.TWENTYFIVE_KILOMETRE]]
  const near = nearRange(state, sceneView, filter)
  if (!further) return [['range_to', near]]
  return [
    ['range_from', near],
    ['range_to', MAX_RANGE],
  ]
}

/** Free things that have gone stay in view for a week, everything else for a day. */
function timeframedStatus(sceneView: string, {availability}: BrowseFilter) {
  const isWeek = sceneView === SceneView.BROWSE_FREE_PRODUCT
  // Just gone gives 20..23 for free products and 20..21 for other browse views, free food
  // included. ALL puts the active codes in front: 10..23 and 10..21. Any other choice, and views
  // outside browse, end at 10..19.
  if (isBrowse(sceneView) && availability === AvailabilityFilter.JUST_GONE)
    return isWeek
      ? TimeframedStatus.PICKUP_ARRANGED_WITHIN_LAST_7_DAYS
      : TimeframedStatus.PICKUP_ARRANGED_WITHIN_LAST_1_DAYS
  if (isBrowse(sceneView) && availability === AvailabilityFilter.ALL)
    return isWeek
      ? TimeframedStatus.ACTIVE_AND_PICKUP_ARRANGED_WITHIN_LAST_7_DAYS
      : TimeframedStatus.ACTIVE_AND_PICKUP_ARRANGED_WITHIN_LAST_1_DAYS
  return TimeframedStatus.ALL_ACTIVE
}

/**
 * Choosing ALL means no restriction, so it is expressed by leaving the parameter out.
 */
function collection(sceneView: string, {withCollection}: BrowseFilter): Parameter[] {
  const isAsked = isOffered(sceneView) && withCollection && withCollection !== CollectionFilter.ALL
  return isAsked ? [['has_collection', withCollection]] : []
}

export interface SearchRequest {
  state: RootState
  sceneView: string
  pagination?: {page?: number; resultsPerPage?: number}
  terms?: string
  further?: boolean
}

/**
 * Pagination, terms and "further" of the request have no effect on the map. Its place comes from
 * the map's own preference and the home, not from a filter.
 */
function mapParameters({state, sceneView}: SearchRequest, filter: BrowseFilter): Parameter[] {
  return [
    ...sections(sceneView),
    ...location(firstLocation(getMapLocation(state), getHome(state))),
    ['range_to', FIFTY_KILOMETERS],
    ['timeframed_status', TimeframedStatus.ALL_ACTIVE],
    // The map shows one page only.
    ...page(PAGINATION.INITIAL_PAGE, PAGINATION.MAP_RESULTS),
    ...collection(sceneView, filter),
  ]
}

/**
 * Empty terms are left out instead of being sent as an empty parameter. The defaults apply to page
 * and page size separately, so a caller may give just one of them.
 */
function listParameters(request: SearchRequest, filter: BrowseFilter): Parameter[] {
  const {state, sceneView, pagination, terms = '', further = false} = request
  return [
    ...page(pagination?.page ?? PAGINATION.INITIAL_PAGE, pagination?.resultsPerPage ?? PAGINATION.RESULTS_PER_PAGE),
    ...sections(sceneView),
    ...location(firstLocation(filter, getHome(state))),
    ...order(sceneView, filter, further),
    ...range(state, sceneView, filter, further),
    ...(terms ? [['terms', terms] satisfies Parameter] : []),
    ['timeframed_status', timeframedStatus(sceneView, filter)],
    ...collection(sceneView, filter),
  ]
}

/** The address of one page of listings, as a view and the settings of the moment ask for it. */
export function generateRequestUrl(request: SearchRequest): string {
  const filter = getFilterData(request.state, request.sceneView)
  const parameters = (isMap(request.sceneView) ? mapParameters : listParameters)(request, filter)
  // URLSearchParams takes pairs of strings, hence the conversion of numbers. It also escapes the
  // values: the comma between two sections becomes %2C.
  const query = new URLSearchParams(parameters.map(([name, value]) => [name, String(value)]))
  log(`Fetch ${request.sceneView} search filters`)
  return `${EnvironmentConfig.API_URL}/api/v2/articles/search?${query}`
}
