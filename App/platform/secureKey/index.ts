import {getRandomBytes} from 'expo-crypto'
import {AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem} from 'expo-secure-store'

const NAME = 'tavo.storage.key'

// A push may start the app while the phone is locked; the key never leaves the device with a backup.
const options = {keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY}

let isNew = false

function createKey() {
  const key = Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('')
  setItem(NAME, key, options)
  isNew = true
  return key
}

/**
 * The key that encrypts what the app stores, and whether it was first made in this run; undefined while the system's key
 * store is closed.
 */
export function storageKey(): {key: string; isNew: boolean} | undefined {
  try {
    const key = getItem(NAME, options) ?? createKey()
    return {key, isNew}
  } catch {
    return undefined
  }
}
