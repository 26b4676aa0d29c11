import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {isOutdated} from '@/core/store/pagedList'
import {readPreferences} from '@/core/store/preferences'
import type {RootState, Thunk} from '@/core/store/types'
import {getSearch} from './articleLists'
import {fetchArticles} from './fetchArticles'

const logStart = logger('app:redux:modules:articles:start-search')
const logClear = logger('app:redux:modules:articles:clear-search')
const logLeave = logger('app:redux:modules:articles:leave-search')
const logSearch = logger('app:redux:modules:articles:search')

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

/** What the latest search was for. Its results may still be on their way. */
export const lastTerms = (state: RootState) => getSearch(state).asked?.terms ?? ''

/** Searches for other words, or in another section. What is not given stays as in the latest search. */
export const search =
  (change: {terms: string} | {sceneView: string}): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const state = getState()
    const {activeSceneView} = readPreferences(state, 'search')
    const query = {sceneView: activeSceneView, terms: lastTerms(state), ...change}
    const running = getSearch(state)
    const isSame = running.asked?.terms === query.terms && running.asked.sceneView === query.sceneView
    if (isSame && isOutdated(running)) return
    if ('terms' in change) dispatch(startLoadingSearch())
    await dispatch(fetchArticles(query)).catch((failure: unknown) => logSearch('Failed search', failure))
  }
