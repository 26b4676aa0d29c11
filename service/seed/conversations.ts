/*
 * Turns the written chats into conversations with messages, times and ids. seedConversations works
 * through the chats of the table, then older ones made up from listings already taken, then the
 * two groups, though the groups stand first in its result. Both kinds of chat go through
 * conversationOf, and the messages of chats and groups through thread. One nextId counter serves
 * messages, conversations and pending offers alike, so the order of the calls decides the ids: a
 * chat numbers its messages before itself, a group after.
 */
import {CENTRE} from '../geo.ts'
import {pictureUid} from '../media/uids.ts'
import {messageOf} from '../messages.ts'
import type {Conversation, Listing, Message} from '../model.ts'
import {type Chat, chats, type Group, party, repairCafe, smallTalk} from './chats.ts'

const MINUTE = 60_000
const HOUR = 60 * MINUTE
const ANA = 1
const OLDER = 24
const PARTY_PEOPLE = [ANA, 37, 2, 6, 15, 48, 44, 19]
/** Ana is invited. */
const REPAIR_PEOPLE = [6, 48, 2, 33]

type NextId = () => number

type Line = Pick<Message, 'authorId' | 'body'> & Partial<Message>

const KINDS: Record<string, (content: string) => Omit<Line, 'authorId'>> = {
  '📷': (scene) => ({media: 'image', body: null, photo: pictureUid(scene, 7)}),
  '🕐': (body) => ({media: 'suggested_pickup_datetime', body}),
  '📍': (place) => {
    // The text is parted at ' | '; without it the whole is the address and the note stays empty.
    // The coordinates are those of CENTRE whatever the address says.
    const [address = '', note = ''] = place.split(' | ')
    const {latitude, longitude} = CENTRE
    const body = `latitude: ${latitude}\nlongitude: ${longitude}\naddress: ${address}\nnote: ${note}`
    return {media: 'location', body}
  },
}

/** Reads what stands behind the mark of a line. */
function contentOf(text: string) {
  // If the first word is no known mark, the text is kept whole, first word included.
  const [kind = '', ...words] = text.split(' ')
  return KINDS[kind]?.(words.join(' ')) ?? {body: text}
}

function thread(lines: Line[], everyone: number[], lastAt: number, gap: number, nextId: NextId): Message[] {
  return lines.map((line, index) => {
    // Counted back from the last line: three lines with a gap of 7 minutes lie 14, 7 and 0 minutes
    // before lastAt.
    const message = messageOf(line, nextId(), lastAt - (lines.length - 1 - index) * gap)
    // Each message gets a set of its own, so that taking Ana out of the newest one leaves the
    // others read.
    return {...message, readBy: new Set(everyone)}
  })
}

function conversationOf(chat: Chat, listings: Listing[], now: number, nextId: NextId): Conversation | undefined {
  const isHers = typeof chat.about === 'number'
  const hers = listings.filter(({ownerId, section}) => ownerId === ANA && !section.startsWith('wanted'))
  const listing = isHers
    ? hers[Number(chat.about)]
    : listings.find(({title, ownerId}) => title === chat.about && ownerId !== ANA)
  if (!listing) return
  // The owner of her own listing is Ana herself, so the partner is worked out from the number: 20
  // for 0, 25 for 1.
  const otherId = isHers ? 20 + Number(chat.about) * 5 : listing.ownerId
  const updatedAt = now - chat.ago * HOUR
  const lines = chat.lines.map((line): Line => {
    const text = line.slice(2)
    if (line.startsWith('*')) return {authorId: listing.ownerId, body: text, media: 'system_info'}
    return {authorId: line.startsWith('>') ? ANA : otherId, ...contentOf(text)}
  })
  const messages = thread(lines, [ANA, otherId], updatedAt, 7 * MINUTE, nextId)
  const newest = messages.at(-1)
  if (chat.state === 'unread') newest?.readBy.delete(ANA)
  newest?.actions.push(...(chat.buttons?.(otherId) ?? []))
  return {
    id: nextId(),
    type: 'standard',
    title: null,
    description: '',
    states: new Map([
      [ANA, chat.state ?? 'active'],
      [otherId, 'active'],
    ]),
    chatStates: new Map(),
    listingId: listing.id,
    ownerId: isHers ? otherId : ANA,
    updatedAt,
    pickupState: chat.pickup ?? 'pickup_none',
    lastPendingOfferId: chat.pickup === 'offer_pending' ? nextId() : null,
    messages,
  }
}

function groupOf({title, description, inviteUid, lines}: Group, everyone: number[], updatedAt: number, nextId: NextId) {
  // Steps of five reach every member unless their number is a multiple of five. With eight, the
  // positions run 1, 6, 3, 0, 5, 2, 7, 4; in a group of five, position 1 would say everything.
  const said = lines.map((body, index) => ({authorId: everyone[(index * 5 + 1) % everyone.length] ?? ANA, body}))
  const group: Conversation = {
    id: nextId(),
    type: 'party',
    title,
    description,
    states: new Map(everyone.map((id) => [id, 'active'])),
    chatStates: new Map(),
    inviteUid,
    ownerId: everyone.find((id) => id !== ANA) ?? ANA,
    updatedAt,
    pickupState: 'pickup_none',
    lastPendingOfferId: null,
    messages: thread(said, everyone, updatedAt, 23 * MINUTE, nextId),
  }
  return group
}

/** Enough older ones that the inbox has a second page. */
function olderChats(listings: Listing[]): Chat[] {
  const recent = new Set(chats.map(({about}) => about))
  const titles = new Set(listings.filter(({ownerId}) => ownerId !== ANA).map(({title}) => title))
  // Remainder 1 picks the exchange in which the thing had already gone, so those chats get no
  // pickup. Reordering smallTalk means changing that number too.
  return [...titles]
    .filter((title) => !recent.has(title))
    .slice(0, OLDER)
    .map((about, index) => ({
      about,
      pickup: index % smallTalk.length === 1 ? undefined : 'pickup_created',
      ago: 130 + index * 31,
      lines: [...(smallTalk[index % smallTalk.length] ?? [])],
    }))
}

export function seedConversations(listings: Listing[], now: number, nextId: NextId): Conversation[] {
  // What she still finds on the list is mostly new to her.
  const taken = listings.filter(({status}) => status === 'pickup_arranged')
  const standard = [
    ...chats.map((chat) => conversationOf(chat, listings, now, nextId)),
    ...olderChats(taken).map((chat) => conversationOf(chat, taken, now, nextId)),
  ]
  const groups = [
    groupOf(party, PARTY_PEOPLE, now - 9 * HOUR, nextId),
    groupOf(repairCafe, REPAIR_PEOPLE, now - 5 * HOUR, nextId),
  ]
  // Chats whose listing was not found came back as undefined and drop out here.
  return [...groups, ...standard.filter((conversation) => conversation !== undefined)]
}
