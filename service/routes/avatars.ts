/*
 * Lets a member replace their picture in two steps, and answers for the social network's picture
 * address. The first step grants an upload and returns its uid; the claim then makes that uid the
 * member's avatar.
 */
import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import {memberOf} from '../access.ts'
import {notFound, refuse} from '../refusal.ts'
import {grantUpload, pictureToSend, uploads} from '../uploads.ts'
import {originOf} from '../views.ts'

/** The members' own pictures: sent to the storage first, and then claimed. */
const avatars: FastifyPluginAsyncTypebox = async (app) => {
  app.post('/api/v1/avatars/create_token', {schema: {body: pictureToSend}}, async (request) => {
    const {url, fields, photo} = grantUpload(request)
    return {url, fields, uid: photo.uid}
  })

  app.put('/api/v1/avatars/claim', {schema: {body: Type.Object({uid: Type.String()})}}, async (request) => {
    const {uid} = request.body
    // Until the upload is known under this uid, the claim is refused and the old avatar stays.
    if (!uploads(app.world).get(uid)) throw refuse('The picture has not arrived')
    memberOf(request).avatar = uid
    return {uid}
  })

  /** Stands in for the social network, where everybody has the same sunflower. */
  app.get(
    '/facebook/v2.9/:id/picture',
    {schema: {params: Type.Object({id: Type.String()})}, config: {access: 'public'}},
    async (request, reply) => {
      // People without a facebookId never match, because the parameter is always a string.
      const isKnown = [...app.world.people.values()].some(({facebookId}) => facebookId === request.params.id)
      if (!isKnown) throw notFound('No such picture')
      return reply.redirect(`${originOf(request)}/media/drawings/sunflower`)
    },
  )
}

export default avatars
