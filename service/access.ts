/*
 * Lets a request through to its route once it has shown as much as the route's access asks for.
 * Headers come first: a member's token is looked up before the body is read. The JSON parser then
 * keeps the body's exact text in rawBody, and the signature is checked over that text before the
 * schema sees the parsed value. Member routes read the person found on the way with memberOf.
 */
import {createHmac, timingSafeEqual} from 'node:crypto'
import {Type} from '@fastify/type-provider-typebox'
import type {FastifyInstance, FastifyRequest} from 'fastify'
import type {Person} from './model.ts'
import {Refusal, refuse} from './refusal.ts'
import {sessions} from './sessions.ts'
import {settings} from './settings.ts'
import type {World} from './world.ts'

declare module 'fastify' {
  interface FastifyContextConfig {
    /** Who may call a route: "member" (the default) needs a token and a signature, "signed" only the latter. */
    access?: 'member' | 'signed' | 'public'
  }
  interface FastifyRequest {
    /** The body as it was sent, which is what the signature covers. */
    rawBody: string
    member: Person | null
  }
  interface FastifyInstance {
    world: World
  }
}

export const signatureOf = (method: string, path: string, body: string) =>
  createHmac('sha256', settings.DIGEST_SHARED_KEY).update(`${method}:${path}:${body}`).digest('hex')

/** Refuses what the app has not signed. Form data is the one thing that it sends unsigned to its own service. */
export function checkSignature(request: FastifyRequest) {
  if (request.headers['content-type']?.startsWith('multipart/form-data')) return
  // The query is no part of the signed text: /api/v2/activities?page=1 is signed as
  // /api/v2/activities.
  const path = request.url.split('?')[0] ?? ''
  const expected = Buffer.from(signatureOf(request.method, path, request.rawBody))
  const given = Buffer.from(String(request.headers['x-tavo-signature'] ?? ''))
  if (request.headers['x-tavo-signature-version'] !== settings.DIGEST_SIGNATURE_VERSION)
    throw refuse('unknown signature version')
  // timingSafeEqual throws on buffers of unequal length, so the lengths have to be compared first.
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) throw refuse('invalid signature')
}

/**
 * Optional, so that a request without them gets past the schema to checkClient and its 401 instead
 * of ending in a 422.
 */
export const clientCredentials = {client_id: Type.Optional(Type.String()), client_secret: Type.Optional(Type.String())}

export function checkClient({client_id, client_secret}: {client_id?: string; client_secret?: string}) {
  if (client_id !== settings.CLIENT_ID || client_secret !== settings.CLIENT_SECRET)
    throw new Refusal({error: 'invalid_client'}, 401)
}

function findMember(request: FastifyRequest) {
  const token = /^Bearer (\S+)$/.exec(request.headers.authorization ?? '')?.[1] ?? ''
  const {world} = request.server
  // A token that belongs to no one falls back to id 0, so no person may have that id.
  const member = world.people.get(sessions(world).personOf(token) ?? 0)
  if (!member) throw new Refusal({error: 'invalid_token'}, 401)
  return member
}

/** The signed-in person. Only for routes with the access "member". */
export function memberOf(request: FastifyRequest) {
  if (!request.member) throw new Error(`${request.url} is open to everyone, so it has no member`)
  return request.member
}

export function guardAccess(app: FastifyInstance) {
  app.decorateRequest('rawBody', '')
  app.decorateRequest('member', null)

  app.addContentTypeParser('application/json', {parseAs: 'string'}, (request, body, done) => {
    request.rawBody = String(body)
    try {
      // JSON.parse throws on empty text, so an empty body counts as none.
      done(null, body === '' ? undefined : JSON.parse(request.rawBody))
    } catch {
      done(refuse('the body is not JSON'))
    }
  })

  // An unknown address asks for no token, so that it answers 404 and not 401.
  const accessOf = ({is404, routeOptions}: FastifyRequest) =>
    is404 ? 'public' : (routeOptions.config.access ?? 'member')

  app.addHook('onRequest', async (request) => {
    if (accessOf(request) === 'member') request.member = findMember(request)
  })
  // Fastify parses the body between onRequest and preValidation; in the earlier hook rawBody would
  // still be empty.
  app.addHook('preValidation', async (request) => {
    if (accessOf(request) !== 'public') checkSignature(request)
  })
}
