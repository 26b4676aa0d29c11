/*
 * Turns the platform's location permissions into one yes or no. Each platform is first checked
 * silently, and the person is asked only if that finds no permission. iOS works with two location
 * permissions, Android with one, and anything else gets false.
 */
import {logger} from '@/core/log'
import {isAndroid, isIOS} from '@/platform/checks'
import {permissions} from '@/platform/permissions'
import {type PermissionResults, someAuthorized} from '@/platform/permissions/authorized'
import type {PermissionName, PermissionStatus} from '@/platform/permissions/types'

const log = logger('app:helpers:permissions')

const IOS_LOCATION: PermissionName[] = ['locationAlways', 'locationWhenInUse']

async function each(ask: (name: PermissionName) => Promise<PermissionStatus>): Promise<PermissionResults> {
  const statuses = await Promise.all(IOS_LOCATION.map(ask))
  // `Promise.all` keeps the order of the names, so each status is matched to its name by index.
  return Object.fromEntries(IOS_LOCATION.map((name, index) => [name, statuses[index]]))
}

async function askOnIOS() {
  const results = await each(permissions.check)
  log('Location permissions', results)
  // The right side runs only if the check finds nothing authorised, so nobody who has already
  // agreed is asked again.
  return someAuthorized(results) || someAuthorized(await each(permissions.request))
}

async function askOnAndroid() {
  if ((await permissions.check('locationWhenInUse')) === 'granted') return true
  return (await permissions.request('locationWhenInUse')) === 'granted'
}

/** Whether the app may use the device's location, asking for it when need be. Never rejects. */
export async function getGeolocationPermissions(): Promise<boolean> {
  try {
    // The `await` matters: returning the bare promise would let its rejection slip past the
    // `catch` below.
    if (isAndroid()) return await askOnAndroid()
    return isIOS() && (await askOnIOS())
  } catch (failure) {
    log('Failed asking for the location permission', failure)
    return false
  }
}

/** Opens the app's page in the system's settings. */
export const openPermissionSettings = () => permissions.openSettings()
