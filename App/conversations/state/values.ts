/** What a message is. */
export const MEDIA = {
  PLAIN: 'plain',
  TELEPHONE: 'telephone',
  IMAGE: 'image',
  LOCATION: 'location',
  /** The service's own words. */
  SYSTEM_INFO: 'system_info',
  HIGHLIGHT: 'highlight',
  /** A proposed time for the pickup. */
  DATE_TIME: 'suggested_pickup_datetime',
} as const
export type Media = (typeof MEDIA)[keyof typeof MEDIA]

/** A picture has no text, which is also how the inbox knows one. */
export const DEFAULT_IMAGE_BODY = null
export const MAX_PHOTO_MESSAGE_UPLOADS = 10

/** What somebody is doing in a conversation. */
export const ChatState = {
  ACTIVE: 'active',
  INACTIVE: 'inactive',
  COMPOSING: 'composing',
  GONE: 'gone',
  PAUSED: 'paused',
} as const
export type ChatState = (typeof ChatState)[keyof typeof ChatState]

/** How a conversation stands for the signed-in user. */
export const conversationStates = {
  ACTIVE: 'active',
  UNREAD: 'unread',
  ARCHIVED: 'archived',
  DELETED: 'deleted',
} as const
export type ConversationState = (typeof conversationStates)[keyof typeof conversationStates]

export const ConversationOrder = {
  CREATED: 'created_desc',
  UPDATED: 'updated_desc',
  UNREAD: 'unread_then_updated',
} as const
export type ConversationOrder = (typeof ConversationOrder)[keyof typeof ConversationOrder]

/** How far the handover has come that a conversation arranges. */
export const pickupStates = {
  PICKUP_CREATED: 'pickup_created',
  PICKUP_NONE: 'pickup_none',
  PICKUP_DELETED: 'pickup_deleted',
  PICKUP_REJECTED: 'pickup_rejected',
  OFFER_DECLINED: 'offer_declined',
  OFFER_PENDING: 'offer_pending',
} as const
export type PickupState = (typeof pickupStates)[keyof typeof pickupStates]

export const ConversationType = {
  /** One listing, two people. */
  STANDARD: 'standard',
  /** A group that its members can leave. */
  PARTY: 'party',
} as const
export type ConversationType = (typeof ConversationType)[keyof typeof ConversationType]
