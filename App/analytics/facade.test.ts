/*
 * Checks the order of calls when a user is identified, the spread of one event to the services,
 * and the release gate of the crash monitor. The facade and the providers are real; the Mixpanel
 * client underneath is replaced by one that notes each call's name and arguments in mockCalls.
 */
import {Platform} from 'react-native'
import {airship} from '@/platform/airship'
import * as checks from '@/platform/checks'
import {crashMonitor as monitor} from '@/platform/crashMonitor'
import {firebaseAnalytics} from '@/platform/firebaseAnalytics'
import {identify, sendEvent} from './facade'
import {crashMonitor} from './providers/crashMonitor'

/**
 * The mock prefix is needed, because Jest moves jest.mock above the imports and lets its factory
 * use outside variables only if they are named this way.
 */
const mockCalls: unknown[][] = []

jest.mock('@/platform/mixpanel', () => {
  const call =
    (name: string) =>
    async (...args: unknown[]) => {
      mockCalls.push([name, ...args])
    }
  const names = ['identify', 'setPeopleProperty', 'registerSuperProperties', 'track', 'getDistinctId', 'getDeviceId']
  // The fake methods resolve to undefined, so the id lookups that MixPanel makes on import find
  // nothing.
  return {createMixpanelClient: () => Object.fromEntries(names.map((name) => [name, call(name)]))}
})

beforeEach(() => {
  mockCalls.length = 0
})

test.each(['ios', 'android'] as const)('a user on %s is known before anything is said about them', async (os) => {
  jest.replaceProperty(Platform, 'OS', os)
  jest.spyOn(airship, 'getChannelId').mockResolvedValue('channel')
  await identify('42')
  // registerSuperProperties lands between the two people properties because identify does not wait
  // for associateAirshipChannelId, whose second call waits for its first.
  expect(mockCalls).toEqual([
    ['identify', '42'],
    ['setPeopleProperty', `${os}_urban_airship_channel_id`, 'channel'],
    ['registerSuperProperties', {app_version: expect.any(String)}],
    ['setPeopleProperty', 'airship_named_user', '42'],
  ])
  jest.restoreAllMocks()
})

test('all services hear of an event, and of the platform rather than what the caller says', async () => {
  // Airship's rejection shows that one failing service does not keep the event from the other two.
  const toAirship = jest.spyOn(airship, 'addCustomEvent').mockRejectedValue(new Error('offline'))
  const toFirebase = jest.spyOn(firebaseAnalytics, 'logEvent')
  // For Google, the space and hyphen become underscores and the leading digit is dropped, which
  // gives nd_like_item.
  await sendEvent('2nd like-item', {id: 7, source: 'me'})
  expect(toAirship).toHaveBeenCalledWith('2nd like-item', {id: 7, source: 'ios'})
  expect(toFirebase).toHaveBeenCalledWith('nd_like_item', {id: 7, source: 'ios'})
  expect(mockCalls).toEqual([['track', '2nd like-item', {id: 7, source: 'ios'}]])
})

test.each([
  [true, 1],
  [false, 0],
])('the crash monitor watches a release for the public (%s)', (isPublic, calls) => {
  jest.spyOn(checks, 'isProductionRelease').mockReturnValue(isPublic)
  const setUser = jest.spyOn(monitor, 'setUserIdentifier').mockResolvedValue()
  crashMonitor.setUserIdentifier(42)
  expect(setUser.mock.calls).toEqual(Array(calls).fill(['42']))
  jest.restoreAllMocks()
})
