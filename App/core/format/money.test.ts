/*
 * Checks how prices are written and how typed amounts are read. The module is loaded twice, once
 * in the usual way and once for a Spanish device, so that both readings of one text can be
 * compared.
 */
import {formatPrice, formatPriceWithoutSymbol, readAmount} from './money'

/** The device's language is read when the module loads. */
function loadInSpain(): typeof import('./money') {
  // Without the reset, `require` would return the copy already loaded, with its first language.
  jest.resetModules()
  jest.doMock('@/platform/locale', () => ({deviceLanguage: 'es', deviceLanguageTag: 'es-ES'}))
  return require('./money')
}
const {readAmount: readInSpain} = loadInSpain()

test.each([
  [1.5, 'EUR', '€1.50'],
  [500, 'JPY', '¥500'],
  [1234.5, 'GBP', '£1,234.50'],
])('%d %s reads %s', (amount, code, text) => {
  expect(formatPrice(amount, code)).toBe(text)
})

test('a price to edit is a plain number', () => {
  expect(formatPriceWithoutSymbol(1234.5)).toBe('1234.50')
  // The default minimum of two decimals has to sink to the maximum of 0, or `Intl` would throw a
  // RangeError.
  expect(formatPriceWithoutSymbol(12.4, 0)).toBe('12')
})

/**
 * `toBe` compares with `Object.is`, for which NaN equals NaN.
 */
const refused = Number.NaN

test.each([
  ['', 'GBP', 0, 0],
  ['12.50', 'GBP', 12.5, 12.5],
  ['1,20', 'GBP', 1.2, 1.2],
  ['0.125', 'GBP', 0.125, 0.125],
  ['1,200', 'GBP', 1200, 1200],
  ['1 200', 'EUR', 1200, 1200],
  ['1,200.50', 'GBP', 1200.5, 1200.5],
  ['1.200,50', 'EUR', 1200.5, 1200.5],
  ['1.234.567', 'EUR', 1_234_567, 1_234_567],
  ['1.200', 'EUR', 1.2, 1200],
  ['1.200', 'JPY', 1200, 1200],
  ['12abc', 'GBP', refused, refused],
  ['1,2,3', 'GBP', refused, refused],
  ['1,200,50', 'GBP', refused, refused],
  ['12 50', 'GBP', refused, refused],
])('"%s" %s is %d to an English reader, and %d to a Spanish one', (text, currency, english, spanish) => {
  expect(readAmount(text, currency)).toBe(english)
  expect(readInSpain(text, currency)).toBe(spanish)
})
