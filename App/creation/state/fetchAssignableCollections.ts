/*
 * Fetches the slots to list food for and sends them to the store together with the hours that a
 * copied listing's original has left. The form's reducer needs both at once to choose a duration.
 */
import {callService} from '@/core/api/callService'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {MILLISECONDS_IN_HOUR} from '@/core/format/time'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {RootState, Thunk} from '@/core/store/types'
import {getArticle} from '@/listing/state/article'
import {DEFAULT_FOOD_EXPIRY} from '@/listing/state/listingDefaults'
import type {ServerAssignableCollection} from './collections'
import {readForm} from './form'

const log = logger('app:redux:modules:collections:fetch-assignable')

/** The hours that the listing behind a copy has left; not a number when the app does not know. */
function hoursOfOriginal(state: RootState) {
  // No original means no copy made from one, and the default number of hours stands in.
  const id = readForm(state, 'clonedArticleId')
  if (!id) return DEFAULT_FOOD_EXPIRY
  // An unknown listing gives an empty text, whose date is NaN, and that passes through the
  // rounding below.
  const expiry = Date.parse(getArticle(state, id)?.expiry ?? '')
  // An expiry 100 hours and 20 minutes ahead gives 100; one that has passed gives zero or less.
  return Math.round((expiry - Date.now()) / MILLISECONDS_IN_HOUR)
}

/** Asks for which collections the user may list food. */
export const fetchAssignableCollections = (): Thunk<Promise<readonly ServerAssignableCollection[]>> => {
  log('Getting assignable user collections')
  return async (dispatch, getState) => {
    try {
      const collections = await dispatch(
        callService<readonly ServerAssignableCollection[]>('GET', '/api/v3/collections/listable'),
      )
      log('Collections fetch success')
      // Read after the reply, so that a copy which came into the form during the wait counts.
      const clonedListFor = hoursOfOriginal(getState())
      dispatch({type: ACTION_TYPES.COLLECTIONS_ASSIGNABLE_FETCH_SUCCESS, payload: {clonedListFor, collections}})
      return collections
    } catch (failure) {
      log('Failed assignable collections fetch', failure)
      genericErrorHandler(dispatch, failure)
      throw failure
    }
  }
}
