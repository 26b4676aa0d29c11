/*
 * Reports the browser's online state at once and after each online or offline event, until the
 * returned function removes both listeners.
 */
import type {WatchConnectivity} from './types'

export const watchConnectivity: WatchConnectivity = (listener) => {
  const report = () => listener({type: navigator.onLine ? 'unknown' : 'none', isConnected: navigator.onLine})
  window.addEventListener('online', report)
  window.addEventListener('offline', report)
  report()
  return () => {
    window.removeEventListener('online', report)
    window.removeEventListener('offline', report)
  }
}
