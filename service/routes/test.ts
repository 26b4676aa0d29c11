import {type FastifyPluginAsyncTypebox, Type} from '@fastify/type-provider-typebox'
import {messageOf} from '../messages.ts'
import type {Listing} from '../model.ts'
import {findByEmail} from '../people.ts'
import {notFound} from '../refusal.ts'
import {oneOf} from '../schemas.ts'
import {sessions} from '../sessions.ts'
import {switches} from '../switches.ts'
import {HOUR} from '../time.ts'
import {type Story, storiesOf} from './feed.ts'

const ALWAYS = Number.MAX_SAFE_INTEGER
const STATES = [
  'onboarding_completed',
  'deleted',
  'placeholder_email',
  'postcode_needed',
  'terms_and_conditions',
] as const

const times = Type.Optional(Type.Integer({minimum: 1}))

/**
 * Switches for tests and for trying things out. All take JSON by POST, and `/test/reset` ends them:
 *
 *     /test/reset                                             the neighbourhood as at the start, everyone signed out
 *     /test/delay    {"route": "GET /api/v2/users/me", "ms": 3000, "times"?}
 *     /test/refuse   {"route": "POST /users", "status"?: 422, "body"?: {…}, "times"?: 1}
 *     /test/expire   {"what": "tokens" | "links"}             every access token, or every login link sent
 *     /test/refresh  {"refuse"?: 1, "delay"?: 1500}           the next token refreshes fail, or take their time
 *     /test/upgrade  {"force": true, "times"?: 1}             the next app open is told to upgrade
 *     /test/state    {"email": "ana@tavo.example", "state": "postcode_needed"}
 *     /test/chat     {"conversation": 100008, "messages": 2000}   a long talk at the end of a conversation
 *     /test/stories  {"stories": 2000}                            older ones at the end of the forum
 *     /test/events   {"events": 2000}                              further ones, like those that take place
 *     GET /test/requests                                      how often each route was called
 */
const routes: FastifyPluginAsyncTypebox = async (app) => {
  app.addHook('onRoute', (route) => {
    route.config = {...route.config, access: 'public'}
  })

  app.post('/test/reset', async () => {
    app.reset()
    return {}
  })

  app.post(
    '/test/delay',
    {schema: {body: Type.Object({route: Type.String(), ms: Type.Integer({minimum: 0, maximum: 60_000}), times})}},
    async ({body}) => {
      switches(app.world).rules.push({route: body.route, delay: body.ms, times: body.times ?? ALWAYS})
      return {}
    },
  )

  app.post(
    '/test/refuse',
    {
      schema: {
        body: Type.Object({
          route: Type.String(),
          status: Type.Optional(Type.Integer({minimum: 400, maximum: 599})),
          body: Type.Optional(Type.Object({})),
          times,
        }),
      },
    },
    async ({body: {route, status = 422, body = {}, times = 1}}) => {
      switches(app.world).rules.push({route, answer: {status, body}, times})
      return {}
    },
  )

  app.post('/test/expire', {schema: {body: Type.Object({what: oneOf(['tokens', 'links'])})}}, async ({body}) => {
    if (body.what === 'tokens') sessions(app.world).expireAll()
    else sessions(app.world).expireLinks()
    return {}
  })

  app.post(
    '/test/refresh',
    {schema: {body: Type.Object({refuse: Type.Optional(Type.Integer()), delay: Type.Optional(Type.Integer())})}},
    async ({body}) => Object.assign(switches(app.world).refresh, {refuse: 0, delay: 0}, body),
  )

  app.post('/test/upgrade', {schema: {body: Type.Object({force: Type.Boolean(), times})}}, async ({body}) => {
    const answer = {status: 422, body: {error: 'app-upgrade-required', force: body.force}}
    switches(app.world).rules.push({route: 'PUT /api/v2/user/events/app-open', answer, times: body.times ?? 1})
    return {}
  })

  app.post(
    '/test/state',
    {schema: {body: Type.Object({email: Type.String(), state: oneOf(STATES)})}},
    async ({body}) => {
      const person = findByEmail(app.world, body.email)
      if (!person) throw notFound('No such account')
      person.state = body.state
      person.termsAccepted = body.state !== 'terms_and_conditions'
      return {}
    },
  )

  app.post(
    '/test/chat',
    {schema: {body: Type.Object({conversation: Type.Integer(), messages: Type.Integer({minimum: 1})})}},
    async ({body}) => {
      const conversation = app.world.conversations.get(body.conversation)
      if (!conversation) throw notFound('No such conversation')
      const people = [...conversation.states.keys()]
      for (let number = 1; number <= body.messages; number += 1) {
        const authorId = people[Math.floor(number / 3) % people.length] ?? 0
        const draft = {authorId, body: `${'So we said, and so it was. '.repeat(number % 4)}No. ${number}`}
        const message = messageOf(draft, app.world.nextId(), Date.now() - (body.messages - number) * 60_000)
        conversation.messages.push({...message, readBy: new Set(people)})
      }
      return {}
    },
  )

  app.post('/test/stories', {schema: {body: Type.Object({stories: Type.Integer({minimum: 1})})}}, async ({body}) => {
    const stories = storiesOf(app.world)
    const oldest = stories.at(-1)
    const copies = Array.from({length: body.stories}, (_, index) => ({
      ...stories[index % stories.length],
      id: (oldest?.id ?? 0) - index - 1,
      createdAt: (oldest?.createdAt ?? 0) - index * HOUR,
    }))
    stories.push(...(copies as Story[]))
    return {}
  })

  app.post('/test/events', {schema: {body: Type.Object({events: Type.Integer({minimum: 1})})}}, async ({body}) => {
    const {listings, nextId} = app.world
    const models = [...listings.values()].filter(({event, status}) => event && status === 'active')
    for (let number = 0; number < body.events; number += 1) {
      const {event, ...listing} = models[number % models.length] as Listing
      if (!event) continue
      const id = nextId()
      listings.set(id, {...listing, id, event: {...event, id, attendees: new Map()}})
    }
    return {}
  })

  app.get('/test/requests', async () => switches(app.world).requests)
}

export default routes
