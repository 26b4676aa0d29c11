/** Reports that the user has come to this window from another one, which may have been visible beside it. */
export function watchWindowFocus(listener: () => void) {
  window.addEventListener('focus', listener)
  return () => window.removeEventListener('focus', listener)
}
