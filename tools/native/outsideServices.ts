import type {ExpoConfig} from 'expo/config'
import type {BuildSettings} from './buildSettings.ts'
import {withAirship} from './withAirship.ts'
import {withFirebasePods, withFirebaseStart} from './withFirebase.ts'

type Plugins = NonNullable<ExpoConfig['plugins']>

/** The advertising network ends an app that carries no id. These are its own, for builds that show no real adverts. */
const SAMPLE_ADVERT_IDS = {
  ADMOB_ANDROID_APP_ID: 'ca-app-pub-3940256099942544~3347511713',
  ADMOB_IOS_APP_ID: 'ca-app-pub-3940256099942544~1458002511',
}

/** The values of settings that only make sense together, or nothing when none of them is there. */
function together<Key extends string>(settings: BuildSettings, ...keys: Key[]): Record<Key, string> | undefined {
  const missing = keys.filter((key) => !settings[key])
  if (missing.length === keys.length) return undefined
  if (missing.length > 0) {
    const given = keys.filter((key) => !missing.includes(key))
    throw new Error(`${given.join(', ')} needs ${missing.map((key) => `TAVO_${key}`).join(', ')} beside it.`)
  }
  return Object.fromEntries(keys.map((key) => [key, String(settings[key])])) as Record<Key, string>
}

/**
 * What outside services need in the native projects. One without settings is left out, and the app does without it.
 */
export function outsideServices(settings: BuildSettings) {
  const plugins: Plugins = [withFirebasePods as never]

  const firebase = together(settings, 'GOOGLE_SERVICES_ANDROID', 'GOOGLE_SERVICES_IOS')
  if (firebase) {
    plugins.push('@react-native-firebase/app', '@react-native-firebase/crashlytics', withFirebaseStart as never)
  }

  const airship = together(settings, 'AIRSHIP_APP_KEY', 'AIRSHIP_APP_SECRET')
  if (airship) {
    const app = {appKey: airship.AIRSHIP_APP_KEY, appSecret: airship.AIRSHIP_APP_SECRET}
    plugins.push([withAirship as never, {...app, inProduction: settings.ENV === 'production'}])
  }

  const embrace = together(settings, 'EMBRACE_ANDROID_APP_ID', 'EMBRACE_IOS_APP_ID', 'EMBRACE_API_TOKEN')
  if (embrace) {
    const ids = {androidAppId: embrace.EMBRACE_ANDROID_APP_ID, iOSAppId: embrace.EMBRACE_IOS_APP_ID}
    plugins.push(['@embrace-io/react-native/lib/app.plugin.js', {...ids, apiToken: embrace.EMBRACE_API_TOKEN}])
  }

  const facebook = together(settings, 'FACEBOOK_APP_ID', 'FACEBOOK_CLIENT_TOKEN')
  if (facebook) {
    const app = {appID: facebook.FACEBOOK_APP_ID, clientToken: facebook.FACEBOOK_CLIENT_TOKEN, displayName: 'Tavo'}
    plugins.push(['react-native-fbsdk-next', {...app, scheme: `fb${app.appID}`, isAutoInitEnabled: true}])
  }

  const adverts = together(settings, 'ADMOB_ANDROID_APP_ID', 'ADMOB_IOS_APP_ID') ?? SAMPLE_ADVERT_IDS
  plugins.push([
    'react-native-google-mobile-ads',
    {
      androidAppId: adverts.ADMOB_ANDROID_APP_ID,
      iosAppId: adverts.ADMOB_IOS_APP_ID,
      userTrackingUsageDescription: 'This lets Tavo show you adverts that suit you better.',
      // Nothing is told to the network before the user has agreed.
      delayAppMeasurementInit: true,
    },
  ])
  return {plugins, googleServices: {android: firebase?.GOOGLE_SERVICES_ANDROID, ios: firebase?.GOOGLE_SERVICES_IOS}}
}
