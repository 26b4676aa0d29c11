import {callService} from '@/core/api/callService'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {readActivities} from './activities'

const log = logger('app:redux:modules:activities:mark-read')

/** Rejects with the failure, and then nothing counts as read. */
export const markRead =
  (id: number): Thunk<Promise<true>> =>
  async (dispatch) => {
    log(`Marking activity ${id} as read...`)
    try {
      await dispatch(callService('PUT', `/api/v2/activities/${id}/read`))
    } catch (failure) {
      log('Failed to mark activity as read')
      throw failure
    }
    log('Activity marked as read')
    dispatch({type: ACTION_TYPES.ACTIVITIES_MARK_SINGLE_READ, payload: {id}})
    return true
  }

/** Marks everything up to the latest activity that has been loaded: the user has not seen any newer one. */
export const markAllRead = (): Thunk<Promise<true>> => async (dispatch, getState) => {
  const order = readActivities(getState(), 'order')
  const payload = order.length > 0 ? {id: Math.max(...order)} : {}
  log(`Marking all activities up to ${payload.id} as read...`)
  try {
    await dispatch(callService('PUT', '/api/v2/activities/last_read', payload))
  } catch (failure) {
    log('Failed to mark activities as read')
    throw failure
  }
  log('Activities marked as read')
  dispatch({type: ACTION_TYPES.ACTIVITIES_MARK_ALL_READ, payload})
  return true
}
