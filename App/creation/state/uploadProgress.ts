import {useSyncExternalStore} from 'react'

// Outside the store, which would write every step to the device.
const shares = new Map<string, number>()
const listeners = new Set<() => void>()

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

/** `share`: from 0 to 1; nothing once the upload has ended. */
export function setUploadProgress(localImage: string, share?: number) {
  if (share === undefined) shares.delete(localImage)
  else shares.set(localImage, share)
  for (const listener of listeners) listener()
}

/** How much of a picked picture has been sent, from 0 to 1. */
export const useUploadProgress = (localImage = '') => useSyncExternalStore(subscribe, () => shares.get(localImage) ?? 0)
