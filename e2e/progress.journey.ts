/*
 * Plays through what follows a completed hand-over: a celebration, a badge and the karma total.
 * Most journeys sign in, let the hand-over helper confirm the gift in Messages, and then look at
 * the levels or badges. The local service is told to delay or refuse a route just before the step
 * that needs it. Where something must be absent, a fixed pause comes first, because a count is
 * taken at once and would pass too early.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {checkAccessible, journey, signIn} from './harness.ts'

/**
 * Visible buttons alone count, so a button of the same name hidden elsewhere in the document
 * cannot make the match ambiguous.
 */
const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).filter({visible: true})

/** Confirms that something has been given away, which earns Ana a badge and a level. */
async function handOver(page: Page) {
  await page.getByRole('tab', {name: 'Messages'}).click()
  await page.getByText('Is it heavy').click()
  await button(page, 'Yes').click()
  await page.getByRole('dialog').getByRole('button', {name: 'Yes'}).click()
  await page.getByRole('dialog').getByRole('button', {name: 'Confirm'}).click()
  await page.getByText('+50 karma points').waitFor()
}

journey('giving something away brings a badge, a new level and the way to the next one', async (visit) => {
  const {page, open} = visit
  await signIn(visit)
  await handOver(page)

  await open('/my-levels')
  await page.getByText('You made it to the next level').waitFor()
  await checkAccessible(page)
  // The double click stands for an impatient user: claiming twice in a row must still end at the
  // one badge.
  await button(page, 'Claim now').dblclick()
  await page.getByText('You unlocked this badge').waitFor()
  await page.getByText('Good neighbour').waitFor()
  await checkAccessible(page)
  await page.keyboard.press('Escape')
  await page.getByText('Total 286 karma points').waitFor()
  // The two numbers belong together: 286 points held and 214 to go put the next level at 500.
  await page.getByRole('progressbar', {name: '214 points to Sunflower level'}).waitFor()

  await button(page, 'How to get karma points?').click()
  await page.getByText('Write a post').waitFor()
  await page.keyboard.press('Escape')
  await page.getByText('Write a post').waitFor({state: 'detached'})
})

journey('a celebration waits until nobody is writing', async (visit) => {
  const {page, open, service} = visit
  await signIn(visit)
  await handOver(page)
  // Nothing is celebrated before the levels are there, which leaves time to begin.
  await service('/test/delay', {route: 'GET /api/v2/user_levels', ms: 6000, times: 1})
  // The wait is set up before the page opens, since a response that came earlier would be missed.
  // It is awaited after typing has begun.
  const levels = page.waitForResponse('**/user_levels')
  await open('/account')
  const name = page.getByRole('textbox', {name: 'First name textbox'})
  await name.fill('Anabel')
  await levels
  // Long enough for a celebration to come.
  await page.waitForTimeout(2500)
  assert.equal(await button(page, 'Claim now').count(), 0)
  // Leaving the field is what lets the held-back celebration appear.
  await name.blur()
  await button(page, 'Claim now').waitFor()
})

journey('what has been celebrated stays over, also on the way forward and in another tab', async (visit) => {
  const {page, open, context} = visit
  await signIn(visit)
  await page.getByRole('tab', {name: 'Messages'}).waitFor()
  // The second tab loads its badges before the hand-over, so it starts out knowing nothing of the
  // new one.
  const other = await context.newPage()
  await other.goto(new URL('/user-badges', page.url()).href)
  await button(other, 'Local hero').waitFor()

  await handOver(page)
  await open('/my-levels')
  await button(page, 'Claim now').click()
  await button(page, 'View all badges').waitFor()
  await page.keyboard.press('Escape')
  await button(page, 'View all badges').waitFor({state: 'detached'})

  // Going forward in the history must not reopen what Escape has closed.
  await page.goForward()
  // Long enough for a celebration to come, or to come back.
  await page.waitForTimeout(2500)
  assert.equal(await button(page, 'View all badges').count(), 0)
  await page.getByText('Total 286 karma points').waitFor()

  await other.bringToFront()
  await button(other, 'open menu').click()
  await other.getByText('My Levels').click()
  await other.getByText('Total 286 karma points').waitFor()
  // It also asks for new badges first.
  await other.waitForTimeout(6000)
  assert.equal(await button(other, 'Claim now').count(), 0)
  assert.equal(await button(other, 'View all badges').count(), 0)
})

journey('badges tell how to earn them, and what others have earned', async (visit) => {
  const {page, open, service} = visit
  await signIn(visit)
  await page.getByRole('tab', {name: 'Messages'}).waitFor()
  await open('/user-badges')
  await button(page, 'Local hero').click()
  await page.getByText('Give away twenty things').waitFor()
  await page.reload()
  await button(page, 'Add a listing').waitFor()
  await page.goBack()
  await button(page, 'First share').click()
  await page.getByText('You gave something away').waitFor()

  await service('/test/refuse', {route: 'GET /api/v2/badges/user/:id', status: 503})
  await open('/badges-of/3')
  await button(page, 'Try again').click()
  await page.getByText("Priya's badges").waitFor()
  await button(page, 'Happy lender').waitFor()
  // Ana's own page also lists badges still to be earned, such as this one; Priya's must leave it
  // out.
  assert.equal(await button(page, 'Local hero').count(), 0)
})
