import {AppRegistry, Platform} from 'react-native'
import {MainContainer} from '@/core/startup/MainContainer'

AppRegistry.registerComponent('Tavo', () => MainContainer)
if (Platform.OS === 'web') {
  AppRegistry.runApplication('Tavo', {rootTag: document.getElementById('root')})
}
