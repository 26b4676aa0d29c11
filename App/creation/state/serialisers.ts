/*
 * Translates between the form, the save request and a stored listing, one serialiser for each part
 * of the form. On saving, the add methods read the state and fill a shared request body, or put a
 * code into a shared errors object. On editing, the edit methods fill one shared payload from the
 * listing, so what one of them needs from that payload must be there before it runs. Prices,
 * expiry and go-live moments are converted on the way.
 */
import {ERROR_CODES} from '@/core/api/errorCodes'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {PRODUCTION} from '@/core/config/environments'
import {isPantryKeeper} from '@/core/config/roles'
import {conversionOf, GBP, readAmount} from '@/core/format/money'
import {MILLISECONDS_IN_HOUR, MILLISECONDS_IN_YEAR} from '@/core/format/time'
import type {Payloads, RootState} from '@/core/store/types'
import {type ArticleItem, DEFAULT_COLLECTION_ID, DEFAULT_VETERAN_DELAY} from '@/listing/state/article'
import {isOffered, isSell, isWanted} from '@/listing/state/kinds'
import {
  DEFAULT_PRODUCT_EXPIRY,
  MAXIMUM_EXPIRY_TIME_HOURS,
  MIDNIGHT_EXPIRY,
  MINIMUM_EXPIRY_TIME_HOURS,
} from '@/listing/state/listingDefaults'
import {DEFAULT_EXPIRY_BY_SUBCATEGORY} from '@/listing/state/listingDurations'
import {getDelay, getLastListedDateString} from '@/listing/state/makeLiveIn'
import {paymentTypes} from '@/listing/state/paymentTypes'
import {ARTICLE_STATUS, type ArticleStatus} from '@/listing/state/status'
import {getSectionFromSubcategory, subcategoryFromArticle} from '@/listing/state/subcategory'
import {getHome, readAccount} from '@/profiles/state/account'
import {readCollections} from './collections'
import {type FormChange, isUpdating, type PhotoEntry, readForm} from './form'

/** What a save sends. Members that a kind of listing does not have stay out. */
export interface ArticleSaveRequest {
  article: {
    photos?: readonly PhotoEntry[]
    section?: string
    title?: string
    description?: string
    /** 0 for a personal listing. */
    collection_id?: number
    items?: number
    collection_notes?: string
    tags?: readonly string[]
    /** In minor units of the currency. */
    price?: number
    currency?: string
    payment_type?: string
    expiry?: string
    veteran_delay?: number
    last_listed?: string
    status?: ArticleStatus
  }
  pickup_location: {lat?: number; long?: number}
}

export type FormErrors = Payloads['ARTICLE_CREATE_FAIL']

/** Between a field of the form and the service's listing. */
export interface Serialiser {
  /** Checks the field and puts it into the request, or its error code into `errors`. */
  add(state: RootState, body: ArticleSaveRequest, errors: FormErrors): void
  /** Puts what a stored listing has for the field into the form. */
  edit(listing: ArticleItem, payload: FormChange): void
}

const CODES = ERROR_CODES.article

/** Listings that automated tests make need no photo. */
export const AUTOMATION_TEST_TITLE_PREFIX = '[automation]'

/**
 * Fits where a serialiser is required but there is nothing to send, check or load.
 */
export const nothing: Serialiser = {add: () => undefined, edit: () => undefined}

export const photos: Serialiser = {
  add(state, {article}, errors) {
    const isTest = readForm(state, 'title', 'value')?.startsWith(AUTOMATION_TEST_TITLE_PREFIX)
    // Leaves before both checks, so a test listing goes out without photos even if some are
    // attached. In production the prefix has no effect.
    if (isTest && EnvironmentConfig.ENV !== PRODUCTION) return
    const {photos: sent, preview} = readForm(state, 'photo')
    // One failed photo refuses the whole set, even when others were sent, so that a listing is not
    // saved with a picture silently lacking.
    if (preview.some(({hasFailed}) => hasFailed)) errors.photo = CODES.photo.NOT_SENT
    else if (sent.length === 0) errors.photo = CODES.photo.MISSING
    else article.photos = sent
  },
  edit({images = []}, payload) {
    payload.photo = {
      preview: images.map(({uid, files}, order) => ({serverImage: files.medium || files.original, uid, order})),
      photos: images.map(({uid}, order) => ({uid, order})),
    }
  },
}

export const titleAndDescription: Serialiser = {
  add(state, {article}, errors) {
    const title = readForm(state, 'title', 'value')
    const description = readForm(state, 'description', 'value')
    if (title) article.title = title
    else errors.title = CODES.title.BLANK
    if (description) article.description = description
    else errors.description = CODES.description.BLANK
  },
  edit({title, description}, payload) {
    payload.title = {value: title}
    payload.description = {value: description}
  },
}

export const tags: Serialiser = {
  add(state, {article}) {
    article.tags = readForm(state, 'tags', 'value') ?? []
  },
  edit(listing, payload) {
    payload.tags = {value: listing.tags ?? []}
  },
}

export const items: Serialiser = {
  add(state, {article}) {
    article.items = readForm(state, 'items', 'value') ?? 0
  },
  edit({pickups}, payload) {
    payload.items = {value: pickups?.items}
  },
}

export const collectionNotes: Serialiser = {
  add(state, {article}, errors) {
    // Notes are kept per category. After a change of category the notes of the new one are read,
    // and those loaded by edit under the old one no longer count.
    const notes = readForm(state, 'pickupTimes', readForm(state, 'category'))?.value
    if (notes) article.collection_notes = notes
    else errors.pickupTimes = CODES.pickupTimes.BLANK
  },
  edit(listing, payload) {
    payload.pickupTimes = {[subcategoryFromArticle(listing)]: {value: listing.collectionNotes}}
  },
}

export const collectionSlot: Serialiser = {
  add(state, {article}, errors) {
    const slot = readForm(state, 'collectionSlot', 'id')
    const hasSlots = readCollections(state, 'assignable').length > 0
    const isKeeper = isPantryKeeper(readAccount(state, 'roles'))
    // Tests for null and undefined instead of falsiness, because 0 is a valid id that stands for a
    // personal listing.
    if (isKeeper && hasSlots && (slot ?? null) === null) errors.collectionSlot = CODES.collectionSlot.BLANK
    // A keeper's slot is also kept on an update when no slots are assignable, so editing does not
    // detach the listing from its collection. Everybody else gets the default.
    article.collection_id = isKeeper && (hasSlots || isUpdating(state)) ? slot : DEFAULT_COLLECTION_ID
  },
  edit({collectionId}, payload) {
    // Relies on collectionRememberUntil being in the payload already; setEditable puts it there
    // before it runs the edit methods.
    payload.collectionSlot = {id: collectionId, rememberUntil: payload.collectionRememberUntil}
  },
}

export const pickupLocation: Serialiser = {
  add(state, body, errors) {
    const {latitude, longitude} = readForm(state, 'pickupLocation')
    // Checks the type because 0 is a real coordinate. If either half is missing, the pair is
    // dropped and the home location is used, never a mixture of both.
    const isChosen = typeof latitude === 'number' && typeof longitude === 'number'
    const point = isChosen ? {latitude, longitude} : getHome(state)
    if (point) body.pickup_location = {lat: point.latitude, long: point.longitude}
    else errors.pickupLocation = CODES.pickupLocation.BLANK
  },
  edit({location}, payload) {
    payload.pickupLocation = {latitude: location?.latitude, longitude: location?.longitude}
  },
}

/**
 * Counted in hours, the unit that _getExpiryDate takes.
 */
const A_HUNDRED_YEARS = (100 * MILLISECONDS_IN_YEAR) / MILLISECONDS_IN_HOUR

/** The moment at which a listing ends that is made now for so many hours. */
export function _getExpiryDate(hours: number) {
  const end = new Date()
  // MIDNIGHT_EXPIRY is a marker, not a duration: it means the end of today in the device's time
  // zone, which toISOString then writes in UTC. Otherwise 24 hours asked for at 14:00 end 24 hours
  // later.
  if (hours === MIDNIGHT_EXPIRY) end.setHours(23, 59, 59, 59)
  else end.setTime(end.getTime() + hours * MILLISECONDS_IN_HOUR)
  return end.toISOString()
}

export const expiry: Serialiser = {
  add(state, {article}) {
    const kind = readForm(state, 'category')
    const hours = readForm(state, 'listItemFor') ?? DEFAULT_EXPIRY_BY_SUBCATEGORY[kind] ?? DEFAULT_PRODUCT_EXPIRY
    // Hours chosen in the form count for offered and sold kinds alone; the rest practically never
    // expire.
    article.expiry = _getExpiryDate(isOffered(kind) || isSell(kind) ? hours : A_HUNDRED_YEARS)
  },
  edit(listing, payload) {
    if (!listing.expiry) return
    const hours = Math.round((Date.parse(listing.expiry) - Date.now()) / MILLISECONDS_IN_HOUR)
    // A wanted listing may lie a hundred years ahead or be past its end, so its hours are clamped
    // to the allowed range. Other sections keep the rounded figure: 2.4 hours left become 2.
    payload.listItemFor = isWanted(listing.section)
      ? Math.min(Math.max(hours, MINIMUM_EXPIRY_TIME_HOURS), MAXIMUM_EXPIRY_TIME_HOURS)
      : hours
  },
}

export const section: Serialiser = {
  add(state, {article}) {
    article.section = getSectionFromSubcategory(readForm(state, 'category'))
  },
  edit(listing, payload) {
    payload.category = subcategoryFromArticle(listing)
  },
}

export const veteranDelay: Serialiser = {
  add(_state, {article}) {
    article.veteran_delay = DEFAULT_VETERAN_DELAY
  },
  edit(_listing, payload) {
    payload.veteranDelay = DEFAULT_VETERAN_DELAY
  },
}

export const price: Serialiser = {
  add(state, {article}, errors) {
    const currency = readForm(state, 'currency')?.value || readAccount(state, 'preferences')?.currency || GBP
    const amount = readAmount(readForm(state, 'price', 'value') ?? '', currency)
    const isForSale = isSell(readForm(state, 'category'))
    // Zero is blank where payment is required but passes for isSell kinds, where it is only
    // suggested. An unreadable amount is NaN, which is not equal to 0 and so ends up as invalid.
    if (!isForSale && amount === 0) errors.price = CODES.price.BLANK
    else if (!Number.isFinite(amount) || amount < 0) errors.price = CODES.price.INVALID
    else {
      // Rounding removes floating point residue: 4.35 times 100 is 434.99999999999994, which must
      // be sent as 435.
      article.price = Math.round(amount * conversionOf(currency))
      article.currency = currency
      article.payment_type = isForSale ? paymentTypes.PAYMENT_SUGGESTED : paymentTypes.PAYMENT_REQUIRED
    }
  },
  edit({value}, payload) {
    const {price: stored = 0, currency = GBP, paymentType} = value ?? {}
    const amount = stored / conversionOf(currency)
    // With a conversion of 100, a stored 450 shows as 4.50 and 500 as 5.
    payload.price = {value: amount.toFixed(Number.isInteger(amount) ? 0 : 2), payment_type: paymentType}
    payload.currency = {value: currency}
  },
}

export const registered: Serialiser = {
  add(state, _body, errors) {
    // Asked for only when a listing is created, and never sent: it can merely block the save.
    if (!readForm(state, 'registered', 'value') && !isUpdating(state)) errors.registered = CODES.registered.BLANK
  },
  edit: () => undefined,
}

/**
 * A missing moment is not in the future, nor is an unreadable one, since comparing NaN gives
 * false.
 */
const isFuture = (moment?: string | null) => Boolean(moment) && Date.parse(String(moment)) > Date.now()

/** When a listing goes live that nobody has chosen another moment for. */
function untouched(lastListed: string | null | undefined, isCloning: boolean) {
  // A past moment is returned unchanged, so a plain edit does not renew it, while a future one is
  // replaced using a delay of 0. For a clone without a moment, undefined keeps the member out of
  // the JSON.
  if (lastListed === null) return isCloning ? undefined : getLastListedDateString(0)
  return isFuture(lastListed) ? getLastListedDateString(0) : lastListed
}

export const lastListed: Serialiser = {
  add(state, {article}) {
    const {makeLiveInDelay: delay, lastListed: stored, isCloning} = readForm(state)
    // Only the number 0 means untouched. setMakeLiveIn stores strings, so a deliberately chosen
    // '0' takes the other branch and gets a new moment.
    article.last_listed = delay === 0 ? untouched(stored, isCloning) : getLastListedDateString(Number(delay))
    // Derived from the moment just set, so it must follow that line; the two then agree in the
    // request.
    article.status = isFuture(article.last_listed) ? ARTICLE_STATUS.PENDING : ARTICLE_STATUS.ACTIVE
  },
  edit(listing, payload) {
    payload.lastListed = listing.lastListed
    payload.makeLiveInDelay = getDelay(listing.lastListed)
  },
}
