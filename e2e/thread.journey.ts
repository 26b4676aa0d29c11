/*
 * Writes, loses, resends, blocks and scrolls in a conversation, with a second neighbour in a
 * browser of her own where two sides are needed. Journeys begin by signing in and opening a
 * conversation by a phrase from the list. Trouble comes in two ways: the service delays or refuses
 * a route, or Playwright intercepts a request to hold it or drop its reply. What counts afterwards
 * is what the thread shows, how often, and how far it is from its end.
 */
import assert from 'node:assert/strict'
import type {Page, Route} from 'playwright-core'
import {DESKTOP, journey, neighbour, PHONE, signIn, type Visit} from './harness.ts'

const SEND = 'POST /api/v2/conversations/:id/message'

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true})
const field = (page: Page) => page.getByRole('textbox', {name: 'Send textbox'})
const thread = (page: Page) => page.getByTestId('thread')
/**
 * The thread is in order of time, so the last list item is the newest message.
 */
const newest = (page: Page) => thread(page).getByRole('listitem').last()

async function openConversation(visit: Visit, words: string) {
  const {page} = visit
  await signIn(visit)
  await page.getByRole('tab', {name: 'Messages'}).click()
  await page.getByText(words).click()
  // The phrase also stands in the list of conversations, so waiting for it inside the thread shows
  // that the messages are there.
  await thread(page).getByText(words).waitFor()
  // The id is the last part of the address: /conversations/7 gives 7.
  return Number(page.url().split('/').at(-1))
}

/**
 * Filling replaces what is in the field, so a draft left there is gone. To add to one, the
 * journeys type key by key.
 */
async function write(page: Page, text: string) {
  await field(page).fill(text)
  await field(page).press('Enter')
}

/** The service takes what it is sent, but nobody hears of it. */
async function loseReply(route: Route) {
  // Fetching passes the request on to the service, and aborting afterwards makes it look failed to
  // the page. The fetch has to be finished first, or the message might not have arrived.
  await route.fetch()
  await route.abort()
}

/** How far the thread is from its newest end. */
const distance = (page: Page) =>
  thread(page).evaluate(({scrollHeight, scrollTop, clientHeight}) => scrollHeight - scrollTop - clientHeight)

journey('two neighbours talk, each in a browser of their own', async (visit) => {
  const {page, context} = visit
  const id = await openConversation(visit, 'a cup of tea')
  const fatima = await neighbour(visit, 'Fatima')

  // The field is ready to be written in.
  await page.keyboard.insertText('Tea sounds good.')
  // With Shift the key breaks the line, without it the message is sent. The text is later read
  // with its line break in place.
  await field(page).press('Shift+Enter')
  await field(page).pressSequentially('Tomorrow?')
  await field(page).press('Enter')
  await newest(page).getByText('Unread').waitFor()
  assert.equal(await newest(page).getByText('Tea sounds good.').innerText(), 'Tea sounds good.\nTomorrow?')
  assert.equal(await field(page).inputValue(), '')

  // The origin is taken from the first browser's address, so both talk to the same service.
  await fatima.goto(new URL(`/conversations/${id}`, page.url()).href)
  await newest(fatima).getByText('Tomorrow?').waitFor()
  await field(fatima).fill('Hello! ')
  await button(fatima, 'Send a quick reply').click()
  await button(fatima, 'Still available').click()
  // A quick reply is added after what already stands in the field and does not replace it.
  assert.match(await field(fatima).inputValue(), /^Hello! Yes it is still available!/)
  await write(fatima, 'At four, by the bike.')
  await newest(fatima).getByText('Unread').waitFor()

  // An open thread finds the answer by itself.
  await newest(page).getByText('At four, by the bike.').waitFor()
  // The message is found by its words, as it is no longer the newest. Its status has changed from
  // Unread to Read because Fatima has opened the thread.
  await thread(page).getByRole('listitem').filter({hasText: 'Tomorrow?'}).getByText('Read').click()
  await page.getByText('Read status').waitFor()
  await page.getByText('Fatima').last().waitFor()
  // Going back closes the read status and must lead to the thread, not out of it.
  await page.goBack()
  await newest(page).getByText('At four').waitFor()

  // The banner covers the screen: it is told once, not with each look for an answer.
  await context.setOffline(true)
  const banner = page.getByText('No data connection')
  await banner.waitFor()
  await banner.waitFor({state: 'detached'})
  // Six seconds leave room for further looks for an answer, which fail as well and must stay
  // quiet.
  await page.waitForTimeout(6000)
  assert.equal(await banner.count(), 0)
  await context.setOffline(false)
  await write(fatima, 'Still there?')
  await newest(page).getByText('Still there?').waitFor()
})

journey('nothing written is lost, whatever fails, and nothing is sent twice', async (visit) => {
  const {page, service} = visit
  await openConversation(visit, 'a cup of tea')
  // Two refusals, one for each of the messages that follow.
  await service('/test/refuse', {route: SEND, status: 503, times: 2})
  await write(page, 'First')
  await write(page, 'Second')
  // Index 1 is the second match, so this waits until both messages are marked.
  await page.getByText('Not sent').nth(1).waitFor()
  await field(page).fill('Half a thou')
  await page.goBack()
  await page.getByText('a cup of tea').click()
  // The draft has to outlast leaving the thread, and a few lines on also a reload of the page.
  assert.equal(await field(page).inputValue(), 'Half a thou')
  await field(page).pressSequentially('ght')
  await page.reload()
  await page.getByText('Not sent').nth(1).waitFor()
  assert.equal(await field(page).inputValue(), 'Half a thought')

  await page.getByText('Not sent').first().click()
  await button(page, 'Send again').click()
  // A message sent again moves to the end of the thread, behind Second, which is still unsent.
  await newest(page).getByText('First').waitFor()
  // One mark is left by now, so the click needs no index.
  await page.getByText('Not sent').click()
  await button(page, 'Edit').click()
  // Editing takes the unsent message back into the field, on a line above the draft, so neither
  // text is lost.
  assert.equal(await field(page).inputValue(), 'Second\nHalf a thought')

  // The reply is lost with the page, but the service has the message.
  const {promise: onItsWay, resolve: hold} = Promise.withResolvers<Route>()
  // The handler only hands over the route and does not answer, so the request hangs until the
  // journey decides. It applies once, leaving later messages alone.
  await page.route('**/message', hold, {times: 1})
  await write(page, 'On my way')
  const message = await onItsWay
  await page.getByText('Sending').waitFor()
  await page.reload()
  await page.getByText('Not sent').waitFor()
  // The message reaches the service after the page that sent it has gone. The new page still
  // believes it unsent.
  await message.fetch()
  // A focus event makes the page look at the thread again without waiting for its own next look.
  await page.evaluate(() => window.dispatchEvent(new Event('focus')))
  await page.getByText('Not sent').waitFor({state: 'detached'})
  // The unsent copy and the delivered one must have become a single message.
  assert.equal(await thread(page).getByText('On my way').count(), 1)

  // Only the reply is lost. The same words may then be meant a second time.
  await page.route('**/message', loseReply, {times: 1})
  const yes = thread(page).getByText('Yes', {exact: true})
  await write(page, 'Yes')
  await page.getByText('Not sent').waitFor()
  await page.getByText('Not sent').waitFor({state: 'detached'})
  // Matching by words alone would swallow this one as a copy of the first, so two must stand there
  // in the end.
  await write(page, 'Yes')
  await yes.nth(1).waitFor()
  await page.getByText('Sending').waitFor({state: 'detached'})
  // Comparing both counts in one go shows the two numbers together if it fails.
  assert.deepEqual([await yes.count(), await page.getByText('Not sent').count()], [2, 0])
})

journey('whoever blocks a neighbour ends their conversation, also where it is open', async (visit) => {
  const {page, service} = visit
  await openConversation(visit, 'a cup of tea')
  const fatima = await neighbour(visit, 'Fatima')
  await fatima.goto(page.url())
  await thread(fatima).getByText('love the bike').waitFor()
  // An unsent draft, typed before the block, to see what becomes of it.
  await field(page).fill('Shall I bring cake?')

  // The slow answer keeps the spinner on screen long enough to be seen.
  await service('/test/delay', {route: 'POST /api/v2/report', ms: 1500, times: 1})
  await thread(fatima).getByRole('listitem').first().getByRole('button', {name: 'Message options'}).click()
  await button(fatima, 'Block').click()
  await fatima
    .getByRole('dialog')
    .getByRole('button', {name: /^Block/})
    .click()
  await fatima.getByTestId('loadingSpinner').waitFor()
  await button(fatima, 'Done').click()

  const gone = 'This conversation is not there any more.'
  await fatima.getByText(gone).waitFor()
  await page.getByText(gone).waitFor()
  // The conversation is over, but the words already written stay readable for their author.
  await page.getByText('Shall I bring cake?').waitFor()
  await page.goBack()
  await page.getByText('mind the scooter').waitFor()
  assert.equal(await page.getByText('a cup of tea').count(), 0)
})

journey('a thread opened by its address is at its end, also when the messages arrive last', async (visit) => {
  const {page, service} = visit
  await openConversation(visit, 'mind the scooter')
  // What stands below the thread grows while that is still short.
  await service('/test/delay', {route: 'GET /api/v2/user/points/calculators', ms: 3000})
  await service('/test/delay', {route: 'GET /api/v2/conversations/:id/messages', ms: 6000})
  // The reload makes the thread start from its address, with nothing loaded before. The messages
  // come about three seconds after the part below them.
  await page.reload()
  await thread(page).getByText('Pickup arranged for today').waitFor()
  await page.waitForTimeout(1000)
  // Fewer than two pixels allow for rounding. A height of 3000 scrolled by 2400 in a window of 600
  // gives 0, which is the very end.
  assert((await distance(page)) < 2)
})

/**
 * A drawing can be given any size in a line of text, so no large picture files are needed.
 */
const red = (width: number, height: number) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="#c33"/></svg>`
const picture = (name: string, width: number, height: number) => ({
  name,
  mimeType: 'image/svg+xml',
  buffer: Buffer.from(red(width, height)),
})

journey(
  'photos are sent small, open large, and can be taken back',
  async (visit) => {
    const {page, service} = visit
    await openConversation(visit, 'a cup of tea')
    // The wait for the chooser starts before the click that opens it, and several pictures can be
    // given at once.
    const choose = async (...pictures: ReturnType<typeof picture>[]) => {
      const chooser = page.waitForEvent('filechooser')
      await button(page, 'Send a photo').click()
      await (await chooser).setFiles(pictures)
    }
    // The browser asks before it loads a page again that still sends photos, also when one of them has arrived.
    await service('/test/delay', {route: 'POST /storage', ms: 3000, times: 1})
    // One of the two uploads is held for three seconds, so the other can arrive while photos are
    // still being sent.
    await choose(picture('slow.svg', 4000, 2000), picture('wide.svg', 4000, 2000))
    await newest(page).getByText('Unread').waitFor()
    const asked = page.waitForEvent('dialog')
    // Not awaited yet: the reload is stopped by the browser's question, and that has to be
    // answered first.
    const reload = page.evaluate(() => location.reload())
    // Dismissing the question keeps the page, and with it the upload that is still running.
    await (await asked).dismiss()
    await reload
    // Images with a blob address are the local previews. They have to give way to the two that the
    // service delivers.
    await page.waitForFunction(() => !document.querySelector('[data-testid=thread] img[src^=blob]'))
    await page.waitForFunction(() => document.querySelectorAll('[data-testid=thread] img[src*=token]').length === 2)
    const photo = newest(page).locator('img[src*=token]')
    // A natural width above zero means that the image has really loaded, so its box can be
    // measured.
    await page.waitForFunction((image) => (image as HTMLImageElement).naturalWidth > 0, await photo.elementHandle())
    // A picture 2000 pixels high is shown at 200, so it cannot fill the thread.
    assert.equal((await photo.boundingBox())?.height, 200)

    await newest(page)
      .getByRole('button', {name: /full screen/})
      .click()
    await page.getByRole('dialog', {name: 'Pictures'}).waitFor()
    await page.keyboard.press('Escape')
    await newest(page).getByRole('button', {name: 'Message options'}).click()
    await button(page, 'Delete').click()
    await page.getByText('This message will be deleted for everyone.').waitFor()
    await button(page, 'Delete').click()
    await newest(page).getByText('This message was deleted.').waitFor()

    // A photo whose reply is lost is found in the thread, and no longer stands there as unsent.
    await page.route('**/message', loseReply, {times: 1})
    await choose(picture('lost.svg', 400, 200))
    // One of the first two photos was deleted, so the one left and the new one make two again.
    await page.waitForFunction(() => document.querySelectorAll('[data-testid=thread] img[src*=token]').length === 2)
    await page.waitForFunction(() => !document.querySelector('[data-testid=thread] img[src^=blob]'))

    await service('/test/refuse', {route: 'POST /storage', status: 503, times: 2})
    await choose(picture('tall.svg', 300, 600))
    await page.getByText('Not sent').click()
    // The failed photo is still held by the page and can be sent without choosing the file again.
    await button(page, 'Send again').click()
    await newest(page)
      .getByRole('button', {name: /full screen/})
      .waitFor()
  },
  {viewport: DESKTOP},
)

journey('a long thread opens at its end, and grows upwards without a jump', async (visit) => {
  const {page, service} = visit
  const id = await openConversation(visit, 'a cup of tea')
  // Fills this conversation with 2000 numbered messages, far more than one page of them, so older
  // ones have to be fetched in steps.
  await service('/test/chat', {conversation: id, messages: 2000})
  await page.reload()
  await newest(page).getByText('No. 2000').waitFor()
  await page.waitForTimeout(500)
  assert((await distance(page)) < 2)

  // The total is read from the attribute for screen readers, because the rows in the document may
  // be fewer than the messages known.
  const total = async () => Number(await thread(page).getByRole('listitem').last().getAttribute('aria-setsize'))
  // The wheel acts where the pointer is, so it has to rest on the thread.
  await thread(page).hover()
  for (let pages = 1; pages < 4; pages += 1) {
    await service('/test/delay', {route: 'GET /api/v2/conversations/:id/messages', ms: 600, times: 1})
    // Page 1 is what the thread opens with and is left out by the lookahead: page=2& matches,
    // page=1& does not.
    const older = page.waitForRequest(/messages\?page=(?!1&)/)
    // Scrolls up 200 pixels about every 30 ms until an older page is requested. The pause yields
    // undefined and the request an object, which ends the loop.
    while (!(await Promise.race([older, page.waitForTimeout(30)]))) await page.mouse.wheel(0, -200)
    // Lets the scrolling come to rest. The answer is held for 600 ms, so the place can be measured
    // before the older messages arrive.
    await page.waitForTimeout(200)
    const row = thread(page).getByRole('listitem').nth(5)
    // The row is remembered by its number, such as No. 1950, since its index shifts as soon as
    // older rows are put in front of it.
    const [number = ''] = (await row.innerText()).match(/No\. \d+/) ?? []
    const place = async () => (await thread(page).getByText(number).boundingBox())?.y ?? 0
    const before = await place()
    const known = await total()
    // A larger total is the sign that the older messages have been added.
    while ((await total()) === known) await page.waitForTimeout(20)
    await page.waitForTimeout(200)
    // The remembered row must stay where the reader saw it, give or take two pixels, although the
    // thread has grown above it.
    assert(Math.abs((await place()) - before) < 2, `${number} moved from ${before} to ${await place()}`)
  }

  await write(page, 'Still here')
  await newest(page).getByText('Still here').waitFor()
  // Sending from far up in the thread brings the writer back down to the new message.
  assert((await distance(page)) < 2)
  // Makes sure that the distances were measured in the small window, as no viewport is given for
  // this journey.
  assert.deepEqual(page.viewportSize(), PHONE)
})
