import {Text} from 'react-native'

export const MainContainer = () => <Text>Tavo</Text>
