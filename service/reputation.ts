import type {Conversation, Listing, Person} from './model.ts'
import {recentPickups} from './quota.ts'
import {DAY, iso} from './time.ts'
import type {World} from './world.ts'

/** How soon a listing's owner has answered whoever asked; nothing when they have not, or were not asked. */
function answerTimeOf({messages, ownerId}: Conversation, personId: number) {
  const asked = messages.find(({authorId}) => authorId === ownerId)
  const answer = messages.find(
    ({authorId, media, createdAt}) =>
      authorId === personId && media !== 'system_info' && asked && createdAt > asked.createdAt,
  )
  return asked && answer ? (answer.createdAt - asked.createdAt) / 1000 : undefined
}

/** How often and how fast somebody answers. Nobody can tell of people who have had no requests. */
export function responsivenessOf({conversations, listings}: World, {id, pastAnswers}: Person) {
  const asked = [...conversations.values()].filter(
    ({listingId, ownerId}) => ownerId !== id && listings.get(listingId ?? 0)?.ownerId === id,
  )
  const times = asked.map((one) => answerTimeOf(one, id)).filter((time) => time !== undefined)
  const answered = pastAnswers.answered + times.length
  const requests = pastAnswers.requests + asked.length
  const sum = times.reduce((total, time) => total + time, pastAnswers.answered * pastAnswers.time)
  return {
    'response-rate': requests ? answered / requests : null,
    'response-time': answered ? Math.round(sum / answered) : null,
  }
}

const isWanted = ({section}: Listing) => section.startsWith('wanted')

/** What has gone from or to somebody since a moment. */
function sharesOf({conversations, listings}: World, {id}: Person, since: number) {
  const offered = [...listings.values()].filter(
    (listing) => listing.ownerId === id && !isWanted(listing) && listing.createdAt >= since,
  )
  const handovers = [...conversations.values()].flatMap(({listingId, ownerId, pickupState, updatedAt}) => {
    const listing = listings.get(listingId ?? 0)
    const isMine = listing?.ownerId === id || ownerId === id
    if (!listing || !isMine || pickupState !== 'pickup_created' || updatedAt < since) return []
    const isReceived = (ownerId === id) !== isWanted(listing)
    return [{isReceived, otherId: ownerId === id ? listing.ownerId : ownerId}]
  })
  return {
    offered: offered.length,
    received: handovers.filter(({isReceived}) => isReceived).length,
    people: new Set(handovers.map(({otherId}) => otherId)).size,
  }
}

interface Shares {
  offered: number
  received: number
  people: number
  collections: number
}

const totalsView = ({offered, received, people, collections}: Shares) => ({
  articles: {offered, received},
  distinct_user_interactions: people,
  impact: {
    meals: (offered + received) * 1.4,
    water: (offered + received) * 83.5,
    money_saved: received * 420,
  },
  collections,
})

/** What somebody's sharing has come to. */
export function impactView(world: World, person: Person, now = Date.now()) {
  const {offered, received} = person.pastPickups
  const all = sharesOf(world, person, 0)
  return {
    created_at: iso(person.createdAt),
    total: totalsView({
      offered: offered + all.offered,
      received: received + all.received,
      people: Math.round((offered + received) * 0.7) + all.people,
      collections: person.collections,
    }),
    thirty_days: totalsView({...sharesOf(world, person, now - 30 * DAY), collections: 0}),
    four_weeks: {articles: {recent_received_pickups: recentPickups(world, person, now).received}},
  }
}
