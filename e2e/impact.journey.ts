/*
 * Walks two visits that check the impact figures of a neighbourhood and of its people. One follows
 * a newcomer from a line of text to the neighbourhood's page, its information panel and back. The
 * other notes figures for two people in separate browsers, lets one confirm a handover to the
 * other, and expects each figure to have grown by a fixed amount. Figures are read from the page
 * as text, and as they show zero until loaded, the helpers poll.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {ANA, checkAccessible, journey, neighbour, PHONE, signIn} from './harness.ts'

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).filter({visible: true})

/** The figure above its words. */
async function figure(page: Page, words: string) {
  // On this axis `[1]` means the nearest element before the words, not the first one in the
  // parent.
  const text = await page.getByText(words).locator('xpath=preceding-sibling::*[1]').innerText()
  // Dropping every non-digit turns "1,250" into 1250. Text without any digit gives 0, which the
  // helpers below take as not yet arrived.
  return Number(text.replace(/\D/g, ''))
}

/** Waits for the figure, which is zero until it has arrived. */
async function reads(page: Page, words: string, expected: number) {
  // Polls for about five seconds at most. The assertion then reads once more, so a failure reports
  // the figure that was really there.
  for (let tries = 0; tries < 50 && (await figure(page, words)) !== expected; tries++) await page.waitForTimeout(100)
  assert.equal(await figure(page, words), expected)
}

/** The figure of somebody who has shared before. It is zero until it has arrived. */
async function known(page: Page, words: string) {
  for (let tries = 0; tries < 100; tries++) {
    const amount = await figure(page, words)
    if (amount > 0) return amount
    await page.waitForTimeout(100)
  }
  throw new Error(`Nothing arrived above "${words}"`)
}

journey('newcomers are invited to see what their neighbourhood has achieved', async (visit) => {
  const {page} = visit
  await signIn(visit, {...ANA, email: 'ravi@tavo.example'})
  await page.getByText('They shared 13 listings').dblclick()
  await page.getByText('Recently active neighbours').waitFor()
  await button(page, 'Information').click()
  await page.getByText('2km radius').waitFor()
  await checkAccessible(page)
  await page.keyboard.press('Escape')
  await page.getByText('2km radius').waitFor({state: 'detached'})
  await checkAccessible(page)
  await page.goBack()
  await page.getByText('They shared 13 listings').waitFor()
})

journey('a handover moves what the neighbourhood and both people have achieved', async (visit) => {
  const {page, open} = visit
  await signIn(visit)
  await page.getByRole('tab', {name: 'Messages'}).waitFor()
  await open('/community-impact')
  await page.getByText('Recently active neighbours').waitFor()
  // Has to be noted before the handover. `known` refuses zero, so a figure that is still loading
  // cannot become the base.
  const given = await known(page, 'Listings given away')
  const ravi = await neighbour(visit, 'Ravi', PHONE)
  await button(ravi, 'open menu').click()
  await ravi.getByText('My Impact').click()
  await ravi.getByText('Total Impact').waitFor()
  const people = await known(ravi, 'People shared with')
  const saved = await figure(ravi, 'Money saved')

  await open('/conversations')
  await page.getByText('Is it heavy').click()
  await button(page, 'Yes').click()
  await page.getByRole('dialog').getByRole('button', {name: 'Yes'}).click()
  await page.getByRole('dialog').getByRole('button', {name: 'Confirm'}).click()
  await page.getByText('+50 karma points').waitFor()

  await ravi.goBack()
  await button(ravi, 'open menu').click()
  await ravi.getByText('My Impact').click()
  await reads(ravi, 'People shared with', people + 1)
  // Comparing the difference keeps the test free of the starting amount: 1000 before has to read
  // 1420 now.
  assert.equal((await figure(ravi, 'Money saved')) - saved, 420)
  await checkAccessible(ravi)
  await open('/community-impact')
  await reads(page, 'Listings given away', given + 1)
})
