/*
 * Checks the time rules of listings against a frozen clock: just added, expiring soon, how fast
 * something went, and the longest duration for a use-by date.
 */
import {t} from '@/core/i18n/t'
import {getGoneInTime, getMaximumListItemForTime, isExpiringSoon, isJustAdded} from './listingTimes'

const SECOND = 1000
const MINUTE = 60 * SECOND
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR

// The expected values hold only while the clock stands still, since both the helper below and the
// tested code read the current time.
beforeEach(() => jest.useFakeTimers({now: new Date('2026-06-15T12:00:00Z')}))
afterEach(() => jest.useRealTimers())

const before = (milliseconds: number) => new Date(Date.now() - milliseconds).toISOString()

test('a listing is just added for three hours', () => {
  // A minute short of three hours counts as 2 whole hours, which is within the limit; three full
  // hours are not.
  expect(isJustAdded(before(3 * HOUR - MINUTE))).toBe(true)
  expect(isJustAdded(before(3 * HOUR))).toBe(false)
})

// The limit is 2 hours for free food and 24 for free products; a kind without a limit gets 0, so
// one hour left is not soon.
test.each([
  ['free_food', 2 * HOUR - MINUTE, true],
  ['free_food', 2 * HOUR, false],
  ['free_food', -HOUR, true],
  ['free_product', 23 * HOUR, true],
  ['sell_product', HOUR, false],
])('%s that ends in %i ms: expiring soon %s', (subcategory, left, expected) => {
  expect(isExpiringSoon(before(-left), subcategory)).toBe(expected)
})

test('a listing was gone in its largest whole unit', () => {
  const lastListed = before(DAY)
  const after = (milliseconds: number) => new Date(Date.parse(lastListed) + milliseconds)
  expect(getGoneInTime({lastListed, firstRequest: after(90 * SECOND)}, t)).toBe('1 minute')
  expect(getGoneInTime({lastListed, lastUpdated: after(3 * HOUR)}, t)).toBe('3 hours')
  expect(getGoneInTime({lastListed, firstRequest: after(10)}, t)).toBe('no time')
  expect(getGoneInTime({firstRequest: after(0)}, t)).toBeUndefined()
})

// 12 July is 27 days away, and 27 * 24 is 648. December is capped at 672, and today gives the
// midnight value.
test.each([
  ['2026-06-15', -999],
  ['2026-06-16', 24],
  ['2026-07-12', 648],
  ['2026-12-24', 672],
  ['2026-06-14', undefined],
  ['unreadable', undefined],
])('something to be used by %s may be listed for %s hours', (useBy, hours) => {
  expect(getMaximumListItemForTime(useBy)).toBe(hours)
})

test('the day on which the clocks change counts as a whole day', () => {
  jest.setSystemTime(new Date(2026, 2, 20, 9))
  // Months count from 0, so this runs from 20 March to 16 April: 27 days, or 648 hours, even where
  // an hour is lost in between.
  expect(getMaximumListItemForTime(new Date(2026, 3, 16))).toBe(648)
})
