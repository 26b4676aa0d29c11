import {CLIENT_ERROR, errorType} from '@/core/api/errors'
import type {Thunk} from '@/core/store/types'
import {fetchListOfUsers} from './fetchUsers'
import {readUsers} from './users'

/** Loads somebody's latest record. False when the service does not show them to the user, or not any more. */
export const fetchProfile =
  (id: number): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const askedAt = Date.now()
    try {
      await dispatch(fetchListOfUsers([id]))
    } catch (failure) {
      if (errorType(failure) === CLIENT_ERROR) return false
      throw failure
    }
    return (readUsers(getState(), 'arrivedAt', id) ?? 0) >= askedAt
  }
