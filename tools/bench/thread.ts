import type {ElementHandle, Page} from 'playwright-core'
import {type Frames, watchFrames} from './frames.ts'

export const MESSAGES = 2000
/** How far the thread moves with each frame. */
const SPEED = 100

interface Thread extends Frames {
  /** From the press in the inbox to the newest messages, in milliseconds. */
  opening: number
  /** What one more message costs: the page's work in milliseconds, and the rows that changed for it. */
  writing: number
  redrawn: number
}

type List = ElementHandle<HTMLElement>

/** Scrolls from the newest message to the oldest, and waits where older ones are still loading. */
const scrollUp = (list: List) =>
  list.evaluate(async (list, speed) => {
    const patience = 120
    const frame = () => new Promise<number>(requestAnimationFrame)
    const waits: number[] = []
    let idle = 0
    let last = await frame()
    while (idle < patience) {
      const from = list.scrollTop
      list.scrollTop -= speed
      const now = await frame()
      idle = from === 0 && list.scrollTop === 0 ? idle + 1 : 0
      if (idle === 0) waits.push(now - last)
      last = now
    }
    return waits
  }, SPEED)

/** Lays a plain list over the thread that simply holds all the messages. */
const showPlainList = (list: List) =>
  list.evaluateHandle((list, count) => {
    const {top, left, width, height} = list.getBoundingClientRect()
    const plain = document.createElement('div')
    plain.style.cssText = `position: fixed; z-index: 9; background: #fff; overflow-y: auto;
      top: ${top}px; left: ${left}px; width: ${width}px; height: ${height}px`
    const rows = [...list.querySelectorAll('li > *')]
    for (let index = 0; index < count; index += 1) {
      const row = document.createElement('li')
      row.append(rows[index % rows.length]?.cloneNode(true) ?? '')
      plain.append(row)
    }
    document.body.append(plain)
    plain.scrollTop = plain.scrollHeight
    return plain as HTMLElement
  }, MESSAGES)

/** How many of the rows that are there change while something is done. */
async function watchRows(list: List, work: () => Promise<void>) {
  await list.evaluate((list) => {
    const rows = new Set<Element>()
    const observer = new MutationObserver((changes) => {
      for (const {target, addedNodes} of changes) {
        const element = target instanceof Element ? target : target.parentElement
        const row = element?.closest('li')
        if (row) rows.add(row)
        for (const node of addedNodes) if (node instanceof Element && node.matches('li')) rows.add(node)
      }
    })
    observer.observe(list, {childList: true, subtree: true, characterData: true})
    Reflect.set(window, 'changedRows', rows)
  })
  await work()
  return list.evaluate(() => (Reflect.get(window, 'changedRows') as Set<Element>).size)
}

/** The page's work while it waits for something, in milliseconds. */
async function workOf(page: Page, work: () => Promise<void>) {
  const frames = await watchFrames(page, async () => {
    await work()
    return [1]
  })
  return frames.work
}

const threadOf = async (page: Page) => (await page.getByTestId('thread').elementHandle()) as List

/** Opens a conversation of 2,000 messages, writes into it and looks through all of it. */
export async function measureThread(page: Page): Promise<{app: Thread; plain: Omit<Thread, 'opening'>}> {
  const {origin} = new URL(page.url())
  const inbox = page.waitForResponse(/\/conversations\?/)
  await page.getByRole('tab', {name: 'Messages'}).click()
  const [{id}] = await (await inbox).json()
  await page.request.post(`${origin}/xhr/test/chat`, {data: {conversation: id, messages: MESSAGES}})

  await page.reload()
  const card = page.getByText(`No. ${MESSAGES}`)
  await card.waitFor()
  await page.waitForTimeout(2000)
  const start = performance.now()
  await card.click()
  await page
    .getByTestId('thread')
    .getByText(`No. ${MESSAGES - 5}`)
    .waitFor()
  const opening = performance.now() - start
  await page.waitForTimeout(2000)

  const list = await threadOf(page)
  const plainList = await showPlainList(list)
  const addPlain = () =>
    plainList.evaluate((plain) => {
      plain.append(plain.lastElementChild?.cloneNode(true) ?? '')
      plain.scrollTop = plain.scrollHeight
    })
  const plain = {
    redrawn: 1,
    writing: await workOf(page, addPlain),
    ...(await watchFrames(page, () => scrollUp(plainList))),
  }
  await plainList.evaluate((element) => element.remove())

  const frames = await watchFrames(page, () => scrollUp(list))
  // All 2,000 are there now.
  await list.evaluate((element) => {
    element.scrollTop = element.scrollHeight
  })
  await page.waitForTimeout(1000)
  await page.getByRole('textbox').fill('One more')
  await page.waitForTimeout(1000)
  let writing = 0
  const redrawn = await watchRows(list, async () => {
    writing = await workOf(page, async () => {
      await page.getByRole('textbox').press('Enter')
      await page.getByTestId('thread').getByText('just now').waitFor()
    })
  })
  return {app: {...frames, opening, writing, redrawn}, plain}
}
