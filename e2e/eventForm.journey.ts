/*
 * Fills in the event form in a browser, for events in person and online, new and cancelled, and
 * checks what reaches the service. The journeys enter at an address, fill in the fields, then save
 * while requests are refused, delayed or cut off. followSaves listens from before the first save
 * and gathers the successful writes in order, so that a journey can prove at its end that nothing
 * was created twice or left half done.
 */
import assert from 'node:assert/strict'
import {readFileSync} from 'node:fs'
import type {Page} from 'playwright-core'
import {checkAccessible, journey, signIn, type Visit} from './harness.ts'

const picture = readFileSync(new URL('../App/Assets/Guide/Share.jpg', import.meta.url))
/**
 * The part :id stands for a number both in the routes given to the service and in those that
 * followSaves records, so one constant serves for both.
 */
const OCCURRENCES = '/api/v2/articles/:id/events/occurrences'

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true})
const save = (page: Page) => page.getByTestId('save')
/**
 * The dot in can.t accepts a straight apostrophe as well as a curly one.
 */
const notice = (page: Page) => page.getByText(/^Error: Sorry we can.t submit this right now/)

/**
 * The first link in the list is awaited before the address changes, so the path is opened only
 * after signing in has led to a filled list.
 */
async function enter(visit: Visit, path: string) {
  await signIn(visit)
  await visit.page.getByTestId('flatlist').getByRole('link').first().waitFor()
  await visit.open(path)
}

/** The day after tomorrow, as a date field takes it. */
const soon = () => new Date(Date.now() + 2 * 86_400_000).toISOString().slice(0, 10)

async function addPhoto(page: Page) {
  const chooser = page.waitForEvent('filechooser')
  await button(page, 'Add up to 10 images').click()
  await (await chooser).setFiles([{name: 'kites.jpg', mimeType: 'image/jpeg', buffer: picture}])
}

/**
 * Leaves out the photo, the place and the end, which the journeys add themselves. The start is
 * 18:30 two days from now, and the end times used elsewhere are measured against it.
 */
async function fillIn(page: Page, name: string) {
  await page.getByLabel('Event name').fill(name)
  await page.getByLabel('Start date').fill(soon())
  await page.getByLabel('Start time').fill('18:30')
  await page.getByLabel('Description', {exact: true}).fill('Kites are there, wind is ordered.')
}

/** What the service has taken, by method and address, in order, with its replies. */
function followSaves({page}: Visit) {
  // Replies are kept as promises, since reading a body takes time; pushing at once keeps the order
  // in which the responses came.
  const saves: {route: string; reply: Promise<Record<string, unknown>>}[] = []
  page.on('response', (response) => {
    const method = response.request().method()
    // Makes addresses comparable: /xhr/api/v2/articles/536/events/occurrences becomes
    // /api/v2/articles/:id/events/occurrences. Two digits are the least that is replaced, so the 2
    // of v2 stays.
    const path = new URL(response.url()).pathname.replace('/xhr', '').replace(/\d{2,}/g, ':id')
    if (method !== 'GET' && path.startsWith('/api/v2/articles') && response.ok())
      saves.push({route: `${method} ${path}`, reply: response.json()})
  })
  return saves
}

journey('add an event in person, though each step of saving it fails once', async (visit) => {
  const {page, service} = visit
  await enter(visit, '/add-event')
  const saves = followSaves(visit)
  await save(page).click()
  await page.getByText('You must add an image').waitFor()
  await page.getByText('In-person events must have a location').waitFor()
  await checkAccessible(page)

  await fillIn(page, 'Kite flying')
  await button(page, 'Search for an address').click()
  await page.getByRole('textbox', {name: /address or area/}).fill('Priory Park')
  await page.getByText('Priory Park').last().click()
  await button(page, 'Choose this address').click()
  await page.getByText('Middle Lane, London N8 8LN').waitFor()
  // Start and end fall on the same day, so 17:00 is before the start at 18:30 and is turned down;
  // 20:00 passes further down.
  await button(page, 'Add end time').click()
  await page.getByLabel('End date').fill(soon())
  await page.getByLabel('End time').fill('17:00')

  // A save waits for the photo.
  await service('/test/delay', {route: 'POST /storage', ms: 1500, times: 1})
  await addPhoto(page)
  await save(page).click()
  await page.getByText('End cannot be before start').waitFor()
  await page.getByLabel('End time').fill('20:00')
  // The routes stand in the order in which saving uses them. The first save fails at once, the
  // second gets past the article and fails at the occurrence, the third fails at the last step,
  // and the save after the loop goes through.
  for (const route of ['POST /api/v2/articles', `POST ${OCCURRENCES}`, 'PATCH /api/v2/articles/:id']) {
    await service('/test/refuse', {route, status: 503, times: 1})
    // The notice of the round before might still be showing, so this round's own 503 is awaited
    // before looking for it.
    const refusal = page.waitForResponse((response) => response.status() === 503)
    await save(page).click()
    await refusal
    await notice(page).waitFor()
  }
  await save(page).click()
  await page.getByText('Congrats on sharing your event!').waitFor()
  // Four saves may leave only one article and one occurrence: a retry has to go on from the step
  // that failed.
  const created = saves.map(({route}) => route).filter((route) => route.startsWith('POST'))
  assert.deepEqual(created, ['POST /api/v2/articles', `POST ${OCCURRENCES}`])
  // The last write is the PATCH, and its reply shows that the event went live.
  assert.equal((await saves.at(-1)?.reply)?.status, 'active')

  await button(page, 'Share event').click()
  await button(page, 'Share the link').waitFor()
  await page.goBack()
  await button(page, 'View event').click()
  await button(page, 'Interested').waitFor()
})

journey('add an event online, and keep it while the connection comes and goes', async (visit) => {
  const {page, context, service} = visit
  await enter(visit, '/add-event')
  const saves = followSaves(visit)
  await fillIn(page, 'Kites: the theory')
  // An arrow key moves the choice within a group of radio buttons, so this picks the next one by
  // keyboard.
  await page.getByRole('radio', {name: 'In person'}).press('ArrowRight')
  await page.getByLabel('Web link').fill('meet.example/kites')
  await addPhoto(page)
  await button(page, 'Remove photo 1').waitFor()

  // Whoever goes back is asked first.
  await page.goBack()
  await button(page, 'Keep editing').click()
  await context.setOffline(true)
  await save(page).click()
  await notice(page).waitFor()
  await context.setOffline(false)
  // The delay of 1500 ms keeps the save under way while Back is pressed, which then must not leave
  // the form.
  await service('/test/delay', {route: 'POST /api/v2/articles', ms: 1500, times: 1})
  await save(page).click()
  // While it is on its way, the form stays.
  await page.getByRole('progressbar').last().waitFor()
  await page.goBack()
  await page.getByText('Congrats on sharing your event!').waitFor()
  const occurrence = await saves.find(({route}) => route.endsWith('/occurrences'))?.reply
  assert.equal(occurrence?.location, 'https://meet.example/kites')
})

journey('Back leaves the form at once, also after a reload while an address was being looked up', async (visit) => {
  const {page} = visit
  // Starts from the list of events, so that Back has a page to return to, known by its Seed swap.
  await enter(visit, '/browse-events')
  await page.getByText('Seed swap').waitFor()
  await visit.open('/add-event')
  await button(page, 'Search for an address').click()
  await page.getByRole('textbox', {name: /address or area/}).waitFor()
  await page.reload()
  await page.getByLabel('Event name').waitFor()
  // A single step back has to reach the list, so the address search that was open during the
  // reload may not leave an entry of its own in the history.
  await page.goBack()
  await page.getByText('Seed swap').waitFor()
})

// Ana's picnic, which is cancelled.
const PICNIC = '/events/536/occurrence/536/edit'

journey('change a cancelled event and bring it back', async (visit) => {
  const {page} = visit
  await enter(visit, PICNIC)
  const saves = followSaves(visit)
  const name = page.getByLabel('Event name')
  await name.waitFor()
  assert.equal(await name.inputValue(), 'Picnic in the park')
  await page.getByText('Priory Park, Middle Lane, London N8 8LN').waitFor()
  await name.fill('Picnic in the park, second try')
  await save(page).click()
  await page.getByText('Back on?').waitFor()
  await checkAccessible(page)
  await button(page, 'Yes').click()
  await page.getByText('Congrats on sharing your event!').waitFor()
  // Promise.all keeps the order of the saves. Comparing whole lists also proves that there were
  // exactly two writes, both answered with an active status.
  const statuses = await Promise.all(saves.map(async ({reply}) => (await reply).status))
  assert.deepEqual(statuses, ['active', 'active'])
})
