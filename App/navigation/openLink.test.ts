/*
 * Checks which addresses open, where they open, and what is recorded of them. The link rules are
 * tested as plain functions, while openLink runs against a replaced in-app browser, a spied
 * Linking and a spied Alert. A small dispatch stands in for the store and collects plain actions,
 * from which the tests read whether the browser counts as open. The collected actions and mock
 * calls start empty for each test.
 */
import {dismissBrowser, openBrowserAsync} from 'expo-web-browser'
import {Alert, Linking} from 'react-native'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Action, Dispatch, Thunk} from '@/core/store/types'
import {isLink, withoutSignInToken} from './links'
import {openLink} from './openLink'
import {redirectToExternalUrl} from './redirects/external'

// The rest of the module stays real, so code that reads its other exports keeps working.
jest.mock('expo-web-browser', () => ({
  ...jest.requireActual('expo-web-browser'),
  openBrowserAsync: jest.fn(),
  dismissBrowser: jest.fn(),
}))

const openPage = jest.mocked(openBrowserAsync)
const openOutside = jest.spyOn(Linking, 'openURL')
const showAlert = jest.spyOn(Alert, 'alert').mockReturnValue()

let actions: Action[]
/**
 * Runs thunks as the store would, with an empty state, and hands back their result, so that
 * openLink can await them. Only plain actions are collected.
 */
const dispatch = ((action: Action | Thunk<unknown>) => {
  if (typeof action === 'function') return action(dispatch, () => ({}) as never)
  actions.push(action)
  return action
}) as Dispatch

beforeEach(() => {
  // This forgets calls but keeps implementations. The alert thus stays silent, while the two
  // openers need their defaults set again below, since some tests make them reject.
  jest.clearAllMocks()
  actions = []
  openPage.mockResolvedValue({type: 'cancel'} as never)
  openOutside.mockResolvedValue(true as never)
})

// Columns are the address, whether the app may open it, and whether people may. Two rows hold a
// permitted scheme only as part of their text: a web address inside a script, and "tel" inside
// "hotel". The latter and the empty address do not parse, which gives an empty scheme that is in
// neither list.
test.each([
  ['https://tavo.example/x', true, true],
  ['mailto:ana@example.org', true, true],
  ['tel:+441234', true, false],
  ['sms:+441234', true, false],
  ['tavo:articles/3', true, false],
  ['javascript:alert("https://tavo.example")', false, false],
  ['file:///etc/hosts', false, false],
  ['a hotel near you', false, false],
  ['', false, false],
])('%s opens when the app wrote it: %s, when people did: %s', (address, byApp, byPeople) => {
  expect([isLink(address), isLink(address, 'people')]).toEqual([byApp, byPeople])
})

// With two tokens in a row, each match takes its trailing "&" and only looks back at the separator
// before it, so both go and "?c=2" remains. In the encoded row the match ends at the plain "&",
// which keeps c=2.
test.each([
  ['https://hub.example/register/?lmtfi=once', 'https://hub.example/register/'],
  ['https://hub.example/a?b=1&lmtfi=once&c=2#d', 'https://hub.example/a?b=1&c=2#d'],
  ['https://hub.example/a?lmtfi=once&lmtfi=twice&c=2', 'https://hub.example/a?c=2'],
  ['https://hub.example/?to=x%3Fa%3D1%26lmtfi%3Donce&c=2', 'https://hub.example/?to=x%3Fa%3D1&c=2'],
  ['https://hub.example/a?b=1', 'https://hub.example/a?b=1'],
])('%s is recorded as %s', (address, recorded) => {
  expect(withoutSignInToken(address)).toBe(recorded)
})

test('pages open inside the app, those of the help site without their cookie question', async () => {
  await openLink('https://help.tavo.example/a?b=1', true, dispatch)
  // The help site's name stands only in the path here; the host decides, so nothing is added.
  await openLink('https://elsewhere.example/help.tavo.example', true, dispatch)
  expect(openPage.mock.calls.map(([url]) => url)).toEqual([
    'https://help.tavo.example/a?b=1&no-cookie-banner',
    'https://elsewhere.example/help.tavo.example',
  ])
})

// Mail goes outside although inApp is true, because it is no web link. The help page keeps its
// address, as the cookie parameter is added only on the way into the app.
test('mail, and pages that are to open outside, go to the system unchanged', async () => {
  await openLink('mailto:ana@example.org', true, dispatch)
  await openLink('https://help.tavo.example/', false, dispatch)
  expect(openOutside.mock.calls).toEqual([['mailto:ana@example.org'], ['https://help.tavo.example/']])
  expect(openPage).not.toHaveBeenCalled()
})

test('says so when an address is no link, or nothing could open it', async () => {
  await openLink('javascript:alert(1)', true, dispatch)
  // The first address is refused before the system is asked; this one passes the rule and fails in
  // opening, hence the different message.
  openOutside.mockRejectedValue(new Error('no application'))
  await openLink('tel:123', true, dispatch)
  expect(showAlert.mock.calls.map(([title]) => title)).toEqual([
    'You do not have an application that can open this link',
    'An error occurred when attempting to open external link',
  ])
})

test('the browser counts as open exactly while a page shows', async () => {
  let closeFirst = (_end: {type: string}) => {}
  openPage.mockReturnValueOnce(new Promise((resolve) => (closeFirst = resolve as never)))
  const first = openLink('https://a.example', true, dispatch)
  // The first link cannot be awaited, as it ends only when its page closes. One turn of the event
  // loop lets the steps before that finish.
  await new Promise(setImmediate)
  expect(actions.at(-1)?.type).toBe(ACTION_TYPES.IN_APP_BROWSER_OPENED)

  // A second link closes the first page and takes its place.
  let closeSecond = (_end: {type: string}) => {}
  // The second link is answered twice: "locked" at once, then with a page that stays until
  // closeSecond runs.
  openPage.mockResolvedValueOnce({type: 'locked'} as never)
  openPage.mockReturnValueOnce(new Promise((resolve) => (closeSecond = resolve as never)))
  jest.mocked(dismissBrowser).mockImplementation(async () => {
    closeFirst({type: 'dismiss'})
    return {type: 'dismiss'} as never
  })
  const second = openLink('https://b.example', true, dispatch)
  // By now a later page has raised the counter in openLink, so the first one ends without marking
  // the browser as closed.
  await first
  await new Promise(setImmediate)
  expect(actions.at(-1)?.type).toBe(ACTION_TYPES.IN_APP_BROWSER_OPENED)

  closeSecond({type: 'cancel'})
  await second
  expect(actions.at(-1)?.type).toBe(ACTION_TYPES.IN_APP_BROWSER_CLOSED)
})

test('a page that cannot be shown at all leaves no open browser behind', async () => {
  // Both the first attempt and the retry fail. Each clears its mark on the way out, and the second
  // failure leads to the alert.
  openPage.mockRejectedValue(new Error('no browser'))
  await openLink('https://a.example', true, dispatch)
  expect(actions.at(-1)?.type).toBe(ACTION_TYPES.IN_APP_BROWSER_CLOSED)
  expect(showAlert).toHaveBeenCalled()
})

test('an outside link opens only when its redirect is dispatched, and its token is not recorded', async () => {
  const url = 'https://hub.example/register/?lmtfi=once'
  const redirect = redirectToExternalUrl(url)
  // Gives a page that opened too early the time to show up in the calls.
  await new Promise(setImmediate)
  expect(openPage).not.toHaveBeenCalled()

  dispatch(redirect)
  await new Promise(setImmediate)
  // The page needs the whole address, token included; only the recorded action goes without it.
  expect(openPage.mock.calls[0]?.[0]).toBe(url)
  expect(actions).toContainEqual({type: ACTION_TYPES.EXTERNAL_LINK, payload: {url: 'https://hub.example/register/'}})
})
