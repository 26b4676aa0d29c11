/** Each ends one warning. */
const warnings = new Set<() => void>()

/** Has the browser ask before it reloads or closes the page. Gives back what ends that. */
export function warnBeforeUnload() {
  // One for each: what ends first must not end the others' warning.
  const ask = (event: Event) => event.preventDefault()
  const stop = () => {
    window.removeEventListener('beforeunload', ask)
    warnings.delete(stop)
  }
  window.addEventListener('beforeunload', ask)
  warnings.add(stop)
  return stop
}

export const warnsBeforeUnload = () => warnings.size > 0

/** For who has been asked already. */
export const endUnloadWarnings = () => {
  for (const stop of warnings) stop()
}
