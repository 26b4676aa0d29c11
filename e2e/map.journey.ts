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
    await service('/test/delay', {route: SEARCH, ms: 800, times: 1})
    await page.getByRole('button', {name: 'Free', exact: true}).click()
    await page.getByRole('button', {name: 'Borrow', exact: true}).click()
    const reply = await page.waitForResponse(
      (response) => new URL(response.url()).searchParams.get('section') === 'borrow',
    )
    assert.equal(reply.status(), 200)
  },
  {viewport: DESKTOP},
)
