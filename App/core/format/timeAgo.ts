import type {Translate} from '@/core/i18n/t'

/** A date, or a date and time as the service writes it. */
export type Moment = Date | string | number

/** The rows of the texts: two for each unit, for one and for several. */
const ROWS = [
  'now',
  'seconds',
  'minute',
  'minutes',
  'hour',
  'hours',
  'day',
  'days',
  'week',
  'weeks',
  'month',
  'months',
  'year',
  'years',
] as const

/** From each unit to the next: seconds, minutes, hours, days, weeks, months, years. */
const DIVISORS = [60, 60, 24, 7, 365 / 7 / 12, 12]

const MONTHS = [
  'january',
  'february',
  'march',
  'april',
  'may',
  'june',
  'july',
  'august',
  'september',
  'october',
  'november',
  'december',
] as const

function rowOf(seconds: number) {
  let value = seconds
  let level = 0
  for (const divisor of DIVISORS) {
    if (value < divisor) break
    value /= divisor
    level++
  }
  const count = Math.floor(value)
  const isSeveral = count > (level === 0 ? 9 : 1)
  return {row: ROWS[2 * level + (isSeveral ? 1 : 0)] as (typeof ROWS)[number], count}
}

/** The month and year of that many seconds ago. */
export function dateFromSeconds(seconds: number, t: Translate): string {
  const date = new Date()
  date.setSeconds(-seconds)
  const month = MONTHS[date.getMonth()] as (typeof MONTHS)[number]
  return `${t(`global.time.monthNames.${month}`)} ${date.getFullYear()}`
}

/**
 * How long ago a moment was, or how soon it comes. With `limit` moments of two months ago and more read as
 * their month and year; with `live` the words for a listing that is not live yet come first.
 */
export function format(moment: Moment, limit: boolean | undefined, live: boolean | undefined, t: Translate): string {
  const elapsed = (Date.now() - new Date(moment).getTime()) / 1000
  const seconds = Math.abs(elapsed)
  const {row, count} = rowOf(seconds)

  // The number goes in as text: each row has its own words, so no plural form must be picked.
  let text = t(`helpers.time.timeago.${row}.${elapsed < 0 ? 'post' : 'pre'}`, {count: String(count)})
  const isLongAgo = elapsed >= 0 && (row === 'months' || row === 'year' || row === 'years')
  if (limit && isLongAgo) text = t(`helpers.time.timeago.${row}.since`, {date: dateFromSeconds(seconds, t)})
  return live ? `${t('components.articleImage.status.live')} ${text}` : text
}
