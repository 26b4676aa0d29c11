const KEY = 'tavo.reload'

/** Keeps something for this very tab when its page is loaded again: what else is stored, all tabs write to. */
export const keepOverReload = (tell: () => string) =>
  // A page that the browser sets aside comes back as it was.
  window.addEventListener('pagehide', ({persisted}) => persisted || sessionStorage.setItem(KEY, tell()))

/** Gives back once what was kept. */
export function takeKept() {
  const kept = sessionStorage.getItem(KEY)
  sessionStorage.removeItem(KEY)
  return kept
}
