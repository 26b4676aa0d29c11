import {useSyncExternalStore} from 'react'
import type {Coordinate} from './types'

let known: Coordinate | undefined
const listeners = new Set<() => void>()

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** Tells maps in browsers where the device was last found. Phones' maps know by themselves. */
export function noteDevicePosition(position: Coordinate) {
  known = position
  for (const listener of listeners) listener()
}

export const useDevicePosition = () => useSyncExternalStore(subscribe, () => known)
