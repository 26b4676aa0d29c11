import {useRef} from 'react'

/** Ignores a press while the work of the one before still runs. */
export function useOneAtATime<Args extends unknown[]>(work: (...args: Args) => Promise<unknown>) {
  const isBusy = useRef(false)
  return async (...args: Args) => {
    if (isBusy.current) return
    isBusy.current = true
    try {
      await work(...args)
    } finally {
      isBusy.current = false
    }
  }
}
