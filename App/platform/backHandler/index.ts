import {BackHandler} from 'react-native'

/**
 * Calls the handler for each press of the device's back button; true means the press is dealt with.
 * Gives back the function that removes it.
 */
export function onBackPress(handler: (goOn?: () => void) => boolean): (isCovered?: boolean) => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', () => handler())
  return () => subscription.remove()
}
