/*
 * Thunks that tell the store about the menu: one reports a bare toggle, the other carries the new
 * status and resolves to true once that is dispatched.
 */
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:preferences:drawer-state')

export const sidebarToggled = (): Thunk => (dispatch) => {
  dispatch({type: ACTION_TYPES.SIDEBAR_TOGGLED})
}

export function setDrawerState(status: 'open' | 'closed'): Thunk<Promise<true>> {
  log('Drawer toggled', status)
  return async (dispatch) => {
    dispatch({type: ACTION_TYPES.DRAWER_STATE_CHANGE, payload: status})
    return true
  }
}
