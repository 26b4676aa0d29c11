import {currentLanguageTag, type Translate} from '@/core/i18n/t'
import {numberFormat} from './numberFormat'

const SYMBOLS = {
  AED: 'د.إ',
  AUD: '$',
  BGN: 'лв',
  BRL: 'R$',
  CAD: '$',
  CHF: 'Fr',
  CZK: 'Kč',
  DKK: '-kr.',
  EUR: '€',
  GBP: '£',
  HKD: '$',
  INR: '₹',
  JPY: '¥',
  MXN: '$',
  MYR: 'RM',
  NOK: '-kr.',
  NZD: '$',
  PLN: 'zł',
  RON: 'lei',
  SEK: '-kr.',
  SGD: '$',
  USD: '$',
} as const

export type CurrencyCode = keyof typeof SYMBOLS

export interface Currency {
  code: CurrencyCode
  symbol: string
  name: string
}

const codes = Object.keys(SYMBOLS) as CurrencyCode[]

export const currencyCodes = Object.freeze(Object.fromEntries(codes.map((code) => [code, code]))) as {
  readonly [Code in CurrencyCode]: Code
}

export const {
  AED,
  AUD,
  BGN,
  BRL,
  CAD,
  CHF,
  CZK,
  DKK,
  EUR,
  GBP,
  HKD,
  INR,
  JPY,
  MXN,
  MYR,
  NOK,
  NZD,
  PLN,
  RON,
  SEK,
  SGD,
  USD,
} = currencyCodes

/** Amounts are kept in the minor unit of their currency: 150 is £1.50. */
export const DECIMAL_CONVERSION = 100

/** How many minor units make one of the currency: the yen has none. */
export const conversionOf = (code: string) => (code === JPY ? 1 : DECIMAL_CONVERSION)

/** In the order in which pickers list them. */
export const getCurrencies = (t: Translate) =>
  Object.fromEntries(
    codes.map((code) => [
      code,
      {code, symbol: SYMBOLS[code], name: t(`global.currency.${code.toLowerCase() as Lowercase<CurrencyCode>}`)},
    ]),
  ) as Record<CurrencyCode, Currency>

/** An amount in major units, written as money. */
export const formatPrice = (amount: number, code: string) =>
  numberFormat(currentLanguageTag, {style: 'currency', currency: code}).format(amount)

/** A plain number to edit: without symbol or grouping. */
export const formatPriceWithoutSymbol = (amount: number, maximumFractionDigits = 2, minimumFractionDigits = 2) =>
  numberFormat(currentLanguageTag, {
    useGrouping: false,
    maximumFractionDigits,
    minimumFractionDigits: Math.min(minimumFractionDigits, maximumFractionDigits),
  }).format(amount)

/** Thousands, all set apart by the same sign, and perhaps decimals after another one. */
const GROUPED = /^([1-9]\d{0,2}([.,\s’'])\d{3}(?:\2\d{3})*)(?:(?!\2)[.,](\d*))?$/

/** "1.250" is a bit more than 1 only to those who write decimals after a point, in money that has them. */
const isDecimal = (typed: string, currency: string) =>
  /^\d+\.\d+$/.test(typed) && conversionOf(currency) > 1 && formatPriceWithoutSymbol(0).includes('.')

/**
 * Reads an amount as people type it, with a point or a comma before its decimals, and thousands set apart or not.
 * Nothing typed is 0, and what is no amount is not a number.
 */
export function readAmount(text: string, currency: string) {
  const typed = text.trim()
  const [, whole, , decimals = ''] = GROUPED.exec(typed) ?? []
  if (!whole || isDecimal(typed, currency)) return Number(typed.replace(',', '.'))
  return Number(`${whole.replace(/\D/g, '')}.${decimals}`)
}
