/*
 * Checks the English date texts on fixed days of January 2024, built in local time so that the
 * expected hours do not depend on the time zone.
 */
import {formatDateTimeRange, formatEventCardDateTimeRange, getFormattedDate} from './dateTexts'

const at = (day: number, hour: number) => new Date(2024, 0, day, hour)

test.each([
  ['without an end', undefined, 'Mon, 1st January 18:00', 'Mon 1st January, 18:00'],
  ['the same evening', at(1, 20), 'Mon, 1st January 18:00 - 20:00', 'Mon 1st January, 18:00 - 20:00'],
  ['days later', at(3, 12), 'Mon, 1st January 18:00 - Wed, 3rd January 12:00', 'Mon, 1st Jan - 3rd Jan'],
])('an event that ends %s', (_end, end, inFull, onCard) => {
  expect(formatDateTimeRange(at(1, 18), end)).toBe(inFull)
  expect(formatEventCardDateTimeRange(at(1, 18).toISOString(), end?.toISOString())).toBe(onCard)
})

// 11 and 13 would end in "st" and "rd" by their last digit; 23 and 31 do follow it.
test.each([
  [2, 'Tue, 2nd Jan 2024'],
  [11, 'Thu, 11th Jan 2024'],
  [13, 'Sat, 13th Jan 2024'],
  [23, 'Tue, 23rd Jan 2024'],
  [31, 'Wed, 31st Jan 2024'],
])('day %i reads %s', (day, text) => expect(getFormattedDate(at(day, 9))).toBe(text))
