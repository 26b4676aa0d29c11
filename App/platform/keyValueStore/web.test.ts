/*
 * Runs the browser's store against a fake `localStorage` that either works or throws at each call,
 * expecting the same answers from both.
 */
import {openKeyValueStore} from './index.web'

const blocked = () => {
  throw new Error('The operation is insecure.')
}

test.each([
  ['allows storage', () => undefined],
  ['blocks it', blocked],
])('values are there at once in a browser that %s', (_, guard) => {
  const texts = new Map<string, string>()
  Object.assign(globalThis, {
    localStorage: {
      // A guard that returns undefined lets the call go on to the map; one that throws ends it
      // there.
      getItem: (key: string) => guard() ?? texts.get(key) ?? null,
      setItem: (key: string, value: string) => guard() ?? texts.set(key, value),
      removeItem: (key: string) => guard() ?? texts.delete(key),
    },
  })
  const store = openKeyValueStore('test')
  expect(store.getString('token')).toBeUndefined()
  // Empty text and false must come back as themselves, not as undefined.
  store.set('token', '')
  store.set('interested', false)
  expect([store.getString('token'), store.getBoolean('interested')]).toEqual(['', false])
  store.remove('token')
  expect(store.getString('token')).toBeUndefined()
})
