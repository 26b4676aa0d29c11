import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import {memberOf} from '../access.ts'
import {notFound} from '../refusal.ts'
import {idParams, pageOf, paging} from '../schemas.ts'
import {HOUR, iso} from '../time.ts'
import {perWorld, type World} from '../world.ts'
import {inboxOf} from './conversations.ts'
import {storiesOf} from './feed.ts'

interface Activity {
  id: number
  ownerId: number
  type: 'liked' | 'reply_comment' | 'create_comment' | 'create_story' | 'event_interested'
  target: string
  read: boolean
  createdAt: number
  people: number[]
  meta: Record<string, string | number>
}

/** What happened around each person's listings and posts. */
const activities = perWorld((world: World): Activity[] => {
  const now = Date.now()
  const liked = [...world.listings.values()]
    .filter(({likes, status}) => likes.size > 0 && status === 'active')
    .map((listing): Omit<Activity, 'id'> => {
      const createdAt = Math.min(now, listing.lastListed + (listing.id % 7) * HOUR)
      return {
        ownerId: listing.ownerId,
        type: 'liked',
        target: `Article:::${listing.id}`,
        read: now - createdAt > 20 * HOUR,
        createdAt,
        people: [...listing.likes],
        meta: {title: listing.title},
      }
    })
  const commented = storiesOf(world)
    .filter(({comments}) => comments.length > 0)
    .map((story): Omit<Activity, 'id'> => {
      const createdAt = story.comments.at(-1)?.createdAt ?? story.createdAt
      return {
        ownerId: story.authorId,
        type: 'create_comment',
        target: `Story:::${story.id}`,
        read: now - createdAt > 20 * HOUR,
        createdAt,
        people: [...new Set(story.comments.map(({authorId}) => authorId))],
        meta: {summary: story.content.slice(0, 60)},
      }
    })
  const oldestFirst = [...liked, ...commented].sort((a, b) => a.createdAt - b.createdAt)
  return oldestFirst.map((activity) => ({...activity, id: world.nextId()})).reverse()
})

const ownActivities = (world: World, personId: number) => activities(world).filter(({ownerId}) => ownerId === personId)

const routes: FastifyPluginAsyncTypebox = async (app) => {
  app.get('/api/v2/activities', {schema: {querystring: Type.Object(paging)}}, async (request) =>
    pageOf(ownActivities(app.world, memberOf(request).id), request.query).map((activity) => ({
      id: activity.id,
      type: activity.type,
      target: activity.target,
      read: activity.read,
      created_at: iso(activity.createdAt),
      user_id: activity.ownerId,
      interaction_count: activity.people.length,
      interactions: activity.people.slice(0, 3).map((id) => ({
        id,
        user_id: id,
        first_name: app.world.people.get(id)?.firstName,
        object: activity.target,
      })),
      meta: activity.meta,
    })),
  )

  app.put('/api/v2/activities/:id/read', {schema: {params: idParams}}, async (request) => {
    const activity = ownActivities(app.world, memberOf(request).id).find(({id}) => id === request.params.id)
    if (!activity) throw notFound('No such activity')
    activity.read = true
    return {}
  })

  app.put(
    '/api/v2/activities/last_read',
    {schema: {body: Type.Object({id: Type.Optional(Type.Integer())})}},
    async (request) => {
      const upTo = request.body.id ?? Number.POSITIVE_INFINITY
      for (const activity of ownActivities(app.world, memberOf(request).id))
        if (activity.id <= upTo) activity.read = true
      return {}
    },
  )

  app.get('/api/v2/user/notifications', async (request) => {
    const {id} = memberOf(request)
    return {
      activities: {unread: ownActivities(app.world, id).filter(({read}) => !read).length},
      conversations: {unread: inboxOf(app.world, id).filter(({states}) => states.get(id) === 'unread').length},
    }
  })
}

export default routes
