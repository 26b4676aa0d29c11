/** @jest-environment node */
import {outsideServices} from './outsideServices.ts'

/**
 * Plugins given as functions, such as withFirebasePods, have no name to compare and drop out here,
 * with or without options.
 */
const named = (settings: Record<string, string>) =>
  outsideServices(settings).plugins.flatMap((plugin) => {
    const [name, options] = Array.isArray(plugin) ? plugin : [plugin]
    return typeof name === 'string' ? [[name, options]] : []
  })

test('only configured services come into the native projects, and adverts without an id are samples', () => {
  expect(named({})).toEqual([
    ['react-native-google-mobile-ads', expect.objectContaining({androidAppId: expect.stringMatching(/^ca-app-pub-/)})],
  ])
  const files = {GOOGLE_SERVICES_ANDROID: 'a.json', GOOGLE_SERVICES_IOS: 'a.plist'}
  expect(outsideServices(files).googleServices).toEqual({android: 'a.json', ios: 'a.plist'})
  // The order is that in which outsideServices adds them, with the adverts last.
  expect(named({...files, FACEBOOK_APP_ID: '1', FACEBOOK_CLIENT_TOKEN: 't'}).map(([name]) => name)).toEqual([
    '@react-native-firebase/app',
    '@react-native-firebase/crashlytics',
    'react-native-fbsdk-next',
    'react-native-google-mobile-ads',
  ])
})

test('half a configuration is refused', () => {
  // Settings are passed without the prefix that buildSettings cuts off; the message puts it back
  // on the missing one, since the environment spells it so.
  expect(() => outsideServices({AIRSHIP_APP_KEY: 'key'})).toThrow(
    'AIRSHIP_APP_KEY needs TAVO_AIRSHIP_APP_SECRET beside it.',
  )
})
