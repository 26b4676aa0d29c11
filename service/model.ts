/** What the service keeps. Replies are made from these records in `views.ts`. */

export interface Coordinate {
  latitude: number
  longitude: number
}

export type AccountState =
  'onboarding_completed' | 'deleted' | 'placeholder_email' | 'postcode_needed' | 'terms_and_conditions'

export type VerificationMethod = 'email' | 'facebook' | 'sms' | 'whatsapp'

export interface Verification {
  method: VerificationMethod
  status: 'required' | 'pending' | 'completed' | 'blocked'
  value: string
  verified_at: string | null
  updated_at: string
}

export interface Face {
  woman: boolean
  /** 0 (light) to 4 (dark). */
  skin: number
}

/** How somebody answered in conversations that are no longer here. */
export interface PastAnswers {
  requests: number
  answered: number
  /** The seconds that they usually took. */
  time: number
}

export interface Person {
  id: number
  firstName: string
  lastName: string
  email: string
  /** Absent for people who only sign in by e-mailed link. */
  password?: string
  state: AccountState
  termsAccepted: boolean
  /** May look around, but publish nothing. */
  isSuspended?: boolean
  roles: string[]
  createdAt: number
  home?: Coordinate
  preferences: Record<string, string>
  verifications: Verification[]
  /** Ratings from 0 to 10, by the id of who gave them. */
  ratings: Map<number, number>
  description: string
  likes: string[]
  dislikes: string[]
  points: number
  /** Free listings picked up and given away so long ago that no conversation is left of them. */
  pastPickups: {received: number; offered: number}
  pastAnswers: PastAnswers
  /** Trips as a volunteer, to fetch surplus food. */
  collections: number
  /** Names of user events such as accepted charters. */
  events: string[]
  appOpens: number
  /** How the service draws this person; people who have just joined have no picture yet. */
  face?: Face
  /** Uid of an uploaded picture, shown in place of the drawing. */
  avatar?: string
  /** By which the social network knows them, if they have linked it. */
  facebookId?: string
  /** Tokens of the phones that want pushes. */
  devices: Set<string>
}

export const SECTIONS = [
  'food',
  'product',
  'borrow',
  'wanted_product',
  'made_food',
  'made_product',
  'wanted_food',
  'event',
] as const
export type Section = (typeof SECTIONS)[number]

export const PAYMENT_TYPES = ['no_payment_type', 'payment_suggested', 'payment_required'] as const
export type PaymentType = (typeof PAYMENT_TYPES)[number]

export type ListingStatus = 'active' | 'inactive' | 'deleted' | 'expired' | 'pending' | 'pickup_arranged'

export const ATTENDANCES = ['interested', 'uninterested'] as const

/** When and where an event takes place. */
export interface EventOccurrence {
  id: number
  startAt: number
  endAt?: number
  type: 'inperson' | 'virtual'
  /** An address, or a web link. */
  location: string
  status: 'active' | 'inactive' | 'cancelled'
  createdAt: number
  /** By the id of who comes, or has changed their mind. */
  attendees: Map<number, {id: number; status: (typeof ATTENDANCES)[number]}>
}

export interface Listing {
  id: number
  ownerId: number
  title: string
  description: string
  section: Section
  paymentType: PaymentType
  /** In minor units of the currency. */
  price: number
  currency: string
  status: ListingStatus
  /** When the status was reached: decides how long a gone listing still shows. */
  statusSince: number
  createdAt: number
  updatedAt: number
  lastListed: number
  firstRequest?: number
  expiry: number
  location: Coordinate & {town: string; country: string}
  /** 0 for personal listings. */
  collectionId: number
  businessId?: number
  collectionNotes: string
  items: number
  pickupUsers: number[]
  tags: string[]
  photos: string[]
  likes: Set<number>
  impressions: number
  /** Events are listings that take place; one that is still being added has no time yet. */
  event?: EventOccurrence
}

export const PICKUP_STATES = [
  'pickup_none',
  'offer_pending',
  'offer_declined',
  'pickup_created',
  'pickup_rejected',
  'pickup_deleted',
] as const
export type PickupState = (typeof PICKUP_STATES)[number]

export type MessageMedia =
  'plain' | 'telephone' | 'image' | 'location' | 'system_info' | 'highlight' | 'suggested_pickup_datetime'

export interface Message {
  id: number
  authorId: number
  body: string | null
  summary?: string
  media: MessageMedia
  photo?: string
  actions: object[]
  deleted: boolean
  createdAt: number
  readBy: Set<number>
}

export type ConversationState = 'active' | 'unread' | 'archived' | 'deleted'

export type ChatState = 'active' | 'inactive' | 'composing' | 'gone' | 'paused'

export interface Conversation {
  id: number
  type: 'standard' | 'party'
  title: string | null
  description: string
  /** Who takes part, and how the conversation stands for each of them. */
  states: Map<number, ConversationState>
  /** What each of them was last doing. */
  chatStates: Map<number, ChatState>
  /** Lets people into a group. */
  inviteUid?: string
  listingId?: number
  /** Who started it: for a listing, the person who asked. */
  ownerId: number
  updatedAt: number
  pickupState: PickupState
  lastPendingOfferId: number | null
  photo?: string
  /** Oldest first. */
  messages: Message[]
}
