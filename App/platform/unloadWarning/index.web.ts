const ask = (event: Event) => event.preventDefault()

/** Has the browser ask before it reloads or closes the page. Gives back what ends that. */
export function warnBeforeUnload() {
  window.addEventListener('beforeunload', ask)
  return () => window.removeEventListener('beforeunload', ask)
}
