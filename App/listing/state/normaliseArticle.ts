/*
 * Turns a listing from the service into the form that the app keeps, marked as loaded.
 * normaliseArticle walks the fields once: a rule in PARTS rewrites a field, veteran_delay gives
 * way to the app's own constant, and the rest are copied under their RENAMED name or their own.
 * Rules also receive the whole listing, so they can look at a sibling field wherever it stands in
 * the reply.
 */
import {LOADED} from '@/core/store/loadStatus'
import {type ArticleItem, DEFAULT_VETERAN_DELAY} from './article'

/** A listing as the service sends it, open-ended. */
// biome-ignore lint/suspicious/noExplicitAny: only `normaliseArticle` looks inside.
export type ServerListing = Record<string, any>

const number = (value: unknown) => Number.parseFloat(String(value))
/**
 * Zero, false and empty text count as given, so a latitude of 0 is kept; a truth test would drop
 * it.
 */
const isGiven = (value: unknown): boolean => value !== undefined && value !== null

function location({country, distance, town, latitude, longitude}: ServerListing) {
  return {
    country,
    distance,
    town,
    ...(isGiven(latitude) && {latitude: number(latitude)}),
    ...(isGiven(longitude) && {longitude: number(longitude)}),
  }
}

/**
 * A request_id of null stays null, while a missing one adds no requestId at all.
 */
function conversations({request_id: id, pickup_state: pickupState, linked}: ServerListing) {
  return {
    ...(id !== undefined && {requestId: id === null ? null : Number.parseInt(id, 10)}),
    ...(pickupState !== undefined && {pickupState}),
    linked,
  }
}

type Rule = (value: ServerListing, listing: ServerListing) => Partial<ArticleItem> | undefined

/** Fields of the service that the app keeps in a form of its own. A part that is missing or null adds nothing. */
const PARTS: Record<string, Rule> = {
  // A user_id on the listing wins, even when null, whichever of the two fields comes first.
  user: ({id}, listing) => ('user_id' in listing || id === undefined ? undefined : {userId: id}),
  value: ({payment_type, currency, price}) =>
    payment_type ? {value: {paymentType: payment_type, currency, price}} : undefined,
  collection: ({id}) => (isGiven(id) ? {collectionId: id as number} : undefined),
  // Notes are kept only when the listing also names a collection with an id.
  collection_notes: (notes, {collection}) =>
    isGiven(collection?.id) ? {collectionNotes: notes as unknown as string} : undefined,
  location: (value) => ({location: location(value)}),
  conversations: (value) => ({conversations: conversations(value)}),
  reactions: ({by_user: byUser, ...rest}) => ({reactions: {...rest, byUser}}),
  photos: () => undefined,
}

const RENAMED: Record<string, keyof ArticleItem> = {
  user_id: 'userId',
  has_collection: 'withCollection',
  is_owner: 'isOwner',
  last_listed: 'lastListed',
  first_request: 'firstRequest',
  occurrence_id: 'occurrenceId',
  updated_at: 'lastUpdated',
}

/** The one way in for listings, whatever reply brings them. */
export function normaliseArticle(listing: ServerListing): ArticleItem {
  const article: ServerListing = {loadStatus: LOADED}
  for (const [key, value] of Object.entries(listing)) {
    const rule = PARTS[key]
    // Object.assign ignores false and undefined, so a null part or a rule that declines adds
    // nothing, and the raw field is not copied either.
    if (rule) Object.assign(article, isGiven(value) && rule(value, listing))
    else if (key === 'veteran_delay') article.veteranDelay = DEFAULT_VETERAN_DELAY
    else article[RENAMED[key] ?? key] = value
  }
  return article as ArticleItem
}
