import {HOURS_IN_DAY} from '@/core/format/time'
import type {Translate} from '@/core/i18n/t'
import {MIDNIGHT_EXPIRY} from './listingDefaults'
import {DAYS, HOURS, VISIBLE_HOURS} from './listingDurations'

interface Offer {
  /** Hours. Offers nothing longer, when it is itself on offer. */
  expiry?: number
  /** Every hour of the day, for a listing that runs already. */
  showHiddenOptions?: boolean
  includeZero?: boolean
}

export function getHours({expiry, showHiddenOptions, includeZero}: Offer = {}) {
  const hours = [...(includeZero ? [0] : []), ...(showHiddenOptions ? HOURS : VISIBLE_HOURS)]
  const last = expiry === undefined ? -1 : hours.indexOf(expiry)
  return last < 0 ? hours : hours.slice(0, last + 1)
}

export const getDays = (expiry?: number) =>
  expiry === undefined ? DAYS : DAYS.slice(0, DAYS.indexOf(expiry / HOURS_IN_DAY) + 1)

/** What a listing's duration reads as. */
export function getSelectedOption({delay, t}: {delay: number; t: Translate}) {
  if (delay === MIDNIGHT_EXPIRY) return t('global.time.untilMidnight')
  if (delay >= HOURS_IN_DAY) return t('global.time.day.pluralise', {count: Math.ceil(delay / HOURS_IN_DAY)})
  return t('global.time.hour.pluralise', {count: Math.ceil(delay)})
}

/** The durations to choose from. Their values are hours, as texts. */
export function getOptions({
  t,
  includeMidnightExpiry,
  ...offer
}: Offer & {t: Translate; includeMidnightExpiry?: boolean}) {
  const values = [
    ...(includeMidnightExpiry ? [MIDNIGHT_EXPIRY] : []),
    ...getHours(offer),
    ...getDays(offer.expiry).map((days) => days * HOURS_IN_DAY),
  ]
  return values.map((delay) => ({
    label: delay === 0 ? t('global.time.noDelay') : getSelectedOption({delay, t}),
    value: String(delay),
  }))
}
