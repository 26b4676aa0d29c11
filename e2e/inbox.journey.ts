/*
 * Drives the inbox through archiving, filtering, reading, paging, rating and leaving a group.
 * Every journey begins with `openInbox`, which signs in and waits for a known conversation, so
 * that counts taken straight afterwards see a drawn list. Where a failure matters, the service is
 * told to refuse a request first, and the same action is then repeated and has to succeed. Pages
 * stay in the document below the one on top, which is why several locators take the last match.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {DESKTOP, journey, neighbour, signIn, type Visit} from './harness.ts'

const LIST = 'GET /api/v2/conversations'

/** The home list stays below this one. */
const list = (page: Page) => page.getByTestId('flatlist').last()
const card = (page: Page, text: string) => list(page).getByRole('listitem').filter({hasText: text})
const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true})
const unreadDot = (page: Page) => page.getByRole('tab', {name: 'Messages'}).getByTestId('unread').last()

/**
 * Ends only when a conversation is on show. Calls such as `count()` do not wait, so the journeys
 * rely on this.
 */
async function openInbox(visit: Visit) {
  await signIn(visit)
  await visit.page.getByRole('tab', {name: 'Messages'}).click()
  await list(visit.page).getByText('Street party planning').waitFor()
}

journey('narrow the inbox down, put conversations away and fetch them back', async (visit) => {
  const {page, service} = visit
  await openInbox(visit)

  // A tip is read once.
  await button(page, 'Close this tip').click()
  // The reload shows that the closed tip is remembered beyond the page's own memory.
  await page.reload()
  await list(page).getByText('Street party planning').waitFor()
  assert.equal(await page.getByText('A tidy inbox').count(), 0)

  // As long as a card is unread, so is the tab.
  const unread = list(page).getByRole('img', {name: 'Unread'})
  assert.equal(await unread.count(), 3)
  // Meant for the first attempt alone: the loop below sends archive requests to the same route and
  // needs them to succeed.
  await service('/test/refuse', {route: 'PUT /api/v2/conversations/:id/archive'})
  await card(page, 'a cup of tea').getByRole('button', {name: 'Archive'}).click()
  await page.getByText('please try again').waitFor()
  await button(page, 'OK').click()
  // `left` is both the number of unread cards that remain and the index of the one that must
  // vanish. With three unread, archiving one leaves indexes 0 and 1, so `nth(2)` has to go. The
  // first card of the list must be an unread one in each round.
  for (const left of [2, 1, 0]) {
    await unreadDot(page).waitFor()
    await list(page).getByRole('listitem').first().getByRole('button', {name: 'Archive'}).click()
    await unread.nth(left).waitFor({state: 'detached'})
  }
  await unreadDot(page).waitFor({state: 'detached'})

  await button(page, 'Filter conversations').click()
  await page.getByRole('switch').click()
  await page.getByRole('radio', {name: 'City bike'}).click()
  await service('/test/refuse', {route: LIST, status: 503})
  await button(page, 'Apply').click()
  await button(page, 'OK').click()
  // The choices are not made again after the refusal, so the filter must have kept them for this
  // second attempt.
  await button(page, 'Apply').click()
  await page.getByText('Conversations about “City bike, 7 gears”').waitFor()
  await page.getByRole('radio').first().waitFor({state: 'hidden'})
  // The single match is the conversation archived in the loop above, which the next line finds
  // marked as such.
  assert.equal(await list(page).getByRole('listitem').count(), 1)
  await card(page, 'a cup of tea').getByText('Archived').waitFor()
  await button(page, 'Restore').click()
  await button(page, 'Archive').waitFor()
  await button(page, 'Show all conversations').click()
  await list(page).getByText('Street party planning').waitFor()

  // Without "Apply" the list follows as well.
  await button(page, 'Filter conversations').click()
  await page.getByRole('radio', {name: 'City bike'}).click()
  await page.keyboard.press('Escape')
  // Waiting for an unrelated conversation to go proves that the filter took hold. The wanted card
  // alone would prove nothing, as it is in the unfiltered list too.
  await list(page).getByText('Street party planning').waitFor({state: 'detached'})
  await card(page, 'a cup of tea').waitFor()
})

journey('what has been read stays read, and news comes first', async (visit) => {
  const {page, service} = visit
  await openInbox(visit)
  const unread = list(page).getByRole('img', {name: 'Unread'})
  // The dot is checked before each conversation is opened, because at least one is still unread at
  // that point. The same words identify the card and then the message in the thread.
  for (const words of ['mind the scooter', 'Is it heavy', 'a cup of tea']) {
    await unreadDot(page).waitFor()
    await list(page).getByText(words).click()
    await page.getByTestId('thread').getByText(words).waitFor()
    await page.goBack()
  }
  await unreadDot(page).waitFor({state: 'detached'})
  assert.equal(await unread.count(), 0)

  // Wendy needs a browser context of her own, or her log-in would replace the first person's
  // session. The harness closes it along with the others.
  const wendy = await neighbour(visit, 'Wendy')
  await wendy.getByRole('tab', {name: 'Messages'}).click()
  await wendy.getByText('A spoon of marmite').click()
  await wendy.getByRole('textbox', {name: 'Send textbox'}).fill('More soup tonight!')
  await wendy.keyboard.press('Enter')
  await wendy.getByTestId('thread').getByText('More soup tonight!').waitFor()

  // The counts may take their time: the tab follows the cards.
  await service('/test/delay', {route: 'GET /api/v2/user/notifications', ms: 20_000})
  // Stands for a return to the window, after which the list is expected to fetch the new message.
  await page.evaluate(() => window.dispatchEvent(new Event('focus')))
  await list(page).getByRole('listitem').first().getByText('More soup tonight!').waitFor()
  assert.equal(await unread.count(), 1)
  // The counts are held back for 20 seconds, longer than the 15 seconds the wait above may take,
  // so the dot cannot rest on the delayed reply.
  assert.equal(await unreadDot(page).count(), 1)
})

journey(
  'read on to older conversations, and come back to them',
  async (visit) => {
    const {page} = visit
    await openInbox(visit)
    // Rows far from the visible ones are not in the document, so counting them would say little.
    // Each row carries the size of the whole loaded list instead.
    const total = () => list(page).getByRole('listitem').last().getAttribute('aria-setsize')
    assert.equal(await total(), '25')
    await list(page).hover()
    // Has no limit of its own. If older conversations never come, the harness ends the journey
    // after 240 seconds.
    while (Number(await total()) < 30) {
      await page.mouse.wheel(0, 600)
      await page.waitForTimeout(50)
    }
    const place = await list(page).evaluate(({scrollTop}) => scrollTop)
    await page.getByRole('tab', {name: 'Home'}).click()
    // Listening starts before the click, or a quick reply could be missed. The position is
    // compared only after page 2 has been fetched again, as that is when the list might jump.
    const reloaded = page.waitForResponse((response) => /conversations\?.*page=2/.test(response.url()))
    await page.getByRole('tab', {name: 'Messages'}).click()
    await reloaded
    assert.equal(await list(page).evaluate(({scrollTop}) => scrollTop), place)
  },
  {viewport: DESKTOP},
)

journey('the buttons below messages rate a neighbour and lead into a group chat', async (visit) => {
  const {page} = visit
  await openInbox(visit)
  await list(page).getByText('How was the pickup?').click()
  await button(page, 'Give five stars').click()
  await page.getByText('You gave a 5 ⭐ rating').waitFor()
  await button(page, 'See their profile').click()
  await page.waitForURL(/users\/\d+/)
  // Two steps back: from the profile to the thread, then from the thread to the inbox.
  await page.goBack()
  await page.goBack()

  // Only the rows near the visible ones are there.
  await list(page).evaluate((rows) => rows.scrollBy(0, 600))
  await list(page).getByText('Do join in!').click()
  await button(page, 'Join the group chat').click()
  await button(page, 'Go to group chat').click()
  await page.getByTestId('thread').last().getByText('New hands are very welcome!').waitFor()
  await page.goBack()
  await page.goBack()
  await list(page).evaluate((rows) => rows.scrollTo(0, 0))
  await list(page).getByText('Sunday repair café').waitFor()
})

journey('look who is in a group, and leave it', async (visit) => {
  const {page, open, service} = visit
  await openInbox(visit)
  await list(page).getByText('Street party planning').click()
  // The address must have changed before the conversation's number is read from its end below.
  await page.waitForURL(/conversations\/\d+/)
  await page.reload()
  await page.getByText('Lucy, Tom, Grace, Zoë, ...').waitFor()
  await open(`/conversation-info/${page.url().split('/').at(-1)}`)
  await page.getByText('7 other people').waitFor()
  await button(page, 'Leave group').click()
  await button(page, 'Stay').click()
  await service('/test/refuse', {route: 'DELETE /api/v2/conversations/:id'})
  // Two rounds: the first is refused and its message needs an "OK", the second goes through and
  // shows nothing to confirm.
  for (const answer of ['OK', undefined]) {
    await button(page, 'Leave group').click()
    await button(page, 'Leave').click()
    if (answer) await button(page, answer).click()
  }
  // No step back is made here: after leaving, the app has to return to the list by itself.
  await list(page).getByText('a cup of tea').waitFor()
  assert.equal(await list(page).getByText('Street party planning').count(), 0)
})
