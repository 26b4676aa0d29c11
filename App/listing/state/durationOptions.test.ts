/*
 * Checks the hours and days on offer for a given longest duration, the full list of options, and
 * the text of a single duration.
 */
import {t} from '@/core/i18n/t'
import {getDays, getHours, getOptions, getSelectedOption} from './durationOptions'

test.each([
  [{}, [1, 2, 3, 4, 6, 8], 28],
  [{expiry: 4}, [1, 2, 3, 4], 0],
  [{expiry: 48}, [1, 2, 3, 4, 6, 8], 2],
  [{expiry: 5}, [1, 2, 3, 4, 6, 8], 0],
  [{includeZero: true, expiry: 2}, [0, 1, 2], 0],
])('%j offers the hours %j and %i days', (offer, hours, days) => {
  expect(getHours(offer)).toEqual(hours)
  expect(getDays((offer as {expiry?: number}).expiry)).toHaveLength(days)
})

test('a running listing can be given every hour', () => {
  const labels = getOptions({t, includeMidnightExpiry: true, includeZero: true, showHiddenOptions: true})
  // One midnight, one zero, the hours 1 to 23 and the days 1 to 28 make 53; 24 hours appears once,
  // as a day.
  expect(labels).toHaveLength(53)
  expect(labels.slice(0, 3)).toEqual([
    {label: 'Until midnight', value: '-999'},
    {label: 'No delay', value: '0'},
    {label: '1 hour', value: '1'},
  ])
  expect(labels.at(-1)).toEqual({label: '28 days', value: '672'})
})

// Parts are rounded up: 30 / 24 is 1.25, which reads as 2 days.
test.each([
  [-999, 'Until midnight'],
  [30, '2 days'],
  [0.5, '1 hour'],
  [0, '0 hours'],
])('%d hours read %s', (delay, text) => expect(getSelectedOption({delay, t})).toBe(text))
