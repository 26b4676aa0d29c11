import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {checkAccessible, journey, neighbour, PHONE, signIn} from './harness.ts'

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).filter({visible: true})

/** The figure above its words. */
async function figure(page: Page, words: string) {
  const text = await page.getByText(words).locator('xpath=preceding-sibling::*[1]').innerText()
  return Number(text.replace(/\D/g, ''))
}

/** Waits for the figure, which is zero until it has arrived. */
async function reads(page: Page, words: string, expected: number) {
  for (let tries = 0; tries < 50 && (await figure(page, words)) !== expected; tries++) await page.waitForTimeout(100)
  assert.equal(await figure(page, words), expected)
}

async function known(page: Page, words: string) {
  await page.waitForLoadState('networkidle')
  return figure(page, words)
}

journey('a handover moves what both the neighbourhood and whoever gets something have achieved', async (visit) => {
  const {page} = visit
  await signIn(visit)
  const ravi = await neighbour(visit, 'Ravi', PHONE)
  await ravi.getByText('They shared 13 listings').waitFor()
  await ravi.getByText('Your neighbourhood').dblclick()
  await ravi.getByText('Recently active neighbours').waitFor()
  const given = await known(ravi, 'Listings given away')
  await button(ravi, 'Information').click()
  await ravi.getByText('2km radius').waitFor()
  await checkAccessible(ravi)
  await ravi.keyboard.press('Escape')
  await ravi.getByText('2km radius').waitFor({state: 'detached'})
  await checkAccessible(ravi)
  await ravi.goBack()
  await ravi.getByText('They shared 13 listings').waitFor()
  await button(ravi, 'open menu').click()
  await ravi.getByText('My Impact').click()
  await ravi.getByText('Total Impact').waitFor()
  const people = await known(ravi, 'People shared with')
  const saved = await figure(ravi, 'Money saved')

  await page.getByRole('tab', {name: 'Messages'}).click()
  await page.getByText('Is it heavy').click()
  await button(page, 'Yes').click()
  await page.getByRole('dialog').getByRole('button', {name: 'Yes'}).click()
  await page.getByRole('dialog').getByRole('button', {name: 'Confirm'}).click()
  await page.getByText('+50 karma points').waitFor()

  await ravi.goBack()
  await ravi.getByText('They shared 14 listings').click()
  await reads(ravi, 'Listings given away', given + 1)
  await ravi.goBack()
  await button(ravi, 'open menu').click()
  await ravi.getByText('My Impact').click()
  await reads(ravi, 'People shared with', people + 1)
  assert.equal((await figure(ravi, 'Money saved')) - saved, 420)
  await ravi.reload()
  await reads(ravi, 'People shared with', people + 1)
  await checkAccessible(ravi)
})
