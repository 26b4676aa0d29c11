import {conversionOf, formatPriceWithoutSymbol} from '@/core/format/money'

export const DECIMAL_PLACES = 2

/** Minor units as people type an amount. */
export const formatPriceToString = (minorUnits: number, conversion: number) =>
  formatPriceWithoutSymbol(minorUnits / conversion, DECIMAL_PLACES)

/** Reads what an amount begins with: "12,50" is 12.5, and so is "12.5 pounds". Thousands may be set apart. */
function readPrice(text: string) {
  const withoutGroups = text.replace(/\.(?=[\d.]*,\d)/g, '').replace(/[,\s](?=\d{3}(?!\d))/g, '')
  return Number.parseFloat(withoutGroups.replace(',', '.'))
}

/** Typed major units in minor ones, which may have decimals of their own. */
export function formatPrice(text: string, currencyCode: string) {
  const precision = 10 ** DECIMAL_PLACES
  return Math.round(readPrice(text) * conversionOf(currencyCode) * precision) / precision
}

export const isPriceValid = (text: string) => readPrice(text) >= 0
