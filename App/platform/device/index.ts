import {nativeApplicationVersion} from 'expo-application'
import {isDevice} from 'expo-device'
import {Platform} from 'react-native'

/** The app's version as the device reports it, if it does. */
export const appVersion = (): string | undefined => nativeApplicationVersion ?? undefined

export const osVersion = () => String(Platform.Version)

export const isEmulator = () => !isDevice
