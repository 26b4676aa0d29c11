import type {Conversation, Message} from './model.ts'

type Draft = Pick<Message, 'authorId' | 'body'> & Partial<Message>

/** A short form for inboxes, where the text itself would not do. */
function summaryOf({media, body}: Draft) {
  if (media === 'image') return
  return media === 'location' ? '📍 Pickup location' : (body ?? undefined)
}

export const messageOf = (draft: Draft, id: number, createdAt: number): Message => ({
  id,
  media: 'plain',
  summary: summaryOf(draft),
  actions: [],
  deleted: false,
  createdAt,
  readBy: new Set([draft.authorId]),
  ...draft,
})

/** Puts a message into a conversation, which is then unread for everybody else, wherever they had put it. */
export function addMessage(world: {nextId: () => number}, conversation: Conversation, draft: Draft) {
  const message = messageOf(draft, world.nextId(), Date.now())
  conversation.messages.push(message)
  conversation.updatedAt = message.createdAt
  for (const person of conversation.states.keys())
    if (person !== message.authorId) conversation.states.set(person, 'unread')
  return message
}

export function markRead({states, messages}: Conversation, personId: number) {
  for (const {readBy} of messages) readBy.add(personId)
  if (states.get(personId) === 'unread') states.set(personId, 'active')
}
