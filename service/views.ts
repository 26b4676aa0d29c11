/*
 * Turns the records of a world into the objects that replies carry. `viewing` first reduces a
 * request to a world, a member and an origin; the record views take that and nest one another, so
 * a conversation holds its listing, its last message and its participants, and a listing holds its
 * owner. What goes out depends on who looks: `personView` coarsens the home and drops unfinished
 * verifications, while `accountView` gives the member's own details. Dates leave as ISO strings,
 * and picture addresses start with the viewing's origin.
 */
import type {FastifyRequest} from 'fastify'
import {distanceKm} from './geo.ts'
import type {Conversation, Coordinate, Listing, Message, Person} from './model.ts'
import {PICKUP_LIMIT, recentPickups} from './quota.ts'
import {responsivenessOf} from './reputation.ts'
import {iso} from './time.ts'
import type {World} from './world.ts'

/** For whom a reply is made, and where they reach the service's pictures. */
export interface Viewing {
  world: World
  /**
   * The one who looks, not the one looked at: ratings, ownership, likes and distances are worked
   * out from here.
   */
  member: Person
  /**
   * Without a slash at its end, since the views append "/media/…". It may already contain "/xhr".
   */
  origin: string
}

/** Behind the web host the pictures lie under its "/xhr", since its pages show pictures of their own host only. */
export const originOf = (request: FastifyRequest) =>
  request.headers['x-forwarded-host'] ? `${appOrigin(request)}/xhr` : ownOrigin(request)

/** For pages of the service itself: under "/xhr" browsers take them for data. */
export const ownOrigin = ({headers, protocol}: FastifyRequest) => `${protocol}://${headers.host}`

/** Where the app is that somebody uses in a browser. Phones do not say, so they are sent to the usual place. */
export function appOrigin({headers}: FastifyRequest) {
  // `originOf` tests the same header, so both agree on who counts as coming through the web host.
  const host = headers['x-forwarded-host']
  return host ? `${headers['x-forwarded-proto'] ?? 'http'}://${host}` : (process.env.WEB_URL ?? 'http://127.0.0.1:8080')
}

/**
 * Whatever sets `request.member` must have run before this. Without a member it throws, so no view
 * is ever built for nobody.
 */
export const viewing = (request: FastifyRequest): Viewing => {
  if (!request.member) throw new Error('Only members see these records')
  return {world: request.server.world, member: request.member, origin: originOf(request)}
}

/**
 * An uploaded avatar wins, then the picture kept under the person's id, then the default. Person 7
 * with `face` set and no avatar gets "/media/people/7/small" and "/media/people/7/large".
 */
const avatarView = ({origin}: Viewing, {id, avatar, face}: Person) => {
  // The app knows the service's own picture by the word "default" in its address.
  const path = avatar ? `photos/${avatar}` : `people/${face ? id : 'default'}`
  const address = (size: string) => `${origin}/media/${path}/${size}`
  return {small: address('small'), large: address('large')}
}

/** With fewer, people could guess who has given which. */
const LEAST_RATINGS = 3

/**
 * `ratings` is keyed by the id of whoever gave the rating. Values 5, 4 and 4 average 4.33 and go
 * out as 4.3; with only 5 and 4 the rating is null, yet `number` is still 2 and viewers still get
 * back the rating they gave themselves.
 */
export function ratingView({ratings}: Person, viewer: Person) {
  const values = [...ratings.values()]
  // Without ratings this is 0 / 0 and so NaN, which stays inside because the average is used only
  // from LEAST_RATINGS values on.
  const average = values.reduce((sum, value) => sum + value, 0) / values.length
  return {
    rating: values.length >= LEAST_RATINGS ? Math.round(average * 10) / 10 : null,
    by_user: ratings.get(viewer.id) ?? null,
    number: values.length,
  }
}

/**
 * The highest bound is tested first: 400 points and more make a Champion, 60 to 399 a Cub, 59 and
 * fewer a Newbie.
 */
export function statusOf(person: Person) {
  if (person.points >= 400) return 'Champion'
  return person.points >= 60 ? 'Cub' : 'Newbie'
}

/** Those who did not turn up can be rated too. */
const SETTLED = ['pickup_created', 'pickup_deleted']

/**
 * Both must take part in one and the same standard conversation whose pickup is settled. `a !== b`
 * is needed because anyone shares all conversations with themselves; it compares objects, so both
 * have to be the world's own records and not copies.
 */
export const hasDealtWith = ({conversations}: World, a: Person, b: Person) =>
  [...conversations.values()].some(
    ({type, states, pickupState}) =>
      type === 'standard' && SETTLED.includes(pickupState) && a !== b && states.has(a.id) && states.has(b.id),
  )

/** Others learn where someone lives only to about a hundred metres. */
function roughly(home: Coordinate | undefined) {
  // Without a home the result is undefined, and JSON leaves the location out.
  if (!home) return
  // A thousandth of a degree of latitude is about 111 metres: 51.50735 becomes 51.507. `toFixed`
  // gives text, hence the way back through Number.
  const place = {latitude: Number(home.latitude.toFixed(3)), longitude: Number(home.longitude.toFixed(3))}
  return {...place, home: place}
}

/**
 * `rating.by_user` and `has_interacted` depend on the viewer. The home is rounded and the
 * verifications filtered even when members look at themselves, as they do in the owner of their
 * own listing.
 */
export function personView(viewing: Viewing, person: Person) {
  return {
    id: person.id,
    first_name: person.firstName,
    status: statusOf(person),
    roles: person.roles,
    rating: ratingView(person, viewing.member),
    has_interacted: hasDealtWith(viewing.world, viewing.member, person),
    location: roughly(person.home),
    current_avatar: avatarView(viewing, person),
    statistics: responsivenessOf(viewing.world, person),
    description: person.description,
    entries: {likes: person.likes, dislikes: person.dislikes},
    // Others see how someone is verified, never their address or number.
    verifications: person.verifications
      .filter(({status}) => status === 'completed')
      .map(({method, status}) => ({method, status})),
    activity: {points: {total: person.points}},
  }
}

/**
 * Everybody with a home is measured, the member included at distance 0, which the "- 1" takes off
 * again. With neighbours at 1, 3 and 8 km the distances are 0, 1, 3 and 8, so 5 km gives 3 - 1 = 2
 * and 2 km gives 2 - 1 = 1. The member must therefore be among `world.people`.
 */
function nearbyCounts(world: World, {home}: Person) {
  if (!home) return {nearby_count: 0, nearby_closer_count: 0}
  const distances = [...world.people.values()].flatMap((other) => (other.home ? [distanceKm(home, other.home)] : []))
  const within = (range: number) => distances.filter((distance) => distance <= range).length - 1
  return {nearby_count: within(5), nearby_closer_count: within(2)}
}

/** The signed-in person's own record. */
export function accountView(viewing: Viewing) {
  // The exact home, the email address and unfinished verifications go out here. The function takes
  // no person as argument, so it can describe nobody but the viewer.
  const {member, world} = viewing
  const {received, offered} = recentPickups(world, member)
  return {
    id: member.id,
    name: {first_name: member.firstName, last_name: member.lastName},
    email: member.email,
    current_state: member.state,
    roles: member.roles,
    created_at: iso(member.createdAt),
    verifications: member.verifications,
    notifications: {home: member.home ?? {latitude: null, longitude: null}},
    location: {country: 'United Kingdom', ...nearbyCounts(world, member)},
    preferences: member.preferences,
    current_avatar: avatarView(viewing, member),
    facebook_id: member.facebookId ?? null,
    rating: ratingView(member, member),
    activity: {
      points: {total: member.points},
      articles: {recent_received_pickups: received, pickups_offered_no_payment_type_90_days: offered},
      feed: {stories: 1, comments: 4},
    },
    usage_limits: {articles: {pickups: {supporter_request_limit: PICKUP_LIMIT}}},
    events: member.events.map((name) => ({name})),
  }
}

/**
 * Only puts addresses together and does not look whether the picture exists; `grantUpload` relies
 * on that, as it hands them out before the picture has arrived.
 */
export const photoView = ({origin}: Viewing, uid: string) => {
  const size = (name: string) => `${origin}/media/photos/${uid}/${name}`
  return {uid, files: {small: size('small'), medium: size('medium'), large: size('large'), original: size('original')}}
}

/** A listing as the member sees it; `centre` is where its distance is measured from. */
export function listingView(viewing: Viewing, listing: Listing, centre: Coordinate | undefined = viewing.member.home) {
  // `own` is the conversation about this listing that the member owns, while `linked` counts
  // everybody's. With three conversations, none of them the member's, `request_id` is null,
  // `pickup_state` is "pickup_none" and `linked` is 3. Each call goes through all conversations of
  // the world. Without a centre the distance stays undefined.
  const {member, world} = viewing
  const owner = world.people.get(listing.ownerId)
  const linked = [...world.conversations.values()].filter(({listingId}) => listingId === listing.id)
  const own = linked.find(({ownerId}) => ownerId === member.id)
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
    location: {...listing.location, distance: centre && Math.round(distanceKm(centre, listing.location) * 100) / 100},
    images: listing.photos.map((uid) => photoView(viewing, uid)),
    tags: listing.tags,
    pickups: {items: listing.items, users: listing.pickupUsers},
    is_owner: listing.ownerId === member.id,
    reactions: {by_user: listing.likes.has(member.id), likes: listing.likes.size, impressions: listing.impressions},
    conversations: {
      request_id: own?.id ?? null,
      pickup_state: own?.pickupState ?? 'pickup_none',
      linked: linked.length,
    },
    expiry: iso(listing.expiry),
    last_listed: iso(listing.lastListed),
    first_request: listing.firstRequest && iso(listing.firstRequest),
    created_at: iso(listing.createdAt),
    updated_at: iso(listing.updatedAt),
    veteran_delay: 0,
    occurrence_id: listing.event?.id,
  }
}

/**
 * The conversation is needed for the picture's address and for `read_by`, which lists all
 * participants but the author: with 1, 2 and 3 taking part, 1 writing and only 2 having read it,
 * that is 2: true and 3: false.
 */
export function messageView({origin}: Viewing, conversation: Conversation, message: Message) {
  const {id, authorId, body, summary, media, photo, actions, deleted, createdAt, readBy} = message
  return {
    id,
    conversation_id: conversation.id,
    user_id: authorId,
    body,
    summary,
    media,
    // Who may see it stands in the rest of the address, which the app adds.
    image: photo && {uid: photo, url: `${origin}/media/conversations/${conversation.id}/${id}?size=large`},
    actions,
    deleted,
    created_at: iso(createdAt),
    read_by: Object.fromEntries(
      [...conversation.states.keys()].filter((one) => one !== authorId).map((one) => [one, readBy.has(one)]),
    ),
  }
}

export function conversationView(viewing: Viewing, conversation: Conversation) {
  const {world, member, origin} = viewing
  const {id, type, title, description, states, listingId, ownerId, updatedAt, photo, messages} = conversation
  // A conversation without a listing looks up 0, so no listing may have that id, or it would
  // appear as the article.
  const listing = world.listings.get(listingId ?? 0)
  const others = [...states.keys()].filter((person) => person !== member.id)
  // Goes by position and not by date, so new messages have to be appended. An empty conversation
  // gives undefined and has no `last_message`.
  const last = messages.at(-1)
  return {
    id,
    type,
    title,
    description,
    state: states.get(member.id),
    participants: others.flatMap((other) => {
      // A participant whose record is not in the world is left out, so there may be fewer
      // participants than states.
      const person = world.people.get(other)
      return person ? [personView(viewing, person)] : []
    }),
    article: listing && listingView(viewing, listing),
    owner_id: ownerId,
    updated_at: iso(updatedAt),
    pickup_state: conversation.pickupState,
    last_pending_offer_id: conversation.lastPendingOfferId,
    image: photo && {original: `${origin}/media/photos/${photo}/original`},
    last_message: last && messageView(viewing, conversation, last),
  }
}
