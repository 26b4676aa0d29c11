import {type ConfigPlugin, withAppBuildGradle} from 'expo/config-plugins'

/** Gradle reads the settings itself, so that no password lies in the project. */
const SIGNING = `
        if (System.getenv('TAVO_ANDROID_KEYSTORE')) {
            release {
                storeFile new File(projectRoot).toPath().resolve(System.getenv('TAVO_ANDROID_KEYSTORE')).toFile()
                storePassword System.getenv('TAVO_ANDROID_KEYSTORE_PASSWORD')
                keyAlias System.getenv('TAVO_ANDROID_KEY_ALIAS')
                keyPassword System.getenv('TAVO_ANDROID_KEY_PASSWORD')
            }
        }`

const TEMPLATE = /\n( *)\/\/ Caution! In production[^\n]*\n[^\n]*\n *signingConfig signingConfigs.debug/

/** Signs releases with the key of the build; without one they stay unsigned, and no phone or store takes them. */
export const withReleaseSigning: ConfigPlugin = (config) =>
  withAppBuildGradle(config, (project) => {
    const {contents} = project.modResults
    if (contents.includes('TAVO_ANDROID_KEYSTORE')) return project
    const signed = contents
      .replace(/signingConfigs \{/, `$&${SIGNING}`)
      .replace(TEMPLATE, "\n$1if (signingConfigs.findByName('release')) signingConfig signingConfigs.release")
    if (signed.split('signingConfigs.debug').length !== 2)
      throw new Error('Releases would be signed with the debug key')
    project.modResults.contents = signed
    return project
  })
