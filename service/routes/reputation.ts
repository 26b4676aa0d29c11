/*
 * Lets members rate people they have dealt with, take a rating back, and see the impact of one
 * person or of the community around their home. A person holds their ratings by the id of the
 * rater, so there is at most one from each member. The rater's points follow that entry: they are
 * given when it first appears and taken back when it is removed.
 */
import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import type {FastifyRequest} from 'fastify'
import {memberOf} from '../access.ts'
import {communityImpactView, impactView} from '../impact.ts'
import {reward} from '../points.ts'
import {notFound, refuse} from '../refusal.ts'
import {areApart} from '../reports.ts'
import {idParams} from '../schemas.ts'
import {hasDealtWith, ratingView} from '../views.ts'

/**
 * Only 2, 4, 6, 8 and 10 pass.
 */
const rating = Type.Object({rating: Type.Integer({minimum: 2, maximum: 10, multipleOf: 2})})
const aboutConversation = Type.Object({conversation_id: Type.Optional(Type.Integer())})

/** Somebody whom the member may know of. */
function personIn(request: FastifyRequest<{Params: {id: number}}>) {
  const {world} = request.server
  const person = world.people.get(request.params.id)
  // A missing, deleted or blocked person gives the same answer, so the caller cannot tell which it
  // was.
  if (!person || person.state === 'deleted' || areApart(world, memberOf(request).id, person.id))
    throw notFound('No such user')
  return person
}

/** What people think of each other, and what they have shared. */
const reputation: FastifyPluginAsyncTypebox = async (app) => {
  app.post(
    '/api/v2/users/:id/rate',
    {schema: {params: idParams, querystring: aboutConversation, body: rating}},
    async (request) => {
      const member = memberOf(request)
      const person = personIn(request)
      // Only giving a rating needs this; taking one back below works without it.
      if (!hasDealtWith(app.world, member, person)) throw refuse('You have not shared with this user')
      // Changing one's mind earns nothing more.
      if (!person.ratings.has(member.id)) reward(member, 'rate-a-user')
      // Must come after the check above. Stored earlier, the rating would already be there and the
      // first one would earn nothing.
      person.ratings.set(member.id, request.body.rating)
      return ratingView(person, member)
    },
  )

  app.delete('/api/v2/users/:id/rate', {schema: {params: idParams}}, async (request) => {
    const member = memberOf(request)
    const person = personIn(request)
    // On a Map, delete gives true only if there was an entry, so a repeated call takes no further
    // points.
    if (person.ratings.delete(member.id)) reward(member, 'rate-a-user', -1)
    return ratingView(person, member)
  })

  app.get('/api/v2/users/:id/impact', {schema: {params: idParams}}, async (request) =>
    impactView(app.world, personIn(request)),
  )

  app.get('/api/v2/users/community-impact', async (request) => communityImpactView(app.world, memberOf(request).home))
}

export default reputation
