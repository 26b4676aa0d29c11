/*
 * Lists a member's conversations, the listings and people they can be filtered by, and changes the
 * member's own place in them. Each conversation holds a map from person id to state, so one person
 * can archive it while it stays unread for another. Lists go through inboxOf and single
 * conversations through conversationOf, and both apply isThereFor, so a block hides a conversation
 * in either. Invitations are looked up by their uid instead, since the caller need not be part of
 * the conversation yet.
 */
import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import type {FastifyRequest} from 'fastify'
import {memberOf} from '../access.ts'
import type {Conversation, ConversationState} from '../model.ts'
import {notFound, refuse} from '../refusal.ts'
import {areApart} from '../reports.ts'
import {idParams, oneOf, pageOf, paging} from '../schemas.ts'
import {conversationView, listingView, personView, viewing} from '../views.ts'
import type {World} from '../world.ts'

const archivedToo = {include_archived: Type.Optional(oneOf(['true', 'false']))}

const listQuery = Type.Object(
  {
    ...paging,
    ...archivedToo,
    order: Type.Optional(oneOf(['unread_then_updated', 'updated_desc', 'created_desc'])),
    with_user: Type.Optional(Type.Integer()),
    article_id: Type.Optional(Type.Integer()),
  },
  {additionalProperties: false},
)

/** Between two people of whom one has blocked the other there is no conversation, for either of them. */
const isThereFor = (world: World, {type, states}: Conversation, personId: number) =>
  states.has(personId) && !(type === 'standard' && [...states.keys()].some((other) => areApart(world, personId, other)))

/** Conversations that a person sees in their inbox, newest first. */
export function inboxOf(world: World, personId: number, withArchived = false) {
  // Deleted is in neither list, so such conversations stay out even when archived ones are asked
  // for. Undefined is in the type because the lookup yields it for people who are not part.
  const shown: (ConversationState | undefined)[] = withArchived
    ? ['active', 'unread', 'archived']
    : ['active', 'unread']
  return [...world.conversations.values()]
    .filter(
      (conversation) => shown.includes(conversation.states.get(personId)) && isThereFor(world, conversation, personId),
    )
    .sort((a, b) => b.updatedAt - a.updatedAt)
}

/** A conversation of which the person is part; for everyone else there is none. */
export function conversationOf(world: World, personId: number, id: number) {
  const conversation = world.conversations.get(id)
  // Archived conversations are found here although the default inbox leaves them out. Not being
  // part, having deleted it and being blocked all give the same refusal.
  if (!conversation || conversation.states.get(personId) === 'deleted' || !isThereFor(world, conversation, personId))
    throw notFound('No such conversation')
  return conversation
}

export const ownConversation = (request: FastifyRequest, id: number) =>
  conversationOf(request.server.world, memberOf(request).id, id)

const conversations: FastifyPluginAsyncTypebox = async (app) => {
  app.get('/api/v2/conversations', {schema: {querystring: listQuery}}, async (request) => {
    const {query} = request
    const view = viewing(request)
    const me = view.member.id
    // Asking for conversations with oneself gives none; without that test the member's own id
    // would match the whole inbox. Both filters must hold when both are given.
    const found = inboxOf(app.world, me, query.include_archived === 'true').filter(
      ({states, listingId}) =>
        (query.with_user === undefined || (query.with_user !== me && states.has(query.with_user))) &&
        (query.article_id === undefined || listingId === query.article_id),
    )
    // The order of creation is taken from the ids, higher first. Without this or the next order,
    // the inbox's own order by last update stands.
    if (query.order === 'created_desc') found.sort((a, b) => b.id - a.id)
    // Sorting is stable, so this only lifts the unread ones to the top, and both groups keep the
    // newest-first order from inboxOf.
    if (query.order === 'unread_then_updated')
      found.sort((a, b) => Number(b.states.get(me) === 'unread') - Number(a.states.get(me) === 'unread'))
    return pageOf(found, query).map((conversation) => conversationView(view, conversation))
  })

  app.get(
    '/api/v2/conversations/filter/articles',
    {schema: {querystring: Type.Object(archivedToo)}},
    async (request) => {
      const view = viewing(request)
      const ids = inboxOf(app.world, view.member.id, request.query.include_archived === 'true').map(
        (one) => one.listingId,
      )
      // Several conversations about one listing give it once, at the place of the most recent.
      // Conversations without a listing look up 0, and ids that find nothing are dropped.
      return [...new Set(ids)].flatMap((id) => {
        const listing = app.world.listings.get(id ?? 0)
        return listing ? [listingView(view, listing)] : []
      })
    },
  )

  app.get('/api/v2/conversations/filter/users', {schema: {querystring: Type.Object(archivedToo)}}, async (request) => {
    const view = viewing(request)
    const found = inboxOf(app.world, view.member.id, request.query.include_archived === 'true')
    return [...new Set(found.flatMap(({states}) => [...states.keys()]))].flatMap((id) => {
      const person = app.world.people.get(id)
      // The member is left out by comparing objects, not ids, so view.member has to be the same
      // object that the people map holds.
      return person && person !== view.member ? [personView(view, person)] : []
    })
  })

  app.get('/api/v2/conversations/:id', {schema: {params: idParams}}, async (request) =>
    conversationView(viewing(request), ownConversation(request, request.params.id)),
  )

  // Only the caller's own entry changes; the others keep their state. ownConversation comes first
  // and throws for a conversation that is not there for the member, so nobody can add themselves
  // this way.
  const setState = (request: FastifyRequest, id: number, state: ConversationState) => {
    ownConversation(request, id).states.set(memberOf(request).id, state)
    return {}
  }
  app.put('/api/v2/conversations/:id/archive', {schema: {params: idParams}}, async (request) =>
    setState(request, request.params.id, 'archived'),
  )
  // The state from before archiving is not kept, so a conversation archived while unread comes
  // back as active.
  app.put('/api/v2/conversations/:id/unarchive', {schema: {params: idParams}}, async (request) =>
    setState(request, request.params.id, 'active'),
  )

  app.delete('/api/v2/conversations/:id', {schema: {params: idParams}}, async (request) => {
    const conversation = ownConversation(request, request.params.id)
    if (conversation.type !== 'party') throw refuse('Only group conversations can be left')
    // Removing the entry, unlike marking it deleted, ends the membership: the conversation is gone
    // for this person and goes on for the rest. An invitation can bring them back.
    conversation.states.delete(memberOf(request).id)
    return {}
  })

  app.post('/api/v2/conversations/invite', {schema: {body: Type.Object({uid: Type.String()})}}, async (request) => {
    const conversation = [...app.world.conversations.values()].find(({inviteUid}) => inviteUid === request.body.uid)
    if (!conversation) throw notFound('No such invitation')
    const {states} = conversation
    const {id} = memberOf(request)
    // Someone who is already part keeps their state, so using an invitation twice does not turn a
    // read or archived conversation unread again.
    if (!states.has(id)) states.set(id, 'unread')
    return {conversation_id: conversation.id}
  })
}

export default conversations
