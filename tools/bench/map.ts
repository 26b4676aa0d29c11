import type {Page} from 'playwright-core'
import {type Frames, watchFrames} from './frames.ts'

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
  await page.mouse.move(330, 300)
  await page.mouse.down()
  for (const x of [40, 330, 40, 330]) await page.mouse.move(x, 250, {steps: 40})
  const waits = await frames
  await page.mouse.up()
  return waits
}

/** The second time, when the service has drawn the tiles. */
async function watchPan(page: Page) {
  await pan(page)
  return watchFrames(page, () => pan(page))
}

/** Puts the map library alone in the place of the app, on the same tiles. */
async function bareMap(page: Page, tiles: string) {
  await page.addScriptTag({path: 'node_modules/ol/dist/ol.js'})
  await page.evaluate((url) => {
    // biome-ignore lint/suspicious/noExplicitAny: the whole library in one script, which has no types.
    const {ol} = globalThis as unknown as {ol: any}
    document.body.innerHTML = '<div id="map" style="position: absolute; inset: 136px 0 0"></div>'
    new ol.Map({
      target: 'map',
      controls: [],
      layers: [new ol.layer.Tile({source: new ol.source.XYZ({url, tilePixelRatio: 2})})],
      view: new ol.View({center: ol.proj.fromLonLat([-0.123, 51.575]), zoom: 14}),
    })
  }, tiles)
  await page.waitForTimeout(3000)
}

/** Opens the map on as many listings as the app asks for, and moves it; then a map without any. */
export async function measureMap(page: Page): Promise<{app: number; pan: Frames; bare: Frames}> {
  const tile = page.waitForRequest(/\/tiles\//)
  await page.getByRole('button', {name: 'open map'}).click()
  const app = await drawn(page)
  const tiles = (await tile).url().replace(/\d+\/\d+\/\d+\.png/, '{z}/{x}/{y}.png')
  // Opening moves the map by itself.
  await page.waitForTimeout(3000)
  const moved = await watchPan(page)
  await bareMap(page, tiles)
  return {app, pan: moved, bare: await watchPan(page)}
}
