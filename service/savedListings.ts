/*
 * Describes, checks and applies what a member saves of a listing, whether new or changed.
 * checkSaved gathers the errors and throws them together, while applySaved checks nothing itself
 * and writes straight into the listing, so the check has to come first. A change may carry just
 * some members, and those it leaves out keep their values. A listing saved as pending also gets a
 * timer that makes it active later.
 */
import {type Static, Type} from '@fastify/type-provider-typebox'
import {slotsOf} from './collections.ts'
import {readPictureUid} from './media/uids.ts'
import {type Listing, PAYMENT_TYPES, type Person, SECTIONS} from './model.ts'
import {barsTo} from './people.ts'
import {Refusal} from './refusal.ts'
import {oneOf} from './schemas.ts'
import {uploads} from './uploads.ts'
import type {World} from './world.ts'

const text = Type.Optional(Type.String({maxLength: 10_000}))
const time = Type.Optional(Type.String())

export const savedListing = Type.Object({
  article: Type.Object({
    photos: Type.Optional(Type.Array(Type.Object({uid: Type.String(), order: Type.Integer({minimum: 0})}))),
    section: Type.Optional(oneOf(SECTIONS)),
    title: text,
    description: text,
    collection_id: Type.Optional(Type.Integer()),
    items: Type.Optional(Type.Integer()),
    collection_notes: text,
    tags: Type.Optional(Type.Array(Type.String())),
    price: Type.Optional(Type.Integer()),
    currency: Type.Optional(Type.String({pattern: '^[A-Z]{3}$'})),
    payment_type: Type.Optional(oneOf(PAYMENT_TYPES)),
    expiry: time,
    veteran_delay: Type.Optional(Type.Integer()),
    last_listed: time,
    status: Type.Optional(oneOf(['active', 'inactive', 'pending', 'pickup_arranged'])),
  }),
  pickup_location: Type.Optional(Type.Object({lat: Type.Optional(Type.Number()), long: Type.Optional(Type.Number())})),
})
type Saved = Static<typeof savedListing>

const BLANK = "can't be blank"
const MOST_ITEMS = 50
const LOWEST_PRICE = 50

/**
 * Any payment_type makes this false, even 'no_payment_type', because only its absence is tested.
 */
const isFree = ({section, payment_type}: Saved['article']) =>
  (section === 'food' || section === 'product') && !payment_type

/** What is wrong with a listing that somebody saves, by member. A change is asked for no more than it carries. */
function errorsIn({article, pickup_location = {}}: Saved, world: World, member: Person, isNew: boolean) {
  const errors: Record<string, string[]> = {}
  const isEvent = article.section === 'event'
  // An event says elsewhere when and where it is.
  const texts = ['title', 'description', ...(isEvent ? [] : ['collection_notes' as const])] as const
  // A new listing needs every text, and spaces alone do not count. A change may leave a text out
  // and fails only on an empty string.
  for (const name of texts) if (isNew ? !article[name]?.trim() : article[name] === '') errors[name] = [BLANK]
  // The default for items decides whether leaving them out is an error: a new free food or product
  // gets 0 and fails the next check, everything else gets 1 and passes.
  const {items = isNew && isFree(article) ? 0 : 1, price, collection_id: slot = 0, photos} = article
  if (items < 1) errors.items = ['must be greater than or equal to 1']
  if (items > MOST_ITEMS) errors.items = [`must be less than or equal to ${MOST_ITEMS}`]
  const isGivenAway = article.payment_type === 'no_payment_type'
  // The exemption looks at this request alone: a price of 30 passes with 'no_payment_type' and
  // fails when payment_type is left out.
  if (price !== undefined && price < LOWEST_PRICE && !isGivenAway)
    errors.price = [`Below minimum payment of ${LOWEST_PRICE}`]
  // 0 stands for no collection, so it passes without a lookup; other ids must be among the
  // member's own slots.
  if (slot !== 0 && !slotsOf(world, member).some(({id}) => id === slot)) errors.collection_id = ['is invalid']
  if (isNew && !isEvent && pickup_location.lat === undefined) errors.lat = [BLANK]
  if (isNew && !isEvent && pickup_location.long === undefined) errors.long = [BLANK]
  // A photo is accepted if its uid belongs to an upload in this world or can be read as a picture
  // uid; one that is neither fails the whole list.
  if (photos?.some(({uid}) => !uploads(world).get(uid) && !readPictureUid(uid))) errors.photos = ['have not arrived']
  return errors
}

/**
 * Bars on the member count for new listings only, so a barred member can still change an existing
 * one.
 */
export function checkSaved(saved: Saved, world: World, member: Person, isNew: boolean) {
  const errors = errorsIn(saved, world, member, isNew)
  const bars = barsTo(member)
  if (isNew && bars) errors.user = bars
  if (Object.keys(errors).length > 0) throw new Refusal({errors})
}

/**
 * Object.assign would copy undefined over a stored value, so such members are removed first.
 * Values such as 0 and empty text stay and do overwrite.
 */
const given = <Members extends object>(members: Members) =>
  Object.fromEntries(Object.entries(members).filter(([, value]) => value !== undefined)) as Partial<Members>

/** Changes a listing by what somebody has saved. A moved listing is free again, unless it says otherwise. */
export function applySaved(listing: Listing, {article, pickup_location = {}}: Saved, now = Date.now()) {
  const {section, last_listed: lastListed, expiry, photos, collection_id: collectionId, status} = article
  // This has to run before the assignment below, which overwrites the old status. Saving the same
  // status again does not restart its age.
  if (status && status !== listing.status) listing.statusSince = now
  Object.assign(listing, {
    ...given({
      section,
      title: article.title,
      description: article.description,
      collectionId,
      businessId: collectionId || undefined,
      items: article.items,
      collectionNotes: article.collection_notes,
      tags: article.tags,
      price: article.price,
      currency: article.currency,
      paymentType: article.payment_type ?? (section && 'no_payment_type'),
      expiry: expiry && Date.parse(expiry),
      lastListed: lastListed && Date.parse(lastListed),
      photos: photos?.toSorted((a, b) => a.order - b.order).map(({uid}) => uid),
      status,
    }),
    location: {...listing.location, ...given({latitude: pickup_location.lat, longitude: pickup_location.long})},
    updatedAt: now,
  })
  // Whoever lists for later has chosen a moment within the hour.
  if (listing.status === 'pending') setTimeout(goLive, listing.lastListed - now, listing).unref()
}

/**
 * Checks again because the listing may have been saved since the timer was set. If it is no longer
 * pending, or its moment has moved later, this timer does nothing and the later save's own timer
 * takes over. The status dates from the chosen moment, not from when the timer ran.
 */
function goLive(listing: Listing) {
  if (listing.status === 'pending' && listing.lastListed <= Date.now())
    Object.assign(listing, {status: 'active', statusSince: listing.lastListed})
}
