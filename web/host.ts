import {existsSync} from 'node:fs'
import proxy from '@fastify/http-proxy'
import files from '@fastify/static'
import Fastify, {type FastifyInstance} from 'fastify'
import type {BuildSettings} from '../tools/native/buildSettings.ts'
import {appStatements} from '../tools/native/linkedPages.ts'

export interface HostSettings {
  /** The folder of the built app. */
  root: string
  /** Where requests under "/xhr" go. */
  serviceUrl: string
  /** Those of the phone apps in which the site's links open. */
  appSettings?: BuildSettings
}

const A_YEAR = 'public, max-age=31536000, immutable'

const A_WEEK = 'public, max-age=604800'

function cacheControl(path: string) {
  // The build puts a hash of the content in these names, so they never change under a name.
  if (/\/(_expo\/static|assets)\//.test(path)) return A_YEAR
  return path.includes('/fonts/') ? A_WEEK : 'no-cache'
}

/** A login link's token may hold dots, so only endings that really are files count as one. */
const isFile = (path: string) =>
  /^\/(_expo|assets|fonts|\.well-known)\//.test(path) ||
  /\.(js|mjs|css|map|html|json|webmanifest|txt|xml|ico|png|jpe?g|gif|svg|webp|woff2?|ttf|mp4|php|env)$/i.test(path)

const SECURITY_HEADERS = {
  'content-security-policy': [
    "default-src 'self'",
    "script-src 'self'",
    // The style layer writes its rules into the page.
    "style-src 'self' 'unsafe-inline'",
    "img-src 'self' data: blob: https:",
    "media-src 'self' blob: https:",
    "connect-src 'self' blob: https:",
    // The guide's videos are pages of the web site.
    "frame-src 'self' https:",
    "object-src 'none'",
    "base-uri 'none'",
    "form-action 'self'",
    "frame-ancestors 'none'",
  ].join('; '),
  'cross-origin-opener-policy': 'same-origin',
  'permissions-policy': 'camera=(), microphone=()',
  // Addresses can carry one-time login links.
  'referrer-policy': 'no-referrer',
  'x-content-type-options': 'nosniff',
}

/** What the service sends is data. Opened as a page it would otherwise run here, where the session is stored. */
const DATA_HEADERS = {
  'content-security-policy': "default-src 'none'; sandbox",
  'x-content-type-options': 'nosniff',
}

/** Hands requests under "/xhr" to the service. */
export const serviceProxy = (serviceUrl: string) => async (host: FastifyInstance) => {
  host.addHook('onSend', async (_request, reply) => {
    reply.headers(DATA_HEADERS)
    // Back to the app from another page, a browser would take old replies for the present ones.
    if (!reply.hasHeader('cache-control')) reply.header('cache-control', 'no-store')
  })
  host.register(proxy, {
    upstream: serviceUrl,
    prefix: '/xhr',
    disableRequestLogging: true,
    // When to ask again is up to the app.
    retryMethods: [],
    replyOptions: {
      onError: (reply) => reply.code(502).send({errors: ['The service cannot be reached.']}),
      rewriteRequestHeaders: ({host, protocol, socket}, headers) => ({
        ...headers,
        // The service builds the addresses of its pictures from these.
        'x-forwarded-host': host,
        'x-forwarded-proto': protocol,
        // Anyone may have written what is there already; only the last address is sure.
        'x-forwarded-for': [headers['x-forwarded-for'], socket.remoteAddress].filter(Boolean).join(', '),
      }),
    },
  })
}

export function createHost({root, serviceUrl, appSettings = {}}: HostSettings) {
  if (!existsSync(`${root}/index.html`)) throw new Error(`There is no built app in ${root}: run "npm run build" first.`)
  // A proxy before this host, in its own network, tells the address that the browser really asked for.
  const host = Fastify({
    forceCloseConnections: true,
    trustProxy: ['loopback', 'linklocal', 'uniquelocal'],
    // A link that was cut off within a "%…" cannot be read. The first page serves people better than an error.
    frameworkErrors: (_error, _request, reply) => reply.redirect('/'),
  })

  host.register(serviceProxy(serviceUrl))
  host.register(async (pages) => {
    pages.addHook('onSend', async (_request, reply) => {
      reply.headers(SECURITY_HEADERS)
    })
    for (const [address, statement] of Object.entries(appStatements(appSettings))) {
      pages.get(address, async (_request, reply) => reply.header('cache-control', 'no-cache').send(statement))
    }
    pages.register(files, {
      root,
      preCompressed: true,
      cacheControl: false,
      setHeaders: (reply, path) => {
        reply.header('cache-control', cacheControl(path))
      },
    })
    pages.setNotFoundHandler((request, reply) => {
      const path = request.url.split('?')[0] ?? '/'
      if (request.method !== 'GET' && request.method !== 'HEAD')
        return reply.code(405).header('allow', 'GET, HEAD').send()
      if (isFile(path)) {
        return reply.code(404).header('cache-control', 'no-cache').type('text/plain').send('Not found')
      }
      return reply.sendFile('index.html')
    })
  })
  return host
}
