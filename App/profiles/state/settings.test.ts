/*
 * Runs the account thunks against the app's store with a fake service, and checks both the
 * requests that went out and the state that is left. It covers saving names and units, replacing
 * the photo, deleting the account and logging out. The photo tests use fake timers, because an
 * upload waits for PHOTO_UPLOAD_WAIT_TIME before it claims the photo; real timers come back after
 * each test.
 */
import {ACCESS_TOKEN_KEY, REFRESH_TOKEN_KEY, storage} from '@/core/storage/storage'
import {readPreferences} from '@/core/store/preferences'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import {pushMessaging} from '@/platform/pushMessaging'
import {readAccount} from './account'
import {accountChange} from './accountChange'
import {PHOTO_UPLOAD_WAIT_TIME, uploadAvatar, uploadFacebookAvatar} from './avatarUpload'
import {deleteAccount} from './deleteAccount'
import {logOut} from './logOut'

beforeEach(() => signIn({current_avatar: {large: 'http://old'}}))
afterEach(() => jest.useRealTimers())

test('the account is only said to be saved once the units are, too', async () => {
  const banner = () => readPreferences(store.getState(), 'banner').visible
  const service = fakeService({
    'PATCH /users': {body: {id: 1, email: 'new@post.example'}},
    'PUT /api/v1/users/preferences': {status: 500},
  })
  const change = () =>
    store.dispatch(accountChange({first_name: 'Ana', last_name: 'R', email: 'new@post.example'}, {distance: 'mi'}))
  await expect(change()).rejects.toMatchObject({type: 'SERVER_ERROR'})
  // The first request went through and the second did not: the store has the new address already,
  // yet no banner says so.
  expect([banner(), readAccount(store.getState(), 'email')]).toEqual([false, 'new@post.example'])
  // Only the answer for the units changes, so the second try differs from the first in nothing
  // else.
  service.answer('PUT /api/v1/users/preferences', {})
  await change()
  expect([banner(), readAccount(store.getState(), 'preferences', 'distance')]).toEqual([true, 'mi'])
})

describe('a new photo', () => {
  // The keys stand in the order in which an upload calls them. The tests below use them as the
  // expected calls and as the routes that fail, so a new order here changes what they check.
  const steps = {
    'POST /api/v1/avatars/create_token': {body: {url: 'http://storage.example/put', fields: {key: 'u1'}, uid: 'u1'}},
    'POST /put': {status: 201},
    'PUT /api/v1/avatars/claim': {body: {}},
    'GET /api/v2/users/me': {body: {id: 1, current_avatar: {large: 'http://new'}}},
  }
  const image = {path: 'file:///me.jpg', width: 4, height: 4, mime: 'image/jpeg'}
  const avatar = () => readAccount(store.getState(), 'current_avatar')

  test('shows while it is sent, and is claimed when the service knows of it', async () => {
    jest.useFakeTimers()
    const service = fakeService(steps)
    const upload = store.dispatch(uploadAvatar(image))
    expect(avatar()?.preview).toEqual([image.path])
    // Just before the wait ends only the token and the file have been sent. The 200 ms further
    // down carry the clock to 100 ms past the wait, when the claim may go out.
    await jest.advanceTimersByTimeAsync(PHOTO_UPLOAD_WAIT_TIME - 100)
    expect(service.called()).toEqual(Object.keys(steps).slice(0, 2))
    await jest.advanceTimersByTimeAsync(200)
    await upload
    // The claim has to name the uid that create_token handed out.
    expect(await service.sent('PUT /api/v1/avatars/claim')[0]?.json()).toEqual({uid: 'u1'})
    expect(avatar()).toEqual({large: 'http://new', preview: []})
  })

  // Takes the three routes up to the claim; the last one, which only reads the user again, is left
  // out.
  test.each(Object.keys(steps).slice(0, 3))('gives way to the old one when %s fails', async (route) => {
    jest.useFakeTimers()
    const service = fakeService({...steps, [route]: {status: 503, body: {}}})
    // The expectation is attached before the clock moves. Otherwise the upload could reject while
    // nobody listens, which counts as an unhandled rejection.
    const outcome = expect(store.dispatch(uploadAvatar(image))).rejects.toBeDefined()
    await jest.advanceTimersByTimeAsync(PHOTO_UPLOAD_WAIT_TIME)
    await outcome
    // The failed route is the last one called: no later step runs.
    expect(service.called().at(-1)).toBe(route)
    expect(avatar()).toEqual({large: 'http://old', preview: []})
  })

  test('can come from the social network', async () => {
    jest.useFakeTimers()
    signIn({facebook_id: '77'})
    const service = fakeService({...steps, 'GET /facebook/v2.9/77/picture': {}})
    const upload = store.dispatch(uploadFacebookAvatar())
    await jest.advanceTimersByTimeAsync(PHOTO_UPLOAD_WAIT_TIME + 100)
    await upload
    // The picture is fetched first, then the same four steps follow as for a photo from the
    // device.
    expect(service.called()).toEqual(['GET /facebook/v2.9/77/picture', ...Object.keys(steps)])
    expect(avatar()).toEqual({large: 'http://new', preview: []})
  })

  test('never becomes that of the next person on this device', async () => {
    jest.useFakeTimers()
    const service = fakeService(steps)
    const upload = store.dispatch(uploadAvatar(image))
    await jest.advanceTimersByTimeAsync(100)
    // Somebody else signs in during the wait. The upload still resolves, but it must not send its
    // claim under the new account.
    signIn({id: 2})
    await jest.advanceTimersByTimeAsync(PHOTO_UPLOAD_WAIT_TIME)
    await upload
    expect(service.sent('PUT /api/v1/avatars/claim')).toHaveLength(0)
  })
})

test('a deleted account leaves no token behind, and nothing to revoke', async () => {
  storage.set(REFRESH_TOKEN_KEY, 'refresh')
  const service = fakeService({'DELETE /users': {body: {}}})
  await store.dispatch(deleteAccount('T123'))
  expect([ACCESS_TOKEN_KEY, REFRESH_TOKEN_KEY].map((key) => storage.getString(key))).toEqual(['', ''])
  expect(store.getState().authentication.accessToken).toBe('')
  // The list is exact, so a call to revoke the token would fail the test.
  expect(service.called()).toEqual(['DELETE /users'])
})

test('an account that is gone since an earlier try, whose answer was lost, is signed out as well', async () => {
  storage.set(ACCESS_TOKEN_KEY, 'access')
  storage.set(REFRESH_TOKEN_KEY, 'refresh')
  // One answer serves for the deletion, the token request and the revoking. The deletion rejects,
  // and the access token must be emptied all the same.
  const refused = {status: 401, body: {error: 'invalid_token'}}
  fakeService({'DELETE /users': refused, 'POST /oauth/token': refused, 'POST /oauth/revoke': refused})
  await expect(store.dispatch(deleteAccount('T123'))).rejects.toMatchObject({type: 'AUTHENTICATION_REQUIRED'})
  expect(store.getState().authentication.accessToken).toBe('')
})

// The last value says how many calls to expect, counted from the end of the list: 2 gives both, 1
// only the revoking.
test.each([
  ['takes the phone off the list first', async () => ({token: 'apns/1', FCMToken: 'f'}), 2],
  ['happens although the phone does not know its name', () => Promise.reject(new Error('No service')), 1],
])('a log-out %s', async (_, getTokens, count) => {
  jest.spyOn(pushMessaging, 'getTokens').mockImplementation(getTokens)
  // The slash of "apns/1" has to arrive as %2F, or it would split the path into one more segment.
  const service = fakeService({'DELETE /api/v1/devices/tokens/apns%2F1': {body: {}}, 'POST /oauth/revoke': {}})
  await store.dispatch(logOut())
  expect(service.called()).toEqual(['DELETE /api/v1/devices/tokens/apns%2F1', 'POST /oauth/revoke'].slice(-count))
  expect(store.getState().authentication.accessToken).toBe('')
})
