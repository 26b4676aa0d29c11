import type {ElementHandle, Page} from 'playwright-core'
import {type Frames, memory, watchFrames} from './frames.ts'

const ROWS = 2000
const PAGE = 25

interface Scrolling extends Frames {
  /** The most elements that the page held at once. */
  nodes: number
  /** The memory that the page held before and after, in megabytes. */
  before: number
  after: number
}

/** The app's list, once it holds more than the screen does. */
async function findList(page: Page) {
  const list = await page.waitForFunction(() => {
    const isLong = (element: HTMLElement) => element.scrollHeight > 2 * element.clientHeight
    return [...document.querySelectorAll('div')].find(
      (element) => isLong(element) && getComputedStyle(element).overflowY === 'auto',
    )
  })
  return list.asElement() as ElementHandle<HTMLElement>
}

/**
 * Lays a bare list over the app's: it holds copies of one of its cards, just enough to fill the screen, and moves
 * and fills them anew while it scrolls.
 */
const showBareList = (list: ElementHandle<HTMLElement>) =>
  list.evaluateHandle((list, count) => {
    const pictures = [...list.querySelectorAll<HTMLImageElement>('img[src*="/media/"]')]
    const [first, second] = list.querySelectorAll('[role=link]')
    if (!first || !second) throw new Error('There are no cards to copy')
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
      return {row, picture: row.querySelector('img'), title: row.querySelector('[dir=auto]'), shown: -1}
    })
    const draw = () => {
      const from = Math.floor(bare.scrollTop / height)
      for (let index = from; index < Math.min(from + copies.length, count); index += 1) {
        const copy = copies[index % copies.length]
        if (!copy || copy.shown === index) continue
        copy.shown = index
        copy.row.style.transform = `translateY(${index * height}px)`
        if (copy.title) copy.title.textContent = `Listing ${index}`
        if (copy.picture) copy.picture.src = pictures[index % pictures.length]?.src ?? ''
      }
    }
    bare.addEventListener('scroll', draw)
    draw()
    return bare
  }, ROWS)

/** Scrolls to the end, nearly a card with each frame, and waits where more is still loading. */
const scrollToEnd = (list: ElementHandle<HTMLElement>) =>
  list.evaluate(async (list) => {
    const speed = 100
    const patience = 120
    const elements = document.getElementsByTagName('*')
    const frame = () => new Promise<number>(requestAnimationFrame)
    const waits: number[] = []
    let nodes = 0
    let idle = 0
    let last = await frame()
    while (idle < patience) {
      const from = list.scrollTop
      list.scrollTop += speed
      const now = await frame()
      idle = list.scrollTop === from ? idle + 1 : 0
      if (idle === 0) waits.push(now - last)
      nodes = Math.max(nodes, elements.length)
      last = now
    }
    return {waits, nodes}
  })

async function measure(page: Page, list: ElementHandle<HTMLElement>): Promise<Scrolling> {
  const before = await memory(page)
  let nodes = 0
  const frames = await watchFrames(page, async () => {
    const seen = await scrollToEnd(list)
    nodes = seen.nodes
    return seen.waits
  })
  return {...frames, nodes, before, after: await memory(page)}
}

/** Scrolls through the browse list while its pages load, and through a bare list of the same cards. */
export async function measureScrolling(page: Page) {
  const list = await findList(page)
  const bareList = await showBareList(list)
  const bare = await measure(page, bareList)
  await bareList.evaluate((element) => element.remove())

  // Beyond the rows that count, the service has no more.
  await page.route(
    ({pathname, searchParams}) =>
      /\/articles\/search$/.test(pathname) && Number(searchParams.get('page')) > ROWS / PAGE,
    (route) => route.fulfill({json: []}),
  )
  return {app: await measure(page, list), bare}
}
