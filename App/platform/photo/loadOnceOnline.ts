/** Browsers give up on a picture that they could not load, also once they are connected again. */
export function loadOnceOnline(picture: HTMLImageElement) {
  if (navigator.onLine) return
  const load = () => picture.isConnected && picture.setAttribute('src', picture.src)
  window.addEventListener('online', load, {once: true})
}
