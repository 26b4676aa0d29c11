/*
 * Two journeys in a browser: one follows the activity feed from the dot on the bell to a feed with
 * nothing unread and on to a fresh like, the other sets e-mail preferences and reads them back
 * after a reload. The steps lean on the ones before them: the number of unread rows counted early
 * is the measure for later asserts, and a refusal is asked of the service just before the press
 * that should meet it. Counts are read once and do not wait, so a wait or a closed dialog comes
 * before them.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {checkAccessible, DESKTOP, journey, neighbour, signIn} from './harness.ts'

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true})
/**
 * Playwright will not act on a locator that matches two elements, so where the document holds more
 * than one list the last is meant.
 */
const list = (page: Page) => page.getByTestId('flatlist').last()
const unread = (page: Page) => list(page).getByRole('img', {name: 'New'})
/** On narrow screens the stream has other buttons in the bell's place. */
const bellDot = (page: Page) => button(page, 'Activity Feed').getByTestId('dot')

journey(
  'follow what neighbours did, come back to the same place, and have it all read',
  async (visit) => {
    const {page, service} = visit
    await signIn(visit)
    await bellDot(page).waitFor()
    await button(page, 'Activity Feed').click()
    await unread(page).first().waitFor()
    await checkAccessible(page)

    const news = await unread(page).count()
    await list(page).getByRole('link', {name: 'your listing'}).first().click()
    await page.waitForURL(/articles\/\d+/)
    await page.goBack()
    // Indexes start at 0: with 3 unread rows the last is number 2, and it is gone once one of the
    // three has been read. Counting without this wait could still find the old 3.
    await unread(page)
      .nth(news - 1)
      .waitFor({state: 'detached'})
    assert.equal(await unread(page).count(), news - 1)

    const markAll = button(page, 'Mark all as read')
    await service('/test/refuse', {route: 'PUT /api/v2/activities/last_read', status: 503})
    await markAll.click()
    await button(page, 'OK').click()
    // The refused request must leave the rows unread; the same button then gets a second try.
    assert.equal(await unread(page).count(), news - 1)
    await markAll.click()
    await page.getByText('You’re all caught up').waitFor()
    assert.deepEqual([await unread(page).count(), await bellDot(page).count()], [0, 0])

    const wendy = await neighbour(visit, 'Wendy')
    await wendy.goto(new URL('/articles/1008', page.url()).href)
    await wendy.getByRole('button', {name: /^Like/}).first().click()
    await wendy.waitForLoadState('networkidle')
    // Stands in for coming back to the tab. The wait for a quiet network before it gives Wendy's
    // like time to reach the service.
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')))
    await list(page).getByRole('link', {name: 'Wendy'}).getByRole('img', {name: 'New'}).waitFor()
    await bellDot(page).waitFor()

    await button(page, 'Notification preferences').click()
    await page.getByText('Marketing emails').waitFor()
    await page.goBack()
    await page.getByText('Home', {exact: true}).first().waitFor()
  },
  {viewport: DESKTOP},
)

journey('choose which e-mails come, and find the choice again', async (visit) => {
  const {page, service} = visit
  const toggle = (name: string) => page.getByRole('switch', {name})
  const delay = page.getByRole('combobox', {name: 'Email delay'})
  await signIn(visit)
  await button(page, 'open menu').click()
  await page.getByText('Notification preferences').click()

  // Browsers get no pushes, and say so.
  await toggle('Push notifications').click()
  await page.getByText('Push notifications come to your phone').waitFor()
  await button(page, 'OK').click()
  assert.equal(await toggle('Push notifications').isChecked(), false)

  // The wait for the answer starts before the change, since a quick answer would be missed by a
  // wait that starts after it.
  const save = (change: () => Promise<unknown>) => Promise.all([page.waitForResponse(/users\/preferences/), change()])
  await save(() => delay.selectOption('4 hours'))
  await save(() => toggle('Message reminders').click())
  await delay.waitFor({state: 'detached'})
  await save(() => toggle('Message reminders').click())
  await save(() => toggle('Impact and community updates').click())
  // The choice is held in minutes, 4 × 60 = 240, and has outlived switching the reminders off,
  // which took the field away, and on again.
  assert.equal(await delay.inputValue(), '240')

  await service('/test/refuse', {route: 'PUT /api/v1/users/preferences', status: 503})
  await toggle('Emails').click()
  await button(page, 'OK').click()
  await page.reload()
  await delay.waitFor()
  assert.equal(await delay.inputValue(), '240')
  assert.equal(await toggle('Impact and community updates').isChecked(), true)
})
