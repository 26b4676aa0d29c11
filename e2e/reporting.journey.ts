/*
 * Reports a listing in the ways a user can, and checks what remains on screen when the service
 * refuses. The shared helper goes from the list to the listing and opens the menu of reasons, so
 * it has to start from the list after signing in. Refusals are set just before the click that
 * sends the request, which lets the same journey go on to a later success. The last journey leaves
 * reports aside and shows the limit on requests.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {ANA, DESKTOP, journey, signIn, type Visit} from './harness.ts'

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true})
/**
 * The search stays inside the list, so the same title on an opened listing is not taken for the
 * entry.
 */
const peaches = (page: Page) => page.getByTestId('flatlist').getByRole('link', {name: 'Peaches, slightly bruised'})

/** From the list to a listing, and the menu of reasons to report it. */
async function openMenu({page}: Visit) {
  await peaches(page).click()
  await button(page, 'Report this listing').press('Enter')
  await page.getByRole('dialog').getByText('Why are you reporting this?').waitFor()
}

// For the phone the viewport is undefined, so no options are passed on and the harness decides the
// size.
for (const [window, viewport] of Object.entries({phone: undefined, desktop: DESKTOP})) {
  journey(
    `a listing is reported in the user's own words, which survive a failure, on a ${window}`,
    async (visit) => {
      const {page, service} = visit
      await signIn(visit)
      await openMenu(visit)
      await button(page, 'Other').press('Enter')

      const words = page.getByPlaceholder('Please give us more details')
      await words.fill('It has stood there for weeks.')
      await service('/test/refuse', {route: 'POST /api/v2/reports/:id/comments', status: 503})
      await button(page, 'Submit').click()
      await page.getByText('Sorry, something went wrong. Please try again!').waitFor()
      // The refused comment must leave the text in its field, ready for the next Submit.
      assert.equal(await words.inputValue(), 'It has stood there for weeks.')
      // Submitting twice in a row must still lead to a single way out through Done.
      await button(page, 'Submit').dblclick()
      await button(page, 'Done').click()

      // Back at the listing, which is gone from the list as soon as that is loaded again.
      await button(page, 'Report this listing').waitFor()
      await page.goBack()
      await button(page, 'Refresh').click()
      await peaches(page).waitFor({state: 'detached'})
    },
    viewport && {viewport},
  )
}

journey('reasons lead on to closer ones, and a report that fails thanks nobody', async (visit) => {
  const {page, service} = visit
  await signIn(visit)
  await openMenu(visit)
  await button(page, 'Food Safety').click()
  // Food Safety merely opens closer reasons; the report goes out with the next click, so this is
  // early enough.
  await service('/test/refuse', {route: 'POST /api/v2/report', status: 503})
  await button(page, 'Past use-by').click()
  await page.getByText('Sorry, something went wrong. Please try again!').waitFor()
  await button(page, 'OK').click()
  // The failure has been shown and dismissed by now, so a thank-you would already stand here if
  // one came.
  assert.equal(await page.getByText('Thank you').count(), 0)

  await button(page, 'Report this listing').click()
  await page.keyboard.press('Escape')
  await page.getByRole('dialog').waitFor({state: 'detached'})
  await button(page, 'Report this listing').waitFor()
})

journey('whoever has picked up their share is told so, and can still ask for other things', async (visit) => {
  const {page} = visit
  // Another account with Ana's password, one that has reached its limit.
  await signIn(visit, {...ANA, email: 'quota@tavo.example'})
  await peaches(page).click()
  await button(page, 'Request this').press('Enter')
  await page.getByRole('heading', {name: 'You’ve picked up 200 free listings!'}).waitFor()
  await page.keyboard.press('Escape')
  await page.getByRole('dialog').waitFor({state: 'detached'})

  // A thing to borrow is not held back by that limit: the request form opens for it.
  await visit.open('/articles/1001')
  await button(page, 'Ask to borrow this').click()
  await page.waitForURL('**/new-request/1001')
})
