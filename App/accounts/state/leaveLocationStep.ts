import {origin} from '@/analytics/vocabulary'
import {logger} from '@/core/log'
import {canPrompt} from '@/core/startup/checkNotificationPermission'
import {
  redirectToOnboardingNotificationsPermission,
  redirectToOnboardingUsersNearMe,
} from '@/navigation/redirects/accounts'
import {pushNotifications} from '@/notifications/pushNotifications'

const log = logger('app:scenes:onboarding:user-location')

/** Phones that ask before they let an app notify people do so now; all others go straight on. */
export async function leaveLocationStep() {
  if (!canPrompt()) return redirectToOnboardingUsersNearMe()
  try {
    const {hasPermission, userDenied} = await pushNotifications.checkPermissions()
    if (!hasPermission) return redirectToOnboardingNotificationsPermission(origin.ONBOARDING, userDenied)
  } catch (failure) {
    log('Failed to check the notification permission', failure)
  }
  return redirectToOnboardingUsersNearMe()
}
