const KEY = 'tavo.reload'

/**
 * Keeps something for this very tab when its page is loaded again: what else is stored, all tabs write to. Gives back
 * what ends that.
 */
export function keepOverReload(tell: () => string) {
  // A page that the browser sets aside comes back as it was.
  const keep = ({persisted}: PageTransitionEvent) => persisted || sessionStorage.setItem(KEY, tell())
  window.addEventListener('pagehide', keep)
  return () => window.removeEventListener('pagehide', keep)
}

/** Gives back once what was kept, on the page with which the browser has loaded the app. */
export function takeKept() {
  const kept = sessionStorage.getItem(KEY)
  sessionStorage.removeItem(KEY)
  return performance.getEntriesByType('navigation')[0]?.name === window.location.href ? kept : null
}
