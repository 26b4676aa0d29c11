/*
 * Checks where tabs, menu, links and the browser's own buttons lead, and what the history holds
 * afterwards. The helpers take the whole visit and wait for an address or a title in the
 * navigation bar, so a step that leads nowhere ends in a timeout. Several journeys press Back a
 * known number of times, and one entry too many or too few in the history makes them fail. Two
 * others follow tokens from log-in links and make sure that they do not turn up in the app's
 * recorded events.
 */
import assert from 'node:assert/strict'
import {ANA, DESKTOP, journey, newestMail, signIn, type Visit} from './harness.ts'

const button = ({page}: Visit, name: string) => page.getByRole('button', {name, exact: true})
const tab = ({page}: Visit, name: string) => page.getByRole('tab', {name})
/**
 * Compares the query as well as the path, so a parameter that the app should have dropped makes
 * this wait fail.
 */
const isAt = ({page}: Visit, path: string) => page.waitForURL((url) => url.pathname + url.search === path)
const isTitled = ({page}: Visit, title: string) =>
  page.getByRole('navigation').getByRole('heading', {name: title}).waitFor()

async function start(visit: Visit) {
  await signIn(visit)
  await tab(visit, 'Messages').waitFor()
}

/**
 * The menu must be closed beforehand, as its button is pressed first. The exact text keeps entries
 * with longer names from matching.
 */
async function chooseInMenu(visit: Visit, item: string) {
  await button(visit, 'open menu').click()
  await visit.page.getByText(item, {exact: true}).click()
}

/**
 * Serialised to one string, so that a token can be searched for at any depth of the events.
 */
const events = ({page}: Visit) => page.evaluate(() => JSON.stringify(Reflect.get(window, '__tavoEvents')))
/** Every address that the browser's back and forward buttons know. */
const history = ({page}: Visit) =>
  page.evaluate(() =>
    (Reflect.get(window, 'navigation') as {entries(): {url: string | null}[]}).entries().map(({url}) => url ?? ''),
  )

// On a phone no viewport is given, and the harness falls back to its own phone size.
for (const [window, viewport] of Object.entries({phone: undefined, desktop: DESKTOP})) {
  journey(
    `the tabs, the menu and the bar lead everywhere, and the browser leads back, on a ${window}`,
    async (visit) => {
      const {page} = visit
      await start(visit)
      for (const [name, path] of Object.entries({
        Goals: '/challenges',
        Community: '/forum',
        Messages: '/conversations',
        Home: '/browse',
      })) {
        await tab(visit, name).click()
        await isAt(visit, path)
        await isTitled(visit, name)
        // Presents itself at the first visit.
        if (name === 'Goals') await button(visit, "Let's do this").click()
      }

      // The loop above ended on "Home", so that is the page that Back has to show here.
      await chooseInMenu(visit, 'My Badges')
      await isAt(visit, '/user-badges')
      await page.goBack()
      await isTitled(visit, 'Home')
      await isAt(visit, '/browse')
      await page.goForward()
      await isTitled(visit, 'My Badges')

      await button(visit, 'open map').click()
      await isAt(visit, '/map')
      await button(visit, 'Activity Feed').click()
      await isTitled(visit, 'Activity Feed')
      await page.goBack()
      await isTitled(visit, 'Map')
      // The app's own button and the browser's Back are mixed on purpose in this stretch: the
      // activity feed is left by one, the map by the other, and both must agree on what lies
      // below.
      await button(visit, 'go back').click()
      await isTitled(visit, 'My Badges')
      await page.reload()
      await isTitled(visit, 'My Badges')
      // After the reload the app has lost its memory of the pages, yet this button still has to
      // find "Home" below the badges.
      await button(visit, 'go back').click()
      await isTitled(visit, 'Home')

      // Closed, the menu is out of the keyboard's reach, and the focus returns to its button.
      const isMenuOpen = (open: boolean) =>
        page.waitForFunction((open) => (document.activeElement?.ariaLabel !== 'open menu') === open, open)
      // `isMenuOpen` judges by the focus alone: the menu counts as closed when its button has the
      // focus and as open when anything else has.
      await button(visit, 'open menu').press('Enter')
      await isMenuOpen(true)
      await page.keyboard.press('Escape')
      await isMenuOpen(false)
    },
    viewport && {viewport},
  )
}

/** What links in e-mails and on web pages lead to: the address that then shows, and the title. */
const links: [link: string, path: string, title?: string][] = [
  ['/account', '/account', 'My account'],
  ['/articles/12', '/articles/12'],
  ['/articles/12-half-a-cake?utm=poster&lmtfi=once', '/articles/12'],
  ['/articles/abc', '/browse', 'Home'],
  ['/articles/0', '/browse', 'Home'],
  ['/browse', '/browse', 'Home'],
  ['/browse-events', '/browse-events', 'Events'],
  ['/conversations', '/conversations', 'Messages'],
  ['/conversations/77', '/conversations/77'],
  ['/events/12/occurrence/34', '/events/12/occurrence/34'],
  ['/my-levels', '/my-levels', 'My Levels'],
  ['/add-event', '/add-event', 'Add event'],
  ['/settings-notifications', '/settings-notifications', 'Notification preferences'],
  ['/profile', '/profile', 'My Profile'],
  ['/search', '/search'],
  ['/set-location', '/set-location', 'My location'],
  ['/users/42?x', '/users/42'],
  ['/users-near-me', '/users-near-me', 'Users near me'],
  ['/user-articles', '/user-articles', 'My Listings'],
  ['/user-badges', '/user-badges', 'My Badges'],
  ['/user-impact', '/user-impact', 'My Impact'],
  ['/%E0%A4%A', '/browse', 'Home'],
]

journey('every link leads where it says; while signed out that is the first page, until log-in', async (visit) => {
  // Signed out, each of these has to show the first page at `/`, whatever was asked for.
  for (const link of ['/account', '/articles/12', '/events/12/occurrence/34', '/add-article']) {
    await visit.open(link)
    await button(visit, 'Sign up').waitFor()
    await isAt(visit, '/')
  }
  await signIn(visit)
  // The event was the last but one of the links opened above. `/add-article` came after it and did
  // not take its place as the page to open after log-in.
  await isAt(visit, '/events/12/occurrence/34')
  for (const [link, path, title] of links) {
    // The address must match completely: `/articles/12-half-a-cake?utm=poster&lmtfi=once` has to
    // end as `/articles/12`, without words or parameters. An article number of 0 or `abc` and an
    // address that cannot be decoded lead to `/browse`.
    await visit.open(link)
    await isAt(visit, path)
    if (title) await isTitled(visit, title)
  }
  // `once` is the value of `lmtfi` in one of the links above. It must not have been recorded with
  // the visit.
  assert.doesNotMatch(await events(visit), /once/)
  await visit.open('/no-such-page?x=1#y')
  await isAt(visit, '/browse')
  // `isAt` does not look at the hash, so it is checked separately.
  assert.equal(new URL(visit.page.url()).hash, '')
  await visit.open('/add-article')
  await visit.page.getByText('What can I add?').waitFor()
})

for (const link of ['/articles/12', '/user-badges']) {
  journey(`after a log-in that opens ${link}, Back leads home`, async (visit) => {
    const {page} = visit
    await visit.open(link)
    await button(visit, 'Log in').click()
    await page.getByRole('button', {name: /password/i}).click()
    await page.getByRole('textbox', {name: 'E-mail address PASSWORD'}).fill(ANA.email)
    await page.locator('input[type=password]').fill(ANA.password)
    await page.keyboard.press('Enter')
    await isAt(visit, link)
    // Home was never opened in this visit. The log-in has to place it below the linked page, or
    // Back would return to the signed-out pages.
    await page.goBack()
    await isTitled(visit, 'Home')
    await isAt(visit, '/browse')
  })
}

journey('a login link replaces whoever is signed in, and its token stays nowhere', async (visit) => {
  const {page} = visit
  await visit.open('/login')
  await page.locator('input[type=email]').fill('beth@tavo.example')
  await button(visit, 'E-mail me a login link').click()
  await page.getByText('Check your e-mail').first().waitFor()
  const {link} = await newestMail()
  // Only the path is kept, because `open` puts the address of the test server in front of it.
  const path = new URL(link).pathname
  const token = path.replace('/login/', '')
  // A very short token could occur by chance in the records searched below.
  assert.ok(token.length > 10)

  // Signs in as somebody else first, so that the link meets a session it has to replace.
  await start(visit)
  const spoken: string[] = []
  // Listening has to begin before the link is opened, or a message written while it is being
  // handled would be missed.
  page.on('console', (message) => spoken.push(message.text()))
  await visit.open(path)
  await page.waitForResponse((response) => response.url().endsWith('/oauth/magic'))
  await tab(visit, 'Messages').waitFor()
  await button(visit, 'open menu').click()
  await page.getByText('Beth', {exact: true}).first().waitFor()
  // Looks in the current address, the recorded events, every history entry and the console.
  // Checking the address alone would overlook an entry that Back could still reach.
  for (const record of [page.url(), await events(visit), ...(await history(visit)), ...spoken]) {
    assert.ok(!record.includes(token))
  }
  // The token is gone from the address, so the session itself has to survive the reload.
  await page.reload()
  await tab(visit, 'Messages').waitFor()
})

journey('the volunteer hub opens signed in, by a token that nobody else hears of', async (visit) => {
  const {page, context} = visit
  await start(visit)
  await button(visit, 'open menu').click()
  // The hub opens in a new page. Waiting for it starts before the click, as the event could
  // otherwise pass unnoticed.
  const opened = context.waitForEvent('page')
  await page.getByText('Become a Pantry Keeper').click()
  const hub = await opened
  await hub.waitForURL(/lmtfi=/)
  const token = new URL(hub.url()).searchParams.get('lmtfi') ?? ''
  assert.ok(token)
  const recorded = await events(visit)
  // The opening itself has to be recorded, which also shows that the search for the token is not
  // made in an empty record.
  assert.match(recorded, /NAVIGATE_VOLUNTEER_HUB/)
  assert.ok(!recorded.includes(token))

  // From here the app gets no token for the hub, and the same menu entry has to show an apology
  // instead.
  await visit.service('/test/refuse', {route: 'GET /oauth/magic', status: 500, body: {}})
  await page.getByText('Become a Pantry Keeper').click()
  await page.getByText('Sorry, something went wrong. Please try again!').waitFor()
})

journey('the back button closes what lies on top, one thing at a press, and then leaves the page', async (visit) => {
  const {page} = visit
  const menu = page.getByRole('dialog', {name: 'Menu'})
  // Also satisfied when the text is not in the document at all, not just when it is invisible.
  const isGone = (text: string) => page.getByText(text, {exact: true}).waitFor({state: 'hidden'})
  await start(visit)
  await tab(visit, 'Community').click()
  await isTitled(visit, 'Community')

  // The refusal brings up a message above the open menu, which gives two layers for Back to close
  // one by one.
  await visit.service('/test/refuse', {route: 'GET /oauth/magic', status: 500, body: {}})
  await button(visit, 'open menu').click()
  await page.getByText('Become a Pantry Keeper').click()
  const sorry = 'Sorry, something went wrong. Please try again!'
  await page.getByText(sorry).waitFor()
  await page.goBack()
  await isGone(sorry)
  // The first press may take only the message. The menu has to be there still for the second.
  assert.equal(await menu.count(), 1)
  await page.goBack()
  await menu.waitFor({state: 'detached'})

  await button(visit, 'Add listing').click()
  await page.getByText('What can I add?').waitFor()
  await page.goBack()
  await isGone('What can I add?')
  // Back closed the panel without leaving the page underneath, so the address is the same as
  // before it was opened.
  await isAt(visit, '/forum')
  await isTitled(visit, 'Community')

  // Closed without the back button, it leaves nothing behind that would need a press.
  await button(visit, 'Add listing').click()
  await page.keyboard.press('Escape')
  await isGone('What can I add?')
  await chooseInMenu(visit, 'My Badges')
  await isTitled(visit, 'My Badges')
  await page.goBack()
  await isTitled(visit, 'Community')
  // An entry left over from the panel closed with Escape would use up one of these two presses,
  // and "Home" would not show.
  await page.goBack()
  await isTitled(visit, 'Home')
})

journey('the menu opens above any page, which keeps what is on it and asks before it is left', async (visit) => {
  const {page} = visit
  const menu = page.getByRole('dialog', {name: 'Menu'})
  await start(visit)
  await visit.open('/user-articles')
  await page.getByRole('link', {name: 'Chess set'}).click()
  await button(visit, 'Edit').click()
  const title = page.getByRole('textbox', {name: 'Title'})
  // The change is never saved, so the field's value tells whether the page was kept alive under
  // the menu.
  await title.fill('Chess set, one pawn short')
  const closings = {
    Escape: () => page.keyboard.press('Escape'),
    'the button': () => button(visit, 'close menu').click(),
    Back: () => page.goBack(),
    // Longer after the opening than a double press.
    'a press beside it': () => page.waitForTimeout(400).then(() => page.mouse.click(20, 400)),
  }
  for (const [closing, close] of Object.entries(closings)) {
    await button(visit, 'open menu').click()
    await menu.waitFor()
    await close()
    await menu.waitFor({state: 'detached'})
    // The name of the closing is passed as the message, so a failure says which of the four ways
    // lost the text.
    assert.equal(await title.inputValue(), 'Chess set, one pawn short', closing)
  }
  // Opening the menu asked nothing; choosing another page does. "Keep editing" must leave the text
  // as it was, and only "Leave" goes on to the badges.
  await chooseInMenu(visit, 'My Badges')
  await button(visit, 'Keep editing').click()
  assert.equal(await title.inputValue(), 'Chess set, one pawn short')
  await chooseInMenu(visit, 'My Badges')
  await button(visit, 'Leave').click()
  await isTitled(visit, 'My Badges')
  await page.goBack()
  await title.waitFor()
})

journey('after a reload, the way back to an address without a page of its own shows the first one', async (visit) => {
  const {page} = visit
  // Opened while signed out, so that the history begins with `/`, an address that shows no page of
  // its own once somebody is signed in.
  await visit.open('/')
  await button(visit, 'Sign up').waitFor()
  await start(visit)
  await chooseInMenu(visit, 'My Badges')
  await page.reload()
  await isTitled(visit, 'My Badges')
  await page.evaluate(() => {
    const {navigation} = window
    // `entries()` holds only entries of the same origin, so the first one is the app's. Going
    // there by its key skips everything between in one move, and the title below is awaited
    // because the move is not.
    const [first] = navigation.entries()
    if (first) navigation.traverseTo(first.key)
  })
  await isTitled(visit, 'Home')
})

journey('the steps before the app are met once, and in order', async (visit) => {
  const {page} = visit
  const next = (name: string | RegExp) => page.getByRole('button', {name}).click()
  // The list must not show before the step.
  await page.addInitScript(() => {
    // Looks at every frame and never clears the mark, so tabs that flash up for a moment are
    // caught too. The mark lives on the window and starts afresh with each page load.
    const look = () => {
      if (document.querySelector('[role=tablist]')?.checkVisibility()) Reflect.set(window, 'sawApp', true)
      requestAnimationFrame(look)
    }
    look()
  })
  await signIn(visit, {email: 'postcode@tavo.example', password: 'sharing-is-caring'})
  await next('Find my neighbourhood')
  // Undefined means that the tabs have not been visible since this page was loaded.
  assert.equal(await page.evaluate(() => Reflect.get(window, 'sawApp')), undefined)
  await page.getByText('Where’s home?').waitFor()
  // Back from the location step returns to the one before, whose button has to work a second time.
  await page.goBack()
  await next('Find my neighbourhood')
  await next('Set home location')
  await next(/let’s go/)
  await next('No, thanks')
  await next('Start exploring')
  await isTitled(visit, 'Home')
  // The finished steps must not be reachable by going forward. Nothing would announce a wrong
  // move, so the journey pauses briefly before it looks.
  await page.goForward()
  await page.waitForTimeout(300)
  await isTitled(visit, 'Home')
  // Typing a step's address after all steps are done leads home as well.
  await visit.open('/welcome/location')
  await isTitled(visit, 'Home')
})
