/*
 * Runs the lifecycle on the real store, with the service, the app's state, the push permission and
 * the navigation replaced. Each test signs in before or after the start, or moves the app between
 * front and background, and then counts the requests and events that follow. The store is shared
 * by all tests, so each one ends by stopping the lifecycle and logging out.
 */
import {AppState, type AppStateStatus} from 'react-native'
import {clearRecordedEvents, recordedEvents} from '@/analytics/recorder'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import {navigationService} from '@/navigation/navigationService'
import {pushNotifications} from '@/notifications/pushNotifications'
import {pushMessaging} from '@/platform/pushMessaging'
import {startLifecycle} from './lifecycle'

const OPEN = 'PUT /api/v2/user/events/app-open'
const PREFERENCES = 'PUT /api/v1/users/preferences'
const UNREAD = 'GET /api/v2/user/notifications'
/**
 * The requests expected whenever there is something new to load. The indexes used in `beforeEach`
 * follow this order, and UNREAD has its own entry there because its body matters.
 */
const LOADS = [
  'GET /api/v2/feed/community',
  'GET /api/v2/conversations',
  UNREAD,
  'GET /api/v2/activities',
  'GET /api/v2/users/me',
]

const counters = {activities: {unread: 2}, conversations: {unread: 3}}

let stop: () => void
/**
 * Holds the listener that the lifecycle registers, so that a test can play the part of the system.
 */
let moveTo: (state: AppStateStatus) => void
let service: ReturnType<typeof fakeService>
const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined)
const front = jest.spyOn(navigationService, 'getCurrentRoute')
const allowPushes = (hasPermission: boolean) =>
  jest.spyOn(pushMessaging, 'getPermission').mockResolvedValue({hasPermission, userDenied: !hasPermission})

/**
 * Real time passes here, so that chains of requests and store updates can finish before anything
 * is counted.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20))
/**
 * Gives one count per route in the order asked, so a failing test shows which request is missing
 * or doubled.
 */
const sent = (routes: string[]) => routes.map((route) => service.sent(route).length)

const resumes = () => recordedEvents().filter(({name}) => name === 'app_open').length

async function start() {
  stop = startLifecycle(store)
  await settle()
}

beforeEach(() => {
  clearRecordedEvents()
  service = fakeService({
    [OPEN]: {body: {count: 1}},
    [UNREAD]: {body: counters},
    [PREFERENCES]: {body: {}},
    [LOADS[0] ?? '']: {body: []},
    [LOADS[1] ?? '']: {body: []},
    [LOADS[3] ?? '']: {body: []},
    [LOADS[4] ?? '']: {body: {id: 1}},
  })
  // The default is a refused permission; a test that needs another must set it before it starts
  // the lifecycle.
  allowPushes(false)
  // Must be in place before the start, since it catches the listener at the moment it is
  // registered.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    moveTo = listener as typeof moveTo
    return {remove: jest.fn()} as never
  })
  front.mockReturnValue(undefined)
  navigate.mockClear()
})

afterEach(() => {
  // Stopping comes first, so that the lifecycle no longer follows the store when the log-out
  // arrives.
  stop()
  store.dispatch({type: ACTION_TYPES.LOGOUT})
})

test('a start while signed in registers one open, loads what is new and resumes once', async () => {
  signIn()
  await start()
  expect(sent([OPEN, ...LOADS])).toEqual([1, 1, 1, 1, 1, 1])
  expect(resumes()).toBe(1)
})

test('a log-in registers one open and loads what is new, without a resume', async () => {
  await start()
  // Without an account the start sends nothing, which shows that the requests counted below come
  // from the sign-in.
  expect(sent([OPEN, ...LOADS])).toEqual([0, 0, 0, 0, 0, 0])
  signIn()
  await settle()
  expect(sent([OPEN, ...LOADS])).toEqual([1, 1, 1, 1, 1, 1])
  expect(resumes()).toBe(0)
})

test('in the background the icon shows how much is unread', async () => {
  const badge = jest.spyOn(pushNotifications, 'setBadgeCount').mockResolvedValue()
  signIn()
  await start()
  moveTo('inactive')
  // `inactive` is only a passing state, and must leave the icon alone.
  expect(badge).not.toHaveBeenCalled()
  moveTo('background')
  await settle()
  // The sum of both counters: 2 unread activities and 3 unread conversations.
  expect(badge).toHaveBeenCalledWith(5)
})

test('back in front the open conversation is loaded again', async () => {
  signIn()
  await start()
  // The route in front names the conversation, and its id 7 returns in the requested path.
  front.mockReturnValue({name: 'Messages', params: {conversationId: 7}})
  moveTo('active')
  await settle()
  // Two opens are counted: one from the start and one from the return.
  expect(sent(['GET /api/v2/conversations/7/messages', OPEN])).toEqual([1, 2])
})

// Only a difference is sent: a refusal with "1" stored sends "0", while a permission with "1"
// stored sends nothing. Nothing stored counts as a difference too.
test.each([
  [true, undefined, '1'],
  [true, '0', '1'],
  [false, '1', '0'],
  [true, '1', undefined],
])('pushes allowed: %s, stored before: %s, sent: %s', async (allowed, stored, expected) => {
  allowPushes(allowed)
  signIn()
  // The stored value has to be in the account before the start, which compares it with the phone's
  // permission.
  if (stored) {
    const payload = {'notification-os-enabled': stored}
    store.dispatch({type: ACTION_TYPES.ACCOUNT_PREFERENCES_UPDATE, payload})
  }
  await start()
  const bodies = await Promise.all(service.sent(PREFERENCES).map((request) => request.json()))
  expect(bodies).toEqual(expected ? [{'notification-os-enabled': expected}] : [])
})

// Without an access token the permission check ends before it saves or asks, though the phone
// refuses pushes here.
test('nobody is asked about notifications before they are signed in', async () => {
  await start()
  expect(navigate).not.toHaveBeenCalled()
  expect(service.sent(PREFERENCES)).toEqual([])
})
