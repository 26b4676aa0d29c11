import type {ExpoConfig} from 'expo/config'
import {version} from './package.json'

const cuts = [
  {name: 'Regular', weight: 400},
  {name: 'SemiBold', weight: 600},
  {name: 'Bold', weight: 700},
].map(({name, weight}) => ({name, weight, path: `./App/Assets/fonts/Figtree-${name}.ttf`}))

const mapsKey = process.env.TAVO_GOOGLE_MAPS_API_KEY ?? 'development'
const locationReason = 'Tavo uses your location to show what is shared near you.'

const config: ExpoConfig = {
  name: 'Tavo',
  slug: 'tavo',
  scheme: 'tavo',
  version,
  icon: './App/Assets/AppIcon.png',
  platforms: ['ios', 'android', 'web'],
  web: {bundler: 'metro', output: 'single'},
  // What several screens share loads with the first of them, not with the first page.
  experiments: {chunking: {mode: 'granular'}},
  plugins: [
    // Part of the phone apps themselves, so that the first screen has them at once.
    [
      'expo-font',
      {
        ios: {fonts: cuts.map(({path}) => path)},
        android: {
          fonts: cuts.map(({name, ...cut}) => ({fontFamily: `Figtree ${name}`, fontDefinitions: [cut]})),
        },
      },
    ],
    // Without a key, iOS would leave out the one map that the app draws with.
    ['react-native-maps', {iosGoogleMapsApiKey: mapsKey, androidGoogleMapsApiKey: mapsKey}],
    [
      'expo-location',
      {
        locationWhenInUsePermission: locationReason,
        locationAlwaysPermission: locationReason,
        locationAlwaysAndWhenInUsePermission: locationReason,
      },
    ],
    ['react-native-permissions', {iosPermissions: ['Camera', 'PhotoLibrary', 'LocationWhenInUse', 'LocationAlways']}],
  ],
}

export default config
