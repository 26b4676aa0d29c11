/*
 * Serves a member's activity feed, the marks for what they have read, and the unread counts. Each
 * route starts from activitiesOf for the calling member, so an id is looked up only in that
 * member's own list. The two read routes set a flag on the activities found there, and the
 * notifications route counts those still without it, next to the unread conversations of the
 * inbox.
 */
import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import {memberOf} from '../access.ts'
import {activitiesOf} from '../activities.ts'
import {notFound} from '../refusal.ts'
import {idParams, pageOf, paging} from '../schemas.ts'
import {iso} from '../time.ts'
import {inboxOf} from './conversations.ts'

const routes: FastifyPluginAsyncTypebox = async (app) => {
  app.get('/api/v2/activities', {schema: {querystring: Type.Object(paging)}}, async (request) =>
    pageOf(activitiesOf(app.world, memberOf(request)), request.query).map((activity) => ({
      id: activity.id,
      type: activity.type,
      target: activity.target,
      read: activity.read,
      created_at: iso(activity.createdAt),
      user_id: memberOf(request).id,
      interaction_count: activity.interactions.length,
      interactions: activity.interactions.slice(0, 3).map(({id, personId}) => ({
        id,
        user_id: personId,
        first_name: app.world.people.get(personId)?.firstName,
        object: activity.target,
      })),
      meta: activity.meta,
    })),
  )

  app.put('/api/v2/activities/:id/read', {schema: {params: idParams}}, async (request) => {
    const activity = activitiesOf(app.world, memberOf(request)).find(({id}) => id === request.params.id)
    if (!activity) throw notFound('No such activity')
    // Nothing is written back afterwards, so the mark relies on activitiesOf handing out the live
    // object.
    activity.read = true
    return {}
  })

  app.put(
    '/api/v2/activities/last_read',
    {schema: {body: Type.Object({id: Type.Optional(Type.Integer())})}},
    async (request) => {
      // With id 7, activities 7 and below are marked and 8 is left alone; without an id the bound
      // is infinite and takes in the whole list.
      const upTo = request.body.id ?? Number.POSITIVE_INFINITY
      for (const activity of activitiesOf(app.world, memberOf(request))) if (activity.id <= upTo) activity.read = true
      return {}
    },
  )

  app.get('/api/v2/user/notifications', async (request) => {
    const member = memberOf(request)
    const {id} = member
    return {
      activities: {unread: activitiesOf(app.world, member).filter(({read}) => !read).length},
      conversations: {unread: inboxOf(app.world, id).filter(({states}) => states.get(id) === 'unread').length},
    }
  })
}

export default routes
