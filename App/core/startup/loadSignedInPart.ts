import {keepTrying} from './keepTrying'
import {newRelease} from './obstacles'

/** Brings the features' slices, and what fills them. */
export const loadSignedInPart = () => keepTrying(() => import('./signedInPart'))

/**
 * Whoever starts a session waits for this first. Where a newer release has taken the part away, the session starts
 * without it: the screens' gate then loads that release, which finds the person signed in.
 */
export const readyForSession = () => Promise.race([loadSignedInPart(), newRelease])
