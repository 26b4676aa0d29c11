import type {ExpoConfig} from 'expo/config'
import {withPlugins} from 'expo/config-plugins'
import {colors} from './App/ui/theme/colors.ts'
import {version} from './package.json'
import {buildSettings} from './tools/native/buildSettings.ts'
import {linkedPages} from './tools/native/linkedPages.ts'
import {outsideServices} from './tools/native/outsideServices.ts'
import {withLightTheme} from './tools/native/withLightTheme.ts'
import {withReleaseSigning} from './tools/native/withReleaseSigning.ts'

const settings = buildSettings()
const {plugins: servicePlugins, googleServices} = outsideServices(settings)
const webHosts = [settings.PRODUCTION_WEB_HOST, settings.STAGING_WEB_HOST]

const cuts = [
  {name: 'Regular', weight: 400},
  {name: 'SemiBold', weight: 600},
  {name: 'Bold', weight: 700},
].map(({name, weight}) => ({name, weight, path: `./App/Assets/fonts/Figtree-${name}.ttf`}))

const {primary, primaryDark} = colors.core
const buildNumber = settings.BUILD_NUMBER ?? '1'
const mapsKey = settings.GOOGLE_MAPS_API_KEY ?? 'development'
const locationReason = 'Tavo uses your location to show what is shared near you.'

const config: ExpoConfig = {
  name: 'Tavo',
  slug: 'tavo',
  scheme: ['tavo', 'tavolab'],
  version,
  icon: './App/Assets/AppIcon.png',
  primaryColor: primary,
  ios: {
    buildNumber,
    bundleIdentifier: settings.ANDROID_APP_ID,
    googleServicesFile: googleServices.ios,
    associatedDomains: webHosts.map((host) => `applinks:${host}`),
  },
  android: {
    package: settings.ANDROID_APP_ID,
    versionCode: Number(buildNumber),
    adaptiveIcon: {foregroundImage: './App/Assets/AppIconForeground.png', backgroundColor: primary},
    // Only debug builds draw over other apps; they ask for it themselves.
    blockedPermissions: ['SYSTEM_ALERT_WINDOW'],
    googleServicesFile: googleServices.android,
    // Links to the web app open in this one.
    intentFilters: [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        // Android combines each part with each of the others.
        data: [
          {scheme: 'https'},
          ...webHosts.map((host) => ({host})),
          ...linkedPages.map((page) => ({pathPattern: page.replaceAll('*', '.*')})),
        ],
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
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: locationReason,
        locationFullAccuracyPermission: false,
        motionUsagePermission: false,
      },
    ],
    [
      'expo-image-picker',
      {
        photosPermission: 'Tavo lets you add your photos to listings, messages and your profile.',
        cameraPermission: 'Tavo lets you take photos for listings, messages and your profile.',
        microphonePermission: false,
      },
    ],
    // As the landing screen begins, which most people see first.
    ['expo-splash-screen', {image: './App/Assets/Logo@4x.png', imageWidth: 156, backgroundColor: primaryDark}],
    // Android's backups leave out the stored data: the key that it is encrypted with never leaves the device.
    ['expo-secure-store', {faceIDPermission: false}],
    [
      'expo-notifications',
      {
        icon: './App/Assets/NotificationIcon.png',
        color: primary,
        mode: settings.ENV === 'development' ? 'development' : 'production',
      },
    ],
    // Both libraries colour notifications; this one gives way.
    '@react-native-firebase/messaging',
    // The push and crash services come as Swift frameworks.
    ['expo-build-properties', {ios: {useFrameworks: 'static'}}],
    [
      'react-native-permissions',
      {iosPermissions: ['Camera', 'PhotoLibrary', 'LocationWhenInUse', 'LocationAlways', 'AppTrackingTransparency']},
    ],
    withLightTheme as never,
    withReleaseSigning as never,
    // The app carries this configuration with it, but no functions, and so none of the services' keys.
    ((config: ExpoConfig) => withPlugins(config, servicePlugins as never)) as never,
  ],
}

export default config
