/** @jest-environment node */
import {createApp} from './app.ts'
import {settings} from './settings.ts'
import {createClient} from './testClient.ts'

/**
 * One app serves all the tests here. The paging test below needs at least 50 food and product
 * listings within its range, so this number can't shrink freely.
 */
const app = createApp({listings: 400})
const client = createClient(app)
const credentials = {client_id: settings.CLIENT_ID, client_secret: settings.CLIENT_SECRET}

// The client outlives the reset, so its token is emptied too; otherwise a test would begin with
// the bearer token of the one before.
beforeEach(async () => {
  app.reset()
  client.token = ''
})
afterAll(() => app.close())

describe('sessions', () => {
  test('a refresh token serves until its successor is used, and ends the access token it belongs to', async () => {
    const first = (await client.logIn()).body
    // A refresh leaves client.token alone, so the next request still carries the first access
    // token, which renewing has just ended.
    const lost = (await client.refresh(first.refresh_token)).body
    expect((await client.send('GET', '/api/v2/users/me')).status).toBe(401)
    // Asks again with the first refresh token, as if the reply holding the second session had
    // never arrived. Renewing drops that unused successor and opens a third session.
    client.token = (await client.refresh(first.refresh_token)).body.access_token
    expect((await client.send('GET', '/api/v2/users/me')).body).toMatchObject({email: 'ana@tavo.example'})
    // Neither token is found any more: the second session went when the third was opened, and the
    // first went when the third one's access token was used above.
    for (const {refresh_token} of [first, lost])
      expect(await client.refresh(refresh_token)).toMatchObject({status: 400, body: {error: 'invalid_grant'}})
  })

  test('an expired access token is refused with 401 until it is refreshed', async () => {
    const {refresh_token} = (await client.logIn()).body
    await client.send('POST', '/test/expire', {what: 'tokens'})
    expect((await client.send('GET', '/api/v2/users/me')).status).toBe(401)
    // Renewing does not look at expiresAt, so the refresh token still works after its access token
    // has run out.
    client.token = (await client.refresh(refresh_token)).body.access_token
    expect((await client.send('GET', '/api/v2/users/me')).status).toBe(200)
  })

  test('an e-mailed link logs in once', async () => {
    // The account's address is all lower case; the capital letter here shows that a request for a
    // link finds it all the same.
    await client.send('POST', '/oauth/email', {email: 'Ana@tavo.example', name: 'tavo-app-v2', platform: 'web'})
    const [mail] = (await client.send('GET', '/outbox.json')).body
    const login = {type: 'JWT', platform: 'web', token: mail.link.split('/login/')[1], ...credentials}
    expect((await client.send('POST', '/oauth/magic', login)).body).toHaveProperty('refresh_token')
    // Redeeming sets the link's expiry to 0 but keeps its entry. The second try therefore counts
    // as expired and gets 422, while a token that was never issued gets 404.
    expect((await client.send('POST', '/oauth/magic', login)).status).toBe(422)
    expect((await client.send('POST', '/oauth/magic', {...login, token: 'made-up'})).status).toBe(404)
  })
})

describe('signatures', () => {
  // The client spreads these headers over the ones it has worked out, so each row spoils one part
  // of an otherwise correct request.
  test.each([
    ['a wrong signature', {'x-tavo-signature': '0'.repeat(64)}],
    ['no signature', {'x-tavo-signature': ''}],
    ['an unknown version', {'x-tavo-signature-version': 'tavo-app-v0'}],
  ])('%s is refused, but not as a worn-out token', async (_name, headers) => {
    // With a valid login, the signature headers are the only thing left to object to. The status
    // must be 422, since 401 is what an expired token gets.
    await client.logIn()
    expect((await client.send('GET', '/api/v2/users/me', undefined, headers)).status).toBe(422)
  })
})

describe('search', () => {
  // A query that the service accepts as it stands. Each case below changes a few of its
  // parameters, which are strings because they go into the address.
  const near = {
    page: '1',
    per_page: '25',
    section: 'food',
    payment_type: 'no_payment_type',
    latitude: '51.5753719',
    longitude: '-0.1230554',
    order: 'last_listed_desc',
    range_to: '25.0',
    timeframed_status: '10..19',
  }
  // Undefined takes a parameter out of the query. Without the filter, URLSearchParams would write
  // it as the text "undefined". An empty string stays in, so an empty section is really sent.
  const search = (change: Record<string, string | undefined>) => {
    const query = Object.entries({...near, ...change}).filter(
      (entry): entry is [string, string] => entry[1] !== undefined,
    )
    return client.send('GET', `/api/v2/articles/search?${new URLSearchParams(query)}`)
  }
  // Runs after the outer beforeEach, so the login happens in the world that has just been reset
  // and its token stays in place.
  beforeEach(() => client.logIn())

  test.each([
    [{section: 'food,product,borrow,wanted_product', payment_type: undefined, order: undefined, per_page: '75'}],
    [{order: 'distance_asc', range_from: '5.0', range_to: '100'}],
    [{terms: 'a lemon', range_to: '50'}],
    [{timeframed_status: '10..19,20..24,30..34', has_collection: '0'}],
  ])('takes %j', async (change) => {
    expect((await search(change)).status).toBe(200)
  })

  // Each row changes one parameter of an accepted query, so the refusal can be put down to that
  // change. The range_from of 25.0 meets the range_to of 25.0 that is still in place, and radius
  // appears in no accepted query.
  test.each([
    [{page: '0'}],
    [{per_page: '500'}],
    [{section: 'food;product'}],
    [{section: ''}],
    [{payment_type: 'free'}],
    [{latitude: undefined}],
    [{longitude: '200'}],
    [{order: 'newest'}],
    [{range_to: 'OFF'}],
    [{range_from: '25.0'}],
    [{timeframed_status: 'active'}],
    [{terms: ''}],
    [{has_collection: '-1'}],
    [{radius: '5'}],
  ])('refuses %j', async (change) => {
    // Inside toMatchObject an array must match in length, so this asks for exactly one message,
    // whatever its wording.
    expect(await search(change)).toMatchObject({status: 422, body: {errors: [expect.any(String)]}})
  })

  test('gives full pages without repeats, nearest first when no order is asked for', async () => {
    const pages = await Promise.all(
      ['1', '2'].map((page) => search({page, order: undefined, payment_type: undefined, section: 'food,product'})),
    )
    const found = pages.flatMap(({body}) => body)
    // Two pages of 25 give 50 different ids only if both are full and share no listing.
    expect(new Set(found.map(({id}) => id)).size).toBe(50)
    const distances = found.map(({location}) => location.distance)
    // The comparison runs across the border between the pages. It needs toSorted, which copies:
    // sort would reorder the array itself, and the test would then pass for any order.
    expect(distances).toEqual(distances.toSorted((a, b) => a - b))
  })

  test('the list further away begins where the near one ends', async () => {
    const further = (await search({order: 'distance_asc', range_from: '5.0', range_to: '100'})).body
    // Without this check an empty reply would pass, as the loop below would have nothing to look
    // at. A distance of exactly 5 is allowed.
    expect(further.length).toBeGreaterThan(0)
    for (const {location} of further) expect(location.distance).toBeGreaterThanOrEqual(5)
  })

  test('what has gone shows only when it is asked for', async () => {
    // Replaces the 10..19 of the usual query.
    const gone = (await search({timeframed_status: '20..23'})).body
    expect(gone.length).toBeGreaterThan(0)
    expect(new Set(gone.map(({status}: {status: string}) => status))).toEqual(new Set(['pickup_arranged']))
  })
})

/**
 * A complete sign-up that the service accepts; the test of wrong fields starts from it and spoils
 * some.
 */
const newcomer = {
  first_name: 'Nora',
  last_name: 'Silva',
  email: 'nora@post.example',
  password: 'long enough',
  password_confirmation: 'long enough',
  terms_and_conditions: true,
  locale: 'en',
  marketing: {},
  clients_attributes: [{name: 'mixpanel', identifier: ''}],
  ...credentials,
}

test('a new account moves on step by step until its onboarding is complete', async () => {
  const {user} = (await client.send('POST', '/users', newcomer)).body
  // The terms were accepted with the sign-up.
  expect(user.current_state).toBe('postcode_needed')
  // Signing up through send stores no token, so the new account has to log in before it can change
  // itself.
  await client.logIn(newcomer.email, newcomer.password)
  const patch = async (change: object) => (await client.send('PATCH', '/users', change)).body.current_state
  // One change with both coordinates is enough to go from postcode_needed to the end.
  expect(await patch({notification_lat: 51.5, notification_long: -0.1})).toBe('onboarding_completed')
})

test('sign-up names every field that is wrong', async () => {
  // The confirmation is shortened together with the password, so that the two still agree and no
  // further message joins the three expected ones. The address already belongs to a seeded
  // account, and a lone space counts as blank.
  const details = {
    ...newcomer,
    first_name: ' ',
    email: 'ana@tavo.example',
    password: 'short',
    password_confirmation: 'short',
  }
  expect(await client.send('POST', '/users', details)).toMatchObject({
    status: 422,
    body: {
      errors: [
        "First name can't be blank",
        'Email has already been taken',
        'Password is too short (minimum is 8 characters)',
      ],
    },
  })
})

test('reading a thread marks it read; other people’s threads do not exist', async () => {
  await client.logIn()
  // Unread threads come first in this order, so the first one is sure to lower the count when it
  // is read.
  const [unread] = (await client.send('GET', '/api/v2/conversations?order=unread_then_updated')).body
  const before = (await client.send('GET', '/api/v2/user/notifications')).body.conversations.unread
  // Fetching the messages is itself what marks the thread read; no separate call follows.
  await client.send('GET', `/api/v2/conversations/${unread.id}/messages?page=1&per_page=25`)
  expect((await client.send('GET', '/api/v2/user/notifications')).body.conversations.unread).toBe(before - 1)

  await client.logIn('keeper@tavo.example')
  // The id is real, as the first account has just read it, yet another account gets 404.
  expect((await client.send('GET', `/api/v2/conversations/${unread.id}/messages`)).status).toBe(404)
})

test('a switched-off route answers as told, then works again', async () => {
  await client.logIn()
  // A rule is counted down by each request that it fits. No number of times is given here, and a
  // single refusal uses the rule up, so the second request reaches the route.
  await client.send('POST', '/test/refuse', {route: 'GET /api/v2/users/me', status: 503, body: {error: 'closed'}})
  expect(await client.send('GET', '/api/v2/users/me')).toMatchObject({status: 503, body: {error: 'closed'}})
  expect((await client.send('GET', '/api/v2/users/me')).status).toBe(200)
})
