/*
 * Checks which words, or which moment to count down to, the badge gives for a mix of listing
 * status and conversation state. `label` fills in a loaded listing without a pickup, so each case
 * names only what matters to it.
 */
import {t} from '@/core/i18n/t'
import {type BadgeValues, getBadgeLabel} from './articleBadge'

const minutesFromNow = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString()
const inCard = {isBrowsing: false, pickupStatusVisible: true}

const label = (values: Partial<BadgeValues>, surroundings = inCard) =>
  getBadgeLabel(
    {isArticleLoaded: true, isConversationLoaded: true, pickupState: 'pickup_none', ...values},
    surroundings,
    t,
  )

// Some rows settle which state wins: "inactive" beats a pending offer, and a created pickup beats
// even a deleted listing. A pending listing with 0.9 minutes to go, or with no time at all, is
// live "any moment".
test.each<[string | undefined, Partial<BadgeValues>]>([
  [undefined, {}],
  [undefined, {status: 'active'}],
  [undefined, {status: 'deleted'}],
  ['Unlisted', {status: 'inactive', pickupState: 'offer_pending'}],
  ['Offer pending', {status: 'active', pickupState: 'offer_pending'}],
  ['Offer declined', {status: 'pending', pickupState: 'offer_declined'}],
  ['Pickup arranged', {status: 'deleted', pickupState: 'pickup_created'}],
  ['Pickup arranged', {status: 'pickup_arranged'}],
  ['Lending arranged', {status: 'pickup_arranged', subcategory: 'borrow'}],
  ['Offer accepted', {status: 'pickup_arranged', subcategory: 'sell_product'}],
  ['Sold', {status: 'pickup_arranged', subcategory: 'made_food', isOwner: true}],
  ['Bought', {status: 'pickup_arranged', subcategory: 'made_food', isOwner: false}],
  ['Live any moment', {status: 'pending', lastListed: minutesFromNow(0.9)}],
  ['Live any moment', {status: 'pending'}],
])('"%s" stands on %j', (text, values) => {
  expect(label(values)).toBe(text)
})

// Thirty minutes is beyond the limit of 1, so the time itself comes back instead of words.
test('a listing that goes live later counts down to it', () => {
  const lastListed = minutesFromNow(30)
  expect(label({status: 'pending', lastListed})).toEqual({liveAt: lastListed})
})

// `isBrowsing` is looked at before `pickupStatusVisible`.
test('an arranged pickup reads as gone on the browse list, and elsewhere shows only where it is wanted', () => {
  const gone = {status: 'pickup_arranged', lastUpdated: minutesFromNow(-5)} as const
  expect(label(gone, {...inCard, isBrowsing: true})).toBe('Gone 5 minutes ago')
  expect(label(gone, {...inCard, pickupStatusVisible: false})).toBeUndefined()
})
