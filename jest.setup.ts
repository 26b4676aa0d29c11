// Stand-ins for what only a device has. Everything else runs for real in the tests.
import {globSync} from 'node:fs'
import {resolve} from 'node:path'
import {configure} from '@testing-library/react-native/pure'
import '@/core/i18n/featureTexts'
import {addTexts} from '@/core/i18n/i18n'
import '@/core/store/featureSlices'

// In the app these come with their screens.
for (const table of globSync('App/*/*Texts.ts', {cwd: __dirname})) addTexts(require(resolve(__dirname, table)).default)

jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'))
jest.mock('react-native-google-mobile-ads', () => ({
  __esModule: true,
  default: () => ({initialize: async () => []}),
  TestIds: {BANNER: 'test-banner'},
  BannerAd: 'BannerAd',
  BannerAdSize: new Proxy({}, {get: (_, name) => name}),
  AdsConsent: {requestInfoUpdate: jest.fn(), showForm: jest.fn(), getUserChoices: jest.fn()},
}))
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'))
jest.mock('react-native-permissions', () => {
  const names = new Proxy({}, {get: (_, name) => name})
  const denied = jest.fn(async (asked: string[]) => Object.fromEntries(asked.map((name) => [name, 'denied'])))
  const PERMISSIONS = {IOS: names, ANDROID: names}
  return {PERMISSIONS, checkMultiple: denied, requestMultiple: denied, openSettings: jest.fn()}
})

// The outside services of a build that has none of them configured; `recordedEvents()` tells what would have been sent.
jest.mock('@react-native-firebase/app', () => ({getApps: () => []}))
jest.mock('@react-native-firebase/analytics', () => ({}))
jest.mock('@react-native-firebase/crashlytics', () => ({}))
jest.mock('@react-native-firebase/messaging', () => ({}))
jest.mock('@react-native-firebase/remote-config', () => ({}))
jest.mock('@ua/react-native-airship', () => ({
  __esModule: true,
  default: {isFlying: async () => false, addListener: () => undefined},
  EventType: {},
  Feature: {},
}))
jest.mock('@embrace-io/react-native', () => ({}))
jest.mock('mixpanel-react-native', () => ({}))
// The key-value store then keeps its values in memory.
jest.mock('react-native-nitro-modules', () => ({NitroModules: {}}))
jest.mock('expo-secure-store', () => ({getItem: () => 'key', setItem: () => undefined}))
jest.mock('expo-notifications', () => ({
  dismissAllNotificationsAsync: async () => undefined,
  setNotificationChannelAsync: async () => null,
  setNotificationCategoryAsync: async () => null,
  setBadgeCountAsync: async () => true,
  AndroidImportance: {},
  IosAuthorizationStatus: {},
}))

// Gestures and animations on the main thread, without the threads of a phone.
jest.mock('react-native-worklets', () => require('react-native-worklets/src/mock'))
require('react-native-gesture-handler/jestSetup')

// A map is a plain view that answers to its events; "map" is its test id.
jest.mock('react-native-maps', () => {
  const {createElement, useImperativeHandle} = require('react')
  const {View} = require('react-native')
  const standIn = (testID: string) =>
    function StandIn({ref, ...props}: {ref?: unknown}) {
      useImperativeHandle(ref, () => ({animateToRegion: () => undefined, redraw: () => undefined}))
      return createElement(View, {testID, ...props})
    }
  return {__esModule: true, default: standIn('map'), Marker: standIn('marker'), PROVIDER_GOOGLE: 'google'}
})
// Pictures are small enough as they are.
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: {},
  ImageManipulator: {manipulate: (uri: string) => ({renderAsync: async () => ({saveAsync: async () => ({uri})})})},
}))
jest.mock('expo-location', () => ({
  Accuracy: {},
  getLastKnownPositionAsync: jest.fn(async () => null),
  getCurrentPositionAsync: jest.fn(),
}))

// A busy machine is no fault of the test, here as in "jest.config.cjs".
configure({asyncUtilTimeout: 15_000})
