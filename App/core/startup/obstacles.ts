import {findObstacle} from '@/platform/missingCode'
import type {Obstacle} from '@/platform/missingCode/types'

type Listener = (obstacle: Obstacle) => void

const listeners = new Set<Listener>()
let isOutdated = false

/** Tells whoever waits for a part of the app why it does not come. Gives back what ends that. */
export function onObstacle(listener: Listener) {
  listeners.add(listener)
  if (isOutdated) listener('outdated')
  return () => void listeners.delete(listener)
}

/** Comes once a newer release has taken the place of this one. */
export const newRelease = new Promise<void>((resolve) => {
  onObstacle((obstacle) => obstacle === 'outdated' && resolve())
})

/** Finds out why a part could not be loaded, and tells those who wait. */
export async function reportObstacle() {
  const obstacle = await findObstacle()
  if (obstacle === 'outdated') isOutdated = true
  if (obstacle) for (const listener of [...listeners]) listener(obstacle)
  return obstacle
}
