/*
 * Pairs the sort orders that can be asked for with translated labels for sort selectors. The
 * exported lists are functions that wait for a translator: calling one gives {value, label}
 * objects in the order in which its pairs were passed to menu. The value is what ends up in the
 * request, the label is looked up below "sortOrder".
 */
import type {KeyBelow, Translate} from '@/core/i18n/t'

/** The values of the query parameter "order". */
export const orders = {
  CREATED_ASCENDING: 'created_asc',
  CREATED_DESCENDING: 'created_desc',
  DISTANCE_ASCENDING: 'distance_asc',
  DISTANCE_DESCENDING: 'distance_desc',
  UPDATED_ASCENDING: 'updated_asc',
  UPDATED_DESCENDING: 'updated_desc',
  LAST_LISTED_ASCENDING: 'last_listed_asc',
  LAST_LISTED_DESCENDING: 'last_listed_desc',
  STATUS_UPDATED_DESC: 'status_updated_desc',
  PRICE_ASCENDING: 'price_asc',
  PRICE_DESCENDING: 'price_desc',
  DATE_DESCENDING: 'date_desc',
  POPULARITY_DESCENDING: 'popularity_desc',
  /** Soonest first, whatever its name says. */
  EVENT_DATE_DESCENDING: 'event_start_at_asc',
  EVENT_POPULARITY_DESCENDING: 'event_popular_desc',
} as const

/**
 * The second entry is a key below "sortOrder", not a text. Without "as const" it would widen to
 * string and no longer fit KeyBelow.
 */
const NEWEST = [orders.LAST_LISTED_DESCENDING, 'newest'] as const
const CLOSEST = [orders.DISTANCE_ASCENDING, 'closest'] as const
const LOWEST_PRICE = [orders.PRICE_ASCENDING, 'lowestPrice'] as const
const HIGHEST_PRICE = [orders.PRICE_DESCENDING, 'highestPrice'] as const

/** The choices of a sort selector, in their order. */
const menu =
  (...choices: readonly (readonly [value: string, name: KeyBelow<'sortOrder'>])[]) =>
  (t: Translate) =>
    choices.map(([value, name]) => ({value, label: t(`sortOrder.${name}`)}))

export const freeFilters = menu(NEWEST, CLOSEST)
/**
 * The same function under another name, so a change to freeFilters shows here and in wantedFilters
 * too.
 */
export const borrowFilters = freeFilters
export const wantedFilters = freeFilters
export const sellFilters = menu(NEWEST, CLOSEST, LOWEST_PRICE, HIGHEST_PRICE)
/**
 * Differs from sellFilters only in offering the highest price before the lowest.
 */
export const madeFilters = menu(NEWEST, CLOSEST, HIGHEST_PRICE, LOWEST_PRICE)
export const eventsFilters = menu([orders.EVENT_DATE_DESCENDING, 'soonest'], CLOSEST, [
  orders.EVENT_POPULARITY_DESCENDING,
  'mostPopular',
])
