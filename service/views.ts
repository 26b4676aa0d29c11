import type {FastifyRequest} from 'fastify'
import {distanceKm} from './geo.ts'
import type {Coordinate, Listing, Person} from './model.ts'
import type {World} from './world.ts'

/** For whom a reply is made, and where they reach the service's pictures. */
export interface Viewing {
  world: World
  member: Person
  origin: string
}

/** Behind the web host the pictures lie under its "/xhr", since its pages show pictures of their own host only. */
export function originOf({headers, protocol}: FastifyRequest) {
  const forwarded = headers['x-forwarded-host']
  return forwarded ? `${headers['x-forwarded-proto'] ?? 'http'}://${forwarded}/xhr` : `${protocol}://${headers.host}`
}

export const viewing = (request: FastifyRequest): Viewing => {
  if (!request.member) throw new Error('Only members see these records')
  return {world: request.server.world, member: request.member, origin: originOf(request)}
}

const iso = (time: number) => new Date(time).toISOString()

const avatar = ({origin}: Viewing, {id, avatar, face}: Person) => {
  // The app knows the service's own picture by the word "default" in its address.
  const path = avatar ? `photos/${avatar}` : `people/${face ? id : 'default'}`
  const address = (size: string) => `${origin}/media/${path}/${size}`
  return {small: address('small'), large: address('large')}
}

export function ratingView({ratings}: Person, viewer: Person) {
  const values = [...ratings.values()]
  const average = values.reduce((sum, value) => sum + value, 0) / values.length
  return {
    rating: values.length ? Math.round(average * 10) / 10 : null,
    by_user: ratings.get(viewer.id) ?? null,
    number: values.length,
  }
}

export function statusOf(person: Person) {
  if (person.points >= 400) return 'Champion'
  return person.points >= 60 ? 'Cub' : 'Newbie'
}

export function personView(viewing: Viewing, person: Person) {
  return {
    id: person.id,
    first_name: person.firstName,
    status: statusOf(person),
    roles: person.roles,
    rating: ratingView(person, viewing.member),
    location: person.home && {...person.home, home: person.home},
    current_avatar: avatar(viewing, person),
    description: person.description,
    entries: {likes: person.likes, dislikes: person.dislikes},
    activity: {points: {total: person.points}},
  }
}

export function accountView(viewing: Viewing, person: Person) {
  return {
    id: person.id,
    name: {first_name: person.firstName, last_name: person.lastName},
    email: person.email,
    current_state: person.state,
    roles: person.roles,
    created_at: iso(person.createdAt),
    verifications: person.verifications,
    notifications: {home: person.home ?? {latitude: null, longitude: null}},
    location: {country: 'United Kingdom'},
    preferences: person.preferences,
    current_avatar: avatar(viewing, person),
    rating: ratingView(person, person),
    activity: {points: {total: person.points}},
    events: person.events.map((name) => ({name})),
  }
}

export function listingView(viewing: Viewing, listing: Listing, centre: Coordinate | undefined = viewing.member.home) {
  const {member, world, origin} = viewing
  const owner = world.people.get(listing.ownerId)
  return {
    id: listing.id,
    user_id: listing.ownerId,
    user: owner && personView(viewing, owner),
    title: listing.title,
    description: listing.description,
    status: listing.status,
    section: listing.section,
    value: {payment_type: listing.paymentType, currency: listing.currency, price: listing.price},
    collection: {id: listing.collectionId},
    collection_notes: listing.collectionNotes,
    has_collection: listing.collectionId > 0,
    business: listing.businessId ? {id: listing.businessId} : undefined,
    location: {...listing.location, distance: centre ? distanceKm(centre, listing.location) : null},
    images: listing.photos.map((uid) => {
      const size = (name: string) => `${origin}/media/photos/${uid}/${name}`
      return {
        uid,
        files: {small: size('small'), medium: size('medium'), large: size('large'), original: size('original')},
      }
    }),
    tags: listing.tags,
    pickups: {items: listing.items, users: listing.pickupUsers},
    is_owner: listing.ownerId === member.id,
    reactions: {by_user: listing.likes.has(member.id), likes: listing.likes.size, impressions: listing.impressions},
    conversations: {request_id: null, pickup_state: 'pickup_none', linked: 0},
    expiry: iso(listing.expiry),
    last_listed: iso(listing.lastListed),
    first_request: listing.firstRequest && iso(listing.firstRequest),
    created_at: iso(listing.createdAt),
    updated_at: iso(listing.updatedAt),
    veteran_delay: 0,
  }
}
