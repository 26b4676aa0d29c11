import {formatPrice, formatPriceWithoutSymbol} from './money'

test.each([
  [1.5, 'EUR', '€1.50'],
  [500, 'JPY', '¥500'],
  [1234.5, 'GBP', '£1,234.50'],
])('%d %s reads %s', (amount, code, text) => {
  expect(formatPrice(amount, code)).toBe(text)
})

test('a price to edit is a plain number', () => {
  expect(formatPriceWithoutSymbol(1234.5)).toBe('1234.50')
  expect(formatPriceWithoutSymbol(12.4, 0)).toBe('12')
})
