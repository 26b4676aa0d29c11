/*
 * Asks the service for one page of food and product listings near the user, grouped by user, and
 * hands them to the store. A failure is logged, passed to the generic handler and thrown again, so
 * a caller still has to catch it.
 */
import {callService} from '@/core/api/callService'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {PAGINATION} from '@/core/api/pagination'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {validRange} from '@/discovery/state/filters'
import {orders} from '@/discovery/state/orders'
import {TimeframedStatus} from '@/discovery/state/searchRequest'
import type {ServerListing} from '@/listing/state/normaliseArticle'
import {Section} from '@/listing/state/sections'

const log = logger('app:redux:modules:articles:fetch-community-impact')

/** Loads who has shared lately around the user's home: the latest listing of each, the nearest first. */
export const fetchCommunity =
  (
    page: number = PAGINATION.INITIAL_PAGE,
    resultsPerPage: number = PAGINATION.RESULTS_PER_PAGE,
  ): Thunk<Promise<true>> =>
  async (dispatch) => {
    log('Fetching community impact list...', page, resultsPerPage)
    // `join()` puts both sections into a single comma-separated parameter, and the numbers become
    // text because `URLSearchParams` is typed for strings.
    const query = new URLSearchParams({
      section: [Section.FOOD, Section.PRODUCT].join(),
      exclude_user: '1',
      substatus: TimeframedStatus.ACTIVE_WITHIN_LAST_30_DAYS,
      order: orders.DISTANCE_ASCENDING,
      group_by: 'user_id',
      range_to: validRange.TWO_KILOMETRE,
      page: String(page),
      per_page: String(resultsPerPage),
    })
    try {
      const articles = await dispatch(callService<ServerListing[]>('GET', `/api/v2/articles/?${query}`))
      // Page and size are the ones asked for, not read from the reply.
      dispatch({
        type: ACTION_TYPES.COMMUNITY_IMPACT_ARTICLES_FETCH_SUCCESS,
        payload: {articles, pagination: {page, resultsPerPage}},
      })
      // There is no `false` to check for: failure shows only as a rejection.
      return true
    } catch (failure) {
      log('Failed fetching articles grouped by user ID', failure)
      genericErrorHandler(dispatch, failure)
      throw failure
    }
  }
