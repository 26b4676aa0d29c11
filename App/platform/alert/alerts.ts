import type {AlertButton} from './types'

export interface OpenAlert {
  id: number
  title: string
  message?: string
  buttons: readonly AlertButton[]
}

let lastId = 0
let waiting: readonly OpenAlert[] = []
const listeners = new Set<() => void>()

function set(alerts: readonly OpenAlert[]) {
  waiting = alerts
  for (const listener of listeners) listener()
}

/** The alerts that the page still has to show, the one on screen first. */
export const alerts = {
  add: (alert: Omit<OpenAlert, 'id'>) => {
    lastId += 1
    set([...waiting, {...alert, id: lastId}])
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
