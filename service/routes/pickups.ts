/*
 * Lets the owner of a listing arrange, cancel or reject a handover, answer offers and tell the
 * remaining askers that the thing is gone. The routes first resolve their parameters into a
 * listing and a conversation that belong together, refusing anybody but the owner. Most then call
 * settle, the one place here where the state, the pickup users, the points and the message to both
 * people change together. A route that allows only certain earlier states checks them before that
 * call.
 */
import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import type {FastifyRequest} from 'fastify'
import {memberOf} from '../access.ts'
import {addMessage} from '../messages.ts'
import type {Conversation, Listing, PickupState} from '../model.ts'
import {rewardHandover} from '../points.ts'
import {notFound, refuse} from '../refusal.ts'
import {idParams} from '../schemas.ts'
import type {World} from '../world.ts'
import {ownConversation} from './conversations.ts'

/**
 * The user id says again what the conversation already implies; requested refuses the call if the
 * two disagree.
 */
const pickup = Type.Object({user_id: Type.Integer(), conversation_id: Type.Integer()}, {additionalProperties: false})
const aboutPickup = {schema: {params: idParams, body: pickup}}
const aboutOffer = {schema: {params: Type.Object({...idParams.properties, offerId: Type.Integer({minimum: 1})})}}

const unavailable = Type.Object(
  {conversation_id: Type.Integer(), notify: Type.Boolean(), archive: Type.Boolean()},
  {additionalProperties: false},
)

/**
 * Whoever builds one must make sure that the conversation is about this listing, because settle
 * changes both without comparing them.
 */
interface Handover {
  listing: Listing
  /** With whoever asked for it. */
  conversation: Conversation
}

/** What both people read when a handover changes. */
const NEWS: Partial<Record<PickupState, (listing: Listing) => string>> = {
  // Borrowing is tested first, so a borrow listing gets its own wording whatever its payment type.
  pickup_created: ({section, paymentType}) => {
    if (section === 'borrow') return 'Borrow arranged 🎉'
    return paymentType === 'payment_suggested' ? 'Offer accepted 🎉 Now agree when to meet' : 'Pickup arranged 🎉'
  },
  pickup_deleted: ({section}) => (section === 'borrow' ? 'Borrow cancelled' : 'Pickup cancelled'),
  // States without an entry, such as offer_pending, have no wording, and settle then sends a null
  // body.
  pickup_rejected: () => 'It did not work out this time',
  offer_declined: () => 'Offer declined',
}

/** Moves a handover on. Saying the same twice changes nothing the second time. */
function settle(world: World, {listing, conversation}: Handover, state: PickupState) {
  // The earlier state must be read before the assignment below overwrites it, since it decides
  // whether points are taken back.
  const {pickupState: before, ownerId} = conversation
  // Without this return a repeated call would reward the same handover again and send a second
  // message.
  if (before === state) return {}
  // Clearing the offer id closes the offer: offered can no longer find it, so accepting or
  // declining it again ends in 'No such offer'.
  Object.assign(conversation, {pickupState: state, lastPendingOfferId: null})
  // Taking the asker out before adding them keeps them in the list at most once. With users 4 and
  // 7 and asker 7, arranging leaves 4 and 7, and cancelling leaves 4.
  const others = listing.pickupUsers.filter((id) => id !== ownerId)
  listing.pickupUsers = state === 'pickup_created' ? [...others, ownerId] : others
  // The two states differ by now, so at most one of these two lines runs. Going from
  // pickup_created to pickup_deleted takes back what arranging gave, while going from pickup_none
  // to pickup_rejected touches no points.
  if (state === 'pickup_created') rewardHandover(world, listing, conversation, 1)
  if (before === 'pickup_created') rewardHandover(world, listing, conversation, -1)
  // The message is written in the name of the listing's owner, who is the one acting in all these
  // routes.
  addMessage(world, conversation, {
    authorId: listing.ownerId,
    body: NEWS[state]?.(listing) ?? null,
    media: 'system_info',
  })
  return {}
}

/**
 * A deleted listing is answered like one that never existed; somebody else's listing is refused
 * instead.
 */
function ownListing(request: FastifyRequest, id: number) {
  const listing = request.server.world.listings.get(id)
  if (!listing || listing.status === 'deleted') throw notFound('No such listing')
  if (listing.ownerId !== memberOf(request).id) throw refuse('Not your listing')
  return listing
}

/**
 * Owning the listing is not enough: the conversation must be about that same listing, or a
 * handover could be settled with somebody who asked for another thing.
 */
function handoverIn(request: FastifyRequest, id: number, conversationId: number): Handover {
  const listing = ownListing(request, id)
  const conversation = ownConversation(request, conversationId)
  if (conversation.listingId !== id) throw notFound('No such request')
  return {listing, conversation}
}

type AboutPickup = FastifyRequest<{Params: {id: number}; Body: {user_id: number; conversation_id: number}}>

/**
 * The owner of a conversation is the person who asked, not the owner of the listing, hence the
 * comparison with user_id.
 */
function requested(request: AboutPickup) {
  const handover = handoverIn(request, request.params.id, request.body.conversation_id)
  if (handover.conversation.ownerId !== request.body.user_id) throw refuse('They have not asked for it')
  return handover
}

/**
 * Searches by the pending offer id, which a newer offer replaces and settle clears, so an older or
 * answered offer is not found. The conversation then passes through ownConversation, as it does in
 * handoverIn.
 */
function offered(request: FastifyRequest<{Params: {id: number; offerId: number}}>): Handover {
  const listing = ownListing(request, request.params.id)
  const conversation = [...request.server.world.conversations.values()].find(
    ({listingId, lastPendingOfferId}) => listingId === listing.id && lastPendingOfferId === request.params.offerId,
  )
  if (!conversation) throw notFound('No such offer')
  return {listing, conversation: ownConversation(request, conversation.id)}
}

/** Tells whoever else has asked, once, and puts those conversations away for the owner. */
function settleOthers(world: World, {listing, conversation}: Handover, {notify = false, archive = false}) {
  // Every section whose name begins with 'wanted' is a search for something, so the thing is
  // needed rather than available.
  const body = listing.section.startsWith('wanted') ? 'This is no longer needed' : 'This is no longer available'
  for (const other of world.conversations.values()) {
    // Leaves alone conversations about other listings, the one named in the request, and any whose
    // pickup is arranged.
    if (other.listingId !== listing.id || other === conversation || other.pickupState === 'pickup_created') continue
    // Only the last message is compared. If somebody has written since the notice, a further call
    // sends it again.
    if (notify && other.messages.at(-1)?.body !== body)
      addMessage(world, other, {authorId: listing.ownerId, body, media: 'system_info'})
    // The state is kept per person, so the asker's own view of the conversation is not archived by
    // this.
    if (archive) other.states.set(listing.ownerId, 'archived')
  }
}

/** How the owner of a listing hands it over to somebody who has asked for it. */
const pickups: FastifyPluginAsyncTypebox = async (app) => {
  app.post('/api/v2/articles/:id/pickup', aboutPickup, async (request) =>
    settle(app.world, requested(request), 'pickup_created'),
  )

  // An already cancelled pickup is let through as well, so that a repeated call reaches settle and
  // succeeds without changing anything.
  app.delete('/api/v2/articles/:id/pickup', aboutPickup, async (request) => {
    const handover = requested(request)
    if (!['pickup_created', 'pickup_deleted'].includes(handover.conversation.pickupState))
      throw refuse('No pickup arranged')
    return settle(app.world, handover, 'pickup_deleted')
  })

  // An arranged pickup has to be cancelled first, which takes back its points; rejecting
  // afterwards only changes the state and sends the message.
  app.put('/api/v2/articles/:id/reject-request', aboutPickup, async (request) => {
    const handover = requested(request)
    if (handover.conversation.pickupState === 'pickup_created') throw refuse('Pickup already arranged')
    return settle(app.world, handover, 'pickup_rejected')
  })

  // Nothing is changed here: the call is only confirmed, and only when the pickup has been
  // cancelled before.
  app.put('/api/v2/articles/:id/did-not-attend', aboutPickup, async (request) => {
    if (requested(request).conversation.pickupState !== 'pickup_deleted') throw refuse('No cancelled pickup')
    return {}
  })

  // Accepting an offer leads to the same state as arranging a pickup, with the same points and
  // pickup users; only the wording depends on the payment type.
  app.patch('/api/v2/articles/:id/offers/:offerId/accept', aboutOffer, async (request) =>
    settle(app.world, offered(request), 'pickup_created'),
  )
  app.patch('/api/v2/articles/:id/offers/:offerId/decline', aboutOffer, async (request) =>
    settle(app.world, offered(request), 'offer_declined'),
  )

  // The conversation id names the asker to be spared; notify and archive choose independently what
  // happens to the others.
  app.post('/api/v2/articles/:id/unavailable', {schema: {params: idParams, body: unavailable}}, async (request) => {
    settleOthers(app.world, handoverIn(request, request.params.id, request.body.conversation_id), request.body)
    return {}
  })
}

export default pickups
