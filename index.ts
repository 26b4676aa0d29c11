import '@/platform/runtime'
import {AppRegistry, Platform} from 'react-native'
import {MainContainer} from '@/core/startup/MainContainer'

// The native projects that Expo makes ask for "main".
for (const name of ['Tavo', 'main']) AppRegistry.registerComponent(name, () => MainContainer)

if (Platform.OS === 'web') {
  AppRegistry.runApplication('Tavo', {initialProps: {}, rootTag: document.getElementById('root') as never})
}
