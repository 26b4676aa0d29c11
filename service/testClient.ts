/*
 * Lets tests call the service inside their own process: app.inject hands requests to the app
 * without opening a port. The client's one piece of state is the access token, which logIn stores
 * and later requests carry. A refresh only returns its new tokens, so a test that wants to go on
 * with them must set token itself. JSON requests are signed, forms are not.
 */
import sharp from 'sharp'
import {signatureOf} from './access.ts'
import type {createApp} from './app.ts'
import {settings} from './settings.ts'

type App = ReturnType<typeof createApp>
type Method = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'

const credentials = {client_id: settings.CLIENT_ID, client_secret: settings.CLIENT_SECRET}

/**
 * The bytes are JPEG whatever name is given.
 */
export async function redPicture(name = 'image.jpg') {
  const picture = sharp({create: {width: 4, height: 3, channels: 3, background: 'red'}}).jpeg()
  return new File([new Uint8Array(await picture.toBuffer())], name)
}

/** Talks to the service as the app does. */
export function createClient(app: App) {
  const client = {
    token: '',
    // The signature covers the path without its query and the very string that is sent, or an
    // empty one without a body. The caller's headers come last, so a test can replace any of
    // these.
    async send(method: Method, url: string, body?: object, headers: Record<string, string> = {}) {
      const payload = body && JSON.stringify(body)
      const reply = await app.inject({
        method,
        url,
        payload,
        headers: {
          ...(payload && {'content-type': 'application/json;charset=UTF-8'}),
          ...(client.token && {authorization: `Bearer ${client.token}`}),
          'x-tavo-signature': signatureOf(method, url.split('?')[0] ?? '', payload ?? ''),
          'x-tavo-signature-version': settings.DIGEST_SIGNATURE_VERSION,
          ...headers,
        },
      })
      // Parses every reply as JSON, so pictures have to be fetched through app.inject directly.
      return {status: reply.statusCode, body: reply.json(), headers: reply.headers}
    },
    // A failed login empties the token instead of leaving the previous account's in place.
    async logIn(email = 'ana@tavo.example', password = 'sharing-is-caring') {
      const reply = await client.send('POST', '/oauth/token', {grant_type: 'password', email, password, ...credentials})
      client.token = reply.body.access_token ?? ''
      return reply
    },
    async sendForm(url: string, fields: Record<string, string | File>) {
      const form = new FormData()
      for (const [field, value] of Object.entries(fields)) form.append(field, value)
      // This Request is never sent; it only encodes the form. Its content-type names the boundary
      // used in its body, so headers and bytes must come from the same one.
      const {headers, body} = new Request('http://service', {method: 'POST', body: form})
      const payload = Buffer.from(await new Response(body).arrayBuffer())
      const authorization = `Bearer ${client.token}`
      return app.inject({method: 'POST', url, headers: {...Object.fromEntries(headers), authorization}, payload})
    },
    /** Sends a small red picture to the storage, as a grant says. */
    upload: async ({fields}: {fields: Record<string, string>}, name?: string) =>
      client.sendForm('/storage', {...fields, 'content-type': 'image/jpeg', file: await redPicture(name)}),
    refresh: (refresh_token: string) =>
      client.send('POST', '/oauth/token', {...credentials, grant_type: 'refresh_token', refresh_token}),
  }
  return client
}
