import type {Listing, Person} from './model.ts'
import {DAY} from './time.ts'
import type {World} from './world.ts'

/** Free listings that one person may pick up in four weeks. */
export const PICKUP_LIMIT = 200

export const isFree = ({section, paymentType}: Listing) =>
  ['food', 'product'].includes(section) && paymentType === 'no_payment_type'

/** The free listings that a person has lately picked up from others, and that others have picked up from them. */
export function recentPickups({conversations, listings}: World, {id, pastPickups}: Person, now = Date.now()) {
  const counts = {...pastPickups}
  for (const {listingId, ownerId, pickupState, updatedAt} of conversations.values()) {
    const listing = listings.get(listingId ?? 0)
    if (!listing || !isFree(listing) || pickupState !== 'pickup_created') continue
    if (ownerId === id && now - updatedAt < 28 * DAY) counts.received++
    if (listing.ownerId === id && now - updatedAt < 90 * DAY) counts.offered++
  }
  return counts
}
