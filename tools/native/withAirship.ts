import {mkdirSync, writeFileSync} from 'node:fs'
import {join} from 'node:path'
import {type ConfigPlugin, IOSConfig, withDangerousMod, withXcodeProject} from 'expo/config-plugins'

interface AirshipApp {
  appKey: string
  appSecret: string
  inProduction: boolean
}

const PLIST = 'AirshipConfig.plist'

const properties = ({appKey, appSecret, inProduction}: AirshipApp) =>
  `appKey = ${appKey}\nappSecret = ${appSecret}\ninProduction = ${inProduction}\n`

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

/** The files from which the messaging service starts by itself. */
export const withAirship: ConfigPlugin<AirshipApp> = (config, app) => {
  const withAndroidFile = withDangerousMod(config, [
    'android',
    (project) => {
      const folder = join(project.modRequest.platformProjectRoot, 'app/src/main/assets')
      mkdirSync(folder, {recursive: true})
      writeFileSync(join(folder, 'airshipconfig.properties'), properties(app))
      return project
    },
  ])
  return withXcodeProject(withAndroidFile, (project) => {
    const {platformProjectRoot, projectName = ''} = project.modRequest
    const filepath = join(projectName, PLIST)
    writeFileSync(join(platformProjectRoot, filepath), plist(app))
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
