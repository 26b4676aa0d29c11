import type {Translate} from '@/core/i18n/t'
import type {Moment} from './timeAgo'

export {format} from './timeAgo'

export const MILLISECONDS_IN_SECOND = 1000
export const MILLISECONDS_IN_MINUTE = 60 * MILLISECONDS_IN_SECOND
export const MILLISECONDS_IN_HOUR = 60 * MILLISECONDS_IN_MINUTE
export const HOURS_IN_DAY = 24
export const MILLISECONDS_IN_ONE_DAY = HOURS_IN_DAY * MILLISECONDS_IN_HOUR
export const MILLISECONDS_IN_ONE_WEEK = 7 * MILLISECONDS_IN_ONE_DAY
export const MILLISECONDS_IN_YEAR = 365.25 * MILLISECONDS_IN_ONE_DAY
export const MILLISECONDS_IN_MONTH = MILLISECONDS_IN_YEAR / 12

const LENGTHS = {
  year: MILLISECONDS_IN_YEAR,
  month: MILLISECONDS_IN_MONTH,
  week: MILLISECONDS_IN_ONE_WEEK,
  day: MILLISECONDS_IN_ONE_DAY,
  hour: MILLISECONDS_IN_HOUR,
  minute: MILLISECONDS_IN_MINUTE,
  second: MILLISECONDS_IN_SECOND,
}

export type TimeUnit = keyof typeof LENGTHS

/** Whole units between two moments, whichever comes first; not a number when one of them is no date. */
export function duration(from: Moment, to: Moment, unit: TimeUnit, rounded = false): number {
  const units = Math.abs(new Date(to).getTime() - new Date(from).getTime()) / LENGTHS[unit]
  return rounded ? Math.round(units) : Math.floor(units)
}

/** The time in which a person usually answers, rounded to the nearest day, hour or minute. */
export function getResponseTime(seconds: number | string, t: Translate) {
  const span = Number.parseFloat(String(seconds)) * MILLISECONDS_IN_SECOND
  const count = (unit: 'day' | 'hour' | 'minute') => duration(0, span, unit, true)
  const unit = count('day') >= 1 ? 'day' : count('hour') >= 1 ? 'hour' : 'minute'
  return t(`global.time.${unit}.pluralise`, {count: count(unit)})
}

const DATE_ONLY = /^\d{4}-\d{2}-\d{2}$/

/** The day itself, as a number that rises by one each day: clock changes make some days shorter than others. */
const dayNumber = (date: Date) =>
  Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / MILLISECONDS_IN_ONE_DAY

/** Days from today to the day of that moment; below 0 when it has passed. */
export function getDaysUntilExpiry(moment: Moment): number {
  // Without a time the platform reads midnight in London, which is still yesterday in New York.
  const local = typeof moment === 'string' && DATE_ONLY.test(moment) ? `${moment}T00:00` : moment
  return dayNumber(new Date(local)) - dayNumber(new Date())
}
