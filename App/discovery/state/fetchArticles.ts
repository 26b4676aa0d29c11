/*
 * Loads a page of listings and reports each stage to the store. The thunk builds the URL from the
 * state, announces the start, and then dispatches either the listings or the failure. The same
 * request mark travels in all three payloads, so the reducers can match an answer to the fetch
 * that a list is waiting for.
 */
import {authenticatedFetch} from '@/core/api/authenticatedFetch'
import {errorType} from '@/core/api/errors'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {PAGINATION, RESPONSE_HEADERS} from '@/core/api/pagination'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {isCurrent, requestFor} from '@/core/store/pagedList'
import type {Dispatch, Thunk} from '@/core/store/types'
import {isSearch} from '@/listing/state/kinds'
import {type ArticlesQuery, listPath} from './articlesState'
import {ARTICLES_FETCH_FAIL} from './listHandlers'
import {generateRequestUrl} from './searchRequest'

const log = logger('app:redux:modules:articles:fetch-articles')

const ADVERTISE = 'advertise'

/** The first page of a list also tells what the volunteer programme has for the user. */
export function getArticlesHeaderData(response: Response, page: number, dispatch: Dispatch) {
  if (page === PAGINATION.INITIAL_PAGE) {
    // A missing header counts as no slots.
    const slots = Number.parseInt(response.headers.get(RESPONSE_HEADERS.COLLECTION_SLOTS) ?? '0', 10)
    dispatch({type: ACTION_TYPES.SET_AVAILABLE_COLLECTION_SLOTS, payload: slots})
    const isAdvertised = response.headers.get(RESPONSE_HEADERS.VOLUNTEER_AD) === ADVERTISE
    dispatch({type: ACTION_TYPES.DISPLAY_VOLUNTEER_ADVERTISEMENT, payload: isAdvertised})
  }
  // The header values are dispatched by now, so they stand even if the body cannot be parsed.
  return response.json()
}

/** Loads one page of listings for a view. Rejects with the failure, after the list has been told of it. */
export const fetchArticles = (query: ArticlesQuery = {}): Thunk<Promise<void>> => {
  const {sceneView = '', further = false, terms = ''} = query
  const {page = PAGINATION.INITIAL_PAGE, resultsPerPage = PAGINATION.RESULTS_PER_PAGE} = query
  log(`Fetching ${sceneView} article list, page: ${page}, resultsPerPage: ${resultsPerPage}, further: ${further}`)

  return async (dispatch, getState) => {
    const state = getState()
    const url = generateRequestUrl({state, sceneView, pagination: {page, resultsPerPage}, further, terms})
    const path = listPath(sceneView, further)
    // Taken before the start is dispatched, from the state as it was then. It stays undefined for
    // a view that listPath gives no list.
    const request = path && requestFor(state.articles, path, page)
    const asked = {sceneView, further, terms, request}
    dispatch({type: ACTION_TYPES.ARTICLES_FETCH_START, payload: {...asked, page, url, isSearch: isSearch(sceneView)}})
    try {
      const response = await authenticatedFetch(new Request(url), dispatch, state)
      const articles = await getArticlesHeaderData(response, page, dispatch)
      // The state is read anew, as another fetch for the same list may have begun during the two
      // awaits; the one read at the top would not show it.
      const isLate = path && !isCurrent(getState().articles, path, request)
      dispatch({
        type: isSearch(sceneView)
          ? ACTION_TYPES.ARTICLES_SEARCH_RESULTS
          : ACTION_TYPES.ARTICLES_FETCH_BY_LOCATION_SUCCESS,
        payload: {...asked, articles, pagination: {resultsPerPage, page}, isLate},
      })
    } catch (failure) {
      // Whatever is thrown after the start lands here: a failed request, an unreadable body, or an
      // error while the listings are being reduced.
      log('Failed article fetch', failure)
      dispatch({type: ARTICLES_FETCH_FAIL, payload: {...asked, reason: errorType(failure)}})
      genericErrorHandler(dispatch, failure)
      throw failure
    }
  }
}
