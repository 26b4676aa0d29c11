/*
 * Tests the way of a device token to the service and the way of a push to its screen. Requests go
 * to a fake service and navigation is watched by a spy, while the store and the handlers do their
 * usual work. The tables feed handleNotification with a push and a source, then compare the
 * navigation and the tracked openings.
 */
import {clearRecordedEvents, recordedEvents} from '@/analytics/recorder'
import {selectPreferences} from '@/core/store/preferences'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import {navigationService} from '@/navigation/navigationService'
import {pushMessaging} from '@/platform/pushMessaging'
import {handleNotification, NotificationSource} from './handleNotification'
import {pushNotifications} from './pushNotifications'

const TOKENS = 'POST /api/v1/devices/tokens'
/**
 * A plain spy that still calls the real navigate.
 */
const navigate = jest.spyOn(navigationService, 'navigate')
// As if the screens were there.
jest.spyOn(navigationService, 'navigateOnceThere').mockImplementation((...to) => navigationService.navigate(...to))

// The tables look at the first navigation and at the number of openings, so what an earlier test
// left behind would be taken for their own.
beforeEach(() => {
  navigate.mockClear()
  clearRecordedEvents()
  signIn()
})

test('the permission is remembered', async () => {
  jest.spyOn(pushMessaging, 'getPermission').mockResolvedValue({hasPermission: true, userDenied: false})
  await expect(pushNotifications.checkPermissions()).resolves.toEqual({hasPermission: true, userDenied: false})
  expect(selectPreferences(store.getState()).notifications.hasPermission).toBe(true)
})

test('each registration sends the tokens, and a renewed token is sent once', async () => {
  const service = fakeService({[TOKENS]: {}})
  jest.spyOn(pushMessaging, 'getTokens').mockResolvedValue({token: 'apns', FCMToken: 'fcm'})
  const follow = jest.spyOn(pushMessaging, 'onTokenRefresh')
  await expect(pushNotifications.register()).resolves.toBe('apns')
  await pushNotifications.register()
  // Registering again sends the tokens again, even if they are the same.
  expect(service.sent(TOKENS)).toHaveLength(2)
  expect(await service.sent(TOKENS)[0]?.json()).toMatchObject({token: 'apns', fcm_token: 'fcm', platform: 'ios'})

  // Two registrations, yet one subscription; with a second one, a renewed token would be sent
  // twice.
  expect(follow).toHaveBeenCalledTimes(1)
  // Plays the renewal by hand. The request at index 2, after the two registrations, pairs the new
  // 'fcm2' with the 'apns' already known.
  await follow.mock.calls[0]?.[0]('fcm2')
  expect(await service.sent(TOKENS)[2]?.json()).toMatchObject({token: 'apns', fcm_token: 'fcm2'})
})

test('a phone without tokens, or a service that refuses them, stops nothing', async () => {
  // The refusal stays inside addDeviceToken, which resolves to undefined, so register still gives
  // the token.
  fakeService({[TOKENS]: {status: 500}})
  await expect(pushNotifications.register()).resolves.toBe('apns')
  jest.spyOn(pushMessaging, 'getTokens').mockResolvedValue({token: null, FCMToken: null})
  await expect(pushNotifications.register()).resolves.toBeUndefined()
})

const openings = () => recordedEvents().filter(({name}) => name === 'NOTIFICATION_OPENED')

const TAPPED = NotificationSource.FCM_BACKGROUND_NOTIFICATION

// Each row holds a push, its source and the arguments expected for the first navigation, where
// undefined means that none happens. Ids of badges may come as the text '[4]' or as a list. An
// event without an occurrence_id opens nothing, and neither does a filter that is not JSON.
test.each([
  [{notification_type: 'message', conversation_id: '7'}, TAPPED, ['Messages', {conversationId: 7}]],
  [
    {notification_type: 'new_items', filter: '["food"]', article_id: '12'},
    TAPPED,
    ['ArticleDetails', {id: '12', fromNotification: true}],
  ],
  [{notification_type: 'new_items', filter: '["borrow"]'}, TAPPED, ['BrowseTab', {screen: 'Browse'}]],
  [{notification_type: 'new_items', filter: '["borrow"]'}, undefined, undefined],
  [{notification_type: 'comment', story_id: '3'}, TAPPED, ['StoryDetail', {id: 3}]],
  [{notification_type: 'comment', story_id: '3'}, undefined, undefined],
  [{notification_type: 'new_badge', ids: '[4]'}, undefined, undefined],
  [{notification_type: 'new_badge', ids: [4]}, TAPPED, ['BadgesSuccessModal', {badgeIds: [4]}]],
  [{notification_type: 'events', article_id: '12'}, TAPPED, undefined],
  [{notification_type: 'new_items', filter: 'no list'}, TAPPED, undefined],
])('the push %j from %s leads where it says', (data, source, screen) => {
  fakeService()
  handleNotification(data, source)
  expect(navigate.mock.calls[0]).toEqual(screen)
  // The rows with a source are taps of tracked types, so they count once even where no screen
  // opens.
  expect(openings()).toHaveLength(source ? 1 : 0)
})

// Three ways to stay uncounted: a type with a handler that is not tracked, a type without a
// handler, and no data at all.
test.each([
  [{notification_type: 'conversation-read'}, TAPPED],
  [{notification_type: 'something new'}, TAPPED],
  [null, TAPPED],
])('nobody counts the opening of %j', (data, source) => {
  handleNotification(data, source)
  expect(openings()).toEqual([])
})

test('news of what is on screen are loaded quietly', async () => {
  const service = fakeService({'GET /api/v2/feed/stories/3/comments': {body: []}})
  handleNotification({notification_type: 'comment', story_id: '3'})
  // handleNotification returns no promise for the requests it starts, so the test waits one timer
  // turn for them to go out.
  await new Promise((resolve) => setTimeout(resolve))
  // The post and its comments are loaded by separate requests, and each goes out once.
  expect(service.sent('GET /api/v2/feed/community/3')).toHaveLength(1)
  expect(service.sent('GET /api/v2/feed/stories/3/comments')).toHaveLength(1)
})
