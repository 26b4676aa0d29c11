import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import {notFound} from '../refusal.ts'
import {oneOf} from '../schemas.ts'

const A_WEEK = 'public, max-age=604800'

/** What draws is loaded with the first picture, so that the service starts at once. */
const pictures = () => import('../media/pictures.ts')

const photo = Type.Object({uid: Type.String(), size: oneOf(['small', 'medium', 'large', 'original'])})
const face = Type.Object({id: Type.String({pattern: '^(\\d+|default)$'}), size: oneOf(['small', 'large'])})

const media: FastifyPluginAsyncTypebox = async (app) => {
  app.get('/media/photos/:uid/:size', {schema: {params: photo}, config: {access: 'public'}}, async (request, reply) => {
    const {drawnPicture} = await pictures()
    const picture = await drawnPicture(request.params.uid, request.params.size)
    if (!picture) throw notFound('No such picture')
    return reply.header('cache-control', A_WEEK).type('image/webp').send(picture)
  })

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
    const person = app.world.people.get(Number(id))
    const {facePicture} = await pictures()
    return reply
      .header('cache-control', A_WEEK)
      .type('image/webp')
      .send(await facePicture(person, size))
  })
}

export default media
