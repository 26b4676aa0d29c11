import {Linking} from 'react-native'

/** The address that launched the app, if one did. */
export const getInitialUrl = () => Linking.getInitialURL()
