import {PAGE_ASKED, PAGE_FAILED, requestFor} from '../store/pagedList'
import type {Action, MapSlice, Payloads, Thunk} from '../store/types'
import {apiRequest} from './apiRequest'
import {authenticatedFetch} from './authenticatedFetch'
import {errorType} from './errors'
import {genericErrorHandler} from './genericErrorHandler'
import {PAGINATION, pageQuery} from './pagination'

interface PagedRequest<Type extends keyof Payloads> {
  /** Where the list stands in the store. Its reducer has the slice's `pagedListHandlers`. */
  slice: MapSlice
  path?: readonly string[]
  page?: number
  resultsPerPage?: number
  /** The address without its paging part. */
  address: string
  /** The action that takes the page in. It also carries its `pagination` and `request`. */
  type: Type
  /** What the action carries, when that is not the reply as it is. */
  // biome-ignore lint/suspicious/noExplicitAny: the caller names the shape of the reply it expects.
  payload?: (reply: any, response: Response) => Payloads[Type]
}

/** Loads one page of a list and tells the list how it went. Rejects with the failure. */
export const fetchPage =
  <Type extends keyof Payloads>({
    slice,
    path = [],
    page = PAGINATION.INITIAL_PAGE,
    resultsPerPage = PAGINATION.RESULTS_PER_PAGE,
    address,
    type,
    payload = (reply) => reply,
  }: PagedRequest<Type>): Thunk<Promise<true>> =>
  async (dispatch, getState) => {
    const request = requestFor(getState()[slice], path, page)
    dispatch({type: PAGE_ASKED, payload: {slice, path, page, resultsPerPage, request}})
    try {
      const url = `${address}${address.includes('?') ? '&' : '?'}${pageQuery(page, resultsPerPage)}`
      const response = await authenticatedFetch(apiRequest('GET', url), dispatch, getState())
      const arrived: Action = {type, payload: payload(await response.json(), response)}
      dispatch({...arrived, pagination: {page, resultsPerPage}, request})
      return true
    } catch (failure) {
      dispatch({type: PAGE_FAILED, payload: {slice, path, request, reason: errorType(failure)}})
      genericErrorHandler(dispatch, failure)
      throw failure
    }
  }
