/*
 * Follows a listing from the list to its page and on to requesting, borrowing, sharing and failing
 * to load. Most journeys sign in through `start`, which waits for the first card, and then open
 * listings by fixed numbers that the service must hold after its reset. Addresses are compared by
 * path alone. Delays, refusals and a lost connection are set up just before the step they are to
 * disturb, and the journey then checks that the app recovers.
 */
import assert from 'node:assert/strict'
import type {Page} from 'playwright-core'
import {checkAccessible} from './accessible.ts'
import {DESKTOP, journey, signIn, type Visit} from './harness.ts'

/**
 * Playwright ignores `exact` when the name is a regular expression, so those patterns match
 * anywhere in the name unless anchored.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', {name, exact: true})
const title = (page: Page, name: string) => page.getByRole('heading', {name}).last()
/**
 * Ignores the query and the hash, so `/browse?x=1` counts as `/browse`.
 */
const isAt = (page: Page, path: string) => page.waitForURL((url) => url.pathname === path)

/** Listings of the neighbourhood, by what they are. */
const MILK = 1050
const HAMMER = 1001
const BIKE = 1005
const TOOLS = 1109
const OWN_SOFA = 1008
const GONE_TOMATOES = 1294

async function start(visit: Visit) {
  await signIn(visit)
  await visit.page.getByTestId('flatlist').getByRole('link').first().waitFor()
}

// The phone's viewport is left undefined, which passes no options at all and lets the harness use
// its own phone size.
for (const [window, viewport] of Object.entries({phone: undefined, desktop: DESKTOP})) {
  journey(
    `from the list to a listing, its photos, its place and back, on a ${window}`,
    async (visit) => {
      const {page} = visit
      await start(visit)
      const list = page.getByTestId('flatlist')
      await list.hover()
      await page.mouse.wheel(0, 500)
      const card = list.getByRole('link', {name: 'Oat milk'}).last()
      await card.scrollIntoViewIfNeeded()
      // Has to be read after the card was scrolled into view, as that may move the list again.
      // Zero is ruled out, since a list that had lost its place would also be at zero.
      const place = await list.evaluate(({scrollTop}) => scrollTop)
      assert.ok(place > 0)
      await card.click()

      await title(page, 'Oat milk').waitFor()
      const id = page.url().split('/').at(-1)
      assert.match(await page.title(), /^Oat milk, two cartons · Tavo$/)
      const [photo, text] = [button(page, /Picture 1 of 3/), title(page, 'Oat milk')]
      const [photoBox, textBox] = [await photo.boundingBox(), await text.boundingBox()]
      assert.ok(photoBox && textBox)
      // On a desktop the title stands to the right of the photo and starts above its lower edge;
      // on a phone it starts below the photo. With a photo from x 100 and 600 wide, the desktop
      // title must start beyond 700.
      if (viewport) assert.ok(textBox.x > photoBox.x + photoBox.width && textBox.y < photoBox.y + photoBox.height)
      else assert.ok(textBox.y > photoBox.y + photoBox.height)

      await checkAccessible(page)

      await photo.press('Enter')
      await page.keyboard.press('ArrowRight')
      await page.keyboard.press('Escape')
      // The picture chosen in the enlarged view has to be the one shown on the page once that view
      // is closed.
      await button(page, /Picture 2 of 3/).waitFor()

      const heart = button(page, /^Like/)
      // `parseInt` stops at the first character that is no digit, so "4 likes" gives 4 and the
      // button must next begin with "5 like".
      const likes = Number.parseInt(await heart.innerText(), 10)
      await heart.press('Enter')
      await heart.getByText(new RegExp(`^${likes + 1} like`)).waitFor()

      await button(page, 'Enlarge the map').press('Enter')
      await isAt(page, `/pickup-map/${id}`)
      await page.goBack()
      await button(page, 'Request this').press('Enter')
      await isAt(page, `/request/${id}`)
      await page.goBack()
      await title(page, 'Oat milk').waitFor()
      await page.goBack()
      await card.waitFor()
      // The exact scroll position from before the visit has to be back, after several pages were
      // opened and left in between.
      assert.equal(await list.evaluate(({scrollTop}) => scrollTop), place)
    },
    viewport && {viewport},
  )
}

journey('the button leads where each kind of listing and each state of it asks for', async ({page, ...visit}) => {
  await start({page, ...visit})
  // Each row holds a listing, a button on it and where that button leads. The tools appear twice
  // because they offer two buttons. A conversation's number is not known beforehand, so its path
  // is a pattern.
  for (const [id, name, path] of [
    [HAMMER, 'Ask to borrow this', `/new-request/${HAMMER}`],
    [TOOLS, 'Make an offer', `/make-an-offer/${TOOLS}`],
    [TOOLS, 'Send a message', `/new-request/${TOOLS}`],
    [BIKE, 'View messages', /^\/conversations\/\d+$/],
    [OWN_SOFA, 'View messages', '/conversations'],
  ] as const) {
    await visit.open(`/articles/${id}`)
    await button(page, name).click()
    await page.waitForURL(({pathname}) => (typeof path === 'string' ? pathname === path : path.test(pathname)))
  }
  await visit.open(`/articles/${GONE_TOMATOES}`)
  await page
    .getByText(/^Gone in/)
    .last()
    .waitFor()
  // `count()` does not wait. Without the wait for "Gone in", zero buttons would also be found on a
  // page that has not loaded yet.
  assert.equal(await button(page, 'Request this').count(), 0)
})

journey('whoever has picked up their share is told so, and can still borrow', async ({page, ...visit}) => {
  await signIn({page, ...visit}, {email: 'quota@tavo.example', password: 'sharing-is-caring'})
  await page.getByRole('tab', {name: 'Messages'}).waitFor()
  await visit.open(`/articles/${MILK}`)
  await button(page, 'Request this').click()
  await page.getByText('You cannot request anymore right now').waitFor()
  await page.keyboard.press('Escape')
  await visit.open(`/articles/${HAMMER}`)
  await button(page, 'Ask to borrow this').click()
  await isAt(page, `/new-request/${HAMMER}`)
  await button(page, 'Got it!').click()
  await page.getByRole('dialog').waitFor({state: 'detached'})
  // The notice has given back the keyboard.
  await page.keyboard.type('may I?')
  // The text was typed without choosing a field, so it arrives here only if closing the notice put
  // the focus into this box. Just the ending is compared, which leaves room for words already in
  // it.
  assert.match(await page.getByRole('textbox', {name: 'Send textbox'}).inputValue(), /may I\?$/)
  await page.getByText('How to borrow safely').waitFor()
})

journey('a listing is shared by its link', async (visit) => {
  const {page, context} = visit
  // Without these permissions the page could not read the clipboard back for the comparison below.
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await start(visit)
  await visit.open(`/articles/${MILK}`)
  await button(page, 'Share listing').click()
  await button(page, 'Share the link').click()
  await page.getByText(/copied/i).waitFor()
  assert.match(await page.evaluate(() => navigator.clipboard.readText()), new RegExp(`https://.+/articles/${MILK}$`))

  // The neighbourhood network is another company's: nothing is asked of it here.
  await context.route(/sharekit/, (route) => route.fulfill({body: 'Thank you'}))
  // Listens on the context rather than the page, so a request from a newly opened window counts
  // too, and starts before the click that causes it.
  const posted = context.waitForEvent('request', (request) => request.url().includes('sharekit'))
  await button(page, 'Share on Nextdoor').click()
  // The `s` flag lets the dot match line breaks, so title and link may stand on different lines.
  assert.match(new URL((await posted).url()).searchParams.get('body') ?? '', new RegExp(`Oat milk.+/${MILK}$`, 's'))
  await button(page, 'Close').click()
  await title(page, 'Oat milk').waitFor()
})

journey('a link opens its listing after log-in, however slowly it comes, and says when it does not', async (visit) => {
  const {page, service} = visit
  await visit.open(`/articles/${MILK}?utm=poster`)
  await button(page, 'Sign up').waitFor()
  // Only one reply is slowed, by 1.5 seconds, so that the listing arrives well after the log-in.
  await service('/test/delay', {route: `GET /api/v2/articles/list/${MILK}`, ms: 1500, times: 1})
  await signIn(visit)
  await title(page, 'Oat milk').waitFor()
  await button(page, 'go back').click()
  await page.getByTestId('flatlist').waitFor()

  await service('/test/refuse', {route: `GET /api/v2/articles/list/${HAMMER}`, status: 503})
  await visit.open(`/articles/${HAMMER}`)
  // The refusal must be spent by now, as this second request has to bring the listing.
  await button(page, 'Try again').click()
  await button(page, 'Ask to borrow this').waitFor()

  await visit.open('/articles/999999')
  await page.getByText('This listing is no longer here').waitFor()
  await button(page, 'See what is near you').click()
  await isAt(page, '/browse')
})

journey('pictures that could not be loaded offline come with the connection', async (visit) => {
  const {page, context} = visit
  await start(visit)
  // A picture that has finished loading but has no width is one that failed. Those still on their
  // way are not counted.
  const missing = () =>
    page.evaluate(() => [...document.images].filter((picture) => picture.complete && !picture.naturalWidth).length)
  const until = async (isDone: (count: number) => boolean) => {
    while (!isDone(await missing())) await page.waitForTimeout(100)
  }
  await context.setOffline(true)
  await page.getByTestId('flatlist').hover()
  await page.mouse.wheel(0, 1500)
  // Some pictures must fail first, otherwise the zero awaited at the end would prove nothing about
  // the reconnection.
  await until((count) => count > 0)
  await context.setOffline(false)
  await until((count) => count === 0)
})
