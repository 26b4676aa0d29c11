import '@/platform/runtime'
import {AppRegistry, Platform} from 'react-native'
import {MainContainer} from '@/core/startup/MainContainer'
import {removeLaunchPicture} from '@/platform/launchPicture'

// The native projects that Expo makes ask for "main".
for (const name of ['Tavo', 'main']) AppRegistry.registerComponent(name, () => MainContainer)

if (Platform.OS === 'web') {
  const run = (name: string) =>
    AppRegistry.runApplication(name, {initialProps: {}, rootTag: document.getElementById('root') as never})

  // For developers: everything the app draws with, on one page. Release builds leave it out.
  if (__DEV__ && location.pathname === '/gallery') {
    import('@/ui/gallery/Gallery').then(({Gallery}) => {
      removeLaunchPicture()
      AppRegistry.registerComponent('Gallery', () => Gallery)
      run('Gallery')
    })
  } else {
    run('Tavo')
  }
}
