/*
 * Serves the pictures of the app without a login: photos, drawings, faces, badges, goals and
 * levels. Each route checks its parameters by schema, gets the picture from a module loaded on
 * demand, and sends it as WebP that may be cached for a week. sendPhoto is exported because the
 * pictures in conversations go out the same way.
 */
import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import type {FastifyReply} from 'fastify'
import type {Size} from '../media/photos.ts'
import {notFound} from '../refusal.ts'
import {oneOf} from '../schemas.ts'
import {levels} from '../seed/progress.ts'
import {uploads} from '../uploads.ts'
import type {World} from '../world.ts'

/**
 * 604800 seconds are 7 * 24 * 60 * 60. A picture that changes under the same address may therefore
 * show up to a week late.
 */
const A_WEEK = 'public, max-age=604800'

/** What draws is loaded with the first picture, so that the service starts at once. */
const pictures = () => import('../media/pictures.ts')

/** Answers with a picture that somebody has sent, or with a drawn one. */
export async function sendPhoto(world: World, reply: FastifyReply, uid: string, size: Size) {
  // Uploads come first; drawnPicture is asked just for a uid that uploads does not know. Each
  // branch imports its own module, so sending an upload does not load the drawing code.
  const sent = uploads(world).get(uid)
  const picture = await (sent
    ? (await import('../media/photos.ts')).photo(sent, size)
    : (await pictures()).drawnPicture(uid, size))
  if (!picture) throw notFound('No such picture')
  return reply.header('cache-control', A_WEEK).type('image/webp').send(picture)
}

const photo = Type.Object({uid: Type.String(), size: oneOf(['small', 'medium', 'large', 'original'])})
const face = Type.Object({id: Type.String({pattern: '^(\\d+|default)$'}), size: oneOf(['small', 'large'])})

const badge = Type.Object({id: Type.Integer(), state: oneOf(['earned', 'unearned'])})
const goal = Type.Object({kind: oneOf(['challenges', 'helps']), id: Type.Integer()})
/**
 * The upper bound follows the seed data, so a level outside the list is refused by the schema and
 * the handler needs no check of its own.
 */
const level = Type.Object({
  level: Type.Integer({minimum: 0, maximum: levels.length - 1}),
  name: oneOf(['icon', 'progress', 'indicator']),
})

const media: FastifyPluginAsyncTypebox = async (app) => {
  app.get('/media/photos/:uid/:size', {schema: {params: photo}, config: {access: 'public'}}, async ({params}, reply) =>
    sendPhoto(app.world, reply, params.uid, params.size),
  )

  app.get(
    '/media/drawings/:name',
    {schema: {params: Type.Object({name: Type.String()})}, config: {access: 'public'}},
    async (request, reply) => {
      const {drawing} = await pictures()
      const picture = await drawing(request.params.name)
      if (!picture) throw notFound('No such drawing')
      return reply.header('cache-control', A_WEEK).type('image/webp').send(picture)
    },
  )

  app.get('/media/people/:id/:size', {schema: {params: face}, config: {access: 'public'}}, async (request, reply) => {
    const {id, size} = request.params
    // For 'default', Number gives NaN, which finds nobody. facePicture then gets undefined, as it
    // does for an unknown id, so this route has no refusal for a missing person.
    const person = app.world.people.get(Number(id))
    const {facePicture} = await pictures()
    return reply
      .header('cache-control', A_WEEK)
      .type('image/webp')
      .send(await facePicture(person, size))
  })

  app.get(
    '/media/badges/:id/:state',
    {schema: {params: badge}, config: {access: 'public'}},
    async ({params: {id, state}}, reply) => {
      const {badgePicture} = await pictures()
      const picture = await badgePicture(id, state)
      if (!picture) throw notFound('No such badge')
      return reply.header('cache-control', A_WEEK).type('image/webp').send(picture)
    },
  )

  // A path such as /media/drawings/name has the same number of parts, but Fastify prefers the
  // static part, so it does not end up here.
  app.get(
    '/media/:kind/:id',
    {schema: {params: goal}, config: {access: 'public'}},
    async ({params: {kind, id}}, reply) => {
      const {challengePicture, helpPicture} = await pictures()
      // The schema admits just two kinds, so whatever is not challenges is helps.
      const picture = await (kind === 'challenges' ? challengePicture(id) : helpPicture(id))
      if (!picture) throw notFound('No such picture')
      return reply.header('cache-control', A_WEEK).type('image/webp').send(picture)
    },
  )

  app.get(
    '/media/levels/:level/:name',
    {schema: {params: level}, config: {access: 'public'}},
    async ({params}, reply) => {
      const {levelPicture} = await pictures()
      return reply
        .header('cache-control', A_WEEK)
        .type('image/webp')
        .send(await levelPicture(params.level, params.name))
    },
  )
}

export default media
