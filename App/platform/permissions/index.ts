import {Platform} from 'react-native'
import {checkMultiple, openSettings, PERMISSIONS, type Permission, requestMultiple} from 'react-native-permissions'
import type {PermissionName, PermissionStatus, Permissions} from './types'

const {IOS, ANDROID} = PERMISSIONS

/** What the system calls a permission. Where there are several names, any of them will do. */
type SystemNames = Record<PermissionName, Permission[]>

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
  // Android 13 split the right to files into one for each kind of media, Android 14 added that to the chosen ones.
  photoLibrary:
    Number(Platform.Version) < 33
      ? [ANDROID.WRITE_EXTERNAL_STORAGE]
      : [ANDROID.READ_MEDIA_IMAGES, ANDROID.READ_MEDIA_VISUAL_USER_SELECTED],
  advertTracking: [],
})

const BEST_FIRST: PermissionStatus[] = ['granted', 'limited', 'denied', 'blocked']

/** One question for all the names of a permission. */
const best = (ask: typeof checkMultiple) => async (name: PermissionName) => {
  const answers: PermissionStatus[] = Object.values(await ask((Platform.OS === 'ios' ? ios : android())[name]))
  return BEST_FIRST.find((status) => answers.includes(status)) ?? 'unavailable'
}

export const permissions: Permissions = {
  check: best(checkMultiple),
  request: best(requestMultiple),
  openSettings: () => openSettings('application'),
}
