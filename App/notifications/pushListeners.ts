/*
 * Connects the sources of pushes to handleNotification and labels them, so that a tap can be told
 * from a mere arrival. listenToPushes installs the lasting listeners once, while a push that
 * launched the app has to be fetched through getInitialNotification. Module state keeps the
 * current opener of links and whether the listeners are installed.
 */
import {logger} from '@/core/log'
import {airship} from '@/platform/airship'
import {pushMessaging} from '@/platform/pushMessaging'
import {handleNotification, NotificationSource} from './handleNotification'
import {pushNotifications} from './pushNotifications'

const log = logger('app:services:push-notifications')

/**
 * Milliseconds that a tapped push waits if the app is not in front yet.
 */
const WAKING = 500
/**
 * Milliseconds that a link waits, in front or not.
 */
const BEFORE_DEEP_LINK = 1000

/** The push that launched the app, if one did. */
export async function getInitialNotification() {
  log('Handling initial notification')
  const data = await pushMessaging.getInitialNotification()
  if (data) handleNotification(data, NotificationSource.INITIAL_NOTIFICATION_WITH_DATA)
}

/**
 * Passes no source, so the push counts as not opened and is not tracked.
 */
const createForegroundListener = () => pushMessaging.onMessage((data) => handleNotification(data))

const createBackgroundListener = () =>
  pushMessaging.onNotificationOpened((data) => handleNotification(data, NotificationSource.FCM_BACKGROUND_NOTIFICATION))

/** Pushes of the messaging-automation service. A link that one carries opens like any other link. */
function createNotificationsListener(openLink: (link: string) => void) {
  airship.listen({
    onChannelCreated: (channelId) => log('Channel registration updated:', channelId),
    onTokenReceived: () => log('Push token received'),
    onPushReceived({extras, alert}) {
      // Outside the foreground an arrival is dropped; a tap on it comes in through
      // onNotificationResponse.
      if (!pushNotifications.appInForeground()) return
      handleNotification(extras, NotificationSource.AIRSHIP_PUSH_RECEIVED, alert)
    },
    onNotificationResponse({extras}) {
      if (!extras) return log('Expected notification data not available')
      const open = () => handleNotification(extras, NotificationSource.AIRSHIP_NOTIFICATION_RESPONSE)
      setTimeout(open, pushNotifications.appInForeground() ? 0 : WAKING)
    },
    onDeepLink(link) {
      log('Deep link received')
      setTimeout(() => openLink(link), BEFORE_DEEP_LINK)
    },
  })
}

let openLink: (link: string) => void
/**
 * Looks openLink up when the link is due, so even a link already waiting on its timer goes to the
 * latest listener.
 */
const followLink = (link: string) => openLink(link)
let isListening = false

/** Listens for pushes for as long as the app runs. Later calls only change who opens the links. */
export function listenToPushes(listener: (link: string) => void) {
  openLink = listener
  if (isListening) return
  isListening = true
  const listeners = [createForegroundListener, createBackgroundListener, () => createNotificationsListener(followLink)]
  for (const listen of listeners) {
    // Each listener has its own try, so one that fails doesn't keep the others from being
    // installed.
    try {
      listen()
    } catch (failure) {
      log('Listener not installed', failure)
    }
  }
}
