import {useRef, useState} from 'react'

/** For lists that are pulled down: loads once at a time, and says while it does. The load tells its failures itself. */
export function useRefresh(load: () => Promise<unknown>) {
  const [isRefreshing, setIsRefreshing] = useState(false)
  const isBusy = useRef(false)
  const refresh = async () => {
    if (isBusy.current) return
    isBusy.current = true
    setIsRefreshing(true)
    try {
      await load()
    } finally {
      isBusy.current = false
      setIsRefreshing(false)
    }
  }
  return {isRefreshing, refresh}
}
