import {distanceKm} from './geo.ts'
import type {Coordinate, Listing, Person} from './model.ts'
import {isFree, recentPickups} from './quota.ts'
import {DAY, iso} from './time.ts'
import type {World} from './world.ts'

/** How far a community reaches around somebody's home, in kilometres. */
const COMMUNITY_RANGE = 2

/** What one shared listing comes to, on average. */
const MEALS = 1.4
const LITRES = 83.5
const PENCE = 420
/** Of the pickups that are only remembered as a number, so many were food. */
const PAST_FOOD = 0.6

const isWanted = ({section}: Listing) => section.startsWith('wanted')
const isFood = ({section}: Listing) => section.endsWith('food')

/** Only food that is not thrown away saves water and meals; money is saved by whoever gets something for nothing. */
const savings = (food: number, free: number) => ({
  meals: food * MEALS,
  water: food * LITRES,
  money_saved: free * PENCE,
})

interface Handover {
  listing: Listing
  giverId: number
  receiverId: number
  at: number
}

function handoversOf({conversations, listings}: World): Handover[] {
  return [...conversations.values()].flatMap(({listingId, ownerId, pickupState, updatedAt: at}) => {
    const listing = listings.get(listingId ?? 0)
    if (!listing || pickupState !== 'pickup_created') return []
    const [giverId, receiverId] = isWanted(listing) ? [ownerId, listing.ownerId] : [listing.ownerId, ownerId]
    return [{listing, giverId, receiverId, at}]
  })
}

/** What has gone from and to somebody since a moment. `past` is what no conversation is left of. */
function totalsOf(world: World, {id}: Person, since: number, past = {received: 0, offered: 0}) {
  const own = handoversOf(world).filter(
    ({giverId, receiverId, at}) => at >= since && (giverId === id || receiverId === id),
  )
  const offered = [...world.listings.values()].filter(
    (listing) => listing.ownerId === id && !isWanted(listing) && !listing.event && listing.createdAt >= since,
  )
  const received = own.filter(({receiverId}) => receiverId === id)
  const people = new Set(own.map(({giverId, receiverId}) => (giverId === id ? receiverId : giverId)))
  const before = past.received + past.offered
  return {
    articles: {offered: offered.length + past.offered, received: received.length + past.received},
    distinct_user_interactions: people.size + Math.round(before * 0.7),
    impact: savings(
      own.filter(({listing}) => isFood(listing)).length + before * PAST_FOOD,
      received.filter(({listing}) => listing.paymentType === 'no_payment_type').length + past.received,
    ),
  }
}

/** What somebody's sharing has come to. */
export function impactView(world: World, person: Person, now = Date.now()) {
  return {
    created_at: iso(person.createdAt),
    total: {...totalsOf(world, person, 0, person.pastPickups), collections: person.collections},
    thirty_days: {...totalsOf(world, person, now - 30 * DAY), collections: 0},
    four_weeks: {articles: {recent_received_pickups: recentPickups(world, person, now).received}},
  }
}

/** The free listings that have found somebody, with the moment when they did: agreed here, or marked as gone. */
function givenAway(world: World) {
  const times = new Map<Listing, number>()
  for (const listing of world.listings.values())
    if (isFree(listing) && listing.status === 'pickup_arranged') times.set(listing, listing.statusSince)
  for (const {listing, at} of handoversOf(world)) if (isFree(listing)) times.set(listing, at)
  return [...times]
}

/** What the people around a home have given away between them. */
export function communityImpactView(world: World, home: Coordinate | undefined, now = Date.now()) {
  const isNear = (place?: Coordinate) => Boolean(home && place && distanceKm(home, place) <= COMMUNITY_RANGE)
  const near = givenAway(world).filter(([{location}]) => isNear(location))
  const past = [...world.people.values()]
    .filter((person) => isNear(person.home))
    .reduce((sum, {pastPickups}) => sum + pastPickups.offered, 0)
  const period = (since: number, before = 0) => {
    const listings = near.filter(([, at]) => at >= since).map(([listing]) => listing)
    const articles = listings.length + before
    return {articles, impact: savings(listings.filter(isFood).length + before * PAST_FOOD, articles)}
  }
  return {seven_days: period(now - 7 * DAY), total: period(0, past)}
}
