import type {ElementHandle, Page} from 'playwright-core'
import {type Frames, memory, watchFrames} from './frames.ts'
import {slowDown} from './phone.ts'

/** One of the app's long lists. */
export interface List {
  name: string
  /** The address of its screen. */
  path: string
  /** Selects its rows. */
  row: string
  /** The path of the request that brings a page of it. */
  request: RegExp
  /** How many rows a request brings. */
  page: number
  /** Sees to it that the local service has plenty of them. */
  fill?: (page: Page) => Promise<unknown>
}

export const ROWS = 2000

/** The lists that are measured. */
export const LISTS: List[] = [
  {name: 'listings', path: '/browse', row: '[role=link]', request: /\/articles\/search$/, page: 25},
  {
    name: 'stories',
    path: '/forum',
    row: 'li [role=link]',
    request: /\/feed\/community$/,
    page: 15,
    fill: (page) => page.request.post(new URL('/xhr/test/stories', page.url()).href, {data: {stories: ROWS}}),
  },
  {
    name: 'events',
    path: '/browse-events',
    row: 'li [role=link]',
    request: /\/articles\/search$/,
    page: 25,
    fill: (page) => page.request.post(new URL('/xhr/test/events', page.url()).href, {data: {events: ROWS}}),
  },
]

/** How far a list moves with each frame: nearly a whole card, and as people do who look at what comes. */
const SPEEDS = {fast: 100, everyday: 20}
const EVERYDAY_FRAMES = 600

interface Scrolling extends Frames {
  /** The most elements that the page held at once. */
  nodes: number
  /** The memory that the page held before and after, in megabytes. */
  before: number
  after: number
}

/** The app's list, once its rows are there and more than the screen holds. */
async function findList(page: Page, row: string) {
  const list = await page.waitForFunction((row) => {
    const isLong = (element: HTMLElement) => element.scrollHeight > 2 * element.clientHeight
    return [...document.querySelectorAll('div')].find(
      (element) =>
        isLong(element) && getComputedStyle(element).overflowY === 'auto' && element.querySelectorAll(row).length > 1,
    )
  }, row)
  return list.asElement() as ElementHandle<HTMLElement>
}

/**
 * Lays a bare list over the app's: it holds copies of one of its rows, just enough to fill the screen, and moves
 * and fills them anew while it scrolls. Like the app it loads a photo for each row that comes into sight.
 */
const showBareList = (list: ElementHandle<HTMLElement>, row: string) =>
  list.evaluateHandle(
    (list, {row, count}) => {
      const photo = 'img[src*="/media/"]'
      const address = list.querySelector<HTMLImageElement>(photo)?.src
      const [first, second] = list.querySelectorAll(row)
      if (!first || !second) throw new Error('There are no rows to copy')
      const height = second.getBoundingClientRect().top - first.getBoundingClientRect().top

      const {top, left, width, height: visible} = list.getBoundingClientRect()
      const bare = document.createElement('div')
      bare.style.cssText = `position: fixed; z-index: 9; background: #fff; overflow-y: auto;
      top: ${top}px; left: ${left}px; width: ${width}px; height: ${visible}px`
      const content = document.createElement('div')
      content.style.height = `${count * height}px`
      bare.append(content)
      document.body.append(bare)

      const copies = Array.from({length: Math.ceil(visible / height) + 2}, () => {
        const row = first.cloneNode(true) as HTMLElement
        row.style.cssText = 'position: absolute; top: 0; left: 0; width: 100%'
        content.append(row)
        return {
          row,
          picture: row.querySelector<HTMLImageElement>(photo),
          title: row.querySelector('[dir=auto]'),
          shown: -1,
        }
      })
      const draw = () => {
        const from = Math.floor(bare.scrollTop / height)
        for (let index = from; index < Math.min(from + copies.length, count); index += 1) {
          const copy = copies[index % copies.length]
          if (!copy || copy.shown === index) continue
          copy.shown = index
          copy.row.style.transform = `translateY(${index * height}px)`
          if (copy.title) copy.title.textContent = `Listing ${index}`
          if (copy.picture) copy.picture.src = `${address}?row=${index}`
        }
      }
      bare.addEventListener('scroll', draw)
      draw()
      return bare
    },
    {row, count: ROWS},
  )

/** Scrolls so many frames or to the end, and waits where more is still loading. */
const scroll = (list: ElementHandle<HTMLElement>, speed: number, frames = Number.POSITIVE_INFINITY) =>
  list.evaluate(
    async (list, {speed, frames}) => {
      const patience = 120
      const elements = document.getElementsByTagName('*')
      const frame = () => new Promise<number>(requestAnimationFrame)
      const waits: number[] = []
      let nodes = 0
      let idle = 0
      let last = await frame()
      while (idle < patience && waits.length < frames) {
        const from = list.scrollTop
        list.scrollTop += speed
        const now = await frame()
        idle = list.scrollTop === from ? idle + 1 : 0
        if (idle === 0) waits.push(now - last)
        nodes = Math.max(nodes, elements.length)
        last = now
      }
      return {waits, nodes}
    },
    {speed, frames},
  )

async function scrollFast(page: Page, list: ElementHandle<HTMLElement>): Promise<Scrolling> {
  const before = await memory(page)
  let nodes = 0
  const frames = await watchFrames(page, async () => {
    const seen = await scroll(list, SPEEDS.fast)
    nodes = seen.nodes
    return seen.waits
  })
  return {...frames, nodes, before, after: await memory(page)}
}

const scrollEveryday = (page: Page, list: ElementHandle<HTMLElement>) =>
  watchFrames(page, async () => (await scroll(list, SPEEDS.everyday, EVERYDAY_FRAMES)).waits)

/** Does the same with a bare list of the same rows first, and then with the app's, whose pages load meanwhile. */
const compareLists =
  <Result>(
    {row, request, page: size, fill}: List,
    run: (page: Page, list: ElementHandle<HTMLElement>) => Promise<Result>,
  ) =>
  async (page: Page) => {
    await fill?.(page)
    const list = await findList(page, row)
    const bareList = await showBareList(list, row)
    const bare = await run(page, bareList)
    await bareList.evaluate((element) => element.remove())

    // Beyond the rows that count, the service has no more.
    await page.route(
      ({pathname, searchParams}) => request.test(pathname) && Number(searchParams.get('page')) > ROWS / size,
      (route) => route.fulfill({json: []}),
    )
    return {app: await run(page, list), bare}
  }

/** Through the whole list, as fast as a flick goes. */
export const measureScrolling = (list: List) => compareLists(list, scrollFast)

/** On the processor of a phone, as fast as people look. */
export const measureEverydayScrolling = (list: List) => async (page: Page) => {
  await slowDown(page)
  return compareLists(list, scrollEveryday)(page)
}
