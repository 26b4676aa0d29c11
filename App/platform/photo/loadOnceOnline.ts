/** A failure of the time without a connection may only be told when that is over. */
const LATE_MILLISECONDS = 5000
const PAUSE_MILLISECONDS = 500

let backOnlineAt = Number.NEGATIVE_INFINITY
window.addEventListener('online', () => {
  backOnlineAt = performance.now()
})

/** Browsers give up on a picture that they could not load, also once they are connected again. */
export function loadOnceOnline(picture: HTMLImageElement) {
  const load = () => picture.isConnected && picture.setAttribute('src', picture.src)
  if (!navigator.onLine) window.addEventListener('online', load, {once: true})
  else if (performance.now() - backOnlineAt < LATE_MILLISECONDS) setTimeout(load, PAUSE_MILLISECONDS)
}
