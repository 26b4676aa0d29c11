import {useSyncExternalStore} from 'react'
import {KEYBOARD_HAS_ROUNDED_CORNERS, KeyboardToolbar} from 'react-native-keyboard-controller'
import {useWindowInsets} from '@/ui/SafeArea'

let enabled = false
/** Screens that pause the buttons lie above one another, and may close in any order. */
let pauses = 0
const listeners = new Set<() => void>()

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

function tellAll() {
  for (const listener of listeners) listener()
}

/** Shows "previous" and "next" above the keyboard, which step through the fields of a form. */
export function enablePreviousNextButtons() {
  enabled = true
  tellAll()
}

/** For a screen whose one field needs no such buttons. Gives back what ends the pause. */
export function pausePreviousNextButtons() {
  pauses += 1
  tellAll()
  return () => {
    pauses -= 1
    tellAll()
  }
}

const useEnabled = () => useSyncExternalStore(subscribe, () => enabled && pauses === 0)

/** Above a keyboard with round corners the buttons float. */
const HEIGHT = KEYBOARD_HAS_ROUNDED_CORNERS ? 53 : 42

/** How much the buttons cover above the keyboard. */
export const useToolbarHeight = () => (useEnabled() ? HEIGHT : 0)

/** Mounted once, above every screen. */
export function KeyboardToolbarHost() {
  const insets = useWindowInsets()
  return useEnabled() ? <KeyboardToolbar insets={insets} /> : null
}
