import {Platform} from 'react-native'
import {initialWindowMetrics} from 'react-native-safe-area-context'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {PRODUCTION} from '@/core/config/environments'

export const isIOS = () => Platform.OS === 'ios'

export const isAndroid = () => Platform.OS === 'android'

export const isWeb = () => Platform.OS === 'web'

/** iPhones with a notch are those without a home button: the system keeps room for a bar at the bottom instead. */
export const hasIOSNotch = () =>
  Platform.OS === 'ios' && !Platform.isPad && (initialWindowMetrics?.insets.bottom ?? 0) > 0

/** A release build of the production environment. */
export const isProductionRelease = () => !__DEV__ && EnvironmentConfig.ENV === PRODUCTION

/** 0 where the system is not Android. */
export const androidApiLevel = () => (Platform.OS === 'android' ? Platform.Version : 0)
