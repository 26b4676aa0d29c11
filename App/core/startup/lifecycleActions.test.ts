/*
 * Runs the app-open and preference thunks against the real store, with the service's answers faked
 * and the upgrade screen mocked. The tests check the request sent, what reaches the account, and
 * which failures are swallowed or passed on.
 */
import {MixPanel} from '@/analytics/providers/MixPanel'
import {ACCESS_TOKEN_KEY, storage} from '@/core/storage/storage'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {redirectToForcedUpgradeModal} from '@/navigation/redirects/modals'
import {readAccount} from '@/profiles/state/account'
import {registerAppOpen, updatePreferences} from './lifecycleActions'

jest.mock('@/navigation/redirects/modals', () => ({redirectToForcedUpgradeModal: jest.fn()}))

const APP_OPEN = 'PUT /api/v2/user/events/app-open'

beforeEach(() => {
  // Forgets earlier calls, so that `calls[0]` below belongs to the current row of the table.
  jest.mocked(redirectToForcedUpgradeModal).mockReset()
  storage.set(ACCESS_TOKEN_KEY, 'a1')
})

test('an app open names the installation and keeps the count', async () => {
  jest.replaceProperty(MixPanel, 'deviceId', 'd1')
  const service = fakeService({[APP_OPEN]: {body: {count: 12}}})
  await expect(store.dispatch(registerAppOpen(''))).resolves.toBe(true)
  expect(service.sent(APP_OPEN)[0]?.headers.get('X-Client-Identifier')).toBe('mixpanel:d1, firebase:')
  expect(readAccount(store.getState(), 'appOpen')).toBe(12)
})

// Only a client error that names the upgrade opens the screen. The same body under 500 does not,
// nor does another error under 422. An `undefined` in the last column means that the mock was not
// called.
test.each([
  [422, {error: 'app-upgrade-required', force: true}, [{force: true}]],
  [422, {error: 'invalid'}, undefined],
  [500, {error: 'app-upgrade-required', force: true}, undefined],
  [404, {}, undefined],
])('an app open answered %i %j never rejects and opens the upgrade screen with %j', async (status, body, call) => {
  fakeService({[APP_OPEN]: {status, body}})
  await expect(store.dispatch(registerAppOpen('i1'))).resolves.toBeUndefined()
  expect(jest.mocked(redirectToForcedUpgradeModal).mock.calls[0]).toEqual(call)
})

test('preferences change in the account only when the service has saved them', async () => {
  const PREFERENCES = 'PUT /api/v1/users/preferences'
  const service = fakeService({[PREFERENCES]: {}})
  const preferences = () => readAccount(store.getState(), 'preferences')
  await store.dispatch(updatePreferences({distance: 'mi'}))
  const saved = preferences()
  service.answer(PREFERENCES, {status: 500})
  await expect(store.dispatch(updatePreferences({distance: 'km'}))).rejects.toMatchObject({type: 'SERVER_ERROR'})
  // `toBe` compares identity: after the refused 'km', the account must still hold the very object
  // that saving 'mi' left there.
  expect(preferences()).toBe(saved)
})
