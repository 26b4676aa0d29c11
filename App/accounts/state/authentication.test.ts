/*
 * Runs the login thunks against the app's own store and storage, with a fake service in place of
 * the network. The store is shared by the tests, so each one starts from a logout. Requests go
 * through a helper that moves the fake clock past the login delay and turns success or failure
 * into a plain object to compare.
 */
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {ACCESS_TOKEN_KEY, REFRESH_TOKEN_KEY, storage} from '@/core/storage/storage'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {generateAuthenticationToken, passwordLogin, tokenLogin} from './authentication'

const PASSWORD = 'POST /oauth/token'
const LINK = 'POST /oauth/magic'
const MAIL = 'POST /oauth/email'
const reply = {access_token: 'a1', refresh_token: 'r1', created_at: 1, expires_in: 7200}
const session = () => store.getState().authentication

/** Lets the waits of a request pass. */
async function settled<Result>(request: Promise<Result>) {
  // Both handlers are attached before the clock moves, so a request that rejects while the timers
  // advance is already handled. The key, value or failure, shows which way it ended.
  const outcome = request.then(
    (value) => ({value}),
    (failure) => ({failure}),
  )
  // Equals the LOGIN_DELAY that performAuthentication waits. With a longer delay there, the
  // request would never go out and the returned promise would stay open.
  await jest.advanceTimersByTimeAsync(500)
  return outcome
}

beforeEach(() => {
  jest.useFakeTimers()
  // Storage keeps what an earlier test wrote, and the logout is dispatched only after the access
  // token has been overwritten.
  storage.set(ACCESS_TOKEN_KEY, '')
  store.dispatch({type: ACTION_TYPES.LOGOUT})
})
afterEach(() => jest.useRealTimers())

test('a password opens a session, whose tokens are stored before the app hears of it', async () => {
  const service = fakeService({[PASSWORD]: {body: reply}})
  const stored: unknown[] = []
  // Reads the storage each time the store changes. A list of exactly one pair shows that the store
  // changed once and that both tokens were in place by then.
  const stop = store.subscribe(() =>
    stored.push(storage.getString(ACCESS_TOKEN_KEY), storage.getString(REFRESH_TOKEN_KEY)),
  )
  expect(await settled(store.dispatch(passwordLogin('ana@example.org', 'secret')))).toEqual({value: undefined})
  stop()
  expect(stored).toEqual(['a1', 'r1'])
  expect(session()).toMatchObject({accessToken: 'a1', loginMethod: 'password', publicComputer: false, fail: null})
  // Neither the refresh token nor the password may end up in the session.
  expect(JSON.stringify(session())).not.toMatch(/r1|secret/)

  const [request] = service.sent(PASSWORD)
  expect(request?.headers.get('x-tavo-platform')).toMatch(/^ios\|[^|]*\|\d{1,3}$/)
  expect(request?.headers.get('X-Tavo-Signature')).toMatch(/^[\da-f]{64}$/)
  expect(await request?.json()).toEqual({
    grant_type: 'password',
    email: 'ana@example.org',
    password: 'secret',
    client_id: EnvironmentConfig.CLIENT_ID,
    client_secret: EnvironmentConfig.CLIENT_SECRET,
  })
})

// The last row is a success by its status but carries no access token, which counts as a failure
// as well.
test.each([
  [{status: 400}, 'invalid credentials'],
  [{status: 401}, 'invalid credentials'],
  [{status: 422}, 'expired token'],
  [{status: 404}, 'token not found'],
  [{status: 500}, 'Unknown error'],
  [{status: 200, body: {}}, 'Unknown error'],
])('a login answered %j fails with %j', async (answer, code) => {
  fakeService({[LINK]: answer})
  expect(await settled(store.dispatch(tokenLogin('t1')))).toEqual({failure: code})
  expect(session()).toMatchObject({accessToken: '', fail: 'JWT', errorReason: code})
})

test('a login without a network keeps the address and says what failed', async () => {
  fakeService({
    [PASSWORD]: () => {
      throw new TypeError('Failed to fetch')
    },
  })
  const {failure} = (await settled(store.dispatch(passwordLogin('ana@example.org', 'secret')))) as {failure: unknown}
  // The message differs from the one thrown by the fake, so this also fixes which words reach the
  // caller when the network is gone.
  expect(failure).toEqual(new TypeError('Network request failed'))
  expect(session()).toMatchObject({accessToken: '', email: 'ana@example.org', fail: 'password'})
})

test('fields that the service would refuse are not sent', async () => {
  const service = fakeService()
  const refusal = (reason: string) => ({failure: {type: 'CLIENT_ERROR', reason: [reason]}})
  expect(await settled(store.dispatch(passwordLogin('ana@example.org', null)))).toEqual(
    refusal("Password can't be blank"),
  )
  expect(await settled(store.dispatch(generateAuthenticationToken('ana')))).toEqual(
    refusal('Invalid email address provided'),
  )
  // The check of the fields comes before the request and before any failure is dispatched, so the
  // service sees nothing and the session shows no failure.
  expect([service.sent(PASSWORD), service.sent(MAIL)]).toEqual([[], []])
  expect(session().fail).toBeNull()
})

test('a link that is used up does no harm to somebody who is signed in', async () => {
  // An account id is what performAuthentication takes as a sign of being signed in. Without it,
  // the same 404 ends as 'token not found', as in the table above.
  store.dispatch({type: ACTION_TYPES.ACCOUNT_UPDATE, payload: {id: 7}})
  fakeService({[LINK]: {status: 404}})
  expect(await settled(store.dispatch(tokenLogin('t1')))).toEqual({value: undefined})
  expect(session().fail).toBeNull()
})

test('a login link is asked for in the name of the app, and the address is kept', async () => {
  const service = fakeService({[MAIL]: {body: {}}})
  const email = 'ana@example.org'
  expect(await settled(store.dispatch(generateAuthenticationToken(email)))).toEqual({value: {email}})
  expect(await service.sent(MAIL)[0]?.json()).toEqual({email, name: 'tavo-app-v2', platform: 'ios'})
  expect(session().email).toBe(email)
})

// A 422 means an invalid e-mail here but an expired token in the table for logins, because each
// endpoint has its own translation.
test.each([
  [422, 'invalid email'],
  [404, 'application name does not exist'],
  [503, 'Unknown error'],
])('a login link answered %i fails with %j', async (status, code) => {
  fakeService({[MAIL]: {status}})
  expect(await settled(store.dispatch(generateAuthenticationToken('ana@example.org')))).toEqual({failure: code})
  expect(session().errorReason).toBe(code)
})
