import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:articles:leave-search')

/** Forgets the last search and what it found. */
export const leaveSearch = (): Thunk<Promise<void>> => {
  log('Leaving article search')
  return async (dispatch) => {
    dispatch({type: ACTION_TYPES.ARTICLES_SEARCH_CLEAR})
  }
}
