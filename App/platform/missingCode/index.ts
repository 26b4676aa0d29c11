import type {Obstacle} from './types'

/** Phones have all of the app's code. */
export const findObstacle = async (): Promise<Obstacle | undefined> => undefined

export const loadNewRelease = (_isAgreed = false) => false
