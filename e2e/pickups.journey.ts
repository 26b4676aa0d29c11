/*
 * Handovers between two neighbours are played through in the browser, from request or offer to
 * agreement, cancellation or refusal. One person acts on the visit's own page and the other on a
 * page from `neighbour`, so each step can be checked from both sides. Failures are arranged before
 * the press they are to meet: `/test/refuse` and `/test/delay` tell the service how to answer a
 * route, while `page.route` holds a request or loses its reply in the browser. Most journeys call
 * `start` first, then go to a listing or through `openConversation`, whose address also brings the
 * neighbour to the same chat. Counts read at the end show that nothing was sent twice.
 */
import assert from 'node:assert/strict'
import type {Page, Route} from 'playwright-core'
import {journey, neighbour, signIn, type Visit} from './harness.ts'

/** Screens stay beneath the one in front. */
const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).filter({visible: true})
const thread = (page: Page) => page.getByTestId('thread')
/**
 * A string matches any part of a text, whatever its case. `waitFor` also fails if several elements
 * match, so the words given here must occur in one place of the thread only.
 */
const says = (page: Page, text: string) => thread(page).getByText(text).waitFor()
/** Whoever comes back to their window sees what has happened. */
const comeBack = (page: Page) => page.evaluate(() => window.dispatchEvent(new Event('focus')))

/** The service takes what it is sent, but nobody hears of it. */
async function loseReply(route: Route) {
  // The fetch is awaited before the abort, so the service has already answered when the page sees
  // its request fail. With the abort first, the message would never arrive, and a journey would
  // test an ordinary failure instead.
  await route.fetch()
  await route.abort()
}

/** Signs in, and closes whatever is celebrated on the way: points come with each handover. */
async function start(visit: Visit) {
  const {page} = visit
  await signIn(visit)
  // The handlers have to be set before the steps they protect. Playwright runs one when its title
  // turns up while it is about to act on something else, so no journey needs to expect these
  // windows at a certain point.
  for (const title of ['Level Up!', 'Congratulations'])
    await page.addLocatorHandler(page.getByText(title), () => page.keyboard.press('Escape'))
}

/** Answers a tray, and waits for it to leave. */
async function choose(page: Page, answer: string, ...options: string[]) {
  const tray = page.getByRole('dialog')
  // Options are pressed in the order given and before the answer. With none given the answer is
  // pressed straight away, which is how the journeys meet a tray that still lacks a choice.
  for (const option of options) await tray.getByText(option).click()
  await tray.getByRole('button', {name: answer}).click()
}

/**
 * The same words find the chat in the list and then prove that its thread is open, so they must be
 * part of a message as well as of the preview. Callers mostly take the pathname from the result,
 * to send the neighbour there or to check later that the page has come back.
 */
async function openConversation({page}: Visit, words: string) {
  await page.getByRole('tab', {name: 'Messages'}).click()
  await page.getByText(words).click()
  await says(page, words)
  return new URL(page.url())
}

// Four presses of Send request meet four outcomes: a blank time, a refused request, a request that
// passes while its message is refused, and at last success. Beth must then find one greeting and
// one time.
journey('a free thing is asked for with a time, and collected', async (visit) => {
  const {page, service} = visit
  await start(visit)
  const beth = await neighbour(visit, 'Beth')
  await page.getByTestId('flatlist').getByRole('link').filter({hasText: 'Peaches, slightly bruised'}).click()
  await button(page, 'Request this').click()
  const time = page.getByRole('textbox', {name: 'Please specify a pickup time'})
  await button(page, 'Send request').click()
  await page.getByText('Pickup time field cannot be blank').waitFor()
  await time.fill('Today at six')
  // Without `times` the refusal is spent on one call. The next press therefore gets past the
  // request, and the refusal set for the message can show the half-finished case.
  await service('/test/refuse', {route: 'POST /api/v2/articles/:id/request', status: 503})
  await button(page, 'Send request').click()
  await page.getByText('please try again').waitFor()
  await button(page, 'OK').click()
  await service('/test/refuse', {route: 'POST /api/v2/conversations/:id/message', status: 503})
  await button(page, 'Send request').click()
  await page.getByText('but not your pickup time').waitFor()
  await button(page, 'OK').click()
  // Two quick presses stand for an impatient person. Together with the failed tries before them
  // they must leave a single message, which is counted on Beth's side.
  await button(page, 'Send request').dblclick()
  await page.getByText('Please wait for Beth to respond').waitFor()
  await page.waitForURL(/browse$/)

  await beth.getByRole('tab', {name: 'Messages'}).click()
  await beth.getByText('Today at six').click()
  await says(beth, 'Today at six')
  await thread(beth).getByText('Hi Beth').waitFor()
  // `count` doesn't wait but reads what is there at that moment, so it comes after the waits
  // above. Read earlier, it could see a thread that is still loading.
  assert.equal(await thread(beth).getByText('Today at six').count(), 1)
  await button(beth, 'Yes').click()
  await choose(beth, 'Yes', 'Keep this listed')
  await beth.getByText('+50 karma points').waitFor()
  await says(beth, 'Confirmed, Ana is collecting this!')
  // Without `exact` the word would be found in "Unlisted" too, and the check would pass for a
  // listing that had been taken down.
  await beth.getByText('Listed', {exact: true}).waitFor()

  await page.getByRole('tab', {name: 'Messages'}).click()
  await page.getByText('Pickup arranged').first().click()
  await says(page, 'you earned 20 karma points')
})

journey('a request that takes its time leaves people where they have gone meanwhile', async (visit) => {
  const {page, service} = visit
  await start(visit)
  await page.getByTestId('flatlist').getByRole('link').filter({hasText: 'Peaches, slightly bruised'}).click()
  // Only the first request is slow. Its 2000 ms outlast the 500 ms after which the page goes back,
  // so "At six" is still on its way when its form is left and "At seven" is begun.
  await service('/test/delay', {route: 'POST /api/v2/articles/:id/request', ms: 2000, times: 1})
  for (const time of ['At six', 'At seven']) {
    await button(page, 'Request this').click()
    await page.getByRole('textbox', {name: 'Please specify a pickup time'}).fill(time)
    await button(page, 'Send request').click()
    // Whoever goes back at once has not wanted to press.
    await page.waitForTimeout(500)
    await page.goBack()
  }
  // This is where the person has gone in the meantime. The late answers may show a notice here but
  // mustn't lead away, so going back from the conversation has to end at the same path.
  const {pathname} = new URL(page.url())
  await page.getByText('Please wait for Beth to respond').first().waitFor()
  await button(page, 'View messages').click()
  await says(page, 'At seven')
  await says(page, 'Hi Beth')
  // Two requests were sent for one listing, one of them delayed, yet the greeting may stand in the
  // thread only once.
  assert.equal(await thread(page).getByText('Hi Beth').count(), 1)
  await page.goBack()
  assert.equal(new URL(page.url()).pathname, pathname)
})

journey('a page loaded again while a request is on its way keeps the words, and sends nothing twice', async (visit) => {
  const {page} = visit
  await start(visit)
  const peaches = page.getByTestId('flatlist').getByRole('link').filter({hasText: 'Peaches, slightly bruised'})
  await peaches.click()
  await button(page, 'Request this').click()
  const time = page.getByRole('textbox', {name: 'Please specify a pickup time'})
  const words = page.getByRole('textbox', {name: /^Add a message/})
  await time.fill('Today at six')
  await words.fill('I love peaches')
  const form = new URL(page.url()).pathname
  // Sending takes two calls, the request and then the message with the time. Each round interrupts
  // one of them by a reload, and the second round relies on the time having been kept, since
  // nothing is filled in again.
  for (const address of ['**/request', '**/message']) {
    // The resolver itself serves as route handler: it hands the held request to the test and
    // doesn't answer it. The page thus waits for as long as the test likes, with no guessed delay.
    const {promise: onItsWay, resolve: hold} = Promise.withResolvers<Route>()
    await page.route(address, hold, {times: 1})
    await button(page, 'Send request').click()
    const request = await onItsWay
    await page.reload()
    await time.waitFor()
    assert.equal(await time.inputValue(), 'Today at six')
    // The added message is checked after the first interruption only; from the second round on,
    // just the time has to be in its field.
    if (address === '**/request') assert.equal(await words.inputValue(), 'I love peaches')
    // Only now does the service receive the call, when the page that made it is gone and can't
    // learn the result. The next press has to cope with something that was done unnoticed.
    await request.fetch()
  }
  await button(page, 'Send request').click()
  await page.getByText('Please wait for Beth to respond').waitFor()
  await peaches.click()
  await button(page, 'View messages').click()
  await says(page, 'I love peaches')
  // The time was let through once in the loop and sent again by the last press, so a count of one
  // shows that the repeat was recognised.
  for (const text of ['I love peaches', 'Today at six']) assert.equal(await thread(page).getByText(text).count(), 1)

  // The same time may be meant once more.
  await visit.open(form)
  await time.fill('Today at six')
  await button(page, 'Send request').click()
  await page.waitForURL(/browse$/)
  await peaches.click()
  await button(page, 'View messages').click()
  // `nth` counts from zero, so this waits for a second "Today at six". The same words sent from a
  // freshly opened form are a new message, not a repeat.
  await thread(page).getByText('Today at six').nth(1).waitFor()
})

journey('a lost reply to a time sends nothing twice, and stops no later request', async (visit) => {
  const {page} = visit
  await start(visit)
  const beth = await neighbour(visit, 'Beth')
  const time = page.getByRole('textbox', {name: 'Please specify a pickup time'})
  // The field must be empty before each new proposal: what was sent or seen to have arrived may
  // not be offered again as a draft. `inputValue` reads only once, hence the wait for the field
  // first.
  const propose = async () => {
    await time.waitFor()
    assert.equal(await time.inputValue(), '')
    await time.fill('Today at six')
    await button(page, 'Send request').click()
  }
  // The message reaches the service but the page is told that it failed. Waiting until the notice
  // is gone keeps a later call from taking the old notice for its own.
  const proposeInVain = async () => {
    await page.route('**/message', loseReply, {times: 1})
    await propose()
    await page.getByText('but not your pickup time').waitFor()
    await button(page, 'OK').click()
    await page.getByText('but not your pickup time').waitFor({state: 'detached'})
  }
  // Waiting for the last expected message shows that there are enough, and the count that there
  // aren't more. For `arrived(2)` it waits for `nth(1)` and then asks for exactly 2.
  const arrived = async (count: number) => {
    await comeBack(beth)
    await thread(beth)
      .getByText('Today at six')
      .nth(count - 1)
      .waitFor()
    assert.equal(await thread(beth).getByText('Today at six').count(), count)
  }
  await page.getByTestId('flatlist').getByRole('link').filter({hasText: 'Peaches, slightly bruised'}).click()
  await button(page, 'Request this').click()
  await proposeInVain()
  const form = new URL(page.url()).pathname
  await beth.getByRole('tab', {name: 'Messages'}).click()
  await beth.getByText('Today at six').click()
  await button(beth, 'Yes').click()
  await choose(beth, 'Yes', 'Keep this listed')
  await button(beth, 'Cancel pick up').click()
  await choose(beth, 'Confirm', 'keep listing available')
  await button(beth, '⚠️ Report as a no-show').waitFor()
  // The lost message was the first. Beth has since agreed to it and cancelled, so pressing again
  // with the same words is a new proposal and makes two.
  await button(page, 'Send request').click()
  await page.waitForURL(/browse$/)
  await arrived(2)

  await visit.open(form)
  await proposeInVain()
  // The third message has arrived without a reply. Neither the reload nor the next press may add
  // another, so Beth still has three afterwards.
  await page.reload()
  await button(page, 'Send request').click()
  await page.waitForURL(/browse$/)
  await arrived(3)

  await visit.open(form)
  await proposeInVain()
  await page.getByRole('button', {name: 'back'}).first().click()
  await page.getByRole('tab', {name: 'Messages'}).click()
  await page.getByText('Today at six').click()
  // The fourth message, whose reply was lost as well, is now seen in the thread by its sender.
  // From then on the form starts empty, and the same time proposed once more is the fifth.
  await thread(page).getByText('Today at six').nth(3).waitFor()
  await visit.open(form)
  await propose()
  await page.waitForURL(/browse$/)
  await arrived(5)
})

journey('whatever fails on the way, a handover stops there and goes on from there', async (visit) => {
  const {page, service} = visit
  await start(visit)
  const {pathname} = await openConversation(visit, 'Is it heavy')
  // The pattern matches either word as a whole, so one locator follows the listing through both
  // states. `innerText` is read only once, which is why a wait for the thread comes before each
  // reading.
  const state = page.getByText(/^(Unl|L)isted$/)
  const requests = async () => (await service('/test/requests')) as Record<string, number>

  // The order is that of the handover: confirm the pickup, change the listing, then settle the
  // other requests. Each is refused once, so every try gets one step further than the last.
  const routes = [
    'POST /api/v2/articles/:id/pickup',
    'PATCH /api/v2/articles/:id',
    'POST /api/v2/articles/:id/unavailable',
  ]
  for (const route of routes) await service('/test/refuse', {route, status: 503})
  await button(page, 'Yes').click()
  await choose(page, 'Yes')
  await choose(page, 'Confirm')
  await says(page, 'nothing is confirmed yet')
  await says(page, 'Is Ravi going to pick this up?')
  await button(page, 'Try again').click()
  await says(page, 'your listing hasn’t been changed yet')
  await says(page, 'Confirmed, Ravi is collecting this!')
  assert.equal(await state.innerText(), 'Listed')
  // What remains to be done must outlive the page: after the reload the same step is still
  // reported as open, and Try again goes on from there.
  await page.reload()
  await says(page, 'your listing hasn’t been changed yet')
  await button(page, 'Try again').click()
  await says(page, 'your other requests haven’t been taken care of yet')
  assert.equal(await state.innerText(), 'Unlisted')
  await button(page, 'Try again').dblclick()
  await page.getByText('+50 karma points').waitFor()
  await button(page, 'Cancel pick up').waitFor()
  const counts = await requests()
  // Each route is called twice, once refused and once successful. A third call would mean that a
  // later try, or the second press of the double click, had repeated a step already done.
  assert.deepEqual(
    routes.map((route) => counts[route]),
    [2, 2, 2],
  )

  // The service has cancelled the pickup, but nobody has heard of it.
  const ravi = await neighbour(visit, 'Ravi')
  await ravi.goto(new URL(pathname, page.url()).href)
  await says(ravi, 'you earned 20 karma points')
  // No `times` is given, so each later pickup call from this page loses its reply. The page must
  // still come to show the cancellation and the relisted article, and Ravi sees it when he returns
  // to his window.
  await page.route('**/pickup', loseReply)
  await button(page, 'Cancel pick up').click()
  await choose(page, 'Confirm', 'Cancel & relist')
  await button(page, '⚠️ Report as a no-show').waitFor()
  assert.equal(await state.innerText(), 'Listed')
  await comeBack(ravi)
  await says(ravi, 'Pickup cancelled')
})

journey('one gets it, the others are told', async (visit) => {
  const {page} = visit
  await start(visit)
  const {pathname} = await openConversation(visit, 'Is it heavy')
  await page.getByText('Two-seater sofa').click()
  await page.waitForURL(/\d+$/)
  const mei = await neighbour(visit, 'Mei')
  // The listing's number is the last part of its address, and the current page supplies the origin
  // for Mei's. She asks before Ravi is confirmed, so that there is another request to turn down.
  await mei.goto(new URL(`/request/${page.url().split('/').at(-1)}`, page.url()).href)
  await mei.getByRole('textbox', {name: 'Please specify a pickup time'}).fill('On Sunday')
  await button(mei, 'Send request').click()
  await mei.getByText('Please wait for Ana').waitFor()

  await visit.open(pathname)
  await button(page, 'Yes').click()
  await choose(page, 'Yes')
  await choose(page, 'Confirm')
  await says(page, 'Confirmed, Ravi is collecting this!')
  await page.getByText('+50 karma points').click()
  await mei.getByRole('tab', {name: 'Messages'}).click()
  await mei.getByText('This is no longer available').waitFor()
  await page.getByText('+50 karma points').waitFor({state: 'detached'})
  await visit.open('/conversations')
  // A known chat must be in the list before the next line looks for Mei's. An empty list still
  // loading would also give a count of 0 and prove nothing.
  await page.getByText('Street party planning').waitFor()
  assert.equal(await page.getByText('On Sunday').count(), 0)
})

journey('a ladder comes back, and is lent again', async (visit) => {
  const {page} = visit
  await start(visit)
  const {pathname} = await openConversation(visit, '👍')
  const fatima = await neighbour(visit, 'Fatima')
  await fatima.goto(new URL(pathname, page.url()).href)
  await says(fatima, 'Ana is borrowing this')
  await button(fatima, 'Cancel borrow').click()
  await choose(fatima, 'Confirm', 'Cancel borrow & unlist')
  await says(fatima, 'Is Ana borrowing this?')
  await fatima.getByText('Unlisted', {exact: true}).waitFor()
  // Fatima has acted in another window, so Ana's gets a focus event before it is expected to show
  // the news.
  await comeBack(page)
  await says(page, 'Borrow cancelled')

  await button(fatima, 'Yes').click()
  await choose(fatima, 'Yes', 'Keep this listed')
  await fatima.getByText('+40 karma points').waitFor()
  await fatima.getByText('Listed', {exact: true}).waitFor()
  await comeBack(page)
  await says(page, 'Borrow arranged')
})

journey('an offer is declined, a better one accepted, and the sale called off', async (visit) => {
  const {page, service} = visit
  await start(visit)
  const {pathname} = await openConversation(visit, 'a cup of tea')
  const fatima = await neighbour(visit, 'Fatima')
  await fatima.goto(new URL(pathname, page.url()).href)
  await says(fatima, 'Ana has sent you an offer')
  await button(fatima, 'Decline').click()
  await choose(fatima, 'Confirm', 'Archive this chat')
  await fatima.getByText('Offer declined').first().waitFor()
  await button(fatima, 'Accept').waitFor({state: 'detached'})

  await comeBack(page)
  await button(page, 'Make a new offer').first().click()
  const price = page.getByTestId('article-offer-price')
  assert.equal(await price.inputValue(), '85.00')
  await price.fill('')
  await button(page, 'Request').click()
  await page.getByText('Your offer cannot be blank').waitFor()
  // The decimal comma is typed on purpose: "80,50" has to come out as £80.50 in the thread.
  await price.fill('80,50')
  await service('/test/refuse', {route: 'POST /api/v2/articles/:id/offers', status: 503})
  await button(page, 'Request').click()
  await page.getByText("we can't submit this right now").waitFor()
  await button(page, 'Request').dblclick()
  await says(page, 'Ana has offered £80.50')
  assert.equal(await thread(page).getByText('Ana has offered').count(), 1)
  // The new offer was begun from this conversation and must end in it, not in a second one.
  assert.equal(new URL(page.url()).pathname, pathname)

  await comeBack(fatima)
  await button(fatima, 'Accept').click()
  await choose(fatima, 'Yes', 'Keep this listed')
  await says(fatima, 'Offer accepted 🎉 Now')
  await fatima.getByText('+30 karma points').click()
  await comeBack(page)
  await page.getByText('Offer accepted', {exact: true}).filter({visible: true}).waitFor()

  await button(fatima, 'Cancel pick up').click()
  // Confirming with nothing chosen must not cancel the sale. The tray stays and asks for an
  // option, then the reason and the fate of the listing are given one after the other.
  await choose(fatima, 'Confirm')
  await fatima.getByText('Please select an option').waitFor()
  await choose(fatima, 'Confirm', 'Buyer became unresponsive')
  await choose(fatima, 'Confirm', 'keep listing available')
  await service('/test/refuse', {route: 'PUT /api/v2/articles/:id/did-not-attend', status: 503})
  await button(fatima, '⚠️ Report as a no-show').click()
  await fatima.getByText('please try again').waitFor()
  await button(fatima, 'OK').click()
  await button(fatima, '⚠️ Report as a no-show').click()
  await says(fatima, 'Thank you for telling us')
  await comeBack(page)
  await button(page, 'Make a new offer').first().waitFor()
})

journey('a seller who is about to accept an offer learns that the price has changed', async (visit) => {
  const {page} = visit
  await start(visit)
  const {pathname} = await openConversation(visit, 'a cup of tea')
  const fatima = await neighbour(visit, 'Fatima')
  await fatima.goto(new URL(pathname, page.url()).href)
  await button(fatima, 'Accept').click()
  // The tray is left open with its option chosen but no answer given. Ana changes the price in the
  // meantime, so the Yes further down answers an offer that no longer stands.
  await fatima.getByRole('dialog').getByText('Keep this listed').click()

  // The service has the new offer, but only the second try gets to know.
  await page.route('**/offers', loseReply)
  await page.getByText('City bike, 7 gears').click()
  await page.waitForURL(/\/articles\//)
  await visit.open(`/make-an-offer/${page.url().split('/').at(-1)}`)
  await page.getByTestId('article-offer-price').fill('70')
  await button(page, 'Request').click()
  await page.getByText("we can't submit this right now").waitFor()
  await button(page, 'Request').click()
  await says(page, 'Ana has offered £70.00')
  // Request was pressed twice, and the service had the offer after the first press. The thread
  // must show the price once, although the first try looked like a failure.
  assert.equal(await thread(page).getByText('£70.00').count(), 1)

  await choose(fatima, 'Yes')
  await says(fatima, 'Ana has changed the price')
  await says(fatima, 'Ana has offered £70.00')
  await button(fatima, 'Accept').click()
  await choose(fatima, 'Yes', 'Keep this listed')
  await says(fatima, 'Offer accepted 🎉 Now')
})

journey('a first offer says when the buyer can come, and nothing of it is lost', async (visit) => {
  const {page, service} = visit
  await start(visit)
  await openConversation(visit, 'a cup of tea')
  const wendy = await neighbour(visit, 'Wendy')
  await page.getByText('City bike, 7 gears').click()
  await page.waitForURL(/\d+$/)
  await wendy.goto(new URL(`/new-request/${page.url().split('/').at(-1)}`, page.url()).href)
  await button(wendy, 'Request').first().click()
  await wendy.getByTestId('article-offer-price').waitFor()
  await button(wendy, 'Request').click()
  await wendy.getByText('Collection notes cannot be blank').waitFor()
  await wendy.getByRole('textbox', {name: 'Collection times'}).fill('Any evening')
  // The offer and the collection times are sent by separate calls, and only the second is refused.
  // The offer therefore appears in the thread, with the times beside it as unsent words that can
  // be sent again.
  await service('/test/refuse', {route: 'POST /api/v2/conversations/:id/message', status: 503})
  await button(wendy, 'Request').click()
  await says(wendy, 'Wendy has offered £85.00')
  await wendy.getByText('Not sent').click()
  await button(wendy, 'Send again').click()
  await wendy.getByText('Not sent').waitFor({state: 'detached'})
  await says(wendy, 'Any evening')
})

journey('a neighbour is told no, and yes after all', async (visit) => {
  const {page, service} = visit
  await start(visit)
  const {pathname} = await openConversation(visit, 'Is it heavy')
  // The no itself gets through and only the archiving fails. Leaving that undone must neither keep
  // the answer from Ravi nor stop Ana from changing it to a yes.
  await service('/test/refuse', {route: 'PUT /api/v2/conversations/:id/archive'})
  await button(page, 'No').click()
  await choose(page, 'Confirm')
  await says(page, "Ravi isn't picking this up")
  await says(page, 'this chat hasn’t been archived yet')
  await button(page, 'Leave it').click()
  const ravi = await neighbour(visit, 'Ravi')
  await ravi.goto(new URL(pathname, page.url()).href)
  await says(ravi, 'It did not work out this time')
  await button(page, 'Change').click()
  await choose(page, 'Yes', 'Keep this listed')
  await says(page, 'Confirmed, Ravi is collecting this!')
  await page.getByText('+50 karma points').waitFor()
  await page.getByText('+50 karma points').waitFor({state: 'detached'})
})

journey('the place to meet is told, and known the next time', async (visit) => {
  const {page, service} = visit
  await start(visit)
  await openConversation(visit, 'Is it heavy')
  await button(page, 'Share your location').click()
  await button(page, 'Adjust pin').click()
  await button(page, 'Use this location').waitFor()
  // The reload comes after the pin has been opened for adjusting and before anything is saved; the
  // step has to be there again without starting over.
  await page.reload()
  await button(page, 'Use this location').click()
  await page.getByPlaceholder('Address', {exact: true}).fill('14 Weston Park')
  await page.getByPlaceholder('Direction').fill('gate: blue')
  await service('/test/refuse', {route: 'POST /api/v2/conversations/:id/message', status: 503})
  await button(page, 'Save and send').click()
  await page.getByText('please try again').waitFor()
  await button(page, 'OK').click()
  await button(page, 'Save and send').dblclick()
  await says(page, 'gate: blue')
  assert.equal(await thread(page).getByText('14 Weston Park').count(), 1)

  await button(page, 'Share your location').click()
  await button(page, 'Send').last().waitFor()
  // The address was saved along with the message, so the second time it is already filled in.
  assert.equal(await page.getByPlaceholder('Address', {exact: true}).inputValue(), '14 Weston Park')
})
