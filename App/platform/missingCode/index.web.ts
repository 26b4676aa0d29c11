import type {Obstacle} from './types'

const NOT_FOUND = 404
const LEFT = 'tavo.releasesLeft'

/** Each release names its files anew. */
const currentRelease = () => document.querySelector('script')?.src ?? ''

/** A browser does not say why a script has failed, so its host is asked for the file once more. */
export async function findObstacle(failure: unknown): Promise<Obstacle | undefined> {
  const {request: file} = failure as {request?: string}
  if (!file) return navigator.onLine ? undefined : 'offline'
  try {
    const {status} = await fetch(file, {method: 'HEAD', cache: 'no-store'})
    return status === NOT_FOUND ? 'outdated' : undefined
  } catch {
    return 'offline'
  }
}

const wouldLoseSomething = () => !window.dispatchEvent(new Event('beforeunload', {cancelable: true}))

/**
 * Loads the page anew, with the code of the newest release. Tells whether it does: without the user's agreement only
 * where nothing is lost, and once from each release: where that is still the newest, it would go on for ever.
 */
export function loadNewRelease(isAgreed = false) {
  const left: string[] = JSON.parse(sessionStorage.getItem(LEFT) ?? '[]')
  if (!isAgreed && (left.includes(currentRelease()) || wouldLoseSomething())) return false
  sessionStorage.setItem(LEFT, JSON.stringify([...left, currentRelease()]))
  // Nothing is left for the browser to ask about.
  window.addEventListener('beforeunload', (event) => event.stopImmediatePropagation(), {capture: true})
  location.reload()
  return true
}
