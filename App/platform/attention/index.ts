import {Keyboard} from 'react-native'

let touchedAt = 0

/** The root of the app reports each touch. */
export const noteTouch = () => {
  touchedAt = Date.now()
}

/** Whether the user is writing, or has touched the screen within this time: nothing may get in their way now. */
export const isUserBusy = (milliseconds: number) => Keyboard.isVisible() || Date.now() - touchedAt < milliseconds
