import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import {checkSignature, memberOf} from '../access.ts'
import {Refusal} from '../refusal.ts'
import {sessions} from '../sessions.ts'
import {settings} from '../settings.ts'

const client = {client_id: Type.Optional(Type.String()), client_secret: Type.Optional(Type.String())}

const passwordGrant = Type.Object({
  grant_type: Type.Literal('password'),
  email: Type.String(),
  password: Type.String(),
  ...client,
})
const refreshGrant = Type.Object({grant_type: Type.Literal('refresh_token'), refresh_token: Type.String(), ...client})

export function checkClient({client_id, client_secret}: {client_id?: string; client_secret?: string}) {
  if (client_id !== settings.CLIENT_ID || client_secret !== settings.CLIENT_SECRET)
    throw new Refusal({error: 'invalid_client'}, 401)
}

const auth: FastifyPluginAsyncTypebox = async (app) => {
  app.post(
    '/oauth/token',
    {schema: {body: Type.Union([passwordGrant, refreshGrant])}, config: {access: 'public'}},
    async (request) => {
      const {body} = request
      checkClient(body)
      if (body.grant_type === 'refresh_token') {
        const renewed = sessions(app.world).renew(body.refresh_token)
        if (!renewed) throw new Refusal({error: 'invalid_grant'}, 400)
        return renewed
      }
      checkSignature(request)
      const email = body.email.trim().toLowerCase()
      const person = [...app.world.people.values()].find((someone) => someone.email === email)
      if (!person?.password || person.password !== body.password) throw new Refusal({error: 'invalid_grant'}, 401)
      return sessions(app.world).open(person.id)
    },
  )

  app.post('/oauth/revoke', {schema: {body: Type.Object({token: Type.String()})}}, async (request) => {
    memberOf(request)
    sessions(app.world).close(request.body.token)
    return {}
  })
}

export default auth
