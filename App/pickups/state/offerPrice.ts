import {conversionOf, formatPriceWithoutSymbol, readAmount} from '@/core/format/money'

export const DECIMAL_PLACES = 2

/** Minor units as people type an amount. */
export const formatPriceToString = (minorUnits: number, conversion: number) =>
  formatPriceWithoutSymbol(minorUnits / conversion, DECIMAL_PLACES)

/** Words may follow an offer, as in "12.5 pounds". */
function readPrice(text: string, currencyCode: string) {
  const [amount] = /^[-\d.,\s’']*\d/.exec(text) ?? []
  return amount ? readAmount(amount, currencyCode) : Number.NaN
}

/** Typed major units in minor ones, which may have decimals of their own. */
export function formatPrice(text: string, currencyCode: string) {
  const precision = 10 ** DECIMAL_PLACES
  return Math.round(readPrice(text, currencyCode) * conversionOf(currencyCode) * precision) / precision
}

export const isPriceValid = (text: string, currencyCode: string) => readPrice(text, currencyCode) >= 0
