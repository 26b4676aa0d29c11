/*
 * Adds the push messaging service to the generated native projects. Android gets a service entry
 * in its manifest and a properties file among its assets; iOS gets a plist that is also entered in
 * the Xcode project. Each step wraps the config that the one before returned, and the work inside
 * runs when the projects are generated, not when the plugin is called. The same key, secret and
 * production flag go into both files.
 */
import {mkdirSync, writeFileSync} from 'node:fs'
import {join} from 'node:path'
import {
  AndroidConfig,
  type ConfigPlugin,
  IOSConfig,
  withAndroidManifest,
  withDangerousMod,
  withXcodeProject,
} from 'expo/config-plugins'
import {colors} from '../../App/ui/theme/colors.ts'

interface AirshipApp {
  appKey: string
  appSecret: string
  inProduction: boolean
}

const PUSH_SERVICE = 'com.urbanairship.push.fcm.AirshipFirebaseMessagingService'
const PLIST = 'AirshipConfig.plist'

const properties = ({appKey, appSecret, inProduction}: AirshipApp) =>
  `appKey = ${appKey}\nappSecret = ${appSecret}\ninProduction = ${inProduction}\n` +
  `notificationIcon = notification_icon\nnotificationAccentColor = ${colors.core.primary}\n`

/**
 * The flag becomes the name of an element, as a property list writes true and false as empty
 * elements and not as text.
 */
const plist = ({appKey, appSecret, inProduction}: AirshipApp) => `<?xml version="1.0" encoding="UTF-8"?>
<!DOCTYPE plist PUBLIC "-//Apple//DTD PLIST 1.0//EN" "http://www.apple.com/DTDs/PropertyList-1.0.dtd">
<plist version="1.0">
<dict>
  <key>defaultAppKey</key>
  <string>${appKey}</string>
  <key>defaultAppSecret</key>
  <string>${appSecret}</string>
  <key>inProduction</key>
  <${inProduction}/>
</dict>
</plist>
`

/**
 * Android gives all pushes to one service, that of the highest priority. This one leaves those of Firebase alone, which
 * the app gets by a receiver of their own.
 */
const withPushService: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults)
    // An earlier entry is taken out before the new one is added, so generating again over an
    // existing project leaves one service, not two.
    application.service = [
      ...(application.service ?? []).filter(({$}) => $['android:name'] !== PUSH_SERVICE),
      {
        $: {'android:name': PUSH_SERVICE, 'android:exported': 'false'},
        'intent-filter': [
          {
            $: {'android:priority': '1'} as object,
            action: [{$: {'android:name': 'com.google.firebase.MESSAGING_EVENT'}}],
          },
        ],
      },
    ]
    return project
  })

/** The files from which the messaging service starts by itself, and its part in receiving pushes. */
export const withAirship: ConfigPlugin<AirshipApp> = (config, app) => {
  const withAndroidFile = withDangerousMod(withPushService(config), [
    'android',
    (project) => {
      const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/assets')
      // With recursive set, this creates missing parents and also passes when the folder is
      // already there.
      mkdirSync(folder, {recursive: true})
      writeFileSync(join(folder, 'airshipconfig.properties'), properties(app))
      return project
    },
  ])
  return withXcodeProject(withAndroidFile, (project) => {
    const {platformProjectRoot, projectName = ''} = project.modRequest
    // Relative to the ios folder, as the Xcode project names its files; for a project called Tavo
    // it is Tavo/AirshipConfig.plist.
    const filepath = join(projectName, PLIST)
    writeFileSync(join(platformProjectRoot, filepath), plist(app))
    // The file is written anew each time, so changed keys arrive, but it is entered in the project
    // only once. As a build file it is copied into the app.
    if (!project.modResults.hasFile(filepath)) {
      IOSConfig.XcodeUtils.addResourceFileToGroup({
        filepath,
        groupName: projectName,
        project: project.modResults,
        isBuildFile: true,
      })
    }
    return project
  })
}
