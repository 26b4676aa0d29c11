/*
 * Checks when taps and deep links take effect. It takes the callbacks that listenToPushes gave to
 * airship and calls them by hand on fake timers, with AppState set to front or background and
 * navigate replaced by a mock.
 */
import {AppState} from 'react-native'
import {signIn} from '@/core/testing/signIn'
import {navigationService} from '@/navigation/navigationService'
import {airship} from '@/platform/airship'
import {listenToPushes} from './pushListeners'

const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined)
const listen = jest.spyOn(airship, 'listen')
/**
 * The id is a text, as in a real push; the handler parses it, so the screen gets the number 3.
 */
const extras = {notification_type: 'comment', story_id: '3'}

const isInFront = (isActive: boolean) => {
  AppState.currentState = isActive ? 'active' : 'background'
}
beforeEach(() => {
  jest.useFakeTimers()
  navigate.mockClear()
  signIn()
})
afterEach(() => jest.useRealTimers())

test('a tap opens its target once the app is awake, and links open by whoever asked last', () => {
  const [early, late] = [jest.fn(), jest.fn()]
  listenToPushes(early)
  listenToPushes(late)
  expect(listen).toHaveBeenCalledTimes(1)
  const listeners = listen.mock.calls[0]?.[0]

  isInFront(false)
  listeners?.onPushReceived({extras: {notification_type: 'new_badge', ids: '[1]'}})
  // Without extras there is nothing to open, so no timer starts.
  listeners?.onNotificationResponse({})
  listeners?.onNotificationResponse({extras})
  // One millisecond short of the 500 that a tap waits in the background.
  jest.advanceTimersByTime(499)
  expect(navigate).not.toHaveBeenCalled()
  jest.advanceTimersByTime(1)
  expect(navigate.mock.calls).toEqual([['StoryDetail', {id: 3}]])

  navigate.mockClear()
  isInFront(true)
  listeners?.onNotificationResponse({extras})
  jest.advanceTimersByTime(0)
  expect(navigate).toHaveBeenCalledTimes(1)

  listeners?.onDeepLink('tavo://articles/7')
  jest.advanceTimersByTime(999)
  expect(late).not.toHaveBeenCalled()
  jest.advanceTimersByTime(1)
  // The later listener has replaced the earlier one, though airship was set up only once.
  expect(late).toHaveBeenCalledWith('tavo://articles/7')
  expect(early).not.toHaveBeenCalled()
})
