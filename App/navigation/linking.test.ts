/*
 * Drives the linking options as React Navigation would, against the real store, and checks where
 * each link leads. Paths go in through getStateFromPath; what comes out is either a returned state
 * or calls recorded by the spy on navigate. Timers are fake by default, because redirects are
 * delayed. The login tests also replace the service's answers and follow the token from the link
 * to the store.
 */
import {Alert, Linking} from 'react-native'
import {clearRecordedEvents, recordedEvents} from '@/analytics/recorder'
import {ACCESS_TOKEN_KEY, storage} from '@/core/storage/storage'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {selectPreferences} from '@/core/store/preferences'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {dynamicLinks} from '@/platform/dynamicLinks'
import * as inAppBrowser from '@/platform/inAppBrowser'
import {linking} from './linking'
import {navigationService} from './navigationService'

const navigate = jest.spyOn(navigationService, 'navigate')
const links = linking(store.dispatch)
/**
 * Returns the state for the path; redirects show up only in the navigate spy.
 */
const open = (path: string) => links.getStateFromPath?.(path, links.config as never)
const navigated = () => navigate.mock.calls.map(([name, params]) => [name, params])

const LOGIN = 'POST /oauth/magic'
const REVOKE = 'POST /oauth/revoke'

/**
 * Sets the token in storage and in the store, but no account id, which handleTokenLogin goes by.
 */
const signIn = (accessToken: string) => {
  storage.set(ACCESS_TOKEN_KEY, accessToken)
  store.dispatch({type: ACTION_TYPES.LOGIN_SUCCESS, payload: {accessToken}})
}

// The store is shared by all tests, so the connection and the session are set again before each
// one.
beforeEach(() => {
  jest.useFakeTimers()
  navigate.mockClear()
  clearRecordedEvents()
  store.dispatch({type: ACTION_TYPES.APP_CONNECTION_STATUS, payload: true})
  signIn('a1')
})

afterEach(() => jest.useRealTimers())

// An id must be a number other than 0, and a query after it is ignored. Names are matched with
// their case, so "Search" opens nothing.
test.each([
  ['articles/123', [['ArticleDetails', {id: 123, fromNotification: false}]]],
  ['articles/abc', []],
  ['articles/0', []],
  ['users/42?utm=x', [['PublicProfile', {id: 42}]]],
  ['conversations/77', [['Messages', {conversationId: 77}]]],
  ['my-levels', [['UserLevelsDrawer', {origin: 'deeplink'}]]],
  ['search', [['ArticleSearch', {}]]],
  ['Search', []],
])('%s opens a little later, above what is there', (path, screens) => {
  // No state comes back, since none of these paths is in the link table; the redirect alone does
  // the work.
  expect(open(path)).toBeUndefined()
  expect(navigated()).toEqual([])
  jest.advanceTimersByTime(500)
  expect(navigated()).toEqual(screens)
})

// TabsDrawer is the initial route of its level, so it is put at index 0 and the linked item at
// index 1.
test('a path of the table opens above the first screen of its level', () => {
  expect(open('user-badges')).toMatchObject({
    routes: [{name: 'Main', state: {index: 1, routes: [{name: 'TabsDrawer'}, {name: 'UserBadgesDrawer'}]}}],
  })
})

// No timer is advanced here, so the menu has to change within the call itself.
test('the create menu opens at once, and closes again', () => {
  const isShown = () => selectPreferences(store.getState()).itemCreate.visible
  open('add-article')
  expect(isShown()).toBe(true)
  open('add-article')
  expect(isShown()).toBe(false)
})

test('a link waits until the page inside the app has closed', async () => {
  jest.useRealTimers()
  const listen = jest.spyOn(Linking, 'addEventListener')
  const order: string[] = []
  jest.spyOn(inAppBrowser, 'close').mockImplementation(async () => void order.push('closed'))
  links.subscribe?.((url) => order.push(url))
  // Calls the registered listener directly, as an incoming address would; awaiting it covers the
  // closing of the browser too.
  await listen.mock.calls[0]?.[1]({url: 'tavo://feed'})
  expect(order).toEqual(['closed', 'tavo://feed'])
})

// The secret stands in three places: the path, the lmtfi parameter and a whole link nested in a
// campaign field.
test('a campaign’s link is recorded without anything that signs somebody in', async () => {
  const url = 'https://tavo.example/login/secret?utm=a&utm=b&lmtfi=secret'
  jest
    .spyOn(dynamicLinks, 'getInitialLink')
    .mockResolvedValue({url, campaign: {link: `x?next=${url}`, medium: 'poster'}})
  // The app still receives the full address; only the record is stripped.
  expect(await links.getInitialURL?.()).toBe(url)
  expect(recordedEvents().find(({name}) => name === 'APP_DYNAMIC_LINK_OPEN')?.properties).toMatchObject({
    utm: ['a', 'b'],
    medium: 'poster',
    url: 'https://tavo.example/login?utm=a&utm=b',
    type: 'first',
  })
  expect(JSON.stringify(recordedEvents())).not.toContain('secret')
})

describe('an e-mailed login link', () => {
  // The async variant lets promises settle between timers, which a request and its follow-up steps
  // need.
  const settle = () => jest.advanceTimersByTimeAsync(2000)

  test('logs in once, also when the old session cannot be revoked', async () => {
    store.dispatch({type: ACTION_TYPES.ACCOUNT_UPDATE, payload: {id: 1}})
    const service = fakeService({[REVOKE]: {status: 500}, [LOGIN]: {body: {access_token: 'b1', refresh_token: 'r1'}}})
    open('login/once?utm=x')
    await settle()
    expect(await service.sent(LOGIN)[0]?.json()).toMatchObject({token: 'once'})
    expect(store.getState().authentication.accessToken).toBe('b1')

    // A spent token is compared only while an account id is present, so one is set before the link
    // is opened again. The count of one request then proves that the second opening stopped early.
    store.dispatch({type: ACTION_TYPES.ACCOUNT_UPDATE, payload: {id: 1}})
    open('login/once')
    await settle()
    expect(service.sent(LOGIN)).toHaveLength(1)
    expect(JSON.stringify(recordedEvents())).not.toContain('once')
  })

  test('that is refused leads to the page that says so', async () => {
    fakeService({[LOGIN]: {status: 422, body: {}}, [REVOKE]: {}})
    open('login/stale')
    await settle()
    expect(navigated()).toContainEqual(['TokenExpired', {}])
  })

  test('that meets a service in trouble can be used again', async () => {
    const showAlert = jest.spyOn(Alert, 'alert').mockReturnValue()
    const service = fakeService({[LOGIN]: {status: 503, body: {}}, [REVOKE]: {}})
    open('login/good')
    await settle()
    expect(navigated()).not.toContainEqual(['TokenExpired', {}])
    service.answer(LOGIN, {body: {access_token: 'c1', refresh_token: 'r1'}})
    // The buttons are the alert's third argument, and retry is the last of them, after cancel.
    showAlert.mock.calls[0]?.[2]?.at(-1)?.onPress?.()
    await settle()
    expect(store.getState().authentication.accessToken).toBe('c1')
  })
})
