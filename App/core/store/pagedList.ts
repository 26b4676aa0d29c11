import {fromJS, List} from 'immutable'
import {PAGINATION} from '../api/pagination'
import {type Pagination, placePage} from './pageOrder'
import type {Handlers, MapSlice, RootState, Slice, StoredSlice, Thunk} from './types'

/**
 * The one life of every list that arrives page by page. It stands at a path in its slice; each page is asked for,
 * and then arrives or fails. What answers an older question than the latest leaves the list as it is.
 */
export interface PagedList<Query extends object = object> {
  order: readonly number[]
  hasMore: boolean
  /** Absent before the first fetch, false while one runs. */
  hasLoaded?: boolean
  isLoading?: boolean
  /** The latest fetch failed. */
  hasFailed?: boolean
  /** The kind of that failure. */
  reason?: string
  /** The latest page that has arrived. */
  page?: number
  /** The latest fetch of a first page. */
  request?: number
  /** What the latest fetch asked for, so that it can be asked again. */
  asked?: Query & {page: number}
}

export const EMPTY_LIST = {order: [], hasMore: true}

type Path = readonly string[]
type Question = {page: number; request?: number; [field: string]: unknown}

const {INITIAL_PAGE} = PAGINATION
const NO_IDS = List<number>()

let requests = 0

/** A first page begins the list anew; a later one belongs to the list that is there now. */
export const requestFor = (state: StoredSlice, path: Path, page: number) =>
  page === INITIAL_PAGE ? ++requests : latestRequest(state, path)

const latestRequest = (state: StoredSlice, path: Path) =>
  (state as Slice).getIn([...path, 'request']) as number | undefined

/** False for the reply to a fetch that a newer one has replaced, and for one that nobody asked for. */
export const isCurrent = (state: StoredSlice, path: Path, request?: number) =>
  request !== undefined && latestRequest(state, path) === request

/** A list that is kept by an id begins with the first question for it. */
const BEGINNING = fromJS(EMPTY_LIST) as unknown as Slice

export const pageAsked = (state: Slice, path: Path, {request, ...asked}: Question) =>
  state.updateIn(path, BEGINNING, (list) =>
    (list as Slice).merge({request, asked: fromJS(asked), hasLoaded: false, isLoading: true, hasFailed: false}),
  ) as Slice

interface ArrivedPage {
  ids: readonly number[]
  pagination: Pagination
  request?: number
  /** Pages loaded again keep the later ones; otherwise the first page starts the list afresh. */
  keepsLater?: boolean
}

/** Writes a page into its list, and says whether another one may follow. */
export function pageArrived(state: Slice, path: Path, {ids, pagination, request, keepsLater}: ArrivedPage): Slice {
  if (!isCurrent(state, path, request)) return state
  const startsAfresh = pagination.page === INITIAL_PAGE && !keepsLater
  const list = state.getIn(path) as Slice
  const latest = startsAfresh ? 0 : ((list.get('page') as number | undefined) ?? 0)
  const order = startsAfresh ? NO_IDS : ((list.get('order') as List<number> | undefined) ?? NO_IDS)
  return state.mergeIn(path, {
    order: placePage(order, ids, pagination),
    // A page in the middle says nothing of the end.
    hasMore: pagination.page < latest ? list.get('hasMore') : ids.length >= pagination.resultsPerPage,
    page: Math.max(latest, pagination.page),
    hasLoaded: true,
    isLoading: false,
  })
}

export const pageFailed = (state: Slice, path: Path, request?: number, reason?: string) =>
  isCurrent(state, path, request)
    ? state.mergeIn(path, {hasLoaded: true, isLoading: false, hasFailed: true, reason})
    : state

/** Not among the shared types: the life of a list is the same for all of them. */
export const PAGE_ASKED = 'PAGE_ASKED'
export const PAGE_FAILED = 'PAGE_FAILED'

interface ListOf {
  slice: MapSlice
  path: Path
  request?: number
}

declare module './types' {
  interface Payloads {
    PAGE_ASKED: ListOf & {page: number; resultsPerPage: number}
    PAGE_FAILED: ListOf & {reason: string}
  }
}

/** For the reducer of a slice whose lists `fetchPage` loads. Their pages arrive in actions of their own. */
export const pagedListHandlers = (name: MapSlice): Handlers<Slice> => ({
  [PAGE_ASKED]: (state, {payload: {slice, path, ...question}}) =>
    slice === name ? pageAsked(state, path, question) : state,
  [PAGE_FAILED]: (state, {payload: {slice, path, request, reason}}) =>
    slice === name ? pageFailed(state, path, request, reason) : state,
})

const RUNNING = ['isLoading', 'hasFailed', 'reason', 'request', 'asked']

/** A list as it was stored, with nothing left of a fetch that ended with the app. */
export function atRest(stored: unknown): unknown {
  if (typeof stored !== 'object' || stored === null || Array.isArray(stored)) return stored
  const wasLoading = 'isLoading' in stored && stored.isLoading === true
  const kept = Object.entries(stored).filter(([key]) => !RUNNING.includes(key) && !(wasLoading && key === 'hasLoaded'))
  return Object.fromEntries(kept.map(([key, value]) => [key, atRest(value)]))
}

type Ask<Query extends object> = (query: Query & {page: number}) => Thunk<Promise<unknown>>

/** Loads the page after the latest, unless the list is busy, at its end, or has not begun. */
export const fetchNextPage =
  <Query extends object>(getList: (state: RootState) => PagedList<Query>, ask: Ask<Query>): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const {isLoading, hasMore, page, asked} = getList(getState())
    if (!isLoading && hasMore && page && asked) await dispatch(ask({...asked, page: page + 1}))
  }

/** Brings a list up to date as far as it has been loaded. */
export const reload =
  (getList: (state: RootState) => PagedList, ask: Ask<object>): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    let page: number = INITIAL_PAGE
    let request: number | undefined
    do {
      const arrival = dispatch(ask({page}))
      request ??= getList(getState()).request
      await arrival
      page += 1
      // A newer question has taken the place of this one.
      if (getList(getState()).request !== request) return
    } while (page <= (getList(getState()).page ?? INITIAL_PAGE))
  }

/** Asks once more for what could not be loaded. */
export const retry =
  <Query extends object>(getList: (state: RootState) => PagedList<Query>, ask: Ask<Query>): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const {isLoading, hasFailed, asked} = getList(getState())
    if (!isLoading && hasFailed && asked) await dispatch(ask(asked))
  }

/** Whether what the list holds answers an earlier question than the latest. */
export const isOutdated = ({isLoading, asked}: PagedList) => isLoading === true && asked?.page === INITIAL_PAGE

/** Whether the list lacks its beginning; otherwise only a further page is missing. */
export const hasFailedToStart = ({hasFailed, asked}: PagedList) => hasFailed === true && asked?.page === INITIAL_PAGE
