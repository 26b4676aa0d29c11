/*
 * Walks through the help that the app offers: the guide behind a badge with its steps and videos,
 * a welcome for newcomers, and the page for businesses. Overlays are closed in turn by Escape and
 * by going back, and the journeys wait for what comes next before they go on.
 */
import assert from 'node:assert/strict'
import {journey, signIn} from './harness.ts'

journey('a badge leads to the guide, which explains, plays videos and helps to begin', async (visit) => {
  const {page, open} = visit
  const button = (name: string | RegExp) => page.getByRole('button', {name, exact: true})
  await signIn(visit)
  await page.getByRole('tab', {name: 'Messages'}).waitFor()
  await open('/user-badges')
  await button('First share').click()
  await button('Tips for sharing').click()

  // A regular expression ignores exact, so the words given need to be only part of the button's
  // name.
  const step = (name: string) => button(new RegExp(name))
  await step('Decide what you can spare').click()
  await step('Get verified').press('Enter')
  await page.getByText('Confirm your phone number once').waitFor()
  // Read only after the text of the second step shows, because count does not wait.
  assert.equal(await page.getByText('Look into the fridge').count(), 0)

  // The player is a document of its own, so its text has to be sought inside the frame with that
  // title.
  const video = (title: string, number: number) =>
    page.frameLocator(`iframe[title="${title}"]`).getByText(`Video ${number}`, {exact: true})
  await button('How Tavo works').click()
  await video('How Tavo works', 1).waitFor()
  await page.keyboard.press('Escape')
  await button('Get started').click()
  await video('Get started', 2).waitFor()
  await page.goBack()
  // The video closed by going back has to be taken out of the page, not just hidden.
  await page.locator('iframe').waitFor({state: 'detached'})

  await button('Give something away now').last().click()
  await page.getByText('What can I add?').waitFor()
  await page.keyboard.press('Escape')
  await button('See my impact').click()
  await page.waitForURL(/impact/)
})

journey('a chick marks who is new, and asks for a warm welcome', async (visit) => {
  const {page, open} = visit
  await signIn(visit)
  await page.getByRole('tab', {name: 'Messages'}).waitFor()
  await open('/users/11')
  await page.getByRole('button', {name: 'Newbie'}).click()
  await page.getByText('Sofia has just joined your neighbourhood').waitFor()
  await page.keyboard.press('Escape')
  await page.getByText('Sofia has just joined').waitFor({state: 'detached'})
})

journey('a business finds out how its surplus is collected', async (visit) => {
  const {page, context} = visit
  const address = 'https://tavo.example/businesses'
  // Set on the context, as the address opens in a new page that does not exist yet; no request
  // leaves for the real site.
  await context.route(address, (route) => route.fulfill({body: 'For businesses'}))
  await signIn(visit)
  await page.getByRole('button', {name: 'open menu'}).click()
  await page.getByRole('link', {name: 'Information for businesses'}).click()
  // The new page is awaited from before the click, so its opening cannot be missed.
  const opened = context.waitForEvent('page')
  await page.getByRole('button', {name: 'Book now'}).click()
  await (await opened).waitForURL(address)
})
