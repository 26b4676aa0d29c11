/** Has the browser ask before it reloads or closes the page. Gives back what ends that. */
export function warnBeforeUnload() {
  // One for each: what ends first must not end the others' warning.
  const ask = (event: Event) => event.preventDefault()
  window.addEventListener('beforeunload', ask)
  return () => window.removeEventListener('beforeunload', ask)
}
