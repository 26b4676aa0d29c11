/*
 * Drives the listings through scrolling, filters, sections, search and failing requests. Small
 * helpers read the list's cards and scroll offset at once, without waiting, so the journeys wait
 * for something visible before most comparisons. The test service delays or refuses search
 * requests on demand, which lets a late reply arrive after a newer one. Texts taken before and
 * after such a delay show whether the old reply has replaced the listings.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {DESKTOP, journey, PHONE, signIn} from './harness.ts'

const SEARCH = 'GET /api/v2/articles/search'

const list = (page: Page) => page.getByTestId('flatlist')
const cards = (page: Page) => list(page).getByRole('link')
const tab = (page: Page, name: string) => page.getByRole('tab', {name})
const chip = (page: Page, name: string) => page.getByRole('button', {name, exact: true})
/** What the top of the list shows: the number of likes and the title of each card. */
const shown = async (page: Page) => (await cards(page).allInnerTexts()).slice(0, 5)
const place = (page: Page) => list(page).evaluate(({scrollTop}) => scrollTop)
const scrollBy = (page: Page, distance: number) =>
  list(page).evaluate((scroller, by) => {
    scroller.scrollTop += by
  }, distance)
/**
 * True when the chip does not reach past the right edge and is the topmost element at its own
 * centre. A chip under a tray, or scrolled out of the viewport, fails, as elementFromPoint then
 * returns something else or null.
 */
const isInView = (page: Page, name: string) =>
  chip(page, name).evaluate((element) => {
    const {left, right, top, bottom} = element.getBoundingClientRect()
    const at = document.elementFromPoint((left + right) / 2, (top + bottom) / 2)
    return right <= window.innerWidth && element.contains(at)
  })

journey('look around, filter, search, like, and come back to the same place', async (visit) => {
  const {page} = visit
  await signIn(visit)
  await cards(page).first().waitFor()

  await chip(page, 'Sort and filter').click()
  await chip(page, '25 km').click()
  await page.getByRole('radio', {name: 'Closest'}).click()
  await chip(page, 'Apply').click()
  await page
    .getByText(/^\d+m$/)
    .first()
    .waitFor()

  // More pages arrive on the way, while only the cards near the visible ones are there.
  await page.getByRole('radio', {name: 'Closest'}).waitFor({state: 'hidden'})
  await cards(page).nth(2).focus()
  await list(page).hover()
  while ((await place(page)) < 4000) {
    await page.mouse.wheel(0, 500)
    await page.waitForTimeout(30)
  }
  assert((await cards(page).count()) < 50)

  // The keyboard goes on where it was.
  const focused = () => page.evaluate(() => document.activeElement?.closest('li')?.ariaPosInSet)
  // The focused card must survive although it has long been scrolled out of view.
  assert.equal(await focused(), '3')
  // A card may have several tab stops, so Tab is pressed until the focus leaves it. The next one
  // must be card 4, not one of those now in view.
  while ((await focused()) === '3') await page.keyboard.press('Tab')
  assert.equal(await focused(), '4')
  await list(page).evaluate((element) => {
    element.scrollTop = 4000
  })
  await page.waitForTimeout(100)

  const before = await place(page)
  // Whichever card lies in the middle opens. The offset was read just before, and must be the same
  // to the pixel after going back.
  await page.mouse.click(PHONE.width / 2, PHONE.height / 2)
  await list(page).waitFor({state: 'hidden'})
  await page.goBack()
  await list(page).waitFor()
  assert.equal(await place(page), before)

  await page.getByRole('button', {name: 'open search'}).click()
  const field = page.getByLabel('Search listings')
  await field.fill('b')
  await field.press('Enter')
  await page.getByText("You haven't typed enough characters.").waitFor()
  await field.fill('bread')
  await field.press('Enter')
  const found = page.getByTestId('flatlist').last()
  const heart = found.getByRole('button', {name: /like/i}).first()
  // With 7 likes on the button, the wait below is for 8. Without a number this is NaN, and the
  // wait fails.
  const likes = Number((await heart.innerText()).match(/\d+/)?.[0])
  await heart.click()
  await heart.getByText(String(likes + 1)).waitFor()
  await field.fill('zeppelin')
  await field.press('Enter')
  await page.getByText('Nothing found within 50 km').waitFor()
})

journey('quick changes of section end with the listings of the last one', async (visit) => {
  const {page, service} = visit
  await signIn(visit)
  await cards(page).first().waitFor()
  const food = await shown(page)
  await scrollBy(page, 2000)

  // Holds back one search, the one Products sets off, so that its reply comes after that for
  // Borrow.
  await service('/test/delay', {route: SEARCH, ms: 1200, times: 1})
  await tab(page, 'Products').click()
  await chip(page, 'Borrow').click()
  await cards(page).first().waitFor()
  const lent = await shown(page)
  assert.equal(await place(page), 0)
  // Longer than the 1200 ms of delay, so the late reply has had time to do harm before the texts
  // are compared.
  await page.waitForTimeout(1500)
  assert.deepEqual(await shown(page), lent)

  await service('/test/delay', {route: SEARCH, ms: 600, times: 1})
  await tab(page, 'Food').click()
  // Read while the reply is held for 600 ms: cards of the section just left must be gone at once.
  assert.deepEqual(await shown(page), [])
  await cards(page).first().waitFor()
  assert.deepEqual(await shown(page), food)
})

journey('a filter shows what is chosen, and listings further away say when they cannot come', async (visit) => {
  const {page, service} = visit
  await signIn(visit)
  await tab(page, 'Products').click()
  await cards(page).first().waitFor()
  const choose = async (distance: string) => {
    await chip(page, distance).click()
    await chip(page, 'Apply').click()
    await chip(page, 'Apply').waitFor({state: 'hidden'})
  }
  await chip(page, 'Sort and filter').click()
  await choose('25 km')
  await chip(page, 'Sort and filter').click()
  // The tray has to come to rest, since isInView measures once and does not wait.
  await page.waitForTimeout(600)
  assert(await isInView(page, '25 km'))
  await choose('0.5 km')

  // Browsers bring chips into view by themselves, and must not bring the closed menu along.
  await chip(page, 'Wanted').evaluate((element) => element.scrollIntoView({inline: 'center'}))
  assert.equal((await list(page).boundingBox())?.x, 0)

  // Another section and back: nothing has brought the listings further away along.
  await chip(page, 'Buy').click()
  await chip(page, 'Free').click()
  await cards(page).first().waitFor()
  // The button comes after the nearby listings, and isVisible answers at once, so the list is
  // scrolled 500 pixels at a time until it shows.
  while (!(await chip(page, 'Show listings further away').isVisible())) await scrollBy(page, 500)
  await chip(page, 'Show listings further away').scrollIntoViewIfNeeded()
  await service('/test/refuse', {route: SEARCH, status: 503})
  await chip(page, 'Show listings further away').click()
  await chip(page, 'Try again').waitFor()
  assert(await isInView(page, 'Try again'))
  await chip(page, 'Try again').click()
  await page.getByText('A little further away').waitFor()
})

journey('a search answers the words and the section chosen last, however late the replies', async (visit) => {
  const {page, service} = visit
  await signIn(visit)
  await cards(page).first().waitFor()
  await chip(page, 'open search').click()
  // The listings stay in the document behind the search and have chips of the same names, so
  // last() picks those of the search.
  const section = (name: string) => chip(page, name).last()
  const results = page.getByTestId('flatlist').last()
  const field = page.getByLabel('Search listings')
  await field.fill('chair')
  await field.press('Enter')
  await results.getByText('chair').first().waitFor()

  // Two slow replies for three changes: lamp and Buy are held for 1500 ms, while the search for
  // Free overtakes them.
  await service('/test/delay', {route: SEARCH, ms: 1500, times: 2})
  await field.fill('lamp')
  await field.press('Enter')
  await section('Buy').click()
  await section('Free').click()
  await results.getByText('lamp').first().waitFor()
  const found = await results.getByRole('link').allInnerTexts()
  await page.waitForTimeout(1700)
  assert.deepEqual(await results.getByRole('link').allInnerTexts(), found)
  assert.equal(await section('Free').getAttribute('aria-pressed'), 'true')
})

journey(
  'listings that cannot be loaded say so, and come when asked for again or back online',
  async (visit) => {
    const {page, context, service} = visit
    await signIn(visit)
    await cards(page).first().waitFor()

    await service('/test/refuse', {route: SEARCH, status: 503})
    await tab(page, 'Products').click()
    await page.getByText('Sorry, something went wrong. Please try again!').waitFor()
    assert.equal(await cards(page).count(), 0)
    await chip(page, 'Try again').click()
    await cards(page).first().waitFor()

    await context.setOffline(true)
    // Fails for want of a connection. No button is pressed afterwards: being online again has to
    // load the section by itself.
    await chip(page, 'Buy').click()
    await page.getByText('Your internet connection appears to be offline. Please try again.').waitFor()
    await context.setOffline(false)
    await cards(page).first().waitFor()

    await page.getByRole('button', {name: 'open search'}).click()
    await service('/test/refuse', {route: SEARCH, status: 503})
    await page.getByLabel('Search listings').fill('chair')
    await page.getByLabel('Search listings').press('Enter')
    await chip(page, 'Try again').click()
    await page.getByText('All results are within 50 km of your home').waitFor()
  },
  {viewport: DESKTOP},
)
