import {fetchPage} from '@/core/api/fetchPage'
import {ACTION_TYPES} from '@/core/store/actionTypes'

/** Loads a page of the activity stream. */
export const fetchActivities = (page?: number, resultsPerPage?: number) =>
  fetchPage({
    slice: 'activities',
    address: '/api/v2/activities',
    page,
    resultsPerPage,
    type: ACTION_TYPES.ACTIVITIES_FETCH_SUCCESS,
  })
