import type {Page} from 'playwright-core'
import {type Frames, watchFrames} from './frames.ts'

const MARKERS = 5000

/** Listings all over a town and the country around it. */
const listings = ({latitude, longitude}: Record<'latitude' | 'longitude', number>) =>
  Array.from({length: MARKERS}, (_, index) => {
    // Steps of the golden angle, which lie evenly without being a grid.
    const angle = 2.4 * index
    const distance = 0.3 * Math.sqrt(index / MARKERS)
    return {
      id: 1_000_000 + index,
      title: `Listing ${index}`,
      section: 'product',
      status: 'active',
      value: {payment_type: 'no_payment_type'},
      location: {latitude: latitude + distance * Math.sin(angle), longitude: longitude + distance * Math.cos(angle)},
    }
  })

/** From the service's reply to the first frame with markers, in milliseconds. */
const drawn = (page: Page) =>
  page.evaluate(async () => {
    const frame = () => new Promise<number>(requestAnimationFrame)
    while (!document.querySelector('[role=application] [role=button]')) await frame()
    const end = await frame()
    const replies = performance.getEntriesByType('resource') as PerformanceResourceTiming[]
    const reply = replies.findLast(({name}) => name.includes('/articles/search'))
    return end - (reply?.responseEnd ?? 0)
  })

/** Drags the map across the screen and back. */
async function pan(page: Page) {
  const frames = page.evaluate(async () => {
    const waits: number[] = []
    let last = await new Promise<number>(requestAnimationFrame)
    const end = last + 2000
    while (last < end) {
      const now = await new Promise<number>(requestAnimationFrame)
      waits.push(now - last)
      last = now
    }
    return waits
  })
  await page.mouse.move(330, 500)
  await page.mouse.down()
  for (const x of [40, 330, 40, 330]) await page.mouse.move(x, 400, {steps: 40})
  const waits = await frames
  await page.mouse.up()
  return waits
}

/** Groups the same places with the library alone. */
async function group(page: Page, places: ReturnType<typeof listings>) {
  await page.addScriptTag({path: 'node_modules/supercluster/dist/supercluster.min.js'})
  return page.evaluate(
    (points) => {
      const {Supercluster} = globalThis as unknown as {Supercluster: typeof import('supercluster').default}
      const start = performance.now()
      const index = new Supercluster({radius: 56, extent: 256, maxZoom: 16})
      index.load(
        points.map((coordinates) => ({type: 'Feature', geometry: {type: 'Point', coordinates}, properties: {}})),
      )
      index.getClusters([-180, -85, 180, 85], 12)
      return performance.now() - start
    },
    places.map(({location}) => [location.longitude, location.latitude]),
  )
}

/** Opens the map on thousands of listings and moves it. */
export async function measureMap(page: Page): Promise<{app: number; index: number; pan: Frames}> {
  let places: ReturnType<typeof listings> = []
  await page.route(/\/articles\/search/, (route) => {
    const query = new URL(route.request().url()).searchParams
    places = listings({latitude: Number(query.get('latitude')), longitude: Number(query.get('longitude'))})
    return route.fulfill({json: places})
  })
  await page.getByRole('button', {name: 'open map'}).click()
  const app = await drawn(page)
  // Opening moves the map by itself.
  await page.waitForTimeout(3000)
  return {app, pan: await watchFrames(page, () => pan(page)), index: await group(page, places)}
}
