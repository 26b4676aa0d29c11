/*
 * Drives a browser through adding listings: giving things away, selling, lending, asking, and
 * passing on collected food. Small helpers look controls up by role and name, and the journeys
 * chain them: sign in, choose from the menu, add a photo, write, save, then find the title in the
 * list. Calls to the service arrange a refusal or a delay for one request, so they stand just
 * before the action that sends it. Waiters for a request, a response or a file chooser are made
 * before the click that causes the event and awaited afterwards.
 */
import assert from 'node:assert/strict'
import {readFileSync} from 'node:fs'
import type {Page} from 'playwright-core'
import {ANA, checkAccessible, DESKTOP, journey, signIn, type Visit} from './harness.ts'

const CREATE = 'POST /api/v2/articles'
/**
 * Found relative to this module, so the working directory does not matter. The same bytes serve
 * for carrots, lamps and pears; only the file name differs.
 */
const picture = readFileSync(new URL('../App/Assets/Guide/Share.jpg', import.meta.url))

/**
 * Without exact, a name also matches as part of a longer one, so 3 would fit a button called 13 as
 * well.
 */
const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true})
/** A row of a menu, by its first word; a filter of the list may have only that. */
const row = (page: Page, name: string) => page.getByRole('button', {name: new RegExp(`^${name}\\b.+`)})
const field = (page: Page, name: string) => page.getByRole('textbox', {name})
const save = (page: Page) => page.getByTestId('save')
const listed = (page: Page, title: string) => page.getByTestId('flatlist').getByText(title)

/**
 * A click waits until its row has appeared, so awaiting the names one by one lets Free, Food,
 * Collection walk down a menu that unfolds.
 */
async function choose(page: Page, ...rows: string[]) {
  await button(page, 'Add listing').click()
  for (const name of rows) await row(page, name).click()
}

/**
 * Files in others go into the same choice as the picture. The wait at the end is met by any photo
 * already there, so it tells something only on a form that had none.
 */
async function addPhoto(page: Page, name: string, ...others: {name: string; mimeType: string; buffer: Buffer}[]) {
  // Not awaited yet: the chooser opens through the click below, and awaiting it here would block
  // that click.
  const chooser = page.waitForEvent('filechooser')
  await button(page, 'Add up to 10 images').click()
  await (await chooser).setFiles([{name, mimeType: 'image/jpeg', buffer: picture}, ...others])
  await page
    .getByRole('button', {name: /^Remove photo/})
    .last()
    .waitFor()
}

/**
 * fill replaces what a field holds, so this may also be called on a form that was begun before.
 */
async function write(page: Page, title: string) {
  await field(page, 'Title').fill(title)
  await field(page, 'Description').fill('Hardly used')
}

const closeSuccess = (page: Page) => button(page, 'Close').click()

/** How often listings were sent, and arrived. */
function countSaves({page}: Visit) {
  // An object rather than a number, because the listener goes on counting after the return; a
  // plain number would stay at 0 for the caller.
  const sent = {count: 0}
  page.on('response', (response) => {
    // A reply of 503 is not ok and does not count. The address has to end in the path, which
    // leaves out requests that name a listing after it.
    if (response.request().method() === 'POST' && response.url().endsWith('/v2/articles') && response.ok()) sent.count++
  })
  return sent
}

journey(
  'give food away, through a refusal, a lost connection and a reload, and do it again with a copy',
  async (visit) => {
    const {page, service} = visit
    await signIn(visit)
    const saves = countSaves(visit)
    await choose(page, 'Free', 'Food')
    await save(page).click()
    await page.getByText('You must add an image').waitFor()
    await page.getByText('Title can not be blank').waitFor()
    await checkAccessible(page)

    // The PDF travels in the same choice as a good picture: the picture has to stay although the
    // other file brings up a notice.
    await addPhoto(page, 'carrots.jpg', {name: 'recipe.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF-')})
    const notice = page.getByText('This picture cannot be read here')
    await notice.waitFor()
    await button(page, 'OK').click()
    await notice.waitFor({state: 'detached'})
    await write(page, 'Carrots with their greens')
    await field(page, 'Pick-up times').fill('Tonight')
    // The reload comes while the pick-up location is open. Afterwards the same button is there
    // again, and the title behind it is still filled in.
    await button(page, 'Pick-up location').click()
    await button(page, 'Set pick-up location').waitFor()
    await page.reload()
    await button(page, 'Set pick-up location').click()
    assert.equal(await field(page, 'Title').inputValue(), 'Carrots with their greens')
    await save(page).click()
    await page.getByText('Please add at least 1 item').waitFor()
    await button(page, '3').click()

    // The refusal is used up by the next save. The form has to keep its text, so that a later save
    // can send it unchanged.
    await service('/test/refuse', {route: CREATE, status: 503, times: 1})
    await save(page).click()
    await button(page, 'OK').click()
    assert.equal(await field(page, 'Pick-up times').inputValue(), 'Tonight')
    // Holding the answer for 800 ms leaves room for the second click and for going back while the
    // save is still under way.
    await service('/test/delay', {route: CREATE, ms: 800, times: 1})
    // Waits for the request and not for its response, which is being held back.
    const sent = page.waitForRequest((request) => request.method() === 'POST' && request.url().endsWith('/articles'))
    await save(page).dblclick()
    await sent
    // What is being saved cannot be left half-way.
    await page.goBack()
    await page.getByText('“Carrots with their greens” is live!').waitFor()
    // One refused save and one double click leave a count of 1: the 503 is not counted, and the
    // second click must not send another listing.
    assert.equal(saves.count, 1)

    await button(page, 'Copy listing').click()
    // Only the title is typed anew. The photo and the number of items, without which the first
    // form was turned down, have to come with the copy.
    await field(page, 'Title').fill('More carrots')
    await page.goBack()
    await button(page, 'Keep editing').click()
    await save(page).click()
    await page.getByText('“More carrots” is live!').waitFor()
    await closeSuccess(page)
    await listed(page, 'More carrots').waitFor()
    await listed(page, 'Carrots with their greens').waitFor()
  },
)

/** The service takes the next new listing, but its answer never arrives. */
const loseAnswer = (page: Page) =>
  page.route(
    ({pathname}) => pathname.endsWith('/v2/articles'),
    async (route) => {
      // The request really reaches the service here, so the listing is made; aborting afterwards
      // shows the page nothing but a failed connection. The order matters, since an aborted route
      // is finished.
      await route.fetch()
      await route.abort()
    },
    {times: 1},
  )

journey('neither a late page nor another tab gets into what somebody writes', async (visit) => {
  const {page, context, service, open} = visit
  await signIn(visit)
  await page.getByRole('tab', {name: 'Messages'}).waitFor()
  // The listing opened next gets its answer after 3 seconds, when its form has been left and a new
  // one begun.
  await service('/test/delay', {route: 'GET /api/v2/articles/list/:ids', ms: 3000, times: 1})
  await open('/edit-listing/1008')
  // Made before the form is left, so the late answer cannot slip by. The dot in the pattern stands
  // for the slash.
  const arrival = page.waitForResponse(/articles.list/)
  await button(page, 'go back').click()
  await choose(page, 'Wanted')
  await field(page, 'Title').fill('Ladder')
  await arrival

  // A page of the same context shares cookies and local storage, so this tab needs no signing in,
  // and drafts kept there without care would mix.
  const other = await context.newPage()
  await other.goto(page.url())
  await addPhoto(other, 'pots.jpg')
  await write(other, 'Plant pots')
  await field(other, 'Pick-up times').fill('Any time')
  await addPhoto(page, 'ladder.jpg')
  await write(page, 'A long ladder')
  await field(page, 'Pick-up times').fill('Weekends')
  await loseAnswer(page)
  await save(page).click()
  await button(page, 'OK').click()
  // Both tabs are reloaded before saving, so what gets sent is the draft each one kept. For the
  // ladder it is the second sending, as the service took the first.
  for (const [tab, title] of [
    [other, 'Plant pots'],
    [page, 'A long ladder'],
  ] as const) {
    await tab.reload()
    await save(tab).click()
    await tab.getByText(`“${title}” is live!`).waitFor()
    await closeSuccess(tab)
  }
  await listed(page, 'Plant pots').waitFor()
  // count does not wait, so the pots are awaited first to be sure that the list is filled. One
  // ladder means that sending it twice made one listing.
  assert.equal(await listed(page, 'A long ladder').count(), 1)
})

journey('sell, lend and ask for things', async (visit) => {
  const {page} = visit
  await signIn(visit)

  await choose(page, 'Sell')
  await button(page, 'I understand').click()
  await addPhoto(page, 'lamp.jpg')
  await button(page, 'AI-ify ✨').click()
  await button(page, 'Discard').click()
  // The button has to be back before the title is read; discarding the suggestion must leave the
  // title empty.
  await button(page, 'AI-ify ✨').waitFor()
  assert.equal(await field(page, 'Title').inputValue(), '')
  await write(page, 'Reading lamp')
  // 0.2 lies below the lowest price of £0.50 and is turned down, while 1,200 is taken with its
  // comma and listed as £1,200.
  await field(page, 'Price').fill('0.2')
  await button(page, '1').click()
  await field(page, 'Pick-up times').fill('Weekends')
  await save(page).click()
  await page.getByText('The lowest price is £0.50').waitFor()
  await field(page, 'Price').fill('1,200')
  await save(page).click()
  await closeSuccess(page)
  await listed(page, 'Reading lamp').waitFor()
  // The price may stand in several places, and waitFor throws when its locator matches more than
  // one element.
  await listed(page, '£1,200').first().waitFor()

  await choose(page, 'Lend')
  await addPhoto(page, 'drill.jpg')
  await write(page, 'Electric drill')
  await page.getByText('who live within 2km').click()
  await field(page, 'Lending info').fill('Three days')
  await save(page).click()
  await page.getByText('Please confirm this before you lend something').waitFor()
  await page.getByRole('checkbox', {name: /I understand that/}).click()
  await save(page).click()
  await closeSuccess(page)
  await listed(page, 'Electric drill').waitFor()

  await choose(page, 'Wanted')
  await addPhoto(page, 'pots.jpg')
  await write(page, 'Plant pots')
  await page.goBack()
  await choose(page, 'Wanted')
  // The draft left by going back is offered again. Title and description are not typed a second
  // time, so finding Plant pots in the list proves that they were kept.
  await button(page, 'Carry on').click()
  await page.getByLabel('Photo 1 of 1').waitFor()
  await field(page, 'Pick-up times').fill('Any time')
  await save(page).click()
  await closeSuccess(page)
  await listed(page, 'Plant pots').waitFor()
})

journey(
  'list collected food for its slot, and change the slot on the way',
  async (visit) => {
    const {page} = visit
    await signIn(visit, {...ANA, email: 'keeper@tavo.example'})
    await choose(page, 'Free', 'Food', 'Collection')
    await page.getByRole('radio', {name: /Corner Bakery/}).click()
    await page.getByText('Remember this collection slot').click()
    await button(page, 'Confirm').click()
    await addPhoto(page, 'bread.jpg')
    await write(page, 'Yesterday’s sourdough')
    await button(page, '5').click()
    await field(page, 'Pick-up times').fill('Until eight')
    await page.getByText('Until midnight').waitFor()

    await page.getByRole('link', {name: 'click here to change it'}).click()
    await page.getByRole('radio', {name: /Greengrocer/}).click()
    await button(page, 'Confirm').click()
    await page.getByLabel('Photo 1 of 1').waitFor()
    const saved = page.waitForResponse((response) => response.url().endsWith('/v2/articles'))
    await save(page).click()
    // The outer await gives the response, the inner one its body. The id has to be that of the
    // slot picked last, not of the bakery chosen first.
    assert.equal((await (await saved).json()).collection.id, 2)
    await closeSuccess(page)
    await listed(page, 'Yesterday’s sourdough').waitFor()

    // The slot is remembered.
    await choose(page, 'Free', 'Food')
    await page.getByText('Patel’s Greengrocer', {exact: true}).waitFor()
    await addPhoto(page, 'pears.jpg')
    await write(page, 'Soft pears')
    await button(page, '5').click()
    await field(page, 'Pick-up times').fill('Until eight')
    // The name of this button contains its present value, Now, and clicking it brings up the list
    // to select from.
    await button(page, 'Make live Now').click()
    await page.getByRole('combobox', {name: 'Make live'}).selectOption('In 10 minutes')
    await save(page).click()
    await page.getByText('It goes live in 10 minutes.').waitFor()
  },
  {viewport: DESKTOP},
)
