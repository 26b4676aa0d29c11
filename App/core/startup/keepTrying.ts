import {wait} from '../wait'
import {reportObstacle} from './obstacles'

const PAUSE = 3000

/** Loads a part of the app, for as long as it takes: a phone in a tunnel must not lose it for the whole run. */
export const keepTrying = <Part>(load: () => Promise<Part>): Promise<Part> =>
  load().catch(async () => {
    // The files of an old release never return.
    if ((await reportObstacle()) === 'outdated') return new Promise<never>(() => {})
    await wait(PAUSE)
    return keepTrying(load)
  })
