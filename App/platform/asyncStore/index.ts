import {openKeyValueStore} from '../keyValueStore'

const store = openKeyValueStore('tavo.state')

/** The persistent store for large values, such as the state kept between runs. */
export const asyncStore = {
  getItem: async (key: string) => store.getString(key) ?? null,
  setItem: async (key: string, value: string) => store.set(key, value),
  removeItem: async (key: string) => store.remove(key),
  clear: async () => store.clear(),
}
