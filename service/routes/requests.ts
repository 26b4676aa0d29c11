import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import type {FastifyRequest} from 'fastify'
import {distanceKm} from '../geo.ts'
import {addMessage} from '../messages.ts'
import type {Conversation, Listing, Person} from '../model.ts'
import {isFree, PICKUP_LIMIT, recentPickups} from '../quota.ts'
import {notFound, Refusal, refuse} from '../refusal.ts'
import {answerLater} from '../replies.ts'
import {areApart} from '../reports.ts'
import {idParams} from '../schemas.ts'
import {ratingView, viewing} from '../views.ts'
import type {World} from '../world.ts'

/** What lenders may ask of the people they lend to. */
function meetsCriteria({tags, location}: Listing, person: Person) {
  const ratings = ratingView(person, person)
  const distance = person.home ? distanceKm(person.home, location) : Number.POSITIVE_INFINITY
  const rules: Record<string, boolean> = {
    'public-borrow-rating-gte-8': (ratings.rating ?? 0) >= 8,
    'public-borrow-interactions-gte-5': ratings.number >= 5,
    'public-borrow-distance-lte-2000': distance <= 2,
  }
  return tags.every((tag) => rules[tag] ?? true)
}

function checkRequest(request: FastifyRequest, listing: Listing, body: string) {
  const {member} = viewing(request)
  const isVerified = member.verifications.some(({method, status}) => method !== 'email' && status === 'completed')
  if (listing.status !== 'active') throw refuse('Article not active')
  if (listing.ownerId === member.id) throw refuse('Can not request own article')
  if (!meetsCriteria(listing, member)) throw new Refusal({preconditions: listing.tags})
  if (!body.trim()) throw new Refusal({body: ["can't be blank"]})
  if (!isVerified) throw new Refusal({owner: ['not verified']})
  if (!isFree(listing)) return
  const isLimited = request.headers['x-limit-pickups']
  if (!isLimited) throw refuse('X-Limit-Pickups is missing')
  if (isLimited === 'true' && recentPickups(request.server.world, member).received >= PICKUP_LIMIT)
    throw refuse('Pickup limit reached')
}

/** The conversation in which a person asks for a listing; they have only one. */
function requestOf(world: World, listing: Listing, personId: number): Conversation {
  const known = [...world.conversations.values()].find(
    (one) => one.listingId === listing.id && one.ownerId === personId,
  )
  if (known) return known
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

const requests: FastifyPluginAsyncTypebox = async (app) => {
  app.post(
    '/api/v2/articles/:id/request',
    {schema: {params: idParams, body: Type.Object({body: Type.String(), recipient_id: Type.Integer()})}},
    async (request, reply) => {
      const {member} = viewing(request)
      const {body, recipient_id} = request.body
      const listing = app.world.listings.get(request.params.id)
      const isThere = listing && listing.status !== 'deleted' && !areApart(app.world, member.id, listing.ownerId)
      if (!isThere) throw notFound('No such listing')
      checkRequest(request, listing, body)
      if (recipient_id !== listing.ownerId) throw refuse('Recipient does not own the listing')
      listing.firstRequest ??= Date.now()
      const conversation = requestOf(app.world, listing, member.id)
      answerLater(app.world, conversation, addMessage(app.world, conversation, {authorId: member.id, body}))
      return reply.code(201).send({conversation_id: conversation.id, user_id: member.id})
    },
  )
}

export default requests
