import type {Page} from 'playwright-core'

export interface Frames {
  /** How many frames came late because the page was busy for more than 16 ms, in per cent. */
  late: number
  /** How long the page worked for a frame on average, in milliseconds. Other programs do not count. */
  work: number
}

/** Frames follow each other in 16.7 ms. Work that takes longer makes the next one wait for its turn. */
const ON_TIME = 25

/** Watches the page while it is moved. `move` gives the time between its frames. */
export async function watchFrames(page: Page, move: () => Promise<number[]>): Promise<Frames> {
  const session = await page.context().newCDPSession(page)
  await session.send('Performance.enable', {timeDomain: 'threadTicks'})
  const worked = async () => {
    const {metrics} = await session.send('Performance.getMetrics')
    return 1000 * (metrics.find(({name}) => name === 'TaskDuration')?.value ?? 0)
  }
  const before = await worked()
  const waits = await move()
  const work = (await worked()) - before
  await session.detach()
  return {late: (100 * waits.filter((wait) => wait > ON_TIME).length) / waits.length, work: work / waits.length}
}

/** The memory that the page's scripts hold, in megabytes. */
export async function memory(page: Page) {
  const session = await page.context().newCDPSession(page)
  await session.send('HeapProfiler.collectGarbage')
  const {usedSize} = await session.send('Runtime.getHeapUsage')
  await session.detach()
  return usedSize / 1e6
}
