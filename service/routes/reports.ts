/*
 * Takes reports about listings, people, posts, comments and messages, and further remarks on a
 * report from the person who made it. A report is accepted only if its subject exists and belongs
 * to somebody else, which is found out through a table of lookups by type. The entry then goes
 * into the list shared through reportsOf, where the comment route finds it again by its id and
 * reporter.
 */
import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import {memberOf} from '../access.ts'
import {notFound, refuse} from '../refusal.ts'
import {block, REPORTED_TYPES, type ReportedType, reportsOf} from '../reports.ts'
import {idParams, oneOf} from '../schemas.ts'
import type {World} from '../world.ts'
import {storiesOf} from './feed.ts'

/**
 * Lower-case words joined by single hyphens or underscores: 'no-show' passes, while 'No show' and
 * 'no--show' do not.
 */
const code = Type.String({pattern: '^[a-z]+([-_][a-z]+)*$'})

/**
 * The id may come as a number or as digits in a string. Both forms exclude zero and leading signs,
 * and the handler turns them into a number.
 */
const report = Type.Object(
  {
    type: oneOf(REPORTED_TYPES),
    id: Type.Union([Type.Integer({minimum: 1}), Type.String({pattern: '^[1-9]\\d*$'})]),
    reason: code,
    description: code,
  },
  {additionalProperties: false},
)

/** Whose thing it is. */
const owners: Record<ReportedType, (world: World, id: number) => number | undefined> = {
  // Each lookup gives undefined when there is no such thing, which the route answers as not found.
  Article: ({listings}, id) => listings.get(id)?.ownerId,
  // A person counts as their own owner, so the check against reporting one's own things covers
  // this case too.
  User: ({people}, id) => people.get(id)?.id,
  Story: (world, id) => storiesOf(world).find((story) => story.id === id)?.authorId,
  Comment: (world, id) =>
    storiesOf(world)
      .flatMap(({comments}) => comments)
      .find((comment) => comment.id === id)?.authorId,
  // Messages are kept inside their conversations, so finding one by id means going through them
  // all.
  Message: ({conversations}, id) =>
    [...conversations.values()].flatMap(({messages}) => messages).find((message) => message.id === id)?.authorId,
}

/** Somebody who does not answer is blocked as well, by the entry of that name. */
const BLOCKING = ['block', 'unresponsive']

const reports: FastifyPluginAsyncTypebox = async (app) => {
  app.post('/api/v2/report', {schema: {body: report}}, async (request, reply) => {
    const member = memberOf(request)
    const {type, reason, description} = request.body
    const itemId = Number(request.body.id)
    const ownerId = owners[type](app.world, itemId)
    if (ownerId === undefined) throw notFound('There is nothing to report')
    // Comes before anything is stored, so a refused report leaves no entry and blocks nobody.
    if (ownerId === member.id) throw refuse('You cannot report yourself')
    const id = app.world.nextId()
    reportsOf(app.world).push({id, reporterId: member.id, type, itemId, reason, description, comments: []})
    // The description decides about blocking, not the reason. The person blocked is the owner of
    // the reported thing, so reporting a message can block its author.
    if (BLOCKING.includes(description)) block(app.world, member, ownerId)
    return reply.code(201).send({id})
  })

  const comment = Type.Object({content: Type.String({minLength: 1, maxLength: 250})}, {additionalProperties: false})
  app.post('/api/v2/reports/:id/comments', {schema: {params: idParams, body: comment}}, async (request, reply) => {
    const {id} = request.params
    // Somebody else's report is answered exactly like one that does not exist.
    const own = reportsOf(app.world).find((one) => one.id === id && one.reporterId === memberOf(request).id)
    if (!own) throw notFound('No such report')
    own.comments.push(request.body.content)
    return reply.code(201).send({})
  })
}

export default reports
