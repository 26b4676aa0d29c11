import {t} from '@/core/i18n/t'
import {
  duration,
  format,
  getGoneInTime,
  getMaximumListItemForTime,
  getResponseTime,
  isExpiringSoon,
  isJustAdded,
} from './time'

const SECOND = 1000
const MINUTE = 60 * SECOND
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR
const WEEK = 7 * DAY

beforeEach(() => jest.useFakeTimers({now: new Date('2026-06-15T12:00:00Z')}))
afterEach(() => jest.useRealTimers())

const before = (milliseconds: number) => new Date(Date.now() - milliseconds).toISOString()

test('a duration is the same in both directions, and none without a date', () => {
  expect(duration(before(90 * MINUTE), new Date(), 'hour')).toBe(1)
  expect(duration(new Date(), before(90 * MINUTE), 'hour')).toBe(1)
  expect(duration(new Date(), before(90 * MINUTE), 'hour', true)).toBe(2)
  expect(duration('soon', new Date(), 'day')).toBeNaN()
})

test('a listing is just added for three hours', () => {
  expect(isJustAdded(before(3 * HOUR - MINUTE))).toBe(true)
  expect(isJustAdded(before(3 * HOUR))).toBe(false)
})

test.each([
  ['free_food', 2 * HOUR - MINUTE, true],
  ['free_food', 2 * HOUR, false],
  ['free_food', -HOUR, true],
  ['free_product', 23 * HOUR, true],
  ['sell_product', HOUR, false],
])('%s that ends in %i ms: expiring soon %s', (subcategory, left, expected) => {
  expect(isExpiringSoon(before(-left), subcategory)).toBe(expected)
})

test.each([
  [5 * SECOND, 'just now', 'just now'],
  [45 * SECOND, '45 seconds ago', '45 seconds ago'],
  [61 * SECOND, '1 minute ago', '1 minute ago'],
  [5 * HOUR, '5 hours ago', '5 hours ago'],
  [5 * WEEK, '1 month ago', '1 month ago'],
  [10 * WEEK, '2 months ago', 'April 2026'],
  [800 * DAY, '2 years ago', 'April 2024'],
  [-2.5 * HOUR, 'in 2 hours', 'in 2 hours'],
  [-70 * DAY, 'in 2 months', 'in 2 months'],
])('a moment %i ms ago reads "%s", limited to months "%s"', (ago, text, limited) => {
  expect(format(before(ago), false, false, t)).toBe(text)
  expect(format(before(ago), true, false, t)).toBe(limited)
})

test('a listing was gone in its largest whole unit', () => {
  const lastListed = before(DAY)
  const after = (milliseconds: number) => new Date(Date.parse(lastListed) + milliseconds)
  expect(getGoneInTime({lastListed, firstRequest: after(90 * SECOND)}, t)).toBe('1 minute')
  expect(getGoneInTime({lastListed, lastUpdated: after(3 * HOUR)}, t)).toBe('3 hours')
  expect(getGoneInTime({lastListed, firstRequest: after(10)}, t)).toBe('no time')
  expect(getGoneInTime({firstRequest: after(0)}, t)).toBeUndefined()
})

test.each([
  [12 * 3600, '1 day'],
  ['39600', '11 hours'],
  [29 * 60, '29 minutes'],
  [0, '0 minutes'],
])('an answer within %s seconds reads "%s"', (seconds, text) => {
  expect(getResponseTime(seconds, t)).toBe(text)
})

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
  expect(getMaximumListItemForTime(new Date(2026, 3, 16))).toBe(648)
})
