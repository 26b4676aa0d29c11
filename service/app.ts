/*
 * Puts the service together on one Fastify instance, around a world that can be replaced while it
 * runs. Access rules and error answers are installed on the instance itself, so they hold for the
 * route families registered after them.
 */
import compress from '@fastify/compress'
import cors from '@fastify/cors'
import {type TypeBoxTypeProvider, TypeBoxValidatorCompiler} from '@fastify/type-provider-typebox'
import Fastify from 'fastify'
import {guardAccess} from './access.ts'
import {Refusal} from './refusal.ts'
import {families} from './routes/families.ts'
import {obeySwitches} from './switches.ts'
import {createWorld, type Seed} from './world.ts'

/**
 * Browsers hide these from a page of another origin unless the answer names them as exposed.
 */
const READABLE_HEADERS = [
  'x-total-count',
  'x-comment-count',
  'x-badge-count',
  'x-badge-achievable-count',
  'x-collection-slots',
  'x-volunteer-ad',
  'x-user-count',
]

export function createApp(seed: Seed) {
  const app = Fastify({forceCloseConnections: true, routerOptions: {maxParamLength: 2000}})
    .withTypeProvider<TypeBoxTypeProvider>()
    .setValidatorCompiler(TypeBoxValidatorCompiler)

  let world = createWorld(seed)
  // A getter, because a plain value would go on giving the first world after a reset.
  app.decorate('world', {getter: () => world})
  app.decorate('reset', () => {
    world = createWorld(seed)
  })

  app.register(compress)
  app.register(cors, {
    origin: true,
    methods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
    exposedHeaders: READABLE_HEADERS,
  })
  obeySwitches(app)
  guardAccess(app)
  app.setErrorHandler((error, _request, reply) => {
    if (error instanceof Refusal) return reply.code(error.status).send(error.body)
    const {validation, statusCode = 500, message} = error as {validation?: object; statusCode?: number; message: string}
    // What Fastify itself turns down also ends as 422, whatever its own status: a body that is too
    // large would otherwise be a 413.
    if (validation || statusCode < 500) return reply.code(422).send({errors: [message]})
    console.error(error)
    return reply.code(500).send({errors: ['server error']})
  })
  app.setNotFoundHandler((request, reply) => reply.code(404).send({errors: [`No ${request.method} ${request.url}`]}))

  for (const family of families) app.register(family)
  return app
}

declare module 'fastify' {
  interface FastifyInstance {
    /** Starts over with the neighbourhood as it was at the start. */
    reset: () => void
  }
}
