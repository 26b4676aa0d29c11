import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

const logStart = logger('app:redux:modules:articles:start-search')
const logClear = logger('app:redux:modules:articles:clear-search')
const logLeave = logger('app:redux:modules:articles:leave-search')

export const DEFAULT_MINIMUM_SEARCH_LENGTH = 2
export const MAX_SEARCH_LENGTH = 256

/** Whether the words are many enough to show what they found. */
export const isLongEnough = (terms?: string) => terms === undefined || terms.length >= DEFAULT_MINIMUM_SEARCH_LENGTH

export const startLoadingSearch = (): Thunk<Promise<void>> => {
  logStart('Search started')
  return async (dispatch) => {
    dispatch({type: ACTION_TYPES.ARTICLES_SEARCH_LOADING, payload: {hasLoaded: false}})
  }
}

/** Only analytics hears of it: what was found stays. */
export const clearSearch = (): Thunk<Promise<true>> => {
  logClear('Clear article search')
  return async (dispatch) => {
    dispatch({type: ACTION_TYPES.ARTICLE_SEARCH_CLEARED})
    return true
  }
}

/** Forgets the last search and what it found. */
export const leaveSearch = (): Thunk<Promise<void>> => {
  logLeave('Leaving article search')
  return async (dispatch) => {
    dispatch({type: ACTION_TYPES.ARTICLES_SEARCH_CLEAR})
  }
}
