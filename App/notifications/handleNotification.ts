import {trackNotificationOpened} from '@/analytics/trackingEvents'
import {
  handleConversationChatStatusUpdate,
  handleConversationRead,
  handleNewConversations,
  openNewConversation,
} from '@/conversations/state/pushHandlers'
import {t} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {store} from '@/core/store/store'
import type {Thunk} from '@/core/store/types'
import {getSceneViewFromNewArticleNotification} from '@/listing/state/kinds'
import {redirectToArticle, redirectToBrowse} from '@/navigation/redirects/articles'
import {redirectToEventDetails, redirectToStory} from '@/navigation/redirects/community'
import {redirectToBadgesSuccessModal} from '@/navigation/redirects/modals'
import {alert} from '@/platform/alert'
import {isIOS} from '@/platform/checks'
import type {PushData} from '@/platform/pushMessaging/types'
import {Toast} from '@/ui/Toast'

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

export const NotificationSource = {
  AIRSHIP_PUSH_RECEIVED: 'push_received',
  AIRSHIP_NOTIFICATION_RESPONSE: 'notification_response',
  INITIAL_NOTIFICATION_WITH_DATA: 'initial_with_data',
  FCM_BACKGROUND_NOTIFICATION: 'fcm_background',
} as const

export type NotificationSource = (typeof NotificationSource)[keyof typeof NotificationSource]

/** Whether the push got here because the user tapped it. */
export const notificationOpened = (source?: NotificationSource) =>
  source !== undefined && source !== NotificationSource.AIRSHIP_PUSH_RECEIVED

const fromAirship: (NotificationSource | undefined)[] = [
  NotificationSource.AIRSHIP_PUSH_RECEIVED,
  NotificationSource.AIRSHIP_NOTIFICATION_RESPONSE,
]

/** Values arrive as texts, lists as JSON. */
const listIn = (value: unknown): unknown => (typeof value === 'string' ? JSON.parse(value) : value)

function openNewListings({filter, article_id}: PushData) {
  if (!filter) return undefined
  if (article_id) return redirectToArticle(String(article_id), true)
  return redirectToBrowse({sceneView: getSceneViewFromNewArticleNotification(listIn(filter) as string[])})
}

const openEvent = ({article_id, occurrence_id}: PushData) =>
  article_id && occurrence_id
    ? redirectToEventDetails({articleId: String(article_id), occurrenceId: String(occurrence_id)})
    : undefined

const showBadges = ({ids}: PushData) => redirectToBadgesSuccessModal({badgeIds: listIn(ids)})

/** Other systems show the notification themselves while the app is in front. */
function sendToastNotification(text?: string) {
  if (text && isIOS()) Toast.show({type: 'successToast', text1: text})
}

/** Where a tapped notification leads. */
const targets: Record<string, (data: PushData) => Thunk | undefined> = {
  [NotificationType.MESSAGE]: openNewConversation,
  [NotificationType.NEW_ARTICLES]: openNewListings,
  [NotificationType.STORY_COMMENT]: ({story_id}) => redirectToStory(Number(story_id)),
  [NotificationType.NEW_BADGE]: showBadges,
  [NotificationType.EVENTS]: openEvent,
}

/** What a push changes that nobody has tapped. */
const updates: Record<string, (data: PushData, alertText?: string) => unknown> = {
  [NotificationType.MESSAGE]: (data, alertText) => handleNewConversations(data, () => sendToastNotification(alertText)),
  [NotificationType.CONVERSATION_READ_STATUS]: handleConversationRead,
  [NotificationType.CONVERSATION_CHAT_STATUS]: handleConversationChatStatusUpdate,
  [NotificationType.NEW_BADGE]: showBadges,
}

function dispatchNotification(data: PushData, source?: NotificationSource, alertText?: string) {
  const type = String(data.notification_type)
  const target = targets[type]
  if (target && notificationOpened(source)) {
    trackNotificationOpened(data)
    const action = target(data)
    if (action) store.dispatch(action)
  } else if (type === NotificationType.TEST && !fromAirship.includes(source)) {
    alert(t('services.pushNotifications.testNotification'))
  } else {
    updates[type]?.(data, alertText)
  }
}

/** Every push ends here. One that cannot be read is dropped, and the listeners go on. */
export function handleNotification(data: PushData | null = {}, source?: NotificationSource, alertText?: string) {
  log('Notification received', data?.notification_type, source)
  if (!data) return
  try {
    dispatchNotification(data, source, alertText)
  } catch (failure) {
    log('Failed handling notification', failure)
  }
}
