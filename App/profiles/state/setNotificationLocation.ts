import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {patchAccount} from './patchAccount'

const log = logger('app:redux:modules:account:set-notification-location')

/** Moves home, the point around which the user sees listings. With `success` a banner confirms it. */
export function setNotificationLocation(latitude: number, longitude: number, change = true, success = false) {
  log('Setting notification location')
  return patchAccount({notification_lat: latitude, notification_long: longitude}, [
    ...(change ? [ACTION_TYPES.ACCOUNT_LOCATION_CHANGE] : []),
    ...(success ? [ACTION_TYPES.ACCOUNT_LOCATION_CHANGE_SUCCESS] : []),
  ])
}
