import {useSyncExternalStore} from 'react'
import {KeyboardProvider, KeyboardToolbar} from 'react-native-keyboard-controller'

let enabled = false
const listeners = new Set<() => void>()

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

/** Shows "previous" and "next" above the keyboard, which step through the fields of a form. */
export function enablePreviousNextButtons() {
  enabled = true
  for (const listener of listeners) listener()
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
