/*
 * Runs `request` as on Android, with a faked system version and faked answers, to check how
 * several answers become one.
 */
import {Platform} from 'react-native'
import {requestMultiple} from 'react-native-permissions'
import {permissions} from '.'

test.each([
  ['locationWhenInUse', 31, {ACCESS_FINE_LOCATION: 'denied', ACCESS_COARSE_LOCATION: 'granted'}, 'granted'],
  ['locationWhenInUse', 31, {ACCESS_FINE_LOCATION: 'blocked', ACCESS_COARSE_LOCATION: 'denied'}, 'denied'],
  ['photoLibrary', 32, {WRITE_EXTERNAL_STORAGE: 'granted'}, 'granted'],
  ['photoLibrary', 33, {}, 'granted'],
  ['advertTracking', 34, {}, 'unavailable'],
] as const)('%s on API %i: %j is "%s"', async (name, version, answers: Record<string, string>, expected) => {
  jest.replaceProperty(Platform, 'OS', 'android')
  // The table of Android names is built on each call, so a version set here still counts.
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version)
  // A name without an answer gives undefined, which ends as "unavailable".
  jest
    .mocked(requestMultiple)
    .mockImplementation(async (names) => Object.fromEntries(names.map((each) => [each, answers[each]])) as never)
  expect(await permissions.request(name)).toBe(expected)
})
