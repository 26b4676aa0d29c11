import type {ArticleStatus} from '@/listing/state/status'
import type {ActionButtonSpec} from '@/navigation/actionButton/specs'
import type {ServerPerson} from '@/profiles/state/users'
import type {ChatState, ConversationState, ConversationType, Media, PickupState} from './values'

interface MessageContent {
  id: number
  /** Nothing for a picture. */
  body?: string | null
  /** The service's short form of it. */
  summary?: string | null
  media?: Media
  image?: {url: string; uid: string}
  actions?: readonly ActionButtonSpec[]
  deleted?: boolean
}

export interface ServerMessage extends MessageContent {
  user_id: number
  created_at: string
  read_by?: Readonly<Record<string, boolean>>
  conversation_id?: number
}

export interface Message extends MessageContent {
  userId: number
  createdAt: string
  /** Whether each participant has read it. */
  readBy?: Readonly<Record<string, boolean>>
  conversationId?: number
}

/** A message that the service has not taken yet. */
export interface UnsentMessage {
  key: string
  body: string
  /** The latest message that was there when it was written, if any was known. */
  after?: number
  /** False when another notification already tells of it. */
  notification?: false
  /** Absent once it has failed, and after the app has ended on the way. */
  isSending?: boolean
}

/** A request for a listing, or the time that belongs to it, that the service has not answered. */
export interface RequestTry {
  articleId: number
  body: string
  /** The conversation that there was before. */
  known?: number
  /** The latest message that was there before, if any was. */
  after?: number
}

/** What the service has yet to be told of a handover. */
export type HandoverStep =
  | {name: 'accept'; showSuccessModal: boolean; offerId?: number}
  | {name: 'decline' | 'cancel' | 'archive'}
  | {name: 'changeListing'; status: ArticleStatus}
  | {name: 'settleOthers'; notify: boolean; archive: boolean}

export interface UnfinishedHandover {
  steps: readonly HandoverStep[]
  /** Absent once a step has failed, and after the app has ended on the way. */
  isRunning?: boolean
}

/** A photo that the service has not taken yet. */
export interface PhotoPreview {
  /** Where it lies on the device. */
  localImage: string
  /** Given once the picture is stored. */
  uid?: string
  hasFailed?: boolean
}

interface ConversationContent {
  id: number
  /** Conversations without one go by the other person's name. */
  title?: string | null
  description?: string | null
  type?: ConversationType
  state?: ConversationState
  image?: {original: string} | null
}

export interface ServerConversation extends ConversationContent {
  article?: {id: number} | null
  participants?: ServerPerson[]
  last_message?: ServerMessage | null
  owner_id: number
  updated_at: string
  pickup_state: PickupState
  last_pending_offer_id: number | null
}

/** A conversation as the app keeps it. Until the service has sent it whole, any of this may be missing. */
export interface Conversation extends Partial<ConversationContent> {
  loadStatus?: string
  /** The other people, never the signed-in user. */
  participants?: readonly number[]
  articleId?: number
  /** Who started it: for a listing, the person who asked. */
  ownerId?: number
  updatedAt?: string
  pickupState?: PickupState
  /** The offer that the seller can still accept or decline. */
  lastPendingOfferId?: number | null
  /** Those that have arrived, by id. */
  messages?: Readonly<Record<string, Message>>
  hasMoreMessages?: boolean
  /** The newest message of the latest first page: the thread has no holes up to there. */
  completeUpTo?: number
  /** What each participant was last doing. */
  chatState?: Readonly<Record<string, {value: ChatState; timestamp: string}>>
  /** Pictures on their way. */
  photo?: {preview: readonly PhotoPreview[]; error: null}
}

/** A message counts as read by all once every entry says so, so those who have not read it need one too. */
const readMarks = (sent: ServerMessage['read_by'], participants?: readonly number[]) =>
  participants ? {...Object.fromEntries(participants.map((id) => [id, false])), ...sent} : sent

export const cleanMessage = (
  {user_id, created_at, read_by, conversation_id, ...rest}: ServerMessage,
  participants?: readonly number[],
): Message => ({
  ...rest,
  userId: user_id,
  createdAt: created_at,
  readBy: readMarks(read_by, participants),
  conversationId: conversation_id,
})

export const cleanMessages = (messages: readonly ServerMessage[], participants?: readonly number[]) =>
  Object.fromEntries(messages.map((message) => [message.id, cleanMessage(message, participants)]))

/** Turns a conversation into the form the store keeps; its listing and people live in slices of their own. */
export function cleanConversation({
  article,
  participants = [],
  last_message,
  owner_id,
  updated_at,
  pickup_state,
  last_pending_offer_id,
  ...rest
}: ServerConversation): Conversation {
  const others = participants.map(({id}) => id)
  return {
    ...rest,
    ...(article && {articleId: article.id}),
    ...(last_message && {messages: cleanMessages([{...last_message, conversation_id: rest.id}], others)}),
    participants: others,
    ownerId: owner_id,
    updatedAt: updated_at,
    pickupState: pickup_state,
    lastPendingOfferId: last_pending_offer_id,
    loadStatus: 'LOADED',
  }
}
