/*
 * Answers the small requests that the app makes apart from its main content: feature switches,
 * usage events, business pages and device tokens. What it records goes straight onto the member
 * that memberOf returns: a count of app starts, a list of event names and the device tokens. The
 * translation and analytics routes keep nothing and answer with an empty object.
 */
import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import {memberOf} from '../access.ts'
import {businessView} from '../collections.ts'
import {notFound} from '../refusal.ts'
import {idParams} from '../schemas.ts'
import {originOf} from '../views.ts'

const deviceToken = Type.Object({
  token: Type.Optional(Type.String()),
  fcm_token: Type.Optional(Type.String()),
  os_version: Type.Union([Type.Number(), Type.String()]),
  platform: Type.Union([Type.Literal('ios'), Type.Literal('android')]),
  application_version: Type.String(),
})

const appOpen = Type.Object({
  locale: Type.Optional(Type.String()),
  platform: Type.Optional(Type.String()),
  application_version: Type.Optional(Type.String()),
})

const analyticsEvent = Type.Object({event: Type.String({minLength: 1}), filter: Type.Array(Type.String())})

/** What the app asks for around its start: switches, counters, devices. */
const features: FastifyPluginAsyncTypebox = async (app) => {
  // No corrections to the texts that the app brings along.
  app.get('/translations/*', {config: {access: 'public'}}, async () => ({}))

  app.get('/api/v2/features/enabled', async () => ['api_ai_image_analyze'])

  // The name app-open would also fit the pattern of the :name route below, but Fastify prefers a
  // static path to a parameter, so app starts are counted here and do not land in member.events.
  app.put('/api/v2/user/events/app-open', {schema: {body: appOpen}}, async (request) => {
    const member = memberOf(request)
    member.appOpens++
    return {count: member.appOpens}
  })

  app.put(
    '/api/v2/user/events/:name',
    {schema: {params: Type.Object({name: Type.String({pattern: '^[a-z0-9-]{3,60}$'})})}},
    async (request) => {
      const member = memberOf(request)
      const {name} = request.params
      // The list holds a name once, however often it is sent, in the order of first arrival.
      if (!member.events.includes(name)) member.events.push(name)
      return {}
    },
  )

  // What the app's own buttons ask to be passed on to the analytics services.
  app.post('/api/v2/analytics', {schema: {body: analyticsEvent}}, async () => ({}))

  app.get('/api/v3/businesses/:id', {schema: {params: idParams}}, async (request) => {
    const business = businessView(request.params.id, originOf(request))
    if (!business) throw notFound('No such business')
    return business
  })

  app.post('/api/v1/devices/tokens', {schema: {body: deviceToken}}, async (request) => {
    const {token, fcm_token} = request.body
    // A request may carry both tokens, one or neither; missing and empty ones are skipped.
    for (const one of [token, fcm_token]) if (one) memberOf(request).devices.add(one)
    return {}
  })

  app.delete(
    '/api/v1/devices/tokens/:token',
    {schema: {params: Type.Object({token: Type.String()})}},
    async (request) => {
      // A token that is not registered gets the same empty answer, so the app can repeat the call.
      memberOf(request).devices.delete(request.params.token)
      return {}
    },
  )
}

export default features
