/*
 * Plays with the deck of goals by mouse and keyboard, and compares the counts on the to-do list
 * with what was taken on. The name of the top card is read from the deck's label before a move, so
 * that the journey can wait for that card to go or to come back. Each journey begins with
 * openGoals, and the account then has 2 goals to do and 4 done.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {DESKTOP, journey, signIn, type Visit} from './harness.ts'

const deck = (page: Page) => page.getByRole('group', {name: /Press the right arrow/})
/**
 * The label holds the name followed by the instructions: "Eat less meat. Press the right arrow"
 * gives "Eat less meat". Without a label it is an empty string.
 */
const nameOnTop = async (page: Page) => (await deck(page).getAttribute('aria-label'))?.split('. Press')[0] ?? ''
const onTop = (page: Page, name: string) => page.getByRole('group', {name}).waitFor()
const trophy = (page: Page) => page.getByRole('button', {name: 'Your to-do list'})

/** Drags the card on top sideways, and lets go. */
async function drag(page: Page, distance: number, steps = 10) {
  const box = await deck(page).boundingBox()
  assert(box)
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 3]
  await page.mouse.move(x, y)
  await page.mouse.down()
  await page.mouse.move(x + distance, y + 10, {steps})
  // The pointer rests before it lets go, so the release carries no speed over from the last move.
  await page.waitForTimeout(120)
  await page.mouse.up()
}

async function openGoals(visit: Visit) {
  const {page} = visit
  await signIn(visit)
  await page.getByRole('tab', {name: 'Goals'}).click()
  const begin = page.getByRole('button', {name: "Let's do this"})
  await begin.click()
  // Until the tray has slid away it lies in the way of the mouse.
  await begin.waitFor({state: 'detached'})
  await deck(page).waitFor()
}

journey('takes goals on, passes on others and gives some up, with every count right', async (visit) => {
  const {page} = visit
  await openGoals(visit)
  const first = await nameOnTop(page)
  // 40 pixels are too few to decide, so the card comes back; 250 to the left pass it on.
  await drag(page, 40)
  await onTop(page, first)
  await drag(page, -250)
  await page.getByRole('group', {name: first}).waitFor({state: 'detached'})
  const second = await nameOnTop(page)
  // It stays there once the other has flown off, and when the user returns.
  await page.waitForTimeout(600)
  await page.reload()
  await onTop(page, second)
  await drag(page, 250)
  await page.getByRole('group', {name: second}).waitFor({state: 'detached'})
  const third = await nameOnTop(page)
  // With Alt held the arrow must do nothing. If it took a goal on, the count below would be one
  // too high.
  await deck(page).press('Alt+ArrowRight')
  // Held down, the key takes on one goal, not all of them.
  for (let time = 0; time < 3; time++) await page.keyboard.down('ArrowRight')
  await page.keyboard.up('ArrowRight')
  await page.getByRole('group', {name: third}).waitFor({state: 'detached'})

  await trophy(page).click()
  // 2 at the start, plus the second and third goal, makes 4. The first was passed on and does not
  // count.
  await page.getByRole('tab', {name: 'To-do 4', exact: true}).waitFor()
  await page.getByRole('button', {name: second}).waitFor()
  await page.getByRole('listitem').filter({hasText: third}).getByRole('button', {name: 'Delete'}).press('Enter')
  await page.getByRole('tab', {name: 'To-do 3', exact: true}).waitFor()
  // Deleting removes the button that had the focus, which has to move on to something in the list
  // rather than be lost.
  await page.waitForFunction(() => document.activeElement?.closest('li'))
  await page.reload()
  await page.getByRole('tab', {name: 'To-do 3', exact: true}).waitFor()
  await page.getByRole('button', {name: second}).waitFor()
  assert.equal(await page.getByRole('button', {name: third}).count(), 0)

  // The way back leads from a goal to the list, and from there to the deck.
  await page.getByRole('button', {name: second}).first().click()
  await page.getByRole('heading', {name: second}).waitFor()
  await page.goBack()
  await page.getByRole('tab', {name: 'To-do 3', exact: true}).waitFor()
  await page.goBack()
  await deck(page).waitFor()
  await page.goBack()
  await page.getByRole('tab', {name: 'Goals', selected: false}).waitFor()
})

journey(
  'says what did not work, brings the goal back, and tells the limit',
  async (visit) => {
    const {page, service} = visit
    await openGoals(visit)
    const name = await nameOnTop(page)
    await service('/test/refuse', {route: 'POST /api/v2/challenges/:id/participate', status: 503})
    await page.getByRole('button', {name: 'Take on'}).click()
    await page.getByRole('dialog').getByRole('button').last().click()
    // The refused goal has to lie on top again, under the same name.
    await onTop(page, name)

    for (let taken = 0; taken < 4; taken++) {
      const before = await nameOnTop(page)
      await deck(page).press('ArrowRight')
      // From 2 goals, three more reach the limit of 5. The fourth stays on the deck, so waiting
      // for it to go would time out.
      if (taken < 3) await page.getByRole('group', {name: before}).waitFor({state: 'detached'})
    }
    await page.getByText('You have the maximum 5 goals on your to-do list.').waitFor()
    await page.getByRole('button', {name: 'Go to'}).click()
    await page.getByRole('tab', {name: 'To-do 5', exact: true}).waitFor()

    // A mouse cannot swipe to the further goals like this one.
    await page.getByRole('listitem').getByRole('button').first().click()
    await page.getByRole('button', {name: 'Next'}).click()
    await page.getByRole('button', {name: 'Previous'}).waitFor()
  },
  {viewport: DESKTOP},
)

journey('counts both lists as soon as the connection is back', async (visit) => {
  const {page, context} = visit
  await openGoals(visit)
  await context.setOffline(true)
  await trophy(page).click()
  await page.getByRole('button', {name: 'Try again'}).waitFor()
  await context.setOffline(false)
  // Try again is not pressed; the return of the connection alone must load both counts.
  await page.getByRole('tab', {name: 'To-do 2', exact: true}).waitFor()
  await page.getByRole('tab', {name: 'Done 4', exact: true}).waitFor()
  await page.getByText('No data connection').waitFor({state: 'detached'})
})
