export interface Queued<Value> {
  id: number
  value: Value
}

/** What a host has to show one after another, the one on screen first. */
export function createQueue<Value>() {
  let lastId = 0
  let waiting: readonly Queued<Value>[] = []
  const listeners = new Set<() => void>()

  const set = (next: readonly Queued<Value>[]) => {
    waiting = next
    for (const listener of listeners) listener()
  }
  return {
    add: (value: Value) => {
      lastId += 1
      set([...waiting, {id: lastId, value}])
    },
    next: () => set(waiting.slice(1)),
    current: () => waiting[0],
    subscribe: (listener: () => void) => {
      listeners.add(listener)
      return () => {
        listeners.delete(listener)
      }
    },
  }
}
