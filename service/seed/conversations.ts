import type {Conversation, Listing, Message, MessageMedia} from '../model.ts'
import {type Chat, chats, party} from './chats.ts'

const MINUTE = 60_000
const HOUR = 60 * MINUTE
const ANA = 1
const PARTY_PEOPLE = [37, 2, 6, 15, 48, 44, 19]

type NextId = () => number

interface Line {
  authorId: number
  body: string
  media?: MessageMedia
}

function thread(lines: Line[], everyone: number[], lastAt: number, gap: number, nextId: NextId): Message[] {
  return lines.map(({authorId, body, media = 'plain'}, index) => ({
    id: nextId(),
    authorId,
    body,
    summary: body,
    media,
    actions: [],
    deleted: false,
    createdAt: lastAt - (lines.length - 1 - index) * gap,
    readBy: new Set(everyone),
  }))
}

function conversationOf(chat: Chat, listings: Listing[], now: number, nextId: NextId): Conversation | undefined {
  const isHers = typeof chat.about === 'number'
  const hers = listings.filter(({ownerId, section}) => ownerId === ANA && !section.startsWith('wanted'))
  const listing = isHers
    ? hers[Number(chat.about)]
    : listings.find(({title, ownerId}) => title === chat.about && ownerId !== ANA)
  if (!listing) return
  const otherId = isHers ? 20 + Number(chat.about) * 5 : listing.ownerId
  const updatedAt = now - chat.ago * HOUR
  const lines = chat.lines.map((line): Line => {
    const body = line.slice(2)
    if (line.startsWith('*')) return {authorId: listing.ownerId, body, media: 'system_info'}
    return {authorId: line.startsWith('>') ? ANA : otherId, body}
  })
  const messages = thread(lines, [ANA, otherId], updatedAt, 7 * MINUTE, nextId)
  if (chat.state === 'unread') messages.at(-1)?.readBy.delete(ANA)
  return {
    id: nextId(),
    type: 'standard',
    title: null,
    description: '',
    states: new Map([
      [ANA, chat.state ?? 'active'],
      [otherId, 'active'],
    ]),
    listingId: listing.id,
    ownerId: isHers ? otherId : ANA,
    updatedAt,
    pickupState: chat.pickup ?? 'pickup_none',
    lastPendingOfferId: chat.pickup === 'offer_pending' ? nextId() : null,
    messages,
  }
}

function partyOf(now: number, nextId: NextId): Conversation {
  const everyone = [ANA, ...PARTY_PEOPLE]
  const lines = party.lines.map((body, index) => ({authorId: everyone[(index * 5 + 1) % everyone.length] ?? ANA, body}))
  const updatedAt = now - 9 * HOUR
  return {
    id: nextId(),
    type: 'party',
    title: party.title,
    description: party.description,
    states: new Map(everyone.map((id) => [id, 'active'])),
    ownerId: PARTY_PEOPLE[0] ?? ANA,
    updatedAt,
    pickupState: 'pickup_none',
    lastPendingOfferId: null,
    messages: thread(lines, everyone, updatedAt, 23 * MINUTE, nextId),
  }
}

export function seedConversations(listings: Listing[], now: number, nextId: NextId): Conversation[] {
  const standard = chats.map((chat) => conversationOf(chat, listings, now, nextId))
  return [partyOf(now, nextId), ...standard.filter((conversation) => conversation !== undefined)]
}
