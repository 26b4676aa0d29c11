/*
 * Tries controls at awkward moments and places: Escape while a tray is leaving, a second press
 * right after a menu was closed, and a press on a label instead of its field. Fixed pauses hit the
 * middle or the end of an animation on purpose.
 */
import assert from 'node:assert/strict'
import {journey, signIn} from './harness.ts'

journey('a choice made with the keyboard stays when the tray is dismissed while it leaves', async (visit) => {
  const {page} = visit
  await signIn(visit)
  const openFilter = () => page.getByRole('button', {name: 'Sort and filter'}).click()
  await openFilter()
  await page.getByRole('radio', {name: 'Newest'}).focus()
  await page.keyboard.press('ArrowDown')
  await page.getByRole('radio', {name: 'Closest', checked: true}).waitFor()
  await page.getByRole('button', {name: 'Apply'}).click()
  // Short enough for the tray to be still on its way out when Escape comes, which must not undo
  // the applied choice.
  await page.waitForTimeout(150)
  await page.keyboard.press('Escape')
  await page.getByRole('dialog').waitFor({state: 'detached'})
  await openFilter()
  await page.getByRole('radio', {name: 'Closest', checked: true}).waitFor()
})

journey('a menu that Escape has closed opens again at the next press', async (visit) => {
  const {page} = visit
  await signIn(visit)
  const add = page.getByRole('button', {name: 'Add'})
  await add.click()
  await page.getByRole('dialog').waitFor()
  await page.keyboard.press('Escape')
  await add.click()
  // Gives a late end of the first closing time to take the reopened menu away, which the count
  // would then show.
  await page.waitForTimeout(700)
  assert.equal(await page.getByRole('dialog').count(), 1)
})

journey('a press on the words of a form reaches their control, and the links in them stay links', async (visit) => {
  const {page} = visit
  await visit.open('/sign-up')
  await page.getByText('E-mail address', {exact: true}).click()
  await page.keyboard.type('ana@tavo.example')
  assert.equal(await page.locator('input[type=email]').inputValue(), 'ana@tavo.example')
  // A corner rather than the middle, where the press could land on a link.
  await page.getByText('I agree to the').click({position: {x: 10, y: 10}})
  await page.getByRole('checkbox', {checked: true}).waitFor()
  assert.equal(await page.getByRole('checkbox').getByRole('link').count(), 0)
})
