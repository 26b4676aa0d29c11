/*
 * Plays the events of the messaging services by calling the listeners that the mocks were given.
 * The second test depends on the module's memory of handled taps and of whether the app is still
 * starting, so the order of its steps matters.
 */
import {getInitialNotification, onNotificationOpenedApp} from '@react-native-firebase/messaging'
import Airship from '@ua/react-native-airship'
import {Platform} from 'react-native'
import {pushMessaging} from '.'

// One app in the list is enough for the module to take the messaging service as configured.
jest.mock('@react-native-firebase/app', () => ({getApps: () => ['app']}))
jest.mock('@react-native-firebase/messaging', () => ({
  getMessaging: () => ({}),
  setBackgroundMessageHandler: () => undefined,
  onTokenRefresh: () => () => undefined,
  getInitialNotification: jest.fn(),
  onNotificationOpenedApp: jest.fn(),
}))

test('on Android a new token is heard from the service that receives the pushes', () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  const remove = jest.fn()
  const follow = jest.spyOn(Airship, 'addListener').mockReturnValue({remove} as never)
  const hear = jest.fn()
  const stop = pushMessaging.onTokenRefresh(hear)
  follow.mock.calls[0]?.[1]({pushToken: 'new'} as never)
  expect(hear).toHaveBeenCalledWith('new')
  stop()
  expect(remove).toHaveBeenCalled()
})

test('a tap counts once, and the one that starts the app not before somebody asks for it', async () => {
  const hear = jest.fn()
  pushMessaging.onNotificationOpened(hear)
  // Tells of one tap in both ways: as the answer to the next question, and as an event.
  const tap = (messageId: string) => {
    const message = {messageId, data: {story_id: messageId}} as never
    jest.mocked(getInitialNotification).mockResolvedValueOnce(message)
    jest.mocked(onNotificationOpenedApp).mock.calls[0]?.[1](message)
  }
  tap('1')
  expect(hear).not.toHaveBeenCalled()
  expect(await pushMessaging.getInitialNotification()).toEqual({story_id: '1'})
  // Already handed over as the initial notification, so only tap 2 is heard.
  tap('1')
  tap('2')
  expect(hear.mock.calls).toEqual([[{story_id: '2'}]])
  // Answers queue up in order, so this one is tap 1 again, and it counts as handled.
  expect(await pushMessaging.getInitialNotification()).toBeUndefined()
})
