/*
 * Changes the account, the profile and the home location, and ends with deleting the account.
 * Nearly everything starts from the menu, after a sign-in that has waited for the tabs to appear.
 * Refusals and delays are set with a number of times, so that one attempt fails or is slow and the
 * next goes through. Saving brings the user home, which is why reaching the browse page serves as
 * the sign of success, followed by a look at the stored values.
 */
import assert from 'node:assert/strict'
import {readFileSync} from 'node:fs'
import type {Page} from 'playwright-core'
import {ANA, checkAccessible, DESKTOP, journey, signIn, type Visit} from './harness.ts'

/**
 * A real JPEG, since the app has to open and crop it. The path is resolved from this module, so
 * the working directory does not matter.
 */
const picture = readFileSync(new URL('../App/Assets/Guide/Share.jpg', import.meta.url))

/**
 * With a regular expression Playwright ignores exact, so such a name needs its own anchors.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true})
const field = (page: Page, name: string) => page.getByRole('textbox', {name, exact: true})
const isAtHome = (page: Page) => page.waitForURL('**/browse')

async function openFromMenu(page: Page, item: string) {
  await button(page, 'open menu').click()
  await page.getByText(item, {exact: true}).click()
}

/**
 * Waiting for the tab makes sure the sign-in is complete before a journey moves on; going
 * elsewhere sooner could cut it short.
 */
async function enter(visit: Visit) {
  await signIn(visit)
  await visit.page.getByRole('tab', {name: 'Messages'}).waitFor()
}

journey('change the account: refused, failed half-way, left and at last saved', async (visit) => {
  const {page, service} = visit
  await enter(visit)
  await openFromMenu(page, 'Account')
  const email = field(page, 'Email address textbox')
  await email.fill('mei@tavo.example')
  await button(page, 'Save account').click()
  await page.getByText('Email address in use').waitFor()
  await checkAccessible(page)

  await email.fill('ana.ribeiro@tavo.example')
  await page.getByRole('combobox', {name: 'Distance unit'}).selectOption('Miles')
  // Saving uses two routes. The user data is accepted after 400 ms and the preferences are refused
  // once, which leaves the account half saved.
  await service('/test/refuse', {route: 'PUT /api/v1/users/preferences', status: 503, times: 1})
  await service('/test/delay', {route: 'PATCH /users', ms: 400, times: 1})
  await button(page, 'Save account').click()
  // Nobody leaves before they know how it went.
  await page.getByRole('progressbar').last().waitFor()
  // Going back while the save is under way must not leave the page, or the failure would be told
  // to nobody.
  await page.goBack()
  await page.getByText('Sorry, something went wrong').waitFor()
  assert.equal(await page.getByText('Success! All updated').count(), 0)
  // The form still counts as unsaved after the failure, so going back now asks first.
  await page.goBack()
  await button(page, 'Keep editing').click()

  // The delay keeps the first save running while the second half of the double click arrives.
  await service('/test/delay', {route: 'PATCH /users', ms: 400, times: 1})
  await button(page, 'Save account').dblclick()
  await isAtHome(page)
  await page.getByText('Success! All updated').waitFor()
  // Distances in the list must have switched to miles, in a form like 3mi or 0.4mi.
  await page
    .getByText(/^\d+(\.\d+)?mi$/)
    .first()
    .waitFor()
  await visit.open('/account')
  // The select is filled once the account has loaded, so its value is waited for and not read at
  // once.
  await page.waitForFunction(() => document.querySelector('select')?.value === 'mi')
  assert.equal(await email.inputValue(), 'ana.ribeiro@tavo.example')

  // Half a word is typed here and the other half after the question. Only if the focus returns to
  // the field, with the caret at the end, does it read Nobody.
  await field(page, 'First name textbox').fill('No')
  await page.goBack()
  await button(page, 'Keep editing').click()
  await page.getByRole('dialog').waitFor({state: 'detached'})
  // The question has given back the keyboard.
  await page.keyboard.type('body')
  // The button in the page and the menu are further ways out, and both must ask as the browser's
  // back does.
  await button(page, 'go back').click()
  await button(page, 'Keep editing').click()
  await openFromMenu(page, 'My Badges')
  await button(page, 'Keep editing').click()
  assert.equal(await field(page, 'First name textbox').inputValue(), 'Nobody')
  await page.getByRole('dialog', {name: /^Leave without/}).waitFor({state: 'detached'})
  await page.goBack()
  await button(page, 'Leave').click()
  await isAtHome(page)
  // The menu fades away slowly, and must not take what is typed meanwhile.
  const browser = await page.context().newCDPSession(page)
  // The DevTools protocol slows animations to a tenth of their speed, which stretches the moment
  // in which the closing menu could still hold the focus.
  await browser.send('Animation.enable')
  await browser.send('Animation.setPlaybackRate', {playbackRate: 0.1})
  await openFromMenu(page, 'Account')
  await email.fill('typed@at.once')
  assert.equal(await email.inputValue(), 'typed@at.once')
  // Leaving has thrown the edit away: Nobody was not saved, and the typed address has not landed
  // in this field.
  assert.equal(await field(page, 'First name textbox').inputValue(), 'Ana')
})

journey('whoever clears the cached data finds the listings at home again', async (visit) => {
  const {page} = visit
  await enter(visit)
  // These links have to appear twice, before and after clearing, to show that the list is fetched
  // afresh.
  const listings = page.getByTestId('flatlist').getByRole('link')
  await listings.first().waitFor()
  await openFromMenu(page, 'Account')
  await button(page, 'Clear cached data').click()
  await isAtHome(page)
  await listings.first().waitFor()
})

journey('cut a photo to a circle, describe oneself and find both again', async (visit) => {
  const {page, service} = visit
  await enter(visit)
  await openFromMenu(page, 'Profile')
  const choose = async () => {
    // The listener comes before the click, because the chooser's event is not repeated for a late
    // one.
    const chooser = page.waitForEvent('filechooser')
    await button(page, 'Change profile photo').click()
    await (await chooser).setFiles([{name: 'me.jpg', mimeType: 'image/jpeg', buffer: picture}])
    await page.getByRole('group', {name: /^Photo/}).focus()
  }
  await choose()
  await checkAccessible(page)
  // The crop is worked by keyboard and then abandoned with Escape, so the next choice has to start
  // over.
  await page.keyboard.press('ArrowRight')
  await page.keyboard.press('Tab')
  await page.keyboard.press('End')
  await page.keyboard.press('Escape')
  // The picture is refused once at the claim. After OK the user chooses again, and the second
  // attempt goes through.
  await service('/test/refuse', {route: 'PUT /api/v1/avatars/claim', status: 503, times: 1})
  await choose()
  await button(page, 'Choose').click()
  await button(page, 'OK').click()
  await choose()
  await button(page, 'Choose').click()
  await page.getByRole('dialog').waitFor({state: 'detached'})

  await field(page, 'About you textbox').fill('I swap books for bread.')
  await button(page, /^remove books$/i).click()
  // Without the button beside it.
  await field(page, 'Likes text').fill('Sourdough')
  await button(page, 'Update your profile').click()
  await isAtHome(page)
  await page.getByText('Your profile has been updated!').waitFor()

  await button(page, 'open menu').click()
  // Attached is enough, since the picture need only be in the document and may not count as
  // visible.
  await page.locator('img[src*="/media/photos/"][src$="/large"]').first().waitFor({state: 'attached'})
  await visit.open('/profile')
  await page.getByText('sourdough').waitFor()
  // The exact match keeps a longer text that contains the word, such as the sentence about
  // swapping, from being counted.
  assert.equal(await page.getByText('books', {exact: true}).count(), 0)
  assert.equal(await field(page, 'About you textbox').inputValue(), 'I swap books for bread.')
})

journey(
  'move home, log out, and delete the account with the code',
  async (visit) => {
    const {page, service} = visit
    await enter(visit)
    const distances = page.getByTestId('flatlist').getByText(/^[\d.]+k?m$/)
    await distances.first().waitFor()
    // The texts are joined into one string for comparing, so 850m and 1.2km become 850m,1.2km.
    const before = String(await distances.allTextContents())
    await openFromMenu(page, 'Location')
    const address = page.getByPlaceholder('Search for an address or area')
    await address.fill('Muswell')
    await page
      .getByText(/^Muswell/)
      .first()
      .click()
    await service('/test/refuse', {route: 'PATCH /users', status: 503, times: 1})
    await button(page, 'Set home location').click()
    await button(page, 'OK').click()
    await button(page, 'Set home location').click()
    await isAtHome(page)
    await page.getByText('Success! All updated').waitFor()
    // The list follows once it has been loaded again.
    for (let tries = 0; tries < 50 && String(await distances.allTextContents()) === before; tries++)
      await page.waitForTimeout(100)
    // The loop gives up after 50 rounds of 100 ms, about five seconds, so a list that stays the
    // same fails here and does not hang.
    assert.notEqual(String(await distances.allTextContents()), before)

    await openFromMenu(page, 'Account')
    await button(page, 'Logout').click()
    await button(page, 'Sign up').waitFor()
    await enter(visit)

    await visit.open('/account')
    await button(page, 'Delete my account').click()
    // A locator searches anew with each use, so this one also works in the dialog when it is
    // opened a second time.
    const code = field(page, 'Please enter code here: textbox')
    await code.fill('guess')
    await service('/test/delay', {route: 'DELETE /users', ms: 400, times: 1})
    await button(page, 'Delete Account').click()
    await page.getByRole('progressbar').last().waitFor()
    // Escape during the running request must not close the dialog, or the answer about the wrong
    // code would be lost. Once that has come, the same key does close it.
    await page.keyboard.press('Escape')
    await page.getByText('Oh no! Please check code').waitFor()
    await checkAccessible(page)
    await page.keyboard.press('Escape')
    await button(page, 'Delete my account').click()
    // The code is read from between the quotation marks in the prompt. Without a match it becomes
    // an empty string.
    const [, expected = ''] = /"(.+)"/.exec(await page.getByText('Enter the code').innerText()) ?? []
    await code.fill(expected)
    await button(page, 'Delete Account').click()
    await button(page, 'Sign up').waitFor()

    // The same credentials must now be turned down, leaving the visitor on the password page.
    await signIn(visit, ANA)
    await page
      .getByText(/password/i)
      .last()
      .waitFor()
    assert.match(page.url(), /login-password/)
  },
  {viewport: DESKTOP},
)
