/*
 * Journeys around a user's own listings: editing, drafts that outlive a reload, leaving with or
 * without changes, copying, unlisting, relisting and giving away. They start with the same helper,
 * which signs in and opens the list, and then go by the names of cards and buttons. Much of the
 * checking is about history: after Back, Forward or a reload, the right screen must show the right
 * words. Several journeys change a listing and read it again later, so the order of their steps
 * matters. Refusals limited to one request let the same button fail first and succeed next.
 */
import assert from 'node:assert/strict'
import {readFileSync} from 'node:fs'
import type {Page} from 'playwright-core'
import {checkAccessible, DESKTOP, journey, signIn, type Visit} from './harness.ts'

/** Ana's own. */
const SOFA = 1008
const SOMEBODY_ELSES = 1001
const picture = readFileSync(new URL('../App/Assets/Guide/Share.jpg', import.meta.url))

/**
 * Playwright heeds "exact" for strings only. A plain name must match in full and in case, while a
 * pattern such as /^Add up to/ is free to match just the beginning.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true})
const field = (page: Page, name: string) => page.getByRole('textbox', {name})
const list = (page: Page) => page.getByTestId('flatlist').last()
/**
 * Matches part of the name in upper or lower case: "sofa" also finds "Sofa with a story", and
 * "Chess set" would also find "Another chess set".
 */
const card = (page: Page, title: string) => list(page).getByRole('link', {name: title})
const tellsFailure = (page: Page) => button(page, 'OK').click()

async function openList(visit: Visit) {
  await signIn(visit)
  // Signing in has to be through before another address is opened, or its own redirect could win.
  await visit.page.getByRole('tab', {name: 'Messages'}).waitFor()
  await visit.open('/user-articles')
  await list(visit.page).getByRole('link').first().waitFor()
}

/**
 * Gives the last part but one of each picture's address, in the order shown: ".../abc/small.jpg"
 * becomes "abc". It takes the pictures that are there at that moment without waiting, so callers
 * first wait for something that proves the photos are drawn.
 */
const photos = (page: Page) =>
  page
    .getByRole('group', {name: /^Photo \d/})
    .locator('img')
    .evaluateAll((images) => images.map((image) => (image as HTMLImageElement).src.split('/').at(-2)))

journey('change the title and the order of the photos of a listing, and see it in the list', async (visit) => {
  const {page, service} = visit
  await openList(visit)
  await checkAccessible(page)
  await card(page, 'sofa').click()
  await button(page, 'Edit').click()
  await field(page, 'Title').fill('Sofa with a story')
  // Nothing has been saved yet. That Back still asks about changes after this shows that the draft
  // outlived the reload.
  await page.reload()
  await field(page, 'Title').waitFor()
  await page.goBack()
  await button(page, 'Keep editing').click()
  const [sofa] = await photos(page)
  // Listening starts before the click; the event would otherwise be over before anybody waits for
  // it.
  const chooser = page.waitForEvent('filechooser')
  await button(page, /^Add up to/).click()
  await (await chooser).setFiles([{name: 'cushions.jpg', mimeType: 'image/jpeg', buffer: picture}])
  await button(page, 'Remove photo 2').waitFor()
  // The new photo stands second and moves one place left: [sofa, cushions] becomes [cushions,
  // sofa]. This works by keyboard alone, so the group must have the focus first.
  await page.getByRole('group', {name: /^Photo 2 /}).focus()
  await page.keyboard.press('ArrowLeft')
  // Only the first save is refused. The second must still send the title and the new order, so a
  // failure may not throw the draft away.
  await service('/test/refuse', {route: `PATCH /api/v2/articles/${SOFA}`, status: 503, times: 1})
  await page.getByTestId('save').click()
  await tellsFailure(page)
  await page.getByTestId('save').click()
  await button(page, 'Close').click()

  const changed = card(page, 'Sofa with a story')
  await changed.waitFor()
  // The card shows the first photo, which is now the cushions, so its address must no longer
  // contain the sofa's part.
  assert.doesNotMatch(String(await changed.locator('img').first().getAttribute('src')), new RegExp(String(sofa)))
  await page.reload()
  await changed.click()
  await button(page, 'Edit').click()
  await page.getByRole('group', {name: /^Photo 2 /}).waitFor()
  // After the reload the order comes from what was stored. Index 1 is the second place, where the
  // sofa was moved to.
  assert.equal((await photos(page))[1], sofa)

  // The owner's address of another person's listing has to lead to the page that everybody sees.
  await visit.open(`/user-articles/${SOMEBODY_ELSES}`)
  await page.waitForURL(({pathname}) => pathname === `/articles/${SOMEBODY_ELSES}`)
  await button(page, 'Ask to borrow this').waitFor()
})

journey('changes are only thrown away when that is wished, and then for good', async (visit) => {
  const {page} = visit
  await openList(visit)
  await card(page, 'sofa').click()
  // The same questions are asked of two editors. The title typed is kept on "Keep editing" and
  // gone after "Leave", even when Back opens the editor again.
  for (const opener of ['Edit', 'Relist']) {
    await button(page, opener).click()
    const stored = await field(page, 'Title').inputValue()
    await field(page, 'Title').fill('Sofa with a story')
    await page.goBack()
    await button(page, 'Keep editing').click()
    assert.equal(await field(page, 'Title').inputValue(), 'Sofa with a story')
    await button(page, 'open menu').click()
    await page.getByText('Profile', {exact: true}).click()
    await button(page, 'Leave').click()
    await page.waitForURL('**/profile')
    await page.goBack()
    assert.equal(await field(page, 'Title').inputValue(), stored)
    await page.goBack()
    // The second round needs "Relist", which is offered once the listing is unlisted. After that
    // round nothing is unlisted, and the question below follows from going back without changes.
    if (opener === 'Edit') await button(page, 'Unlist').click()
  }
  // Without changes there is only the question whether neighbours should see it.
  await button(page, 'Yes, show it').click()
  await page.getByText(/is live!/).waitFor()
})

journey('whoever gives up changes gets where Back leads without any, also after a reload', async (visit) => {
  const {page} = visit
  await openList(visit)
  await card(page, 'sofa').click()
  await button(page, 'Edit').click()
  const stored = await field(page, 'Title').inputValue()
  // Forward brings each round back into the editor, and that is where the next one types. The
  // second round reloads in between, which must not change where Back leads.
  for (const isReloaded of [false, true]) {
    await field(page, 'Title').fill('Sofa with a story')
    if (isReloaded) await page.reload()
    await field(page, 'Title').waitFor()
    await page.goBack()
    await button(page, 'Leave').click()
    await page.waitForURL(`**/user-articles/${SOFA}`)
    await button(page, 'Edit').waitFor()
    await page.goForward()
    await field(page, 'Title').waitFor()
    assert.equal(await field(page, 'Title').inputValue(), stored)
  }
})

journey('two tabs change listings, be it the same one, and neither loses its words in a reload', async (visit) => {
  const {page, context} = visit
  await openList(visit)
  // Hides the file's own "list" within this journey; "card" still uses that one, being defined
  // outside.
  const list = page.url()
  const other = await context.newPage()
  const write = async (tab: Page, title: string, words: string) => {
    await tab.goto(list)
    await card(tab, title).click()
    await button(tab, 'Edit').click()
    await field(tab, 'Title').fill(words)
  }
  // First the tabs hold different listings, then both hold the sofa. Drafts kept by listing alone
  // would pass the first round and mix up the words in the second.
  for (const title of ['Sewing machine', 'sofa']) {
    await write(page, 'sofa', 'Sofa with a story')
    await write(other, title, 'With a cable')
    for (const [tab, words] of [
      [page, 'Sofa with a story'],
      [other, 'With a cable'],
    ] as const) {
      await tab.reload()
      // Waits for the title field that already holds these words; reading its value at once could
      // catch it before the draft is back.
      await field(tab, 'Title')
        .and(tab.locator(`[value="${words}"]`))
        .waitFor()
    }
  }
  await page.getByTestId('save').click()
  await button(page, 'Close').click()
  await card(page, 'Sofa with a story').waitFor()
})

journey('look at the messages about a listing, and go back the way one came', async (visit) => {
  const {page} = visit
  // Compares the path alone, so a query behind it does not matter.
  const isAt = (path: string) => page.waitForURL(({pathname}) => pathname === path)
  await openList(visit)
  for (const isReloaded of [false, true]) {
    await card(page, 'sofa').click()
    await button(page, 'Messages').click()
    await isAt('/conversations')
    await page.getByText('Is it heavy').waitFor()
    // A reload wipes what the page remembers in memory, and Back must still lead to the listing
    // and then to the list.
    if (isReloaded) await page.reload()
    await page.goBack()
    await isAt(`/user-articles/${SOFA}`)
    await button(page, 'Edit').waitFor()
    await page.goBack()
    await isAt('/user-articles')
    await card(page, 'sofa').waitFor()
  }
})

journey('copy a listing once, however often it is pressed and although the first try fails', async (visit) => {
  const {page, service} = visit
  await openList(visit)
  await card(page, 'Chess set').click()
  const copies: string[] = []
  // Counts only copies that were granted: the refused try has the same address but is not ok. It
  // listens before the first press, so none is missed.
  page.on('response', (response) => response.url().endsWith('/clone') && response.ok() && copies.push(response.url()))
  const route = 'POST /api/v2/articles/:id/clone'
  await service('/test/refuse', {route, status: 503, times: 1})
  await button(page, 'Copy listing').click()
  await tellsFailure(page)
  // Holds the answer back for 500 ms, so that the second click of the double click falls while the
  // first copy is still being made.
  await service('/test/delay', {route, ms: 500, times: 1})
  await button(page, 'Copy listing').dblclick()
  await field(page, 'Title').fill('Another chess set')
  // The title could be filled, so the editor for the copy is open and the answer has been counted.
  assert.equal(copies.length, 1)
  await page.getByTestId('save').click()
  await page.getByText('“Another chess set” is live!').waitFor()
  await button(page, 'Close').click()
  await visit.open('/user-articles')
  await card(page, 'Another chess set').waitFor()
  // The original must stand beside its copy.
  await card(page, 'Chess set, wood').waitFor()
})

journey(
  'unlist what is for sale, list it again and give it away',
  async (visit) => {
    const {page, service} = visit
    await openList(visit)
    await button(page, 'Buy').click()
    await card(page, 'Chess set').click()
    await button(page, 'Unlist').waitFor()
    await checkAccessible(page)
    await button(page, 'Unlist').click()
    // Confirming without a reason has to ask for one and unlist nothing yet.
    await button(page, 'Confirm').click()
    await page.getByText('Please select an option').waitFor()
    await page.getByRole('radio', {name: 'Other'}).click()
    await button(page, 'Confirm').click()
    await page.getByText('Your item has been unlisted.').waitFor()
    // It is still for sale.
    await page.getByText('£12.00').last().waitFor()

    await button(page, 'Relist').click()
    await page.getByTestId('save').click()
    await button(page, 'Close').click()
    await card(page, 'Chess set').click()

    const flip = async () => {
      await button(page, /^Flip to a free listing/).click()
      // The dialog repeats the words of the button that opened it, so the search is kept within
      // the dialog.
      await page.getByRole('dialog').getByRole('button', {name: 'Flip to a free listing'}).click()
    }
    // Clearing the pending offers is part of the flip. When that fails, the price must still
    // stand, and the whole flip can be tried again.
    await service('/test/refuse', {route: 'DELETE /api/v2/articles/:id/offers/pending', status: 503, times: 1})
    await flip()
    await tellsFailure(page)
    await page.getByText('£12.00').last().waitFor()
    await flip()
    await page.getByText('Success! You have flipped to a free listing.').waitFor()
    await button(page, 'Someone is collecting this').click()
    await page.getByText('Pickup arranged').last().waitFor()
    await page.goBack()
    // Back leads to the list of things for sale, which is empty now that its chess set is given
    // away; it has moved to "Free".
    await page.getByRole('heading', {name: 'Oops! There’s nothing here'}).waitFor()
    await button(page, 'Free').click()
    await card(page, 'Chess set').waitFor()
  },
  {viewport: DESKTOP},
)
