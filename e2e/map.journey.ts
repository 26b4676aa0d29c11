/*
 * Checks the map with mouse, keyboard and failing services. `openMap` signs in, waits for a
 * cluster and then lets the app's own zoom settle, so that a later move counts as the person's.
 * The journeys then choose clusters, search a moved map and change category while a reply is
 * outstanding. Anything that alters the page or its requests is installed before the map opens.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {DESKTOP, journey, signIn, type Visit} from './harness.ts'

const SEARCH = 'GET /api/v2/articles/search'

const mapOf = (page: Page) => page.getByRole('application')
const clusters = (page: Page) => mapOf(page).getByRole('button', {name: /^\d+ listings$/})
const cards = (page: Page) => page.getByTestId('flatlist').last().getByRole('link')

async function openMap(visit: Visit) {
  await signIn(visit)
  await visit.page.getByRole('button', {name: 'open map'}).click()
  await clusters(visit.page).first().waitFor()
  // The zoom to the listings counts as the app's own move for two seconds.
  await visit.page.waitForTimeout(2100)
}

/**
 * Moves the map sideways by `across` pixels, to the right if positive. It grips 20 pixels below
 * the upper edge, and the eight steps give the map a series of moves instead of one leap.
 */
async function drag(page: Page, across: number) {
  const box = await mapOf(page).boundingBox()
  assert(box)
  const [x, y] = [box.x + box.width / 2, box.y + 20]
  await page.mouse.move(x, y)
  await page.mouse.down()
  await page.mouse.move(x + across, y, {steps: 8})
  await page.mouse.up()
}

journey('a cluster shows the cards of its listings, and a card leads to its listing', async (visit) => {
  await openMap(visit)
  const {page} = visit
  assert.equal(await cards(page).count(), 1)
  await clusters(page).first().click()
  await cards(page).nth(1).waitFor()
  await cards(page).first().click()
  await page.waitForURL((url) => !url.pathname.endsWith('/map'))
})

journey('a map that was moved offers to search there, and again when that fails', async (visit) => {
  await openMap(visit)
  const {page, service} = visit
  // Makes sure that the offer comes from the drag below and was not there already.
  assert.equal(await page.getByText('Search this area').count(), 0)
  await drag(page, -150)
  await service('/test/refuse', {route: SEARCH, status: 500})
  await page.getByText('Search this area').click()
  await page.getByText('Try again').click()
  await page.getByRole('button', {name: 'Refresh the map'}).waitFor()
  assert.equal(await page.getByText('Try again').count(), 0)
})

journey(
  'the keyboard moves the map, and a category chosen while another loads is shown in the end',
  async (visit) => {
    await openMap(visit)
    const {page, service} = visit
    await mapOf(page).press('ArrowRight')
    await page.getByText('Search this area').waitFor()
    // Slows the first search only, which is the one for "Free", so that the reply for "Borrow" can
    // overtake it.
    await service('/test/delay', {route: SEARCH, ms: 800, times: 1})
    const replyFor = (section: string) =>
      page.waitForResponse((response) => new URL(response.url()).searchParams.get('section') === section)
    // Both waits begin before the clicks. `Promise.all` keeps the order of its list, not of
    // arrival, so the first result is the reply for "Borrow" whichever comes first.
    const replies = Promise.all([replyFor('borrow'), replyFor('food,product')])
    await page.getByRole('button', {name: 'Free', exact: true}).click()
    await page.getByRole('button', {name: 'Borrow', exact: true}).click()
    const [borrow] = await replies
    const wanted = (await borrow.json()) as {title: string}[]
    assert(wanted[0])
    // Both replies are in by now, and the cards have to be those of the category chosen last, not
    // of the reply that came last.
    await cards(page).first().getByText(wanted[0].title).waitFor()
  },
  {viewport: DESKTOP},
)

journey(
  'a mouse reaches every card of a cluster, and the map beside a single one',
  async (visit) => {
    await openMap(visit)
    const {page} = visit
    const card = await cards(page).first().boundingBox()
    assert(card)
    // Starts 200 pixels to the right of the only card, level with it. The drag moves the map only
    // if the strip beside the card lets the mouse through.
    await page.mouse.move(card.x + card.width + 200, card.y + 20)
    await page.mouse.down()
    await page.mouse.move(card.x + card.width + 300, card.y + 20, {steps: 4})
    await page.mouse.up()
    await page.getByText('Search this area').waitFor()
    await clusters(page).first().click()
    await cards(page).nth(2).waitFor()
    const next = page.getByRole('button', {name: 'Next'})
    // "Next" disappears at the last card. The pause gives each slide time to end, and the limit of
    // 20 stops a button that never goes away.
    for (let pressed = 0; (await next.count()) > 0; pressed++) {
      assert(pressed < 20, 'The last card is never reached')
      await next.click()
      await page.waitForTimeout(600)
    }
    const last = await cards(page).last().boundingBox()
    // The right edge of the last card must lie within the window's 1280 pixels, so being in the
    // document is not enough.
    assert(last && last.x + last.width <= DESKTOP.width)
  },
  {viewport: DESKTOP},
)

journey('a server without map tiles is left alone, however much the map moves', async (visit) => {
  // Keeps repeated addresses, as the comparison at the end needs both the number of requests and
  // the number of different tiles.
  const asked: string[] = []
  await visit.page.route('**/tiles/**', (route) => {
    asked.push(route.request().url())
    return route.fulfill({status: 503})
  })
  await openMap(visit)
  await drag(visit.page, -100)
  await drag(visit.page, 100)
  await drag(visit.page, -100)
  const once = new Set(asked).size
  assert(once > 0)
  // Allows three requests for each tile on average: 40 different tiles may be asked for 120 times
  // at most.
  assert(asked.length <= 3 * once, `${once} tiles were asked for ${asked.length} times`)
})

journey('a browser that cannot draw maps says so in small ones, and still finds a new home', async (visit) => {
  const {page} = visit
  // Must be added before the first page opens, as it runs ahead of the page's own scripts. Every
  // canvas then answers null, as in a browser without drawing support.
  await page.addInitScript(() => {
    HTMLCanvasElement.prototype.getContext = () => null
  })
  await signIn(visit)
  await page.getByTestId('flatlist').getByRole('link').first().click()
  await page.getByText('The map cannot be shown here.').waitFor()
  await visit.open('/set-location')
  await page.getByPlaceholder('Search for an address or area').fill('Muswell')
  await page
    .getByText(/^Muswell/)
    .first()
    .click()
  await page.getByRole('button', {name: 'Set home location'}).click()
  await page.getByText('Success! All updated').waitFor()
})
