/*
 * Loads the levels through one shared request and records its start, success or failure in the
 * store. Once it settles, the next call asks the service again, so callers that want to spare a
 * request check `hasLoaded` first, as `checkLevelUp` does.
 */
import {callService} from '@/core/api/callService'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import type {ServerLevel} from './levels'

const log = logger('app:redux:modules:levels:fetch-user-levels')

const load = (): Thunk<Promise<true>> => async (dispatch) => {
  log('Fetching user levels...')
  // Takes back the mark of an earlier failure, while levels already kept stay.
  dispatch({type: ACTION_TYPES.LEVELS_FETCH_STARTED})
  try {
    const payload = await dispatch(callService<ServerLevel[]>('GET', '/api/v2/user_levels'))
    dispatch({type: ACTION_TYPES.LEVELS_FETCH_SUCCESS, payload})
    return true
  } catch (failure) {
    log('Failed user levels fetch', failure)
    dispatch({type: ACTION_TYPES.LEVELS_FETCH_FAILED})
    throw failure
  }
}

let running: Promise<true> | undefined

/** Loads the ladder of levels. Every level on a screen asks for it, and one request serves them all. */
export const fetchUserLevels = (): Thunk<Promise<true>> => (dispatch) => {
  running ??= dispatch(load()).finally(() => {
    running = undefined
  })
  return running
}
