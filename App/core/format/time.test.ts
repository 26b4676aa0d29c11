/*
 * Checks durations, relative times and answer times against a clock that stands still, so that
 * `before` and the code under test share one present moment.
 */
import {t} from '@/core/i18n/t'
import {duration, format, getResponseTime} from './time'

const SECOND = 1000
const MINUTE = 60 * SECOND
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR
const WEEK = 7 * DAY

beforeEach(() => jest.useFakeTimers({now: new Date('2026-06-15T12:00:00Z')}))
afterEach(() => jest.useRealTimers())

const before = (milliseconds: number) => new Date(Date.now() - milliseconds).toISOString()

// 90 minutes are 1.5 hours: cut down to 1, or rounded to 2.
test('a duration is the same in both directions, and none without a date', () => {
  expect(duration(before(90 * MINUTE), new Date(), 'hour')).toBe(1)
  expect(duration(new Date(), before(90 * MINUTE), 'hour')).toBe(1)
  expect(duration(new Date(), before(90 * MINUTE), 'hour', true)).toBe(2)
  expect(duration('soon', new Date(), 'day')).toBeNaN()
})

// Five weeks are still a single month, which the limit leaves alone; ten weeks reach back to 6
// April. Moments to come keep their relative words even when limited.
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

// Half a day rounds up to 1 day, while 11 hours are 0.46 of a day, round to 0 and fall through to
// hours.
test.each([
  [12 * 3600, '1 day'],
  ['39600', '11 hours'],
  [29 * 60, '29 minutes'],
  [0, '0 minutes'],
])('an answer within %s seconds reads "%s"', (seconds, text) => {
  expect(getResponseTime(seconds, t)).toBe(text)
})
