/*
 * Sends requests through both authenticated fetches to a fake service, whose replies are keyed by
 * method and path, and looks at what went out, which tokens lie in storage and what kind of
 * failure comes back. The usual path has three steps: the list refuses the token 'old' with 401,
 * the token request is answered, and the list is asked again with 'new'. Storage and the dispatch
 * mock are shared, and are set afresh before each test.
 */
import {Platform} from 'react-native'
import {EnvironmentConfig} from '../config/EnvironmentConfig'
import {ACCESS_TOKEN_KEY, REFRESH_TOKEN_KEY, storage} from '../storage/storage'
import {ACTION_TYPES} from '../store/actionTypes'
import type {Dispatch, RootState} from '../store/types'
import {fakeService} from '../testing/fakeService'
import {apiAuthenticatedFetch} from './apiAuthenticatedFetch'
import {apiRequest} from './apiRequest'
import {authenticatedFetch} from './authenticatedFetch'
import {API_ERROR_TYPES} from './errors'
import {onRecovery} from './recovery'

const {AUTHENTICATION_REQUIRED, CLIENT_ERROR, OFFLINE, SERVER_ERROR, UNKNOWN_ERROR} = API_ERROR_TYPES

const LIST = 'GET /list'
const TOKEN = 'POST /oauth/token'
const renewed = {access_token: 'new', refresh_token: 'r2', created_at: 1, expires_in: 7200}

/** Knows only the new access token. */
const onlyNewToken = (request: Request) =>
  request.headers.get('Authorization') === 'Bearer new' ? {body: []} : {status: 401, body: {error: 'expired'}}

/**
 * The store's access token stays empty in these tests, yet requests go out: the token in storage
 * is what counts. The cast allows a state of just these two slices.
 */
const state = (isConnected = true) => ({app: {isConnected}, authentication: {accessToken: ''}}) as unknown as RootState

const dispatch = jest.fn() as jest.Mock & Dispatch
const fetchList = (from = state()) => authenticatedFetch(apiRequest('GET', '/list'), dispatch, from)
const tokens = () => [storage.getString(ACCESS_TOKEN_KEY), storage.getString(REFRESH_TOKEN_KEY)]

// mockReset also drops an implementation that a test has given to dispatch, not just its recorded
// calls.
beforeEach(() => {
  dispatch.mockReset()
  storage.set(ACCESS_TOKEN_KEY, 'old')
  storage.set(REFRESH_TOKEN_KEY, 'r1')
})

test('a crowd of refused requests renews the token once, and all are sent again with the new one', async () => {
  const service = fakeService({[LIST]: onlyNewToken, [TOKEN]: {body: renewed}})
  // One of the four goes through the fetch for the query cache, so this also shows that both
  // fetches share a single renewal.
  const replies = await Promise.all([
    fetchList(),
    fetchList(),
    apiAuthenticatedFetch(apiRequest('GET', '/list')),
    fetchList(),
  ])
  expect(replies.map(({status}) => status)).toEqual([200, 200, 200, 200])
  expect(service.sent(TOKEN)).toHaveLength(1)
  expect(tokens()).toEqual(['new', 'r2'])
  // The new refresh token is missing from the action: it goes to storage alone.
  expect(dispatch.mock.calls).toEqual([
    [{type: ACTION_TYPES.REFRESH_TOKEN_SUCCESS, payload: {accessToken: 'new', createdAt: 1, expiresIn: 7200}}],
  ])
})

test('the token request names the client and goes out bare', async () => {
  const service = fakeService({[LIST]: onlyNewToken, [TOKEN]: {body: renewed}})
  await fetchList()
  const [request] = service.sent(TOKEN)
  expect(await request?.text()).toBe(
    JSON.stringify({
      client_id: EnvironmentConfig.CLIENT_ID,
      client_secret: EnvironmentConfig.CLIENT_SECRET,
      grant_type: 'refresh_token',
      refresh_token: 'r1',
    }),
  )
  // Compares the whole set of headers, so an Authorization or signature header on the token
  // request would fail here.
  expect(Object.fromEntries(request?.headers ?? [])).toEqual({'content-type': 'application/json;charset=UTF-8'})
})

// The order is 401, renewal, 401, stop. Without that stop, a service that refuses each token would
// keep the two requests going in a circle.
test('a request that is refused again after a renewal fails without another one', async () => {
  const service = fakeService({[LIST]: {status: 401, body: {error: 'no'}}, [TOKEN]: {body: renewed}})
  await expect(fetchList()).rejects.toEqual({type: CLIENT_ERROR, error: {error: 'no'}})
  expect(service.sent(TOKEN)).toHaveLength(1)
})

// Only a clear answer, a refusal or a reply without a token, asks for a new sign-in. With 503 or
// 429 the session may still be good, so the failure has another type.
test.each([
  ['is refused', {status: 401, body: {error: 'invalid_grant'}}, AUTHENTICATION_REQUIRED],
  ['brings no token', {body: {}}, AUTHENTICATION_REQUIRED],
  ['meets a service in trouble', {status: 503, body: {error: 'down'}}, UNKNOWN_ERROR],
  ['comes too often', {status: 429, body: {error: 'slow down'}}, UNKNOWN_ERROR],
])('a renewal that %s leaves the tokens alone', async (_, reply, type) => {
  fakeService({[LIST]: onlyNewToken, [TOKEN]: reply})
  await expect(fetchList()).rejects.toMatchObject({type})
  expect(tokens()).toEqual(['old', 'r1'])
  expect(dispatch).not.toHaveBeenCalled()
})

test('while a renewal takes long the others fail, hear when it is over, and it is given up in the end', async () => {
  jest.useFakeTimers()
  // Each token request puts its own resolve function here, so that the test can answer it later.
  let answer = (_: object) => {}
  const never = ({signal}: Request) =>
    new Promise<object>((resolve, reject) => {
      answer = resolve
      signal.addEventListener('abort', () => reject(new Error('aborted')))
    })
  fakeService({[LIST]: onlyNewToken, [TOKEN]: never})
  const recovered = jest.fn()
  const stop = onRecovery(recovered)
  const outcomes = async (...requests: Promise<Response>[]) => {
    // Collected before the clock moves, so that a rejection on the way already has somebody to
    // handle it.
    const settled = Promise.allSettled(requests)
    await jest.advanceTimersByTimeAsync(15_000)
    return (await settled).map((result) => (result.status === 'fulfilled' ? result.value.status : result.reason.type))
  }
  // The first request starts the renewal and fails with it when it is aborted. The second merely
  // waits for it, and its failure carries no type.
  expect(await outcomes(fetchList(), fetchList())).toEqual([UNKNOWN_ERROR, undefined])
  expect(tokens()).toEqual(['old', 'r1'])
  expect(recovered).not.toHaveBeenCalled()

  // Runs on the fake clock, 3 seconds into the 15 that outcomes lets pass. The arrow function
  // reads answer only then, and so reaches the second token request, not the one given up before.
  setTimeout(() => answer({body: renewed}), 3000)
  // The waiting request has failed although the renewal succeeds, which is why the recovery has to
  // be announced.
  expect(await outcomes(fetchList(), fetchList())).toEqual([200, undefined])
  expect(recovered).toHaveBeenCalledTimes(1)
  stop()
  jest.useRealTimers()
})

test('a token reply without a refresh token keeps the one at hand', async () => {
  fakeService({[LIST]: onlyNewToken, [TOKEN]: {body: {...renewed, refresh_token: undefined}}})
  await fetchList()
  expect(tokens()).toEqual(['new', 'r1'])
})

test('a renewal that ends after the user has signed out does not bring the session back', async () => {
  // Empties storage while the token request is under way. The reply itself is a success, so only a
  // look at storage after it can keep the tokens out.
  const signOut = () => {
    storage.set(ACCESS_TOKEN_KEY, '')
    storage.set(REFRESH_TOKEN_KEY, '')
    return {body: renewed}
  }
  fakeService({[LIST]: onlyNewToken, [TOKEN]: signOut})
  await expect(fetchList()).rejects.toMatchObject({type: UNKNOWN_ERROR})
  expect(tokens()).toEqual(['', ''])
})

test('a renewal for which another browser tab was faster goes on with its token', async () => {
  // Stands for the other tab: new tokens appear in storage before this renewal is refused. The
  // list accepts nothing but 'new', so a 200 proves that the stored token was picked up.
  const beaten = () => {
    storage.set(ACCESS_TOKEN_KEY, 'new')
    storage.set(REFRESH_TOKEN_KEY, 'r2')
    return {status: 400, body: {error: 'invalid_grant'}}
  }
  fakeService({[LIST]: onlyNewToken, [TOKEN]: beaten})
  expect((await fetchList()).status).toBe(200)
})

test.each([
  [422, CLIENT_ERROR],
  [403, CLIENT_ERROR],
  [404, CLIENT_ERROR],
  [503, SERVER_ERROR],
])('status %i is a %s', async (status, type) => {
  const body = {errors: ['no']}
  fakeService({[LIST]: {status, body}})
  const failure = await fetchList().catch((error) => error)
  expect(failure.type).toBe(type)
  // A missing thing and a broken service come with their reply unread.
  const isUnread = status === 404 || status === 503
  expect(isUnread ? await failure.error.json() : failure.error).toEqual(body)
})

test('without a connection nothing is sent and the offline banner is due', async () => {
  const service = fakeService({[LIST]: {body: []}})
  // Runs thunks as the store would, so that a plain action dispatched inside one reaches the mock,
  // too.
  dispatch.mockImplementation((action) => (typeof action === 'function' ? action(dispatch) : action))
  await expect(fetchList(state(false))).rejects.toEqual({type: OFFLINE})
  expect(dispatch).toHaveBeenCalledWith({type: ACTION_TYPES.APP_CONNECTION_STATUS, payload: false})
  expect(service.sent(LIST)).toHaveLength(0)
})

// Browsers word the same TypeError differently, and each wording has to lead to OFFLINE.
test.each(['Failed to fetch', 'Load failed', 'NetworkError when attempting to fetch resource.'])(
  'a browser that says "%s" is offline, not signed out',
  async (message) => {
    const fail = () => {
      throw new TypeError(message)
    }
    fakeService({[LIST]: fail})
    await expect(fetchList()).rejects.toEqual({type: OFFLINE})
  },
)

test('a call its caller has given up says nothing about the session', async () => {
  const controller = new AbortController()
  // Gives up in the middle of the call and throws the signal's reason, as fetch does.
  const abort = () => {
    controller.abort()
    throw controller.signal.reason
  }
  fakeService({[LIST]: abort})
  // Built by hand, because apiRequest takes no signal.
  const request = new Request(`${EnvironmentConfig.API_URL}/list`, {signal: controller.signal})
  await expect(apiAuthenticatedFetch(request)).rejects.not.toHaveProperty('type')
})

test('without any token nothing is sent', async () => {
  const service = fakeService({[LIST]: {body: []}})
  // The refresh token 'r1' is still there, but without an access token the call fails all the
  // same.
  storage.set(ACCESS_TOKEN_KEY, '')
  await expect(fetchList()).rejects.toEqual({type: AUTHENTICATION_REQUIRED})
  expect(service.sent(LIST)).toHaveLength(0)
})

test('a JSON body is labelled and signed', async () => {
  const service = fakeService({'POST /list': {body: {}}})
  await authenticatedFetch(apiRequest('POST', '/list', {a: 1}), dispatch, state())
  const headers = service.sent('POST /list')[0]?.headers
  expect(headers?.get('content-type')).toBe('application/json;charset=UTF-8')
  // Checks the form of the signature, 64 lowercase hex digits, and not its value.
  expect(headers?.get('X-Tavo-Signature')).toMatch(/^[0-9a-f]{64}$/)
})

test('a form sent from a browser can be read by the service', async () => {
  jest.replaceProperty(Platform, 'OS', 'web' as never)
  const service = fakeService({'POST /photos': {body: {}}})
  const body = new FormData()
  body.append('caption', 'Bread')
  // This header names no boundary, and without one a form cannot be taken apart. Reading the
  // caption back below works only if the request went out with a content type that names it.
  const headers = {'content-type': 'multipart/form-data'}
  const request = new Request(`${EnvironmentConfig.API_URL}/photos`, {method: 'POST', headers, body})
  await authenticatedFetch(request, dispatch, state())
  const received = (await service.sent('POST /photos')[0]?.formData()) as unknown as Map<string, string>
  expect(received.get('caption')).toBe('Bread')
})
