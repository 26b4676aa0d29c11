/*
 * Passes a push to the handler of its notification_type. The source says how the push came in, and
 * from it follows whether the user tapped it, which decides if the opening is tracked and what the
 * handler does. New types need an entry in the handlers map, and one in TRACKED if their openings
 * should count.
 */
import {trackNotificationOpened} from '@/analytics/trackingEvents'
import {
  handleConversationChatStatusUpdate,
  handleConversationRead,
  handleNewConversations,
  openNewConversation,
} from '@/conversations/state/pushHandlers'
import {logger} from '@/core/log'
import {store} from '@/core/store/store'
import type {PushData} from '@/platform/pushMessaging/types'
import {
  handleEvents,
  handleNewArticles,
  handleNewBadges,
  handleStories,
  handleTestNotification,
  type Push,
  sendToastNotification,
} from './pushHandlers'

const log = logger('app:services:push-notifications')

export const NotificationType = {
  TEST: 'notification-test',
  MESSAGE: 'message',
  NEW_ARTICLES: 'new_items',
  STORY_COMMENT: 'comment',
  NEW_BADGE: 'new_badge',
  EVENTS: 'events',
  CONVERSATION_READ_STATUS: 'conversation-read',
  CONVERSATION_CHAT_STATUS: 'conversation-chat-state',
} as const

/**
 * How a push came in. One that arrives without a source counts as not opened, just like
 * AIRSHIP_PUSH_RECEIVED.
 */
export const NotificationSource = {
  AIRSHIP_PUSH_RECEIVED: 'push_received',
  AIRSHIP_NOTIFICATION_RESPONSE: 'notification_response',
  INITIAL_NOTIFICATION_WITH_DATA: 'initial_with_data',
  FCM_BACKGROUND_NOTIFICATION: 'fcm_background',
} as const

export type NotificationSource = (typeof NotificationSource)[keyof typeof NotificationSource]

const {AIRSHIP_PUSH_RECEIVED, AIRSHIP_NOTIFICATION_RESPONSE} = NotificationSource

/** Whether the push got here because the user tapped it. */
export const notificationOpened = (source?: NotificationSource) =>
  source !== undefined && source !== AIRSHIP_PUSH_RECEIVED

/**
 * Test pushes and the two conversation updates are not listed, so tapping them is not counted. The
 * element type is unknown so that includes accepts whatever type a push carries.
 */
const TRACKED: unknown[] = [
  NotificationType.MESSAGE,
  NotificationType.NEW_ARTICLES,
  NotificationType.STORY_COMMENT,
  NotificationType.NEW_BADGE,
  NotificationType.EVENTS,
]

/** Whether it counts when the user opens a push of this type. */
export const notificationTypeMatch = (type: unknown) => TRACKED.includes(type)

interface ReceivedPush extends Push {
  source?: NotificationSource
  /** What the notification says. */
  alertText?: string
}

/**
 * For a push that was not tapped, the toast is handed over as a callback, and showing it is left
 * to handleNewConversations.
 */
function handleMessage({data, isOpened, alertText}: ReceivedPush) {
  if (isOpened) store.dispatch(openNewConversation(data))
  else handleNewConversations(data, () => sendToastNotification(alertText))
}

/**
 * The alert comes up for the other sources and for a push without one.
 */
function handleTest({source}: ReceivedPush) {
  if (source !== AIRSHIP_PUSH_RECEIVED && source !== AIRSHIP_NOTIFICATION_RESPONSE) handleTestNotification()
}

/**
 * Keyed by unknown because the type comes from outside. A type that is missing here gives
 * undefined, which handleNotification logs and drops.
 */
const handlers = new Map<unknown, (push: ReceivedPush) => void>([
  [NotificationType.TEST, handleTest],
  [NotificationType.MESSAGE, handleMessage],
  [NotificationType.NEW_ARTICLES, handleNewArticles],
  [NotificationType.STORY_COMMENT, handleStories],
  [NotificationType.NEW_BADGE, handleNewBadges],
  [NotificationType.EVENTS, handleEvents],
  [NotificationType.CONVERSATION_READ_STATUS, ({data}) => handleConversationRead(data)],
  [NotificationType.CONVERSATION_CHAT_STATUS, ({data}) => handleConversationChatStatusUpdate(data)],
])

/** Every push ends here. One that cannot be read is dropped, and the listeners go on. */
export function handleNotification(data: PushData | null = {}, source?: NotificationSource, alertText?: string) {
  // The default {} replaces only undefined. A null gets this far, hence the ?. here and the return
  // below.
  log('Notification received', data?.notification_type, source)
  if (!data) return
  const handle = handlers.get(data.notification_type)
  if (!handle) return log('Unhandled notification received', data.notification_type)
  const isOpened = notificationOpened(source)
  // Catches only what is thrown while the handler runs. Requests that it starts in the background
  // must catch their own failures, as load in pushHandlers does.
  try {
    // Counted before the handler runs, so an opening is tracked even if the handler throws. A
    // tapped 'new_items' with the filter 'no list' counts once, then fails in JSON.parse and opens
    // nothing.
    if (isOpened && notificationTypeMatch(data.notification_type)) trackNotificationOpened(data)
    handle({data, isOpened, source, alertText})
  } catch (failure) {
    log('Failed handling notification', failure)
  }
}
