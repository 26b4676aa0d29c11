/*
 * Two journeys: one compares the number of neighbours at two distances, the other opens the
 * sections of the help page as a volunteer. Both first wait for a screen that shows the sign-in is
 * through, or open a menu that needs it.
 */
import assert from 'node:assert/strict'
import {DESKTOP, journey, signIn} from './harness.ts'

const NEARBY = 'GET /api/v1/users/close-to'

journey(
  'somebody sees how many neighbours share, near and farther away',
  async (visit) => {
    const {page, service} = visit
    await signIn(visit)
    const openFromMenu = async () => {
      await page.getByRole('button', {name: 'open menu'}).click()
      await page.getByText('Users near me').click()
    }
    await openFromMenu()
    const distance = page.getByRole('combobox', {name: 'Search distance'})
    // The number has no name of its own, so it is found as the element right after its label.
    const count = page.getByText('Other Tavo-ers near you').locator('+ *')
    await count.waitFor()
    const near = Number(await count.textContent())
    assert.ok(near > 0)

    // The number of one distance never stands under another.
    await service('/test/refuse', {route: NEARBY, status: 500, times: 1})
    // The request for 25 km fails, so "Try again" has to stand there in place of the nearer count.
    await distance.selectOption('25 km')
    await page.getByRole('button', {name: 'Try again'}).click()
    await count.waitFor()
    assert.ok(Number(await count.textContent()) > near)

    await page.getByRole('button', {name: 'go back'}).click()
    await page.getByTestId('flatlist').waitFor()
    await openFromMenu()
    await count.waitFor()
    // The screen was left and opened anew, so the distance has to be remembered outside it.
    assert.equal(await distance.locator('option:checked').textContent(), '25 km')
  },
  {viewport: DESKTOP},
)

journey('a volunteer finds help for everybody and for volunteers', async (visit) => {
  const {page, open} = visit
  await signIn(visit, {email: 'keeper@tavo.example', password: 'sharing-is-caring'})
  await page.getByTestId('flatlist').waitFor()
  await open('/help')
  await page.getByRole('button', {name: 'Check FAQs'}).click()
  await page.getByRole('link', {name: 'Help Centre'}).waitFor()
  await page.getByRole('button', {name: 'Submit feedback'}).click()
  await page.getByRole('link', {name: 'support@tavo.example'}).waitFor()
  // Opening feedback closes the FAQs, while the hub below opens without closing feedback.
  assert.equal(await page.getByRole('link', {name: 'Help Centre'}).count(), 0)

  await page.getByRole('button', {name: 'Access the Volunteer Hub'}).click()
  await page.getByRole('link', {name: 'Volunteer Hub'}).waitFor()
  assert.ok(await page.getByRole('link', {name: 'support@tavo.example'}).isVisible())
})
