/*
 * Counts what a person has done, afresh on each call and without changing the world. `deedsOf`
 * combines three sources: recent pickups for what was given and received, `handovers` for
 * conversations that ended in a pickup, and the stories of the whole neighbourhood. Ratings, age
 * and points come straight from the person.
 */
import type {Person} from './model.ts'
import {recentPickups} from './quota.ts'
import {storiesOf} from './routes/feed.ts'
import {DAY} from './time.ts'
import type {World} from './world.ts'

/** What somebody has done for the neighbourhood so far, counted. */
export interface Deeds {
  given: number
  received: number
  foodGiven: number
  lent: number
  sold: number
  wishes: number
  stories: number
  storyLikes: number
  comments: number
  /**
   * Only ratings of exactly 10 count.
   */
  topRatings: number
  /**
   * Whole years of 365 days, rounded down: 800 days make 2.
   */
  years: number
  points: number
}

/** Handovers besides those of free listings, from whoever had the thing to whoever wanted it. */
function handovers({conversations, listings}: World, id: number) {
  const counts = {foodGiven: 0, lent: 0, sold: 0, wishes: 0}
  for (const {listingId, ownerId, pickupState} of conversations.values()) {
    // Conversations whose listing cannot be found are skipped, as are those without an agreed
    // pickup.
    const listing = listings.get(listingId ?? 0)
    if (!listing || pickupState !== 'pickup_created') continue
    const {section, paymentType} = listing
    if (section.startsWith('wanted')) {
      // For a wanted listing the roles are reversed: whoever opened the conversation had the
      // thing, so the wish counts for them and not for the listing's owner.
      if (ownerId === id) counts.wishes++
    } else if (listing.ownerId === id) {
      // The order matters: something lent for money counts as lent, not sold. Free things that are
      // neither lent nor in the section "food" are not counted here.
      if (section === 'borrow') counts.lent++
      else if (paymentType !== 'no_payment_type') counts.sold++
      else if (section === 'food') counts.foodGiven++
    }
  }
  return counts
}

export function deedsOf(world: World, person: Person): Deeds {
  const {received, offered: given} = recentPickups(world, person)
  const stories = storiesOf(world)
  const own = stories.filter(({authorId}) => authorId === person.id)
  return {
    given,
    received,
    ...handovers(world, person.id),
    stories: own.length,
    storyLikes: own.reduce((sum, {likes}) => sum + likes.size, 0),
    comments: stories.flatMap(({comments}) => comments).filter(({authorId}) => authorId === person.id).length,
    topRatings: [...person.ratings.values()].filter((rating) => rating === 10).length,
    years: Math.floor((Date.now() - person.createdAt) / (365 * DAY)),
    points: person.points,
  }
}
