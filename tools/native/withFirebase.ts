import {type ConfigPlugin, withAppDelegate, withPodfile} from 'expo/config-plugins'

const PODS = '$RNFirebaseDisableSPM = true'
const START = 'FirebaseApp.configure()'

/** The library's pods come with every build, and only this way as static frameworks. */
export const withFirebasePods: ConfigPlugin = (config) =>
  withPodfile(config, (project) => {
    const {contents} = project.modResults
    if (!contents.includes(PODS)) {
      project.modResults.contents = contents.replace(
        'prepare_react_native_project!',
        `$&\n${PODS.replace('$', '$$$$')}`,
      )
    }
    return project
  })

/** Remove once the library's own plugin finds its way in an app with scenes; until then it only warns. */
export const withFirebaseStart: ConfigPlugin = (config) =>
  withAppDelegate(config, (project) => {
    const {contents} = project.modResults
    if (contents.includes(START)) return project
    const started = contents.replace(/^( *)return super\.application\(application, didFinish/m, `$1${START}\n$&`)
    if (started === contents) throw new Error('There is no place in the iOS project at which Firebase could start')
    project.modResults.contents = started
    return project
  })
