/** The keys under which the service keeps the account's preferences. */
export const CURRENCY = 'currency'
export const DISTANCE = 'distance'
export const UNREAD_MESSAGE_DELAY = 'unread-message-delay'
export const UNREAD_MESSAGE_DELAY_PREVIOUS = 'unread-message-delay-previous'
export const COMMENT_NOTIFICATIONS = 'notifications-comment'
export const REPLY_NOTIFICATIONS = 'notifications-reply'
export const EVENT_NOTIFICATIONS = 'notifications-event'
export const MARKETING_NOTIFICATIONS = 'notifications-marketing'
export const NOTIFICATION_OS_ENABLED = 'notification-os-enabled'
/** The one switch over all pushes; the service does not know it. */
export const NOTIFICATIONS_PRIMARY = 'notifications-primary'
export const NOTIFICATIONS_MESSAGE = 'notifications-message'

/** How often new listings of a category are announced, by listing category. */
export const notificationFrequency = Object.freeze({
  free: 'notification-occurrence-offered-food',
  free_product: 'notification-occurrence-offered-product',
  sell: 'notification-occurrence-payment',
  borrow: 'notification-occurrence-borrow',
  wanted: 'notification-occurrence-wanted',
})

/** The frequency to return to when a category is switched on again. */
export const notificationFrequencyPrevious = Object.freeze({
  free: 'notification-occurrence-offered-food-previous',
  free_product: 'notification-occurrence-offered-product-previous',
  sell: 'notification-occurrence-payment-previous',
  borrow: 'notification-occurrence-borrow-previous',
  wanted: 'notification-occurrence-wanted-previous',
})

/** How far away new listings may be, by browse list. */
export const notificationRange = Object.freeze({
  'browse-free-food': 'notification-range-offered-food',
  'browse-free-product': 'notification-range-offered-product',
  'browse-sell-product': 'notification-range-payment-product',
  'browse-borrow': 'notification-range-borrow',
  'browse-wanted-product': 'notification-range-wanted-product',
})

export const userPreferences = Object.freeze({
  CURRENCY,
  DISTANCE,
  UNREAD_MESSAGE_DELAY,
  UNREAD_MESSAGE_DELAY_PREVIOUS,
  COMMENT_NOTIFICATIONS,
  REPLY_NOTIFICATIONS,
  EVENT_NOTIFICATIONS,
  MARKETING_NOTIFICATIONS,
  ...notificationFrequency,
  ...notificationRange,
})
