/*
 * Checks how typed amounts are read in different currencies and turned into minor units, and which
 * texts count as an offer.
 */
import {formatPrice, isPriceValid} from './offerPrice'

// 12.345 pounds give 1234.5, as formatPrice rounds to two decimals of a minor unit.
test.each([
  ['10', 'GBP', 1000],
  ['19.99', 'GBP', 1999],
  ['12,50', 'EUR', 1250],
  ['1,200', 'GBP', 120_000],
  ['1,200.50', 'GBP', 120_050],
  ['1.200,50', 'EUR', 120_050],
  ['1 200,50', 'EUR', 120_050],
  ['12.345', 'GBP', 1234.5],
  ['450', 'JPY', 450],
  [' 12 pounds', 'GBP', 1200],
  ['0', 'GBP', 0],
])('an offer of "%s" %s is %d minor units', (text, currency, expected) => {
  expect(isPriceValid(text, currency)).toBe(true)
  expect(formatPrice(text, currency)).toBe(expected)
})

// Text without a digit becomes NaN, which is not >= 0.
test.each(['', ' ', '-1', 'twelve'])('"%s" is no offer', (text) => expect(isPriceValid(text, 'GBP')).toBe(false))
