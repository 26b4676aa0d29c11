import {Alert} from 'react-native'
import type {ShowAlert} from './types'

export type {AlertButton} from './types'

/** Tells or asks the user something, over whatever is on screen. Only the parts given are shown. */
export const alert: ShowAlert = (title, message, buttons) =>
  Alert.alert(title, message || undefined, buttons?.length ? [...buttons] : undefined)

/** The system draws alerts itself. */
export const AlertHost = () => null
