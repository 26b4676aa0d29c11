import {useSyncExternalStore} from 'react'
import {KEYBOARD_HAS_ROUNDED_CORNERS, KeyboardToolbar} from 'react-native-keyboard-controller'
import {useWindowInsets} from '@/ui/SafeArea'

let enabled = false
const listeners = new Set<() => void>()

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

function setEnabled(isEnabled: boolean) {
  enabled = isEnabled
  for (const listener of listeners) listener()
}

/** Shows "previous" and "next" above the keyboard, which step through the fields of a form. */
export const enablePreviousNextButtons = () => setEnabled(true)

/** For a screen whose one field needs no such buttons. Gives back what ends the pause. */
export function pausePreviousNextButtons() {
  const before = enabled
  setEnabled(false)
  return () => setEnabled(before)
}

const useEnabled = () => useSyncExternalStore(subscribe, () => enabled)

/** Above a keyboard with round corners the buttons float. */
const HEIGHT = KEYBOARD_HAS_ROUNDED_CORNERS ? 53 : 42

/** How much the buttons cover above the keyboard. */
export const useToolbarHeight = () => (useEnabled() ? HEIGHT : 0)

/** Mounted once, above every screen. */
export function KeyboardToolbarHost() {
  const insets = useWindowInsets()
  return useEnabled() ? <KeyboardToolbar insets={insets} /> : null
}
