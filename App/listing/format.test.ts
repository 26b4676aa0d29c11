/*
 * Pins how counts and money amounts read, chiefly at the limits where their form changes.
 */
import {formatMoney, formatNumber} from './format'

// The threshold is compared with the real count, not the maximum: 150,000 passes 100,000, so the
// maximum of 20,000 shortens to "20k+", while 50,000 leaves "20000+".
test.each([
  [[1234.567], '1,234.57'],
  [[1234.5, undefined, false], '1234.5'],
  [[9999, 10_000], '9,999'],
  [[12_678], '13k'],
  [[999_999], '1,000k'],
  [[1_000_000], '1M'],
  [[1_234_567], '1.2M'],
  [[2_500_000, 10_000], '10k+'],
  [[50_000, undefined, true, 100_000], '50,000'],
  [[150_000, undefined, true, 100_000], '150k'],
  [[50_000, 20_000, true, 100_000], '20000+'],
  [[150_000, 20_000, true, 100_000], '20k+'],
  [[700, 500], '500+'],
] as [Parameters<typeof formatNumber>, string][])('the count %j reads %s', (input, text) => {
  expect(formatNumber(...input)).toBe(text)
})

test.each([
  [5, '0.05'],
  [1200, 12],
  [1250, '12.50'],
  [9999, '99.99'],
  [10_050, 101],
])('%i minor units read %s', (amount, text) => {
  expect(formatMoney(amount)).toBe(text)
})
