export interface ServerMessage {
  id: number
  user_id: number
  created_at: string
  read_by?: Record<string, boolean>
  conversation_id?: number
  [field: string]: unknown
}

export interface ServerConversation {
  id: number
  article?: {id: number} | null
  participants?: {id: number}[]
  last_message?: ServerMessage | null
  owner_id: number
  updated_at: string
  pickup_state: string
  last_pending_offer_id: number | null
  [field: string]: unknown
}

export const cleanMessage = ({user_id, created_at, read_by, conversation_id, ...rest}: ServerMessage) => ({
  ...rest,
  userId: user_id,
  createdAt: created_at,
  readBy: read_by,
  conversationId: conversation_id,
})

export const cleanMessages = (messages: readonly ServerMessage[]) =>
  Object.fromEntries(messages.map((message) => [message.id, cleanMessage(message)]))

/** Turns a conversation into the form the store keeps; its listing and people live in slices of their own. */
export const cleanConversation = ({
  article,
  participants = [],
  last_message,
  owner_id,
  updated_at,
  pickup_state,
  last_pending_offer_id,
  ...rest
}: ServerConversation) => ({
  ...rest,
  ...(article && {articleId: article.id}),
  ...(last_message && {messages: cleanMessages([{...last_message, conversation_id: rest.id}])}),
  participants: participants.map(({id}) => id),
  ownerId: owner_id,
  updatedAt: updated_at,
  pickupState: pickup_state,
  lastPendingOfferId: last_pending_offer_id,
  loadStatus: 'LOADED',
})
