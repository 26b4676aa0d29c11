/** A store on the device that answers at once. A key that was never set reads as undefined, unlike the empty text. */
export interface KeyValueStore {
  getString: (key: string) => string | undefined
  getBoolean: (key: string) => boolean | undefined
  set: (key: string, value: string | boolean) => void
  remove: (key: string) => void
  clear: () => void
}
