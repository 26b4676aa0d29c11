import {callService} from '@/core/api/callService'
import {genericErrorHandler} from '@/core/api/genericErrorHandler'
import {inBatches} from '@/core/api/inBatches'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {readUsers, type ServerPerson} from './users'

const log = logger('app:redux:modules:users:fetch')

const FULL_BATCH = 30

export const fetchListOfUsers =
  (ids: readonly number[] = []): Thunk<Promise<true>> =>
  async (dispatch) => {
    log('Fetching list of users...', ids)
    try {
      dispatch({
        type: ACTION_TYPES.USERS_LIST_FETCH_SUCCESS,
        payload: await dispatch(callService<ServerPerson[]>('GET', `/api/v1/users/profile/${ids.join(',')}`)),
      })
      return true
    } catch (failure) {
      log('Failed user list fetch', failure)
      genericErrorHandler(dispatch, failure)
      throw failure
    }
  }

const RECENT_MILLISECONDS = 60_000

/** Asks for a person again, unless their record has only just arrived. */
export const refreshUser =
  (id?: number): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const arrivedAt = id && readUsers(getState(), 'arrivedAt', id)
    if (!arrivedAt || Date.now() - arrivedAt > RECENT_MILLISECONDS) await dispatch(fetchUser(id))
  }

/** Asks for a person. Those that a screen asks for together are fetched in one request. */
export const fetchUser = inBatches(FULL_BATCH, fetchListOfUsers)
