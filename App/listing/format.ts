import {DECIMAL_CONVERSION} from '@/core/format/money'
import {numberFormat} from '@/core/format/numberFormat'
import {t} from '@/core/i18n/t'

export const TEN_THOUSAND = 10_000
export const MILLION = 1_000_000

/** Always with English marks, whatever the device's language. */
const toNumber = (number: number, precision = 2) =>
  numberFormat('en', {maximumFractionDigits: precision}).format(number)

/**
 * A count in few characters: 12,678 is "13k". From `maximum` on it reads as "at least": "10k+". With a `threshold`
 * only counts from there on are shortened.
 */
export function formatNumber(number: number, maximum?: number, keepCommas = true, threshold?: number): string {
  const isMaximum = maximum !== undefined && maximum <= number
  const shown = isMaximum ? maximum : number
  const text = (form: 'thousand' | 'million', value: string) =>
    t(`helpers.formatNumber.${form}${isMaximum ? 'Maximum' : ''}`, {number: value})

  if (!threshold || threshold <= number) {
    if (shown >= MILLION) return text('million', toNumber(shown / MILLION, 1))
    if (shown >= TEN_THOUSAND) return text('thousand', toNumber(shown / 1000, 0))
  }
  if (isMaximum) return t('helpers.formatNumber.numberMaximum', {number: shown})
  return keepCommas ? toNumber(shown) : toNumber(shown).replaceAll(',', '')
}

/** An amount in minor units for texts with little room: whole from 100 on, else with both decimals or none. */
export function formatMoney(minorUnits: number): number | string {
  const amount = minorUnits / DECIMAL_CONVERSION
  if (amount >= 100) return Math.round(amount)
  return Number.isInteger(amount) ? amount : amount.toFixed(2)
}
