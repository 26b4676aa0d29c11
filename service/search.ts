/*
 * Finds listings by section, payment, distance, status and words, then sorts them and returns one
 * page. Each listing passes through the filters in turn and is kept with its distance, so that
 * sorting need not measure it again. Status and age are folded into one two-digit code, which lets
 * a search ask for both with number ranges. Each search order has its comparison in one table.
 */
import {distanceKm} from './geo.ts'
import type {Coordinate, EventOccurrence, Listing, PaymentType, Section} from './model.ts'
import {DAY} from './time.ts'

export const SEARCH_ORDERS = [
  'created_asc',
  'created_desc',
  'distance_asc',
  'distance_desc',
  'updated_asc',
  'updated_desc',
  'last_listed_asc',
  'last_listed_desc',
  'status_updated_desc',
  'price_asc',
  'price_desc',
  'date_desc',
  'popularity_desc',
  'event_start_at_asc',
  'event_popular_desc',
] as const
export type SearchOrder = (typeof SEARCH_ORDERS)[number]

/** How many days ago a status may have been reached for each last digit of its code. */
const AGE_STEPS = [0.5, 1, 3, 7, 30]

/**
 * The code that says what state a listing is in and for how long: 10 to 19 active, 20 to 24 gone and 30 to 34
 * expired within the last 30 days. Everything else has a code that no list of the app asks for.
 */
export function statusCode({status, statusSince}: Listing, now: number) {
  if (status === 'active') return 10
  // A listing picked up two days ago misses the steps of 0.5 and 1 day and fits 3, the third step,
  // so its code is 22. Past 30 days the same listing gets 52, outside the twenties.
  const decade = status === 'pickup_arranged' ? 20 : status === 'expired' ? 30 : 40
  const step = AGE_STEPS.findIndex((days) => now - statusSince <= days * DAY)
  return step < 0 ? 50 + decade / 10 : decade + step
}

type CodeRange = readonly [from: number, to: number]

/** Reads ranges such as "10..19,20..24". */
export const codeRanges = (text: string): CodeRange[] =>
  text.split(',').map((range) => [Number(range.slice(0, 2)), Number(range.slice(4))])

export interface Search extends Coordinate {
  page: number
  per_page: number
  sections: Section[]
  payment_type?: PaymentType
  order?: SearchOrder
  range_from?: number
  range_to: number
  terms?: string
  statuses: CodeRange[]
  has_collection?: '0' | '1'
  event_type?: EventOccurrence['type']
  /** Whose own choice of events it is. */
  event_interested?: number
}

interface Found {
  listing: Listing
  distance: number
}

/**
 * Puts the larger number first, so it serves for counts as well as times.
 */
const newest = (time: (listing: Listing) => number) => (a: Found, b: Found) => time(b.listing) - time(a.listing)
const nearest = (a: Found, b: Found) => a.distance - b.distance
const cheapest = (a: Found, b: Found) => a.listing.price - b.listing.price
/**
 * Swaps the two arguments instead of turning the sorted list round, so the tie-break by id in
 * searchListings still runs upwards.
 */
const reverse = (compare: (a: Found, b: Found) => number) => (a: Found, b: Found) => compare(b, a)
const mostLiked = (a: Found, b: Found) => b.listing.likes.size - a.listing.likes.size

/**
 * Counts only attendees whose status is 'interested'; without an event the count is 0.
 */
export const goingTo = (event?: EventOccurrence) =>
  [...(event?.attendees.values() ?? [])].filter(({status}) => status === 'interested').length

/**
 * A filter that is not set lets everything through. Once either is set, a listing without an event
 * fails, as it has no type and no attendees.
 */
const isEventFor = ({event}: Listing, {event_type: type, event_interested: personId}: Search) =>
  (!type || event?.type === type) && (!personId || event?.attendees.get(personId)?.status === 'interested')

/**
 * The Record type demands an entry for every search order, so a new order does not compile until
 * it has its comparison here.
 */
const comparisons: Record<SearchOrder, (a: Found, b: Found) => number> = {
  created_asc: reverse(newest(({createdAt}) => createdAt)),
  created_desc: newest(({createdAt}) => createdAt),
  distance_asc: nearest,
  distance_desc: reverse(nearest),
  updated_asc: reverse(newest(({updatedAt}) => updatedAt)),
  updated_desc: newest(({updatedAt}) => updatedAt),
  last_listed_asc: reverse(newest(({lastListed}) => lastListed)),
  last_listed_desc: newest(({lastListed}) => lastListed),
  status_updated_desc: newest(({statusSince}) => statusSince),
  price_asc: cheapest,
  price_desc: reverse(cheapest),
  date_desc: newest(({createdAt}) => createdAt),
  popularity_desc: mostLiked,
  event_start_at_asc: reverse(newest(({event}) => event?.startAt ?? 0)),
  event_popular_desc: newest(({event}) => goingTo(event)),
}

/** One page of what a search finds. Without an order the nearest come first: the map zooms out to the last. */
export function searchListings(listings: Iterable<Listing>, search: Search, now = Date.now()): Listing[] {
  const words = search.terms?.toLowerCase().split(/\s+/).filter(Boolean) ?? []
  const found: Found[] = []
  for (const listing of listings) {
    if (!search.sections.includes(listing.section)) continue
    if (search.payment_type && listing.paymentType !== search.payment_type) continue
    // The comparison with 0 binds tighter than !==, so two booleans are compared: '1' skips
    // listings without a collection, '0' skips those with one.
    if (search.has_collection && (search.has_collection === '1') !== listing.collectionId > 0) continue
    if (!isEventFor(listing, search)) continue
    const distance = distanceKm(search, listing.location)
    // The lower end is excluded and the upper included, so neighbouring rings share nothing: a
    // listing at exactly 5 km is found up to 5 but not from 5 to 10. A lower end of 0 counts as
    // none, which keeps listings at distance 0.
    if (distance > search.range_to || (search.range_from && distance <= search.range_from)) continue
    const code = statusCode(listing, now)
    if (!search.statuses.some(([from, to]) => code >= from && code <= to)) continue
    if (words.length) {
      const text = `${listing.title} ${listing.description}`.toLowerCase()
      // Every word must occur somewhere in the title or description, in any order and also inside
      // longer words.
      if (!words.every((word) => text.includes(word))) continue
    }
    found.push({listing, distance})
  }
  const compare = comparisons[search.order ?? 'distance_asc']
  // Equal listings fall back to the lower id, so their order does not depend on how the listings
  // came in and pages neither repeat nor skip them while the data stays the same.
  found.sort((a, b) => compare(a, b) || a.listing.id - b.listing.id)
  const start = (search.page - 1) * search.per_page
  return found.slice(start, start + search.per_page).map(({listing}) => listing)
}
