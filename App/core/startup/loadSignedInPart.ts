import {keepTrying} from './keepTrying'

/** Brings the features' slices, and what fills them. Whoever starts a session waits for it first. */
export const loadSignedInPart = () => keepTrying(() => import('./signedInPart'))
