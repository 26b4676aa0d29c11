import {useEffect, useRef} from 'react'
import {AUTHENTICATION_REQUIRED, errorType} from './errors'

type Listener = () => void

const listeners = new Set<Listener>()

/** Calls the listener whenever requests get through again: the connection is back, or the session has been renewed. */
export function onRecovery(listener: Listener) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

export function announceRecovery() {
  for (const listener of [...listeners]) listener()
}

/** Loads again what has failed on a screen, as soon as it has better prospects. */
export function useRecovery(hasFailed: boolean, load: () => void) {
  const latest = useRef({hasFailed, load})
  useEffect(() => {
    latest.current = {hasFailed, load}
  })
  useEffect(() => onRecovery(() => latest.current.hasFailed && latest.current.load()), [])
}

/** Loads what no screen asks for, such as the number of unread messages, and once more after a recovery if it failed. */
export async function loadPatiently(load: () => Promise<unknown>) {
  try {
    await load()
  } catch (failure) {
    // Nobody is signed in any more.
    if (errorType(failure) === AUTHENTICATION_REQUIRED) return
    const stop = onRecovery(() => {
      stop()
      loadPatiently(load)
    })
  }
}
