import {endUnloadWarnings, warnsBeforeUnload} from '../unloadWarning/index.web'
import type {Obstacle} from './types'

/** The page names the first file of its release, and each release gives its files new names. */
const releaseOf = (page: Document) => page.querySelector('body script')?.getAttribute('src')

/**
 * A browser does not say why a script has failed, and some hosts answer for a missing one with a page. So the app's own
 * page is asked for, as loading it anew would do: that helps only where it brings another release.
 */
export async function findObstacle(): Promise<Obstacle | undefined> {
  try {
    const reply = await fetch(location.href, {cache: 'no-cache'})
    if (!reply.ok) return undefined
    const newest = releaseOf(new DOMParser().parseFromString(await reply.text(), 'text/html'))
    return newest && newest !== releaseOf(document) ? 'outdated' : undefined
  } catch {
    return 'offline'
  }
}

/** Loads the page anew, with the code of the newest release. Tells whether it does: unasked only where nothing is lost. */
export function loadNewRelease(isAgreed = false) {
  if (!isAgreed && warnsBeforeUnload()) return false
  endUnloadWarnings()
  location.reload()
  return true
}
