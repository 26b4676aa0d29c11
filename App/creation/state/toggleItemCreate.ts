import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:preferences:toggle-item-create')

/** Opens the menu of things to add, or closes it. */
export const toggleItemCreate = (): Thunk<Promise<void>> => {
  log('Toggle item create')
  return async (dispatch) => {
    dispatch({type: ACTION_TYPES.ITEM_CREATE_TOGGLE})
  }
}
