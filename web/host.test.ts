/** @jest-environment node */
import {mkdirSync, mkdtempSync, rmSync, writeFileSync} from 'node:fs'
import {tmpdir} from 'node:os'
import {dirname, join} from 'node:path'
import {brotliCompressSync} from 'node:zlib'
import Fastify from 'fastify'
import {createHost} from './host.ts'

const PAGE = '<div id="root"></div>'
const SCRIPT = 'console.log("Tavo")'

/**
 * Only web is served. That puts secret.txt one level above the root, while web/.env lies inside it
 * and must be refused all the same.
 */
const FILES: Record<string, string | Buffer> = {
  'secret.txt': 'beside the root',
  'web/index.html': PAGE,
  'web/index.html.br': brotliCompressSync(PAGE),
  'web/_expo/static/js/web/index-0a1b.js': SCRIPT,
  'web/_expo/static/js/web/index-0a1b.js.br': brotliCompressSync(SCRIPT),
  'web/fonts/Figtree.woff2': 'letters',
  'web/.env': 'KEY=1',
}

const folder = mkdtempSync(join(tmpdir(), 'host-'))
for (const [name, content] of Object.entries(FILES)) {
  mkdirSync(dirname(join(folder, name)), {recursive: true})
  writeFileSync(join(folder, name), content)
}

/** Answers with what reached it. */
const service = Fastify({bodyLimit: 10_000_000})
// Without Fastify's own parsers the catch-all below receives every body as raw bytes, so the tests
// can compare it to the last space.
service.removeAllContentTypeParsers()
service.addContentTypeParser('*', {parseAs: 'buffer'}, (_request, body, done) => done(null, body))
/**
 * Never reset between tests, so only one test may ask for /busy, or its count of 1 no longer
 * holds.
 */
let refusals = 0
service.all('/busy', async (_request, reply) => {
  refusals += 1
  return reply.code(503).send({error: 'busy'})
})
service.all('/*', async ({method, url, headers, body}, reply) => {
  reply.code(201).header('x-total-count', '7')
  // Only media replies name their own caching, which lets a test tell a header passed on from one
  // that the host adds.
  if (url.startsWith('/media/')) reply.header('cache-control', 'max-age=60')
  // The length is that of the whole body, while the text is cut to 200 characters so that a large
  // upload is not echoed in full.
  return {method, url, headers, length: (body as Buffer | undefined)?.length, body: String(body).slice(0, 200)}
})

let host: ReturnType<typeof createHost>
beforeAll(async () => {
  // Port 0 lets the system pick a free one. The service has to listen first, because its address
  // is known only then and the host takes it at creation.
  host = createHost({root: join(folder, 'web'), serviceUrl: await service.listen({host: '127.0.0.1', port: 0})})
})
afterAll(async () => {
  await host.close()
  await service.close()
  rmSync(folder, {recursive: true})
})

describe('pages', () => {
  // Some of these resemble something else: the tokens have dots as file names do, and /xhring
  // merely begins like the service's prefix. The long token has 25 * 5 + 1 = 126 characters, more
  // than the 100 that Fastify allows a route parameter by default.
  test.each([
    '/',
    '/browse?section=food',
    '/login/aaa.bbb.ccc',
    `/login/${'a1b2.'.repeat(25)}c`,
    '/users/jo%C3%A3o',
    '/xhring',
  ])('%s is a page of the app', async (url) => {
    const reply = await host.inject(url)
    expect(reply).toMatchObject({statusCode: 200, body: PAGE})
    expect(reply.headers).toMatchObject({
      'content-type': 'text/html; charset=utf-8',
      'cache-control': 'no-cache',
      'content-security-policy': expect.stringContaining("script-src 'self';"),
      'referrer-policy': 'no-referrer',
      'x-content-type-options': 'nosniff',
    })
  })

  // The two .well-known files belong here because this host was created without appSettings; the
  // next test creates one that has them.
  test.each([
    '/missing.js',
    '/_expo/static/js/old',
    '/fonts/',
    '/wp-login.php',
    '/.env',
    '/favicon.ico',
    '/.well-known/apple-app-site-association',
    '/.well-known/assetlinks.json',
  ])('%s is missing', async (url) => {
    const reply = await host.inject(url)
    expect(reply).toMatchObject({statusCode: 404, body: 'Not found'})
    // A browser that kept this answer would go on missing a file that has since been added.
    expect(reply.headers['cache-control']).toBe('no-cache')
  })

  test("phones learn which apps are the site's own, and which pages those have", async () => {
    const appSettings = {ANDROID_APP_ID: 'example.tavo', APPLE_TEAM_ID: 'TEAM', ANDROID_KEY_FINGERPRINTS: 'AA:01,BB:02'}
    const vouching = createHost({root: join(folder, 'web'), serviceUrl: 'http://127.0.0.1:1', appSettings})
    const apple = await vouching.inject('/.well-known/apple-app-site-association')
    const android = await vouching.inject('/.well-known/assetlinks.json')
    await vouching.close()
    expect(apple).toMatchObject({statusCode: 200, headers: {'content-type': 'application/json; charset=utf-8'}})
    const [{appIDs, components}] = apple.json().applinks.details
    // Team and app are joined by a dot, and the Android package name serves as the Apple app's
    // name too.
    expect(appIDs).toEqual(['TEAM.example.tavo'])
    const pages = ['/login/*', '/browse', '/events/*/occurrence/*'].map((page) => ({'/': page}))
    // Checks a sample in any order, so further pages may join the list without a change here.
    expect(components).toEqual(expect.arrayContaining(pages))
    expect(android).toMatchObject({statusCode: 200, headers: {'content-type': 'application/json; charset=utf-8'}})
    // The setting is one text; the comma in it separates the fingerprints.
    const target = {package_name: 'example.tavo', sha256_cert_fingerprints: ['AA:01', 'BB:02']}
    expect(android.json()).toMatchObject([{target}])
  })

  test('an address that cannot be read leads to the first page', async () => {
    // The last escape, "%A", is cut short, so decoding the path fails.
    const reply = await host.inject('/articles/12%E0%A4%A')
    expect(reply).toMatchObject({statusCode: 302, headers: {location: '/'}})
  })

  test('a page can only be read', async () => {
    expect(await host.inject({method: 'POST', url: '/browse'})).toMatchObject({statusCode: 405})
    const head = await host.inject({method: 'HEAD', url: '/browse'})
    expect(head).toMatchObject({statusCode: 200, body: ''})
    // HEAD reports the size that GET would send. Counting characters works because the page is
    // plain ASCII, where each takes one byte.
    expect(head.headers['content-length']).toBe(String(PAGE.length))
  })

  // Tries to climb out with plain and encoded dots, slashes and backslashes, a doubled slash and a
  // full path, then adds a null character and a broken escape. The exact status is left open: the
  // file's text must not appear, and no address may cause a server error.
  test.each([
    '/../secret.txt',
    '/%2e%2e/secret.txt',
    '/..%2fsecret.txt',
    '/%2e%2e%2fsecret.txt',
    '/fonts/..%5c..%5csecret.txt',
    '//secret.txt',
    `/${encodeURIComponent(join(folder, 'secret.txt'))}`,
    '/%00',
    '/%zz',
  ])('%s stays inside the folder', async (url) => {
    const {body, statusCode} = await host.inject(url)
    expect(body).not.toContain('beside the root')
    expect(statusCode).toBeLessThan(500)
  })
})

describe('files', () => {
  test('come compressed, and stay in the browser as long as their name does', async () => {
    const url = '/_expo/static/js/web/index-0a1b.js'
    const compressed = await host.inject({url, headers: {'accept-encoding': 'gzip, br'}})
    // Compares bytes with the stored .br file, so the host has to send that very file. The url
    // starts with a slash, which completes the key in FILES.
    expect(compressed.rawPayload).toEqual(FILES[`web${url}.br`])
    // The age is 365 days in seconds. The vary header stops a shared cache from giving the
    // compressed copy to a client that did not ask for it.
    expect(compressed.headers).toMatchObject({
      'content-type': 'application/javascript; charset=utf-8',
      'content-encoding': 'br',
      'cache-control': 'public, max-age=31536000, immutable',
      vary: 'accept-encoding',
    })
    expect(await host.inject(url)).toMatchObject({statusCode: 200, body: SCRIPT})
  })

  test('are not sent again while they are the same', async () => {
    const {headers} = await host.inject('/fonts/Figtree.woff2')
    // Seven days in seconds, and without "immutable", so the browser asks again afterwards with
    // the etag used below.
    expect(headers).toMatchObject({'content-type': 'font/woff2', 'cache-control': 'public, max-age=604800'})
    const again = await host.inject({
      url: '/fonts/Figtree.woff2',
      headers: {'if-none-match': String(headers.etag)},
    })
    expect(again).toMatchObject({statusCode: 304, body: ''})
  })
})

describe('the service', () => {
  /** Nothing that it sends may run as a page of the app. */
  const inert = {'content-security-policy': "default-src 'none'; sandbox", 'x-content-type-options': 'nosniff'}

  test('gets method, address, headers and body as the app sent them', async () => {
    // The double space would be lost if the body were parsed and written anew on its way, and a
    // signature over the original text would no longer match.
    const body = '{"name": "Ana",  "spaces": "kept, for the signature"}'
    const reply = await host.inject({
      method: 'PATCH',
      url: '/xhr/api/v2/users/7?fields=a%20b&x=1',
      headers: {
        'content-type': 'application/json;charset=UTF-8',
        authorization: 'Bearer t',
        host: 'tavo.example',
        'x-forwarded-for': '10.0.0.1',
      },
      remoteAddress: '203.0.113.7',
      payload: body,
    })
    expect(reply.statusCode).toBe(201)
    expect(reply.headers['x-total-count']).toBe('7')
    // The /xhr prefix is gone while "%20" in the query stays encoded. The caller's remoteAddress
    // is added behind the x-forwarded-for entry that came in, not put in its place.
    expect(reply.json()).toMatchObject({
      method: 'PATCH',
      url: '/api/v2/users/7?fields=a%20b&x=1',
      headers: {
        'content-type': 'application/json;charset=UTF-8',
        authorization: 'Bearer t',
        'x-forwarded-host': 'tavo.example',
        'x-forwarded-proto': 'http',
        'x-forwarded-for': '10.0.0.1, 203.0.113.7',
      },
      body,
    })
  })

  test('gets photos of several megabytes', async () => {
    const form = new FormData()
    form.set('photo', new Blob(['x'.repeat(5_000_000)], {type: 'image/jpeg'}), 'photo.jpg')
    // Used only to encode the form. It picks the boundary and names it in content-type, so header
    // and bytes must come from the same request.
    const request = new Request('http://tavo.example', {method: 'POST', body: form})
    const contentType = String(request.headers.get('content-type'))
    const reply = await host.inject({
      method: 'POST',
      url: '/xhr/photos',
      headers: {'content-type': contentType},
      payload: Buffer.from(await request.arrayBuffer()),
    })
    expect(reply.json()).toMatchObject({
      headers: {'content-type': contentType},
      body: expect.stringContaining('filename="photo.jpg"'),
    })
    // The form's framing comes on top of the 5,000,000 bytes of the photo. Fastify's default limit
    // of 1 MiB would refuse this, so host and service both need a higher one.
    expect(reply.json().length).toBeGreaterThan(5_000_000)
  })

  // The first reply comes without caching rules and gets no-store; the second keeps the header
  // that the service set.
  test.each([
    ['/api/v2/users/me', 'no-store'],
    ['/media/7.webp', 'max-age=60'],
  ])('has its reply to %s kept by browsers as "%s"', async (url, kept) => {
    expect((await host.inject(`/xhr${url}`)).headers['cache-control']).toBe(kept)
  })

  test('is heard as it answers, and asked once', async () => {
    expect(await host.inject('/xhr/busy')).toMatchObject({statusCode: 503, body: '{"error":"busy"}', headers: inert})
    // A host that tried again after a 503 would bring this to 2, and a repeated request could do
    // its work twice.
    expect(refusals).toBe(1)
  })

  test('may be down, which the app can tell', async () => {
    const lonely = createHost({root: join(folder, 'web'), serviceUrl: 'http://127.0.0.1:1'})
    const reply = await lonely.inject('/xhr/api/v2/users/me')
    expect(reply).toMatchObject({statusCode: 502, headers: inert})
    expect(reply.json()).toEqual({errors: ['The service cannot be reached.']})
    // Pages come from the folder, so they still open while the service is unreachable.
    expect(await lonely.inject('/')).toMatchObject({statusCode: 200})
    await lonely.close()
  })
})
