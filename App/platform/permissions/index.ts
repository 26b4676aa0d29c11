import {Platform} from 'react-native'
import {check, openSettings, PERMISSIONS, type Permission, request} from 'react-native-permissions'
import type {PermissionName, Permissions} from './types'

const {IOS, ANDROID} = PERMISSIONS

const ios: Record<PermissionName, Permission> = {
  locationAlways: IOS.LOCATION_ALWAYS,
  locationWhenInUse: IOS.LOCATION_WHEN_IN_USE,
  camera: IOS.CAMERA,
  photoLibrary: IOS.PHOTO_LIBRARY,
  advertTracking: IOS.APP_TRACKING_TRANSPARENCY,
}

const android = (): Partial<Record<PermissionName, Permission>> => ({
  locationAlways: ANDROID.ACCESS_BACKGROUND_LOCATION,
  locationWhenInUse: ANDROID.ACCESS_FINE_LOCATION,
  camera: ANDROID.CAMERA,
  // Android 13 split the right to files into one for each kind of media.
  photoLibrary: Number(Platform.Version) < 33 ? ANDROID.WRITE_EXTERNAL_STORAGE : ANDROID.READ_MEDIA_IMAGES,
})

const systemName = (name: PermissionName) => (Platform.OS === 'ios' ? ios : android())[name]

export const permissions: Permissions = {
  check: async (name) => {
    const permission = systemName(name)
    return permission ? check(permission) : 'unavailable'
  },
  request: async (name) => {
    const permission = systemName(name)
    return permission ? request(permission) : 'unavailable'
  },
  openSettings: () => openSettings('application'),
}
