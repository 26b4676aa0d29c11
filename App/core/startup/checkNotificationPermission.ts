import {origin} from '@/analytics/vocabulary'
import {logger} from '@/core/log'
import {OFF, ON} from '@/core/store/preferenceValues'
import type {Thunk} from '@/core/store/types'
import {redirectToNotificationsPermissionModal} from '@/navigation/redirects/modals'
import {pushNotifications} from '@/notifications/pushNotifications'
import {androidApiLevel, isIOS, isWeb} from '@/platform/checks'
import {readAccount} from '@/profiles/state/account'
import {NOTIFICATION_OS_ENABLED} from '@/profiles/state/preferenceKeys'
import {updatePreferences} from './lifecycleActions'

const log = logger('app:services:initialisation-provider')

/** From this version on Android asks people whether an app may notify them. */
const ANDROID_WITH_PERMISSION = 33

export const canPrompt = () => isIOS() || androidApiLevel() >= ANDROID_WITH_PERMISSION

async function check(mayPrompt: boolean, ...[dispatch, getState]: Parameters<Thunk>) {
  const {hasPermission, userDenied} = await pushNotifications.checkPermissions()
  pushNotifications
    .setNotificationChannelsAndCategories()
    .catch((failure) => log('Failed to set up the notification channels', failure))
  // Only a phone has this permission, and only an account can keep it.
  const state = getState()
  if (isWeb() || !state.authentication.accessToken) return

  const current = hasPermission ? ON : OFF
  if (readAccount(state, 'preferences', NOTIFICATION_OS_ENABLED) !== current) {
    dispatch(updatePreferences({[NOTIFICATION_OS_ENABLED]: current})).catch((failure) =>
      log('Failed to save the notification permission', failure),
    )
  }
  if (hasPermission) await pushNotifications.register()
  else if (mayPrompt && canPrompt()) redirectToNotificationsPermissionModal(origin.LOGIN, userDenied)
}

/** Keeps the service's idea of whether this phone may be notified true, and asks people who have not decided yet. */
export const checkNotificationPermission =
  (mayPrompt = true): Thunk<Promise<void>> =>
  (dispatch, getState) =>
    check(mayPrompt, dispatch, getState).catch((failure) => log('Failed to check the notification permission', failure))
