/*
 * Lists the Android notification channels, and apart from them the categories of notifications.
 * The ids of the first four channels are repeated as categories and have to stay the same in both.
 */
import type {NotificationChannel} from '@/platform/pushMessaging/types'

export const ANDROID_BADGE_NOTIFICATION_CHANNEL_ID = 'androidBadgeNotificationChannelId'
export const BADGE_CHANNEL_NAME = 'Badge Channel'

/** Android shows these names in its settings as they stand. */
export const NOTIFICATION_CHANNELS: readonly NotificationChannel[] = [
  {id: 'new_message', name: 'New message', isImportant: true},
  {id: 'new_article', name: 'New listing'},
  {id: 'new_feed_activity', name: 'New forum activity'},
  {id: 'marketing', name: 'Marketing'},
  {id: ANDROID_BADGE_NOTIFICATION_CHANNEL_ID, name: BADGE_CHANNEL_NAME, showBadge: true},
]

/**
 * The badge channel is left out. `as const` keeps the exact strings as types.
 */
export const NOTIFICATION_CATEGORIES = ['new_message', 'new_article', 'new_feed_activity', 'marketing'] as const
