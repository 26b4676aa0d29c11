/*
 * Presses buttons against the real store and checks what follows: screens, alerts, requests and
 * recorded events. The service is faked per test, the link openers are mocked, and alerts and
 * navigation are spied on. Before each case the recorded calls are emptied and a user is signed
 * in, so counts start at zero. The cases rely on the press completing when its work is done, so
 * most checks can follow the await directly.
 */
import {Alert, Share} from 'react-native'
import {clearRecordedEvents, recordedEvents} from '@/analytics/recorder'
import {STORY_CREATE_CHARTER_V1} from '@/core/config/charter'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import '@/analytics/signedInTracking'
import {selectPreferences} from '@/core/store/preferences'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import {openUrl} from '@/platform/urlOpener'
import {navigationService} from '../navigationService'
import {pressActionButton} from './useActionButton'

// Without an in-app browser, outside links go to the mocked openUrl, where the opened address can
// be read.
jest.mock('@/platform/inAppBrowser', () => ({isAvailable: async () => false}))
jest.mock('@/platform/urlOpener', () => ({openUrl: jest.fn(async () => undefined)}))

const showAlert = jest.spyOn(Alert, 'alert').mockReturnValue()
const navigate = jest.spyOn(navigationService, 'navigate')
const press = (spec: Parameters<typeof pressActionButton>[0]) => store.dispatch(pressActionButton(spec))
/**
 * Keeps just the first two arguments of each call, the screen and its params.
 */
const navigated = () => navigate.mock.calls.map(([name, params]) => [name, params])

beforeEach(() => {
  // Clearing empties the recorded calls but keeps the implementations, so alerts stay silent and
  // openUrl goes on resolving.
  jest.clearAllMocks()
  clearRecordedEvents()
  signIn()
})

// The last three rows must lead nowhere: zero is no id, nothing may follow the number, and
// "toString" is inherited, not an entry of the table. "create-story" stops at the charter because
// the account signed in here has no agreement among its events.
test.each([
  ['article/12', [['ArticleDetails', {id: 12, fromNotification: false}]]],
  ['user/7', [['PublicProfile', {id: 7}]]],
  ['guide', [['Guide', {}]]],
  ['create-story', [['StoryCreateCharter', {}]]],
  ['article/0', []],
  ['article/12/x', []],
  ['toString', []],
])('the link %s leads to its screen', async (action, screens) => {
  await press({type: 'app_navigate', action})
  expect(navigated()).toEqual(screens)
})

test('whoever has accepted the charter goes straight to the post', async () => {
  // The agreement has to be in the store before the press, as createStory reads it when it is
  // dispatched.
  store.dispatch({type: ACTION_TYPES.ACCOUNT_UPDATE, payload: {id: 1, events: [{name: STORY_CREATE_CHARTER_V1}]}})
  await press({type: 'app_navigate', action: 'create-story'})
  expect(navigated()).toEqual([['StoryCreate', {}]])
})

// The columns are the path, the address opened and the address that analytics gets. The first path
// has a query, so the token joins with "&"; the second has none, so it joins with "?". The
// recorded address loses the token and keeps the rest.
test.each([
  ['jobs/list?kind=van', 'https://hub.example/jobs/list?kind=van&lmtfi=once', 'https://hub.example/jobs/list?kind=van'],
  ['jobs', 'https://hub.example/jobs?lmtfi=once', 'https://hub.example/jobs'],
])('%s of another application opens signed in, and nobody hears of the token', async (path, opened, recorded) => {
  fakeService({'GET /oauth/magic': {body: {base_uri: 'https://hub.example', token: 'once'}}})
  await press({type: 'app_action', action: `lmtfi-token/hub/${path}`})
  // The redirect is dispatched without being awaited, so the press can complete before the link
  // opens. One turn of the event loop lets the pending promises run.
  await new Promise(setImmediate)
  expect(openUrl).toHaveBeenCalledWith(opened)
  expect(recordedEvents()).toContainEqual({provider: 'google', name: 'go_to_link', properties: {url: recorded}})
  // Searches all recorded events as text, so the token would be noticed in any other event or
  // property too.
  expect(JSON.stringify(recordedEvents())).not.toContain('once')
})

test('a rating that does not arrive takes its thanks back', async () => {
  fakeService({'POST /api/v2/users/31/rate': {status: 500}})
  // Not awaited yet: the banner must already be visible while the rating is under way. The value
  // goes in as the text "10" and shows up as the number 10.
  const pressed = press({type: 'app_action', action: 'user-rate/31', value: '10', conversationId: 7})
  expect(selectPreferences(store.getState()).banner).toMatchObject({visible: true, meta: {rating: 10}})
  await pressed
  expect(selectPreferences(store.getState()).banner.visible).toBe(false)
})

// The number is how many recordings reach the service: one after a completed share, none after a
// dismissed one.
test.each([
  [Share.sharedAction, 1],
  [Share.dismissedAction, 0],
])('an invitation that was %s', async (action, recordings) => {
  const RECORD = 'PUT /api/v2/user/events/invite-a-friend'
  const service = fakeService({[RECORD]: {}})
  jest.spyOn(Share, 'share').mockResolvedValue({action} as never)
  await press({type: 'app_action', action: 'invite-friend'})
  expect(service.sent(RECORD)).toHaveLength(recordings)
})

test('an invitation leads into the group chat; one that is used up says so', async () => {
  const INVITE = 'POST /api/v2/conversations/invite'
  const service = fakeService({[INVITE]: {body: {conversation_id: 77}}})
  const invitation = {type: 'app_action', action: 'conversation-invite/k3j'}
  await press(invitation)
  expect(await service.sent(INVITE)[0]?.json()).toEqual({uid: 'k3j'})
  const joined = {type: 'conversation-invite-accept', meta: {conversationId: 77}}
  expect(navigated()).toEqual([['GenericSuccessModal', joined]])

  // The same invitation is now refused. Navigation still counts the single call from the first
  // press, so the second one showed its alert and opened nothing.
  service.answer(INVITE, {status: 404})
  await press(invitation)
  expect(showAlert.mock.calls.map(([title]) => title)).toEqual([expect.stringMatching(/already been used/)])
  expect(navigated()).toHaveLength(1)
})

test.each([
  [204, 'Success'],
  [500, 'Oops, please try again'],
])('an event that the service answers with %i is told as "%s"', async (status, title) => {
  const EVENT = 'POST /api/v2/analytics'
  const service = fakeService({[EVENT]: {status}})
  await press({type: 'app_action', action: 'event/wants-more'})
  // The trackers are written out instead of imported, so a change to CUSTOM_USER_EVENT_TRACKERS
  // makes this check fail.
  expect(await service.sent(EVENT)[0]?.json()).toEqual({event: 'wants-more', filter: ['airship', 'mixpanel']})
  expect(showAlert.mock.calls.map(([shown]) => shown)).toEqual([title])
})

// Glued to the service's address, "@" would turn what stands before it into user information, and
// "//" does not begin a plain path, so both are refused before a request is built. An empty
// endpoint counts as no request at all and ends without an alert.
test.each([
  ['/api/v2/conversations/7/confirm', 1],
  ['//evil.example/steal', 0],
  ['@evil.example', 0],
  ['', 0],
])('a request to "%s" goes to the service or nowhere', async (endpoint, calls) => {
  const CONFIRM = 'POST /api/v2/conversations/7/confirm'
  // The messages are faked too, because a press with an endpoint loads conversation 7 afterwards,
  // even when the endpoint was refused.
  const service = fakeService({[CONFIRM]: {}, 'GET /api/v2/conversations/7/messages': {body: []}})
  await press({type: 'api_request', endpoint, method: 'POST', conversationId: 7})
  expect(service.sent(CONFIRM)).toHaveLength(calls)
  expect(showAlert).toHaveBeenCalledTimes(endpoint && !calls ? 1 : 0)
})

test('a failed request says so and still loads what it may have changed', async () => {
  const MESSAGES = 'GET /api/v2/conversations/7/messages'
  const service = fakeService({'POST /x': {status: 500}, [MESSAGES]: {body: []}})
  await press({type: 'api_request', endpoint: '/x', method: 'POST', conversationId: 7})
  expect(showAlert).toHaveBeenCalledTimes(1)
  expect(service.sent(MESSAGES)).toHaveLength(1)
})
