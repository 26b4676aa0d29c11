import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import {drawFace, NO_FACE} from '../media/faces.ts'
import {drawing, drawnPicture} from '../media/pictures.ts'
import {render} from '../media/render.ts'
import {notFound} from '../refusal.ts'
import {oneOf} from '../schemas.ts'

const FACE_SIZES = {small: 96, large: 480}
const A_WEEK = 'public, max-age=604800'

const photo = Type.Object({uid: Type.String(), size: oneOf(['small', 'medium', 'large', 'original'])})
const face = Type.Object({id: Type.String({pattern: '^(\\d+|default)$'}), size: oneOf(['small', 'large'])})

const media: FastifyPluginAsyncTypebox = async (app) => {
  app.get('/media/photos/:uid/:size', {schema: {params: photo}, config: {access: 'public'}}, async (request, reply) => {
    const picture = await drawnPicture(request.params.uid, request.params.size)
    if (!picture) throw notFound('No such picture')
    return reply.header('cache-control', A_WEEK).type('image/webp').send(picture)
  })

  app.get(
    '/media/drawings/:name',
    {schema: {params: Type.Object({name: Type.String()})}, config: {access: 'public'}},
    async (request, reply) => {
      const picture = await drawing(request.params.name)
      if (!picture) throw notFound('No such drawing')
      return reply.header('cache-control', A_WEEK).type('image/webp').send(picture)
    },
  )

  app.get('/media/people/:id/:size', {schema: {params: face}, config: {access: 'public'}}, async (request, reply) => {
    const {id, size} = request.params
    const person = app.world.people.get(Number(id))
    const svg = person?.face ? drawFace(person.id, person.face) : NO_FACE
    return reply
      .header('cache-control', A_WEEK)
      .type('image/webp')
      .send(await render(svg, FACE_SIZES[size]))
  })
}

export default media
