/*
 * Checks what signing out leaves in the shared store, in the stored tokens and at a faked service,
 * and which failures bring a sign-out about. Before each test a user is signed in online, because
 * the store and storage outlive a test. Each test then fakes the replies it needs, some of which
 * change the session in the middle of a request, and compares the state afterwards.
 */
import {ACCESS_TOKEN_KEY, REFRESH_TOKEN_KEY, storage} from '../storage/storage'
import {ACTION_TYPES} from '../store/actionTypes'
import {store} from '../store/store'
import {fakeService} from '../testing/fakeService'
import {apiRequest} from './apiRequest'
import {authenticatedFetch} from './authenticatedFetch'
import {API_ERROR_TYPES} from './errors'
import {genericErrorHandler} from './genericErrorHandler'
import {logout, setPermissionCheck} from './logout'

const REVOKE = 'POST /oauth/revoke'
const tokens = () => [storage.getString(ACCESS_TOKEN_KEY), storage.getString(REFRESH_TOKEN_KEY)]
const isSignedIn = () => store.getState().authentication.accessToken !== ''

/**
 * The refresh token goes to storage alone, and signing out looks there first for both tokens.
 */
function signIn(accessToken: string) {
  storage.set(ACCESS_TOKEN_KEY, accessToken)
  storage.set(REFRESH_TOKEN_KEY, `${accessToken}-refresh`)
  store.dispatch({type: ACTION_TYPES.LOGIN_SUCCESS, payload: {accessToken}})
}

beforeEach(() => {
  // The offline case below leaves the store disconnected, which would make the next sign-out
  // refuse to send its revoke.
  store.dispatch({type: ACTION_TYPES.APP_CONNECTION_STATUS, payload: true})
  signIn('a1')
})

test('the user is signed out before the service hears of it, and the stored token is revoked', async () => {
  // Storage now says a2 while the store still says a1, so the revoked token shows which of the two
  // wins.
  storage.set(ACCESS_TOKEN_KEY, 'a2')
  const left: unknown[] = []
  // Runs while the revoke is being answered, so it records what is left at that moment, not after
  // the logout.
  const revoke = () => {
    left.push(isSignedIn(), ...tokens())
    return {}
  }
  const service = fakeService({[REVOKE]: revoke})
  const check = jest.fn()
  setPermissionCheck(check)
  await expect(store.dispatch(logout())).resolves.toBe(true)
  expect(left).toEqual([false, '', ''])
  expect(await service.sent(REVOKE)[0]?.json()).toEqual({token: 'a2'})
  expect(check).toHaveBeenCalledTimes(1)
})

test.each([
  ['the service fails', true, API_ERROR_TYPES.SERVER_ERROR],
  ['there is no connection', false, API_ERROR_TYPES.OFFLINE],
])('no token stays behind when %s, and the caller hears of it', async (_, isConnected, type) => {
  // Without a connection this reply goes unused: the logout rejects before it sends, but after it
  // has emptied the tokens.
  fakeService({[REVOKE]: {status: 500}})
  store.dispatch({type: ACTION_TYPES.APP_CONNECTION_STATUS, payload: isConnected})
  await expect(store.dispatch(logout())).rejects.toMatchObject({type})
  expect(isSignedIn()).toBe(false)
  expect(tokens()).toEqual(['', ''])
})

test('an expired token is renewed for the revoke alone, which then names the new one', async () => {
  // The revoke with a1 gets 401, a1-refresh buys a2, and the second revoke succeeds. The new token
  // is not stored, so both stay empty.
  const onlyRenewed = (request: Request) => ({
    status: request.headers.get('Authorization') === 'Bearer a2' ? 200 : 401,
    body: {},
  })
  const service = fakeService({[REVOKE]: onlyRenewed, 'POST /oauth/token': {body: {access_token: 'a2'}}})
  await store.dispatch(logout())
  expect(await service.sent(REVOKE).at(-1)?.json()).toEqual({token: 'a2'})
  expect(tokens()).toEqual(['', ''])
  expect(isSignedIn()).toBe(false)
})

test('a new sign-in while the old token is revoked keeps its tokens', async () => {
  const revoke = () => {
    // The old tokens were emptied before the request left, so nothing after the reply may touch
    // storage again.
    signIn('b1')
    return {}
  }
  fakeService({[REVOKE]: revoke})
  await store.dispatch(logout())
  expect(tokens()).toEqual(['b1', 'b1-refresh'])
  expect(isSignedIn()).toBe(true)
})

test('a request that is still under way at sign-out is not sent again for the next person, nor signs them out', async () => {
  const answer = async () => {
    // Awaited, so that b1 is already signed in when the 401 for a1's request arrives.
    await store.dispatch(logout())
    signIn('b1')
    return {status: 401, body: {}}
  }
  const service = fakeService({[REVOKE]: {}, 'POST /messages': answer})
  const request = apiRequest('POST', '/messages', {text: 'Hello'})
  const sending = authenticatedFetch(request, store.dispatch, store.getState())
  await expect(sending).rejects.toMatchObject({type: API_ERROR_TYPES.UNKNOWN_ERROR})
  expect(service.sent('POST /messages')).toHaveLength(1)
  expect(tokens()).toEqual(['b1', 'b1-refresh'])
})

test('what arrives after the sign-out is not stored', async () => {
  fakeService({[REVOKE]: {}, 'GET /api/v2/users/me': {body: {id: 7}}})
  const response = await authenticatedFetch(apiRequest('GET', '/api/v2/users/me'), store.dispatch, store.getState())
  // Needs no await: the session ends before the logout first pauses, hence before the body is
  // read.
  store.dispatch(logout())
  await expect(response.json()).rejects.toMatchObject({type: API_ERROR_TYPES.UNKNOWN_ERROR})
})

// The flags are whether the kind had a handler and whether the user stays signed in. An error
// without a type counts as unknown, which has one.
test.each([
  ['a lost session', {type: API_ERROR_TYPES.AUTHENTICATION_REQUIRED}, true, false],
  ['a lost connection', {type: API_ERROR_TYPES.OFFLINE}, true, true],
  ['a failure without a kind', new Error('timeout'), true, true],
  ['an unheard-of kind', {type: 'SOMETHING_ELSE'}, false, true],
])('%s signs out only when it must', (_, failure, isHandled, staysSignedIn) => {
  fakeService({[REVOKE]: {}})
  expect(genericErrorHandler(store.dispatch, failure)).toBe(isHandled)
  expect(isSignedIn()).toBe(staysSignedIn)
})

test('a caller may treat a kind of failure itself', () => {
  const handler = jest.fn()
  // Overrides replace the default for their kind, so the logout does not run as well.
  const overrides = {[API_ERROR_TYPES.AUTHENTICATION_REQUIRED]: handler}
  genericErrorHandler(store.dispatch, {type: API_ERROR_TYPES.AUTHENTICATION_REQUIRED}, overrides)
  expect(handler).toHaveBeenCalledWith(store.dispatch)
  expect(isSignedIn()).toBe(true)
})
