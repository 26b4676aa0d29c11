/*
 * Works out which push switches appear as on and turns presses on them into preference changes.
 * Reading combines the system's permission with the saved preferences. Switching off saves at
 * once, whereas switching on first goes through the permission check and saves nothing if that
 * fails or is refused. The saving itself, with its queue and rollback, is left to
 * useSavedPreferences.
 */
import {t} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {openPermissionSettings} from '@/core/startup/permissions'
import {useSelector} from '@/core/store/hooks'
import {readPreferences} from '@/core/store/preferences'
import {OFF, ON} from '@/core/store/preferenceValues'
import {alert} from '@/platform/alert'
import {isWeb} from '@/platform/checks'
import {
  COMMENT_NOTIFICATIONS,
  EVENT_NOTIFICATIONS,
  NOTIFICATIONS_MESSAGE,
  NOTIFICATIONS_PRIMARY,
  notificationFrequency,
  REPLY_NOTIFICATIONS,
} from '@/profiles/state/preferenceKeys'
import {pushNotifications} from '../pushNotifications'
import {type AlertCategory, listingAlerts, type Preferences} from './frequencies'
import {useSavedPreferences} from './useSavedPreferences'

const log = logger('app:components:notification-preferences:push')

/**
 * Object.keys is typed as plain strings, hence the cast back to the categories.
 */
const CATEGORIES = Object.keys(notificationFrequency) as AlertCategory[]
const SWITCHES = [NOTIFICATIONS_MESSAGE, COMMENT_NOTIFICATIONS, REPLY_NOTIFICATIONS, EVENT_NOTIFICATIONS]

/** Only the system's settings undo an earlier refusal, and browsers have nothing to ask for. */
async function checkAndHandleNotificationPermission() {
  if (isWeb()) {
    const text = (key: 'title' | 'description') => t(`components.notificationPreferences.push.notInBrowsers.${key}`)
    alert(text('title'), text('description'))
    return false
  }
  const {userDenied} = await pushNotifications.checkPermissions()
  // After an earlier refusal the settings open and the result is false, so the change is dropped
  // and the user has to press the switch again on returning.
  if (!userDenied) return pushNotifications.requestPermissions()
  await openPermissionSettings()
  return false
}

/** Which pushes the user gets. Without the system's permission that is none, whatever they have chosen. */
export function usePushPreferences() {
  const {preferences, save} = useSavedPreferences()
  // A permission that is not known yet counts as not given.
  const hasPermission = useSelector((state) => readPreferences(state, 'notifications', 'hasPermission')) ?? false

  // A key that was never saved counts as on, so with permission an empty set of preferences shows
  // everything enabled.
  const isEnabled = (key: string) => hasPermission && (preferences[key] ?? ON) === ON
  const isPrimaryEnabled = isEnabled(NOTIFICATIONS_PRIMARY)

  /** Whatever is switched on also switches pushes on as such. */
  const switchOn = async (changes: Preferences) => {
    try {
      if (!hasPermission && !(await checkAndHandleNotificationPermission())) return
    } catch (failure) {
      return log('Failed to ask for the permission', failure)
    }
    // The primary switch is added when it is off, since a single alert switched on under it would
    // otherwise have no effect. The changes are spread last, so they win if they hold that key
    // themselves.
    save(isPrimaryEnabled ? changes : {[NOTIFICATIONS_PRIMARY]: ON, ...changes})
  }
  const alertsFor = (category: AlertCategory) => {
    const alerts = listingAlerts(preferences, category)
    const isOn = hasPermission && alerts.isEnabled
    return {
      isEnabled: isOn,
      selected: alerts.selected,
      // Without permission isOn is false even for saved alerts, so a press asks for the permission
      // rather than switching them off.
      toggle: () => (isOn ? save(alerts.off) : switchOn(alerts.on)),
      choose: (frequency: string) => save(alerts.choose(frequency)),
    }
  }
  const everything = (value: typeof ON | typeof OFF): Preferences => {
    const alerts = CATEGORIES.map((category) => listingAlerts(preferences, category))
    const switches = SWITCHES.map((key) => ({[key]: value}))
    // Merges into one change, so that a single save covers all of it. Later objects win, which
    // means a category's own values override a plain switch with the same key.
    return Object.assign({}, ...switches, ...alerts.map(({on, off}) => (value === ON ? on : off)))
  }
  return {
    isPrimaryEnabled,
    togglePrimary: () =>
      isPrimaryEnabled ? save({[NOTIFICATIONS_PRIMARY]: OFF, ...everything(OFF)}) : switchOn(everything(ON)),
    isEnabled,
    toggle: (key: string) => (isEnabled(key) ? save({[key]: OFF}) : switchOn({[key]: ON})),
    alertsFor,
  }
}
