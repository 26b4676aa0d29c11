/*
 * Reads the community feed as a neighbour would: scrolling through its pages, liking, filtering by
 * category, deleting and reporting. The helpers look at one list and its cards, and place gives
 * its scroll position, which has to survive a visit to a post or to another tab. Where requests
 * are refused or held back, the journeys check what shows meanwhile and then try again.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {DESKTOP, journey, signIn, type Visit} from './harness.ts'

const FEED = 'GET /api/v2/feed/community'

const list = (page: Page) => page.getByTestId('flatlist').last()
const cards = (page: Page) => list(page).getByRole('listitem').getByRole('link')
const card = (page: Page, words: string) => list(page).getByRole('listitem').filter({hasText: words})
/**
 * Names match in part here, so Category finds a button whose name goes on with the chosen
 * category.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name})
const place = (page: Page) => list(page).evaluate(({scrollTop}) => scrollTop)

async function openForum({page}: Visit) {
  await page.getByRole('tab', {name: 'Community'}).click()
  await cards(page).first().waitFor()
}

/**
 * Waits until Apply is gone, so that callers look at the feed and not at a dialog that is still
 * closing.
 */
async function choose(page: Page, name: string) {
  await button(page, /^Category/).click()
  await page.getByRole('radio', {name}).click()
  await button(page, 'Apply').click()
  await button(page, 'Apply').waitFor({state: 'hidden'})
}

journey('read what the neighbours say, like it, and come back to the same place', async (visit) => {
  const {page} = visit
  await signIn(visit)
  await openForum(visit)
  await card(page, 'Keith is not lost').getByText('Zoë posted in Pets').waitFor()

  // The keyboard goes on from the bar to the tab in front, not to those behind it.
  await button(page, 'open menu').focus()
  await page.keyboard.press('Tab')
  assert(await list(page).evaluate((feed) => feed.contains(document.activeElement)))

  // A locator is looked up anew at every use, so this one still works after the reload, where 32
  // likes prove that the like was stored.
  const heart = card(page, 'Keith is not lost').getByRole('button', {name: /^Like/})
  await heart.click()
  await heart.getByText('32 likes').waitFor()
  await page.reload()
  await heart.getByText('32 likes').waitFor()

  // More pages arrive on the way to the oldest one, and then no more.
  await list(page).hover()
  while (!(await card(page, 'Plant swap').isVisible())) {
    await page.mouse.wheel(0, 700)
    await page.waitForTimeout(50)
  }
  const text = page.getByText('Label your freezer')
  await text.scrollIntoViewIfNeeded()
  // Measured after the scrolling above, since a click brings its target into view by itself and
  // could otherwise move the list after the measurement.
  const before = await place(page)
  await text.click()
  await page.waitForURL(/\/forum\/\d+$/)
  await page.goBack()
  await text.waitFor()
  assert.equal(await place(page), before)
  await page.getByRole('tab', {name: 'Home'}).click()
  await page.getByRole('tab', {name: 'Community'}).click()
  assert.equal(await place(page), before)
})

journey(
  'one category, also after a reload, and while the service is slow or fails',
  async (visit) => {
    const {page, service} = visit
    await signIn(visit)
    // What could not be loaded with the feed is there when it is needed.
    await service('/test/refuse', {route: 'GET /api/v2/feed/subscriptions', status: 500, times: 1})
    await openForum(visit)
    // While the answer is held for 1500 ms, the cards of the former choice have to be gone
    // already; count looks at once and expects 0.
    await service('/test/delay', {route: FEED, ms: 1500, times: 1})
    await choose(page, 'Pets')
    await button(page, 'Category: Pets').waitFor()
    assert.equal(await cards(page).count(), 0)
    await cards(page).first().waitFor()
    // The pattern finds posts of other categories: posted in Recipes matches, posted in Pets does
    // not.
    assert.deepEqual(
      await list(page)
        .getByText(/posted in (?!Pets)/)
        .count(),
      0,
    )
    await page.reload()
    await cards(page).first().waitFor()
    await button(page, 'Category: Pets').waitFor()

    await service('/test/refuse', {route: FEED, status: 500, times: 1})
    await choose(page, 'Recipes')
    await page.getByRole('alert').waitFor()
    await button(page, 'Try again').click()
    await card(page, 'Courgette cake').waitFor()
  },
  {viewport: DESKTOP},
)

journey('take back an own post, and report somebody else’s', async (visit) => {
  const {page, service} = visit
  await signIn(visit)
  await openForum(visit)
  // The post lies further down the feed and is looked up anew in every round of the loop.
  const own = card(page, 'I gave away a chair')
  await list(page).hover()
  while (!(await own.isVisible())) {
    await page.mouse.wheel(0, 500)
    await page.waitForTimeout(50)
  }
  await service('/test/refuse', {route: 'DELETE /api/v2/feed/stories/:id', status: 500, times: 1})
  await own.getByRole('button', {name: 'Delete post'}).click()
  await button(page, 'Yes').click()
  await button(page, 'OK').click()
  // The post is used again after the refusal, so a failed deletion has to leave it in the list.
  await own.getByRole('button', {name: 'Delete post'}).click()
  await button(page, 'Yes').click()
  await own.waitFor({state: 'hidden'})

  await card(page, 'Lost: a grey umbrella').getByRole('button', {name: 'Report post'}).click()
  await button(page, 'Cancel').waitFor()
})
