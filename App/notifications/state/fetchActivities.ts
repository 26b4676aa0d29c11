import {apiRequest} from '@/core/api/apiRequest'
import {authenticatedFetch} from '@/core/api/authenticatedFetch'
import {PAGINATION, pageQuery} from '@/core/api/pagination'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:activities:fetch-activities')

export const fetchActivities =
  (
    page: number = PAGINATION.INITIAL_PAGE,
    resultsPerPage: number = PAGINATION.RESULTS_PER_PAGE,
  ): Thunk<Promise<true>> =>
  async (dispatch, getState) => {
    log('Fetching activity stream...')
    try {
      const request = apiRequest('GET', `/api/v2/activities?${pageQuery(page, resultsPerPage)}`)
      const response = await authenticatedFetch(request, dispatch, getState())
      const payload = await response.json()
      dispatch({type: ACTION_TYPES.ACTIVITIES_FETCH_SUCCESS, payload, pagination: {page, resultsPerPage}})
      log('Activity stream fetched successfully')
      return true
    } catch (failure) {
      log('Failed fetching activity stream')
      throw failure
    }
  }
