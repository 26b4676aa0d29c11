/** Reports that the user has come to this window from another one, which may have been visible beside it. */
export function watchWindowFocus(listener: () => void) {
  window.addEventListener('focus', listener)
  return () => window.removeEventListener('focus', listener)
}

const NEWS_INTERVAL = 5000

/** Nothing is pushed to browsers: what is on screen looks for news itself, as long as its window shows. */
export function watchForNews(look: () => void) {
  const timer = setInterval(() => {
    // Without a connection each look would bring up the banner that says so.
    if (!document.hidden && navigator.onLine) look()
  }, NEWS_INTERVAL)
  return () => clearInterval(timer)
}
