import {useRef} from 'react'

/** Ignores a press while the work of the one before still runs. */
export function useOneAtATime(work: () => Promise<unknown>) {
  const isBusy = useRef(false)
  return async () => {
    if (isBusy.current) return
    isBusy.current = true
    try {
      await work()
    } finally {
      isBusy.current = false
    }
  }
}
