import {useSyncExternalStore} from 'react'
import {KeyboardProvider, KeyboardToolbar} from 'react-native-keyboard-controller'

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

/** Mounted once, above every screen. */
export function KeyboardToolbarHost() {
  if (!useSyncExternalStore(subscribe, () => enabled)) return null
  return (
    <KeyboardProvider>
      <KeyboardToolbar />
    </KeyboardProvider>
  )
}
