/*
 * Takes a goal from the to-do list through confirmation to the claimed points, once by mouse with
 * a refusal at two steps and once by keyboard, which then goes on to a full list. The tab counts
 * are the proof: an account with 2 goals to do and 4 done changes by exactly what was claimed.
 * Reloading shows whether the service has kept it too.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {DESKTOP, journey, signIn} from './harness.ts'

const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true})
const counts = (page: Page, toDo: number, done: number) =>
  Promise.all([`To-do ${toDo}`, `Done ${done}`].map((name) => page.getByRole('tab', {name, exact: true}).waitFor()))

/** Drags the thumb over a share of its way. */
async function swipe(page: Page, share: number) {
  const box = await button(page, 'I confirm I’ve done this').boundingBox()
  assert(box)
  // Takes hold 30 pixels from the left end. In a box 368 wide, a share of 0.5 moves 150 pixels and
  // 0.9 moves 270.
  const [x, y] = [box.x + 30, box.y + box.height / 2]
  await page.mouse.move(x, y)
  await page.mouse.down()
  await page.mouse.move(x + share * (box.width - 68), y, {steps: 8})
  await page.mouse.up()
}

const closeAlert = (page: Page) => page.getByRole('dialog').getByRole('button').last().click()

/** These points are just what Ana lacked for the next level. */
async function closeLevelUp(page: Page) {
  await page.getByRole('heading', {name: 'Level Up!'}).waitFor()
  await page.keyboard.press('Escape')
}

journey('takes a goal on, does it and claims it once, though every step fails at first', async (visit) => {
  const {page, open, service} = visit
  await signIn(visit)
  await page.getByRole('tab', {name: 'Goals'}).waitFor()
  await open('/challenges/34')
  await page.getByRole('heading', {name: 'A meat-free week'}).waitFor()
  await page.getByRole('button', {name: 'Love your leftovers'}).click()
  await page.getByRole('heading', {name: 'Love your leftovers'}).waitFor()
  await page.goBack()

  await service('/test/refuse', {route: 'POST /api/v2/challenges/:id/participate', status: 503})
  await button(page, 'Put on to-do list').click()
  await closeAlert(page)
  await button(page, 'Put on to-do list').click()
  await page.getByText('11 people doing this').waitFor()
  await page.reload()
  await button(page, "I've done this").click()

  await swipe(page, 0.5)
  // Half the way must not confirm. The pause lets the thumb go back to where the next swipe takes
  // hold of it.
  await page.waitForTimeout(500)
  await swipe(page, 0.9)
  await service('/test/refuse', {route: 'PUT /api/v2/challenges/:id/completed', status: 503})
  await button(page, 'Claim now').click()
  await closeAlert(page)
  await button(page, 'Claim now').click()
  await closeLevelUp(page)
  // Putting the goal on the list makes 3 to do; claiming it moves one across, which leaves 2 and
  // 5.
  await counts(page, 2, 5)
  await page.reload()
  await counts(page, 2, 5)

  await open('/challenges/34/claim')
  await page.getByText('50 earned').waitFor()
  assert.equal(await button(page, "I've done this").count(), 0)
})

journey(
  'claims a goal by keyboard, and says when the list is full',
  async (visit) => {
    const {page, open} = visit
    await signIn(visit)
    await page.getByRole('tab', {name: 'Goals'}).waitFor()
    // This goal is already on the list, so claiming it leaves 1 to do.
    await open('/challenges/3')
    await button(page, "I've done this").press('Enter')
    await button(page, 'I confirm I’ve done this').press('Enter')
    await button(page, 'Claim now').press('Enter')
    await closeLevelUp(page)
    await counts(page, 1, 5)

    for (const id of [30, 31, 32, 33]) {
      await open(`/challenges/${id}`)
      await button(page, 'Put on to-do list').click()
      // The changed button shows that the goal was taken on before the next address replaces the
      // page. Four goals bring the list from 1 to 5, so the one after them is refused.
      await button(page, "I've done this").waitFor()
    }
    await open('/challenges/34')
    await button(page, 'Put on to-do list').click()
    await page.getByText('You have the maximum 5 goals on your to-do list.').waitFor()
    await button(page, 'Go to').click()
    await counts(page, 5, 5)
  },
  {viewport: DESKTOP},
)
