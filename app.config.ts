import type {ExpoConfig} from 'expo/config'
import {withPlugins} from 'expo/config-plugins'
import {version} from './package.json'
import {buildSettings} from './tools/native/buildSettings.ts'
import {outsideServices} from './tools/native/outsideServices.ts'

const settings = buildSettings()
const {plugins: servicePlugins, googleServices} = outsideServices(settings)
const webHosts = [settings.PRODUCTION_WEB_HOST, settings.STAGING_WEB_HOST]

const cuts = [
  {name: 'Regular', weight: 400},
  {name: 'SemiBold', weight: 600},
  {name: 'Bold', weight: 700},
].map(({name, weight}) => ({name, weight, path: `./App/Assets/fonts/Figtree-${name}.ttf`}))

const mapsKey = settings.GOOGLE_MAPS_API_KEY ?? 'development'
const locationReason = 'Tavo uses your location to show what is shared near you.'

const config: ExpoConfig = {
  name: 'Tavo',
  slug: 'tavo',
  scheme: ['tavo', 'tavolab'],
  version,
  icon: './App/Assets/AppIcon.png',
  ios: {
    bundleIdentifier: settings.ANDROID_APP_ID,
    googleServicesFile: googleServices.ios,
    associatedDomains: webHosts.map((host) => `applinks:${host}`),
  },
  android: {
    package: settings.ANDROID_APP_ID,
    googleServicesFile: googleServices.android,
    // Links to the web app open in this one.
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: webHosts.map((host) => ({scheme: 'https', host})),
      },
    ],
  },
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
    [
      'expo-image-picker',
      {
        photosPermission: 'Tavo lets you add your photos to listings, messages and your profile.',
        cameraPermission: 'Tavo lets you take photos of what you share.',
        microphonePermission: false,
      },
    ],
    ['expo-notifications', {mode: settings.ENV === 'development' ? 'development' : 'production'}],
    // The push and crash services come as Swift frameworks.
    ['expo-build-properties', {ios: {useFrameworks: 'static'}}],
    [
      'react-native-permissions',
      {iosPermissions: ['Camera', 'PhotoLibrary', 'LocationWhenInUse', 'LocationAlways', 'AppTrackingTransparency']},
    ],
    // The app carries this configuration with it, but no functions, and so none of the services' keys.
    ((config: ExpoConfig) => withPlugins(config, servicePlugins as never)) as never,
  ],
}

export default config
