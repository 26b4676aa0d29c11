import type {Moment} from '@/core/format/timeAgo'
import {currentLocale} from '@/core/i18n/locale'

// The languages that the app speaks: a date in a third one would stand between English words.
const isSpanish = currentLocale === 'es'
const language = isSpanish ? 'es' : 'en'

const name = (part: 'weekday' | 'month', length: 'short' | 'long') => {
  const names = new Intl.DateTimeFormat(language, {[part]: length})
  return (date: Date) => names.format(date)
}
const weekday = name('weekday', 'short')
const month = name('month', 'long')
const shortMonth = name('month', 'short')

const ENDINGS = ['th', 'st', 'nd', 'rd']

/** The day of the month, as people say it: 1st, 2nd, 11th. */
function day(date: Date) {
  const number = date.getDate()
  if (isSpanish) return `${number}º`
  const isTeen = number > 10 && number < 14
  return `${number}${(!isTeen && ENDINGS[number % 10]) || 'th'}`
}

const two = (number: number) => String(number).padStart(2, '0')

/** "18:00" */
export function getFormattedTime(moment: Moment) {
  const date = new Date(moment)
  return `${two(date.getHours())}:${two(date.getMinutes())}`
}

/** "Mon, 1st Jan 2024" */
export function getFormattedDate(moment: Moment) {
  const date = new Date(moment)
  return `${weekday(date)}, ${day(date)} ${shortMonth(date)} ${date.getFullYear()}`
}

export const isSameDay = (a: Moment, b: Moment) => new Date(a).toDateString() === new Date(b).toDateString()

const longMoment = (date: Date) => `${weekday(date)}, ${day(date)} ${month(date)} ${getFormattedTime(date)}`

/** "Mon, 1st January 18:00 - 20:00": when an event takes place, in full. */
export function formatDateTimeRange(start: Moment, end?: Moment) {
  const text = longMoment(new Date(start))
  if (!end) return text
  return `${text} - ${isSameDay(start, end) ? getFormattedTime(end) : longMoment(new Date(end))}`
}

/** "Mon 1st January, 18:00 - 20:00", or only the days of an event that ends on a later one. */
export function formatEventCardDateTimeRange(start?: Moment, end?: Moment) {
  if (!start) return undefined
  const [from, to] = [new Date(start), new Date(end ?? start)]
  if (!isSameDay(from, to)) return `${weekday(from)}, ${day(from)} ${shortMonth(from)} - ${day(to)} ${shortMonth(to)}`
  const text = `${weekday(from)} ${day(from)} ${month(from)}, ${getFormattedTime(from)}`
  return end ? `${text} - ${getFormattedTime(to)}` : text
}
