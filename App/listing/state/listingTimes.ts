import {duration, getDaysUntilExpiry, HOURS_IN_DAY} from '@/core/format/time'
import type {Moment} from '@/core/format/timeAgo'
import type {Translate} from '@/core/i18n/t'
import {MAXIMUM_EXPIRY_TIME_HOURS, MIDNIGHT_EXPIRY} from './listingDefaults'
import {ARTICLE_STATUS} from './status'

export const isJustAdded = (listedAt: Moment) => duration(listedAt, new Date(), 'hour') <= 2

/** Below how many hours a listing of that kind counts as expiring soon. Others never do. */
const EXPIRING_HOURS: Partial<Record<string, number>> = {free_food: 2, free_product: HOURS_IN_DAY}

export const isExpiringSoon = (expiry: Moment, subcategory: string) =>
  duration(new Date(), expiry, 'hour') < (EXPIRING_HOURS[subcategory] ?? 0)

export const isGone = (status?: string) =>
  status === ARTICLE_STATUS.PICKUP_ARRANGED || status === ARTICLE_STATUS.INACTIVE

interface ListingDates {
  firstRequest?: Moment
  lastUpdated?: Moment
  lastListed?: Moment
}

const GONE_IN_UNITS = ['year', 'month', 'day', 'hour', 'minute', 'second'] as const

/** How long a listing was to be had, in its largest whole unit; nothing while a date is missing. */
export function getGoneInTime({firstRequest, lastUpdated, lastListed}: ListingDates, t: Translate) {
  const gone = firstRequest || lastUpdated
  if (!gone || !lastListed) return undefined
  for (const unit of GONE_IN_UNITS) {
    const count = duration(gone, lastListed, unit)
    if (count >= 1) return t(`global.time.${unit}.pluralise`, {count})
  }
  return t('global.time.noTime')
}

/** The longest listing duration, in hours, for something to be used by that date. */
export function getMaximumListItemForTime(useBy: Moment): number | undefined {
  const days = getDaysUntilExpiry(useBy)
  if (!(days >= 0)) return undefined
  return days === 0 ? MIDNIGHT_EXPIRY : Math.min(days * HOURS_IN_DAY, MAXIMUM_EXPIRY_TIME_HOURS)
}
