import {getApps} from '@react-native-firebase/app'
import {
  getAPNSToken,
  getInitialNotification,
  getMessaging,
  getToken,
  type Messaging,
  onMessage,
  onNotificationOpenedApp,
  onTokenRefresh,
  type RemoteMessage,
  setBackgroundMessageHandler,
} from '@react-native-firebase/messaging'
import Airship, {EventType} from '@ua/react-native-airship'
import {
  AndroidImportance,
  getPermissionsAsync,
  IosAuthorizationStatus,
  type NotificationPermissionsStatus,
  requestPermissionsAsync,
  setBadgeCountAsync,
  setNotificationCategoryAsync,
  setNotificationChannelAsync,
} from 'expo-notifications'
import {logger} from '@/core/log'
import {isAndroid, isIOS} from '../checks'
import type {PushMessaging} from './types'

const log = logger('app:services:push-notifications')

/** Builds without the service's configuration get no pushes. */
const messaging = (): Messaging | undefined => (getApps().length > 0 ? getMessaging() : undefined)

const client = messaging()
// The system shows the notification by itself; without a handler the service complains about each of them.
if (client) setBackgroundMessageHandler(client, async () => log('Notification received in the background'))

/** Lets the caller stop listening, also where there was nothing to listen to. */
const listen = (subscribe: (to: Messaging) => () => void) => {
  const service = messaging()
  return service ? subscribe(service) : () => {}
}

// The messaging service cannot ask on Android, nor tell "not asked yet" from "refused", so the system is asked.
const permission = ({granted, canAskAgain, status, ios}: NotificationPermissionsStatus) => ({
  hasPermission: granted || ios?.status === IosAuthorizationStatus.PROVISIONAL,
  userDenied: status === 'denied' && !canAskAgain,
})

/**
 * Phones tell of a tap twice: by an event, and to the next who asks what started the app. Before anybody has asked, the
 * event comes too early for the screens, so it is left to the answer.
 */
let isStarting = true
const handled = new Set<string>()

/** Whether nobody has seen to this tap yet. Whoever asks is to do so. */
function isNew({messageId}: RemoteMessage) {
  if (!messageId) return true
  const isFirst = !handled.has(messageId)
  handled.add(messageId)
  return isFirst
}

export const pushMessaging: PushMessaging = {
  getPermission: async () => permission(await getPermissionsAsync()),
  requestPermission: async () => permission(await requestPermissionsAsync()),
  async getTokens() {
    const service = messaging()
    if (!service) return {token: null, FCMToken: null}
    const FCMToken = await getToken(service)
    return {token: (isIOS() && (await getAPNSToken(service))) || FCMToken, FCMToken}
  },
  onTokenRefresh(listener) {
    // Android tells one service alone of new tokens: that of the messaging automation, in builds that have it.
    const renewal =
      isAndroid() && Airship.addListener(EventType.PushTokenReceived, ({pushToken}) => listener(pushToken))
    const stop = listen((service) => onTokenRefresh(service, listener))
    return () => {
      if (renewal) renewal.remove()
      stop()
    }
  },
  async getInitialNotification() {
    const service = messaging()
    isStarting = false
    const message = service && (await getInitialNotification(service))
    return message && isNew(message) ? message.data : undefined
  },
  onMessage: (listener) => listen((service) => onMessage(service, ({data = {}}) => listener(data))),
  onNotificationOpened: (listener) =>
    listen((service) =>
      onNotificationOpenedApp(service, (message) => {
        if (!isStarting && isNew(message)) listener(message.data ?? {})
      }),
    ),
  async createChannels(channels) {
    for (const {id, name, isImportant, showBadge} of channels) {
      const importance = isImportant ? AndroidImportance.HIGH : AndroidImportance.DEFAULT
      await setNotificationChannelAsync(id, {name, importance, showBadge})
    }
  },
  async createCategories(ids) {
    for (const id of ids) await setNotificationCategoryAsync(id, [])
  },
  async setBadgeCount(count) {
    if (isIOS()) await setBadgeCountAsync(count)
  },
}
