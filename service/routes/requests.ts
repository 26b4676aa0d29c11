/*
 * Takes requests and offers for listings and puts them into the one conversation that each asker
 * has about a listing. Both routes find the listing, check the member against it, get or create
 * that conversation and then add a message. A request in words is also handed on to be answered
 * later. An offer instead marks the conversation as pending under a new offer id, by which the
 * owner can accept or decline it.
 */
import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import type {FastifyRequest} from 'fastify'
import {distanceKm} from '../geo.ts'
import {addMessage} from '../messages.ts'
import type {Conversation, Listing, Person} from '../model.ts'
import {isVerified} from '../people.ts'
import {isFree, PICKUP_LIMIT, recentPickups} from '../quota.ts'
import {notFound, Refusal, refuse} from '../refusal.ts'
import {answerLater} from '../replies.ts'
import {areApart} from '../reports.ts'
import {idParams} from '../schemas.ts'
import {ratingView, viewing} from '../views.ts'
import type {World} from '../world.ts'

/** What lenders may ask of the people they lend to. */
function meetsCriteria({tags, location}: Listing, person: Person) {
  // The same person is passed twice, so these are their ratings as they see them themselves.
  const ratings = ratingView(person, person)
  // Without a home the distance is infinite, so the distance rule fails instead of passing by
  // accident.
  const distance = person.home ? distanceKm(person.home, location) : Number.POSITIVE_INFINITY
  // The distance is in kilometres, while the tag says the same limit as 2000.
  const rules: Record<string, boolean> = {
    'public-borrow-rating-gte-8': (ratings.rating ?? 0) >= 8,
    'public-borrow-interactions-gte-5': ratings.number >= 5,
    'public-borrow-distance-lte-2000': distance <= 2,
  }
  // A tag without a rule here does not hinder anybody, and a listing without tags is open to all.
  // With a rating of 7 from six people, the interactions tag passes but the rating tag fails.
  return tags.every((tag) => rules[tag] ?? true)
}

/**
 * The first check that fails decides the error, so the order settles what the app gets to show.
 * The checks after isFree concern free listings only.
 */
function checkRequest(request: FastifyRequest, listing: Listing, body: string) {
  const {member} = viewing(request)
  if (listing.status !== 'active') throw refuse('Article not active')
  if (listing.ownerId === member.id) throw refuse('Can not request own article')
  // Sends back all the tags of the listing, not just those that were missed.
  if (!meetsCriteria(listing, member)) throw new Refusal({preconditions: listing.tags})
  if (!body.trim()) throw new Refusal({body: ["can't be blank"]})
  if (!isVerified(member)) throw new Refusal({owner: ['not verified']})
  if (!isFree(listing)) return
  // A missing header is an error of its own. With the value 'true', a member who has already
  // received PICKUP_LIMIT recent pickups is refused.
  const isLimited = request.headers['x-limit-pickups']
  if (!isLimited) throw refuse('X-Limit-Pickups is missing')
  if (isLimited === 'true' && recentPickups(request.server.world, member).received >= PICKUP_LIMIT)
    throw refuse('Pickup limit reached')
}

/** The conversation in which a person asks for a listing; they have only one. */
function requestOf(world: World, listing: Listing, personId: number): Conversation {
  // Asking again or making another offer continues the known conversation, whatever state its
  // pickup is in.
  const known = [...world.conversations.values()].find(
    (one) => one.listingId === listing.id && one.ownerId === personId,
  )
  if (known) return known
  // Both people start with the conversation active, each under their own id, and nothing is
  // arranged or offered yet. The asker becomes its owner, which the pickup routes rely on.
  const conversation: Conversation = {
    id: world.nextId(),
    type: 'standard',
    title: null,
    description: '',
    states: new Map([
      [personId, 'active'],
      [listing.ownerId, 'active'],
    ]),
    chatStates: new Map(),
    listingId: listing.id,
    ownerId: personId,
    updatedAt: Date.now(),
    pickupState: 'pickup_none',
    lastPendingOfferId: null,
    messages: [],
  }
  world.conversations.set(conversation.id, conversation)
  return conversation
}

/**
 * The conversation id must be present but may be null, for somebody who does not know of a
 * conversation yet. The price is in minor units, such as pence.
 */
const offer = Type.Object(
  {
    article_id: Type.Integer(),
    conversation_id: Type.Union([Type.Integer(), Type.Null()]),
    offered_price: Type.Number({minimum: 0}),
    currency: Type.Optional(Type.String({pattern: '^[A-Z]{3}$'})),
  },
  {additionalProperties: false},
)

/**
 * Offers are for products with a suggested payment; everything else goes through a plain request.
 */
function checkOffer(member: Person, {status, ownerId, section, paymentType}: Listing) {
  if (status !== 'active') throw refuse('Article not active')
  if (ownerId === member.id) throw refuse('Can not request own article')
  if (section !== 'product' || paymentType !== 'payment_suggested') throw refuse('Not for sale')
  if (!isVerified(member)) throw new Refusal(['User not verified'])
}

/**
 * Yen has no minor unit, so it is not divided: 1250 is £12.50 in GBP but 1,250 yen in JPY.
 */
const moneyOf = (minorUnits: number, currency: string) =>
  (minorUnits / (currency === 'JPY' ? 1 : 100)).toLocaleString('en-GB', {style: 'currency', currency})

/** The listing that a person asks about, unless one of the two has blocked the other. */
function findFor(world: World, member: Person, id: number) {
  // A deleted listing and one behind a block look the same to the asker as one that does not
  // exist.
  const listing = world.listings.get(id)
  const isThere = listing && listing.status !== 'deleted' && !areApart(world, member.id, listing.ownerId)
  if (!isThere) throw notFound('No such listing')
  return listing
}

const requests: FastifyPluginAsyncTypebox = async (app) => {
  app.post(
    '/api/v2/articles/:id/request',
    {schema: {params: idParams, body: Type.Object({body: Type.String(), recipient_id: Type.Integer()})}},
    async (request, reply) => {
      const {member} = viewing(request)
      const {body, recipient_id} = request.body
      const listing = findFor(app.world, member, request.params.id)
      checkRequest(request, listing, body)
      // Comes before the conversation is created, so a request to the wrong recipient leaves
      // nothing behind.
      if (recipient_id !== listing.ownerId) throw refuse('Recipient does not own the listing')
      // Keeps the time of the very first request; later ones from anybody do not move it.
      listing.firstRequest ??= Date.now()
      const conversation = requestOf(app.world, listing, member.id)
      // The argument is evaluated first, so the message is in the conversation before answerLater
      // is called with it.
      answerLater(app.world, conversation, addMessage(app.world, conversation, {authorId: member.id, body}))
      return reply.code(201).send({conversation_id: conversation.id, user_id: member.id})
    },
  )

  app.post('/api/v2/articles/:id/offers', {schema: {params: idParams, body: offer}}, async (request, reply) => {
    const {member} = viewing(request)
    const {article_id, conversation_id, offered_price, currency} = request.body
    const listing = findFor(app.world, member, request.params.id)
    checkOffer(member, listing)
    const conversation = requestOf(app.world, listing, member.id)
    // The article id must repeat the one in the path, and a conversation id that is given must be
    // that of the member's own conversation about this listing.
    if (article_id !== listing.id || ![null, conversation.id].includes(conversation_id))
      throw refuse('Not your request')
    // Any other state may take a new offer, including a declined offer or a cancelled pickup.
    if (conversation.pickupState === 'pickup_created') throw refuse('Offer already accepted')
    listing.firstRequest ??= Date.now()
    // A new offer takes the place of a pending one, whose id can then no longer be accepted or
    // declined.
    Object.assign(conversation, {pickupState: 'offer_pending', lastPendingOfferId: app.world.nextId()})
    // The listing's currency is used when the offer names none.
    const body = `${member.firstName} has offered ${moneyOf(offered_price, currency ?? listing.currency)}`
    addMessage(app.world, conversation, {authorId: member.id, body, media: 'system_info'})
    return reply.code(201).send({conversation_id: conversation.id})
  })
}

export default requests
