/*
 * Follows events from the side of a guest and of an organiser: finding, filtering and joining
 * them, calling them off and bringing them back. The helpers read one list, scroll it and measure
 * how far it has moved, so that a journey can compare its place before and after a visit to an
 * event. Refusals are set for a single request, just before the step they should hit, and the same
 * step is then repeated with success.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {checkAccessible, DESKTOP, journey, signIn, type Visit} from './harness.ts'

const SEARCH = 'GET /api/v2/articles/search'
const ATTENDEES = 'POST /api/v2/articles/:id/events/occurrences/:occurrence/attendees'
const OCCURRENCE = 'PUT /api/v2/articles/:id/events/occurrences/:occurrence'

/**
 * Several lists can be in the page at once; the helpers below work on the last of them.
 */
const list = (page: Page) => page.getByTestId('flatlist').last()
const card = (page: Page, title: string) => list(page).getByRole('listitem').filter({hasText: title})
const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true})
/**
 * The list scrolls by itself, so its own scrollTop tells the place, not that of the window.
 */
const place = (page: Page) => list(page).evaluate(({scrollTop}) => scrollTop)

/**
 * Needs a title that does turn up, since the loop ends only when its card is visible. The pause of
 * 50 ms gives the list time to draw and fetch more.
 */
async function scrollTo(page: Page, title: string) {
  // Wheel events go to whatever is under the mouse, so it has to be over the list first.
  await list(page).hover()
  while (!(await card(page, title).isVisible())) {
    await page.mouse.wheel(0, 400)
    await page.waitForTimeout(50)
  }
  // Visible means drawn with a size, even outside the window, so the card may still need bringing
  // into view.
  await card(page, title).scrollIntoViewIfNeeded()
}

async function openFromForum(visit: Visit) {
  const {page} = visit
  await signIn(visit)
  await page.getByRole('tab', {name: 'Community'}).click()
  await page.getByRole('button', {name: /^Events/}).click()
  await list(page).getByRole('link').first().waitFor()
}

journey('find an event, join it though that fails at first, and come back to the same place', async (visit) => {
  const {page, service} = visit
  await openFromForum(visit)
  await scrollTo(page, 'Film night on the roof')
  const before = await place(page)
  await card(page, 'Film night').click()
  await page.getByText('26 interested').waitFor()
  // The refused attempt must not count: the number goes from 26 to 27 with the second click.
  await service('/test/refuse', {route: ATTENDEES, status: 500, times: 1})
  await button(page, 'Interested').click()
  await button(page, 'OK').click()
  await button(page, 'Interested').click()
  await button(page, 'No longer interested').waitFor()
  await page.getByText('27 neighbours').waitFor()
  await button(page, 'Enlarge the map').click()
  await page.getByText('27 neighbours').waitFor({state: 'hidden'})
  // The first step back closes only the map and the second leaves the event, so the map needs a
  // place of its own in the history.
  await page.goBack()
  await page.getByText('27 neighbours').waitFor()
  await page.goBack()
  await card(page, 'Film night').getByText('Interested', {exact: true}).waitFor()
  assert.equal(await place(page), before)

  await card(page, 'Film night').click()
  // The address is read next, so it has to be the event's by now. Then /events/12/occurrence/34,
  // for example, is cut down to /articles/12.
  await page.waitForURL(/occurrence/)
  // So begin the links that people share.
  await visit.open(new URL(page.url()).pathname.replace(/events(.\d+).*/, 'articles$1'))
  await button(page, 'No longer interested').click()
  await page.getByText('26 interested').waitFor()
})

journey(
  'filter events, also while the service fails, and find them like this another time',
  async (visit) => {
    const {page, service} = visit
    await openFromForum(visit)
    // The second page comes when somebody asks for it once more.
    await service('/test/refuse', {route: SEARCH, status: 503, times: 1})
    // The first page is already loaded, so the refusal set above falls on the next one, which
    // scrolling asks for.
    await list(page).hover()
    while (!(await button(page, 'Try again').isVisible())) {
      await page.mouse.wheel(0, 700)
      await page.waitForTimeout(50)
    }
    await button(page, 'Try again').click()
    await scrollTo(page, 'Barn dance')
    await card(page, 'Barn dance').getByText('Cancelled').waitFor()

    await button(page, 'Filter events').click()
    await page.getByRole('radio', {name: 'Date (soonest first)'}).click()
    await button(page, 'Virtual').click()
    await checkAccessible(page)
    await service('/test/refuse', {route: SEARCH, status: 500, times: 1})
    await button(page, 'Save').click()
    await button(page, 'Try again').click()
    // The pasta is awaited before counting, because count does not wait and would also give 0 for
    // a list that is still empty.
    await card(page, 'Fresh pasta').waitFor()
    assert.equal(await card(page, 'Seed swap').count(), 0)
    await page.reload()
    await card(page, 'Fresh pasta').waitFor()
    assert.equal(await card(page, 'Seed swap').count(), 0)
    await page.getByText('That’s everything near you for now').scrollIntoViewIfNeeded()
  },
  {viewport: DESKTOP},
)

journey(
  'a mouse moves the events of the forum by their arrows, and one called off meanwhile says so to whoever joins',
  async (visit) => {
    const {page} = visit
    await signIn(visit)
    await page.getByRole('tab', {name: 'Community'}).click()
    const first = page.getByRole('link', {name: /Portuguese and pastries/})
    await first.waitFor()
    // The distance from the left edge of the window, or 0 while the card has no box.
    const left = async () => (await first.boundingBox())?.x ?? 0
    const before = await left()
    await button(page, 'Next').first().click()
    // Next has to move the card by at least 100 pixels: from 300, say, the loop runs until it
    // stands at 200 or less. Previous then has to bring it back to where it was.
    while ((await left()) > before - 100) await page.waitForTimeout(50)
    await button(page, 'Previous').first().click()
    while ((await left()) < before) await page.waitForTimeout(50)
    await first.click()
    await button(page, 'Interested').waitFor()

    // A second page of the same context is signed in too. The first page stays open on the event
    // and is not told that it gets cancelled.
    const organiser = await page.context().newPage()
    await organiser.goto(`${page.url()}/manage`)
    await button(organiser, 'Cancel event').click()
    await button(organiser, 'Yes').click()
    await organiser.getByText('Cancelled').last().waitFor()
    await organiser.close()
    await button(page, 'Interested').click()
    await button(page, 'OK').click()
    // isDisabled answers at once, so the message is awaited before the button is asked.
    await page.getByText('This event has been cancelled').waitFor()
    assert(await button(page, 'Interested').isDisabled())
    await page.goBack()
    await first.waitFor({state: 'detached'})
  },
  {viewport: DESKTOP},
)

journey('call an own event off, and bring it back', async (visit) => {
  const {page, service} = visit
  await signIn(visit)
  await button(page, 'open menu').click()
  await page.getByText('My Events').click()
  await card(page, 'Sourdough').click()
  // Used twice, because the first attempt is refused; the button has to be there again once the
  // notice is closed.
  const cancel = async () => {
    await button(page, 'Cancel event').click()
    await button(page, 'Yes').click()
  }
  await service('/test/refuse', {route: OCCURRENCE, status: 500, times: 1})
  await cancel()
  await button(page, 'OK').click()
  await cancel()
  await page.getByText('Cancelled').last().waitFor()
  await button(page, 'Share event').waitFor({state: 'hidden'})
  await checkAccessible(page)

  await button(page, 'View event').click()
  await page.getByText('This event has been cancelled').waitFor()
  assert(await button(page, 'Interested').isDisabled())
  await page.goBack()
  await button(page, 'Edit event').click()
  // Nothing was changed in the form. Saving a cancelled event asks a question, and Yes brings it
  // back.
  await page.getByTestId('save').click()
  await button(page, 'Yes').click()
  await button(page, 'View event').click()
  await page.getByText('8 interested').waitFor()
  assert(await button(page, 'Interested').isEnabled())
})
