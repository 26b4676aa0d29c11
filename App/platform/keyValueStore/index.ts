import {createMMKV} from 'react-native-mmkv'
import {storageKey} from '../secureKey'
import {textStore} from './textStore'
import type {KeyValueStore} from './types'

/** Opens the store of that name, encrypted with a key that only the system's key store knows. */
export function openKeyValueStore(id: string): KeyValueStore {
  const opened = storageKey()
  // Without its key the store must stay closed, or everything in it would be lost: this run keeps its values in memory.
  if (!opened) return textStore(new Map<string, string>())
  const store = createMMKV({id, encryptionKey: opened.key, encryptionType: 'AES-256'})
  // Backups of an iPhone bring back the store, but not the key that it was written with.
  if (opened.isNew) store.clearAll()
  return {
    getString: (key) => store.getString(key),
    getBoolean: (key) => store.getBoolean(key),
    set: (key, value) => store.set(key, value),
    remove: (key) => void store.remove(key),
    clear: () => store.clearAll(),
  }
}
