/*
 * Turns a request to show or hide an explanation into a store action. The caller chooses the sheet
 * by its action type, so one thunk serves both kinds.
 */
import {logger} from '@/core/log'
import type {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'

const log = logger('app:redux:modules:articles:toggleInformationOverlay')

interface Toggle {
  type: typeof ACTION_TYPES.SHOW_EXPIRING_SOON_INFO | typeof ACTION_TYPES.SHOW_LUCKY_DIP_INFO
  visible: boolean
}

/** Opens or closes the sheet that explains a label. */
export function toggleInformationOverlay({type, visible}: Toggle): Thunk<Promise<void>> {
  log(`Toggling visibility of ${type} information overlay`)
  // Being async, it hands a dispatch that throws to the caller as a rejected promise.
  return async (dispatch) => {
    dispatch({type, payload: {visible}})
  }
}
