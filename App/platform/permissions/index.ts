import {Platform} from 'react-native'
import {checkMultiple, openSettings, PERMISSIONS, type Permission, requestMultiple} from 'react-native-permissions'
import type {PermissionName, PermissionStatus, Permissions} from './types'

const {IOS, ANDROID} = PERMISSIONS

/** What the system calls a permission. Where there are several names, any of them will do; some need no asking. */
type SystemNames = Record<PermissionName, Permission[] | 'granted'>

const ios: SystemNames = {
  locationAlways: [IOS.LOCATION_ALWAYS],
  locationWhenInUse: [IOS.LOCATION_WHEN_IN_USE],
  camera: [IOS.CAMERA],
  photoLibrary: [IOS.PHOTO_LIBRARY],
  advertTracking: [IOS.APP_TRACKING_TRANSPARENCY],
}

const android = (): SystemNames => ({
  locationAlways: [],
  // People may give the rough place alone. Android may ignore who asks for the exact one by itself.
  locationWhenInUse: [ANDROID.ACCESS_FINE_LOCATION, ANDROID.ACCESS_COARSE_LOCATION],
  camera: [ANDROID.CAMERA],
  // Since Android 13 the system's own picker hands over the chosen photos, and the app has no use for the others.
  photoLibrary: Number(Platform.Version) < 33 ? [ANDROID.WRITE_EXTERNAL_STORAGE] : 'granted',
  advertTracking: [],
})

const BEST_FIRST: PermissionStatus[] = ['granted', 'limited', 'denied', 'blocked']

/** One question for all the names of a permission. */
const best = (ask: typeof checkMultiple) => async (name: PermissionName) => {
  const names = (Platform.OS === 'ios' ? ios : android())[name]
  if (names === 'granted') return names
  const answers: PermissionStatus[] = Object.values(await ask(names))
  return BEST_FIRST.find((status) => answers.includes(status)) ?? 'unavailable'
}

export const permissions: Permissions = {
  check: best(checkMultiple),
  request: best(requestMultiple),
  openSettings: () => openSettings('application'),
}
