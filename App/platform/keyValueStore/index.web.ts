import {textStore} from './textStore'
import type {KeyValueStore} from './types'

export function openKeyValueStore(id: string): KeyValueStore {
  const stored = (key: string) => `${id}/${key}`
  /** Browsers may refuse storage (blocked, or full): those values last as long as the page. */
  const refused = new Map<string, string>()

  return textStore({
    get: (key) => {
      if (refused.has(key)) return refused.get(key)
      try {
        return localStorage.getItem(stored(key)) ?? undefined
      } catch {
        return undefined
      }
    },
    set: (key, value) => {
      try {
        localStorage.setItem(stored(key), value)
        refused.delete(key)
      } catch {
        refused.set(key, value)
      }
    },
    delete: (key) => {
      refused.delete(key)
      try {
        localStorage.removeItem(stored(key))
      } catch {
        // Nothing was stored.
      }
    },
    clear: () => {
      refused.clear()
      try {
        for (const key of Object.keys(localStorage)) if (key.startsWith(stored(''))) localStorage.removeItem(key)
      } catch {
        // Nothing was stored.
      }
    },
  })
}
