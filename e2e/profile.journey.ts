/*
 * A neighbour's profile is checked in two journeys: one gives a rating after an agreed pickup and
 * follows the new average to the message list, the other looks around a profile before asking for
 * anything. Refused, delayed and aborted calls are arranged just before the step they concern.
 * Since older screens stay in the page, most lookups go by what is visible.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {DESKTOP, journey, signIn} from './harness.ts'

/** Screens stay beneath the one in front. */
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({visible: true}).first()
const star = (page: Page, name: string) => page.getByRole('button', {name, exact: true})

journey('a neighbour is rated after a pickup, and every screen knows at once', async (visit) => {
  const {page, service} = visit
  await signIn(visit)
  await page.getByRole('tab', {name: 'Messages'}).click()
  await page.getByText('Is it heavy').click()
  await shown(page, 'Is Ravi going to pick this up?').waitFor()
  const thread = page.url()
  await page.getByRole('button', {name: 'Ravi'}).first().click()
  await shown(page, '4.5 (16 ratings)').waitFor()
  // Before a pickup is agreed there is nothing to rate. The count doesn't wait, so the profile's
  // rating is awaited first to be sure that the page is filled.
  assert.equal(await star(page, 'Give 1 star').count(), 0)

  await page.goBack()
  await page.getByRole('button', {name: 'Yes', exact: true}).click()
  await page.getByRole('dialog').getByText('Keep this listed').click()
  await page.getByRole('dialog').getByRole('button', {name: 'Yes'}).click()
  await shown(page, 'Confirmed, Ravi is collecting this!').waitFor()
  await page.getByText('+50 karma points').click()
  await page.getByRole('button', {name: 'Ravi'}).first().click()
  await shown(page, 'Tap to give Ravi a rating.').waitFor()

  const route = 'POST /api/v2/users/:id/rate'
  await service('/test/refuse', {route, status: 503})
  await star(page, 'Give 1 star').click()
  await shown(page, 'please try again').waitFor()
  await page.getByRole('button', {name: 'OK'}).click()
  await shown(page, 'Tap to give Ravi a rating.').waitFor()
  // Two quick presses must count as one rating. With the refused try that makes two calls, as the
  // request count below confirms.
  await star(page, 'Give 1 star').dblclick()
  await shown(page, 'You gave 1 star to Ravi. Tap to change.').waitFor()
  await shown(page, '+5 karma points').waitFor()
  // Taking 4.5 from 16 ratings as 72 points, one star gives 73 / 17, about 4.3. Five stars in its
  // place give 77 / 17, about 4.5, and the number stays 17 because a changed rating replaces the
  // old one.
  await shown(page, '4.3 (17 ratings)').waitFor()
  assert.equal(((await service('/test/requests')) as Record<string, number>)[route], 2)

  await star(page, 'Give 5 stars').click()
  await shown(page, 'Liking Tavo?').waitFor()
  await page.getByRole('button', {name: 'No thanks'}).click()
  await page.getByText('Liking Tavo?').waitFor({state: 'detached'})
  await shown(page, 'You gave 5 stars to Ravi. Tap to change.').waitFor()
  await shown(page, '4.5 (17 ratings)').waitFor()
  await page.goBack()
  await page.waitForURL(thread)
  await page.getByRole('button', {name: 'go back'}).click()
  // The list was loaded before the rating, yet has to show the new average without a reload.
  await page.getByRole('link').filter({hasText: 'Ravi'}).getByText('4.5').waitFor()
})

journey(
  'whoever thinks of asking looks at the neighbour first',
  async (visit) => {
    const {page, open, service} = visit
    await signIn(visit)
    await page.getByTestId('flatlist').getByRole('link').filter({hasText: 'Beth'}).first().click()
    await page.getByRole('button', {name: 'Beth'}).filter({visible: true}).first().click()
    await shown(page, 'Beth hasn’t been rated yet.').waitFor()
    await shown(page, 'Seedling').waitFor()

    const chip = (name: string) => page.getByRole('button', {name, exact: true}).filter({visible: true})
    const card = page.getByRole('link').filter({hasText: 'Peaches, slightly bruised', visible: true})
    await card.waitFor()
    // The answer to the first press comes after that to the second.
    await service('/test/delay', {route: 'GET /api/v2/users/:id/articles', ms: 1500, times: 1})
    await chip('Free').click()
    await chip('Wanted').click()
    await shown(page, 'When Beth adds a listing it will be shown here').waitFor()
    // The delayed answer for Free takes 1500 ms and this wait is longer, so it has come by now. It
    // mustn't put the card back under Wanted, the choice made last.
    await page.waitForTimeout(1800)
    assert.equal(await card.count(), 0)

    // Tabs of several screens can be visible at once; the last one belongs to the profile in
    // front.
    const tab = (name: string) => page.getByRole('tab', {name}).filter({visible: true}).last()
    await tab('Messages').click()
    await shown(page, "You don't have any messages with this user yet").waitFor()
    await tab('Listings').click()
    await card.waitFor()

    await open('/users/987654')
    await shown(page, 'This profile is no longer here').waitFor()
    const unknown = '**/users/profile/81'
    // Each load of this profile fails until the route is taken away, so Try again is pressed only
    // after that and can succeed.
    await page.route(unknown, (route) => route.abort())
    await open('/users/81')
    await page.getByRole('button', {name: 'Try again'}).waitFor()
    await page.unroute(unknown)
    await page.getByRole('button', {name: 'Try again'}).click()
    await shown(page, "Nina's impact").waitFor()
    // The name has come after the page.
    await shown(page, "Nina's profile").waitFor()

    await open('/users/25')
    await shown(page, '55 total collections').waitFor()
  },
  {viewport: DESKTOP},
)
