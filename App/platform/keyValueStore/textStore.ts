import type {KeyValueStore} from './types'

/** What a `Map` and a browser's storage have in common. */
interface Texts {
  get: (key: string) => string | undefined
  set: (key: string, value: string) => void
  delete: (key: string) => void
  clear: () => void
}

/** A key-value store over one that only knows texts. */
export function textStore(texts: Texts): KeyValueStore {
  return {
    getString: (key) => texts.get(key),
    getBoolean: (key) => {
      const value = texts.get(key)
      return value === undefined ? undefined : value === 'true'
    },
    set: (key, value) => texts.set(key, String(value)),
    remove: (key) => texts.delete(key),
    clear: () => texts.clear(),
  }
}
