import {getRandomBytes} from 'expo-crypto'
import {AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY, getItem, setItem} from 'expo-secure-store'

const NAME = 'tavo.storage.key'

// A push may start the app while the phone is locked; the key never leaves the device with a backup.
const options = {keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY}

function createKey() {
  const key = Array.from(getRandomBytes(16), (byte) => byte.toString(16).padStart(2, '0')).join('')
  setItem(NAME, key, options)
  return key
}

/** The key that encrypts what the app stores, made on first use; undefined while the system's key store is closed. */
export function storageKey(): string | undefined {
  try {
    return getItem(NAME, options) ?? createKey()
  } catch {
    return undefined
  }
}
