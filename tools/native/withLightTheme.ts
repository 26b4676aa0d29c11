import {type ConfigPlugin, withAndroidStyles} from 'expo/config-plugins'

/** The app has one set of colours: on phones set to dark, Android would write white on its white. */
export const withLightTheme: ConfigPlugin = (config) =>
  withAndroidStyles(config, (project) => {
    const theme = project.modResults.resources.style?.find(({$}) => $.name === 'AppTheme')
    if (!theme) throw new Error('The Android project has no theme to make light')
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar'
    theme.item = theme.item.filter(({$}) => $.name !== 'android:windowLightStatusBar')
    theme.item.push({$: {name: 'android:windowLightStatusBar'}, _: 'true'})
    return project
  })
