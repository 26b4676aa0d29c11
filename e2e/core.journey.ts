/*
 * Tests what holds the app together: sessions, tokens, the connection and new releases. The test
 * service expires tokens, refuses or delays their renewal and counts requests per route, while the
 * browser context goes offline or answers in place of the server. Journeys about tokens let the
 * page fall quiet before they expire them, so that a request still under way does not meet the
 * change first. What the screen shows and what localStorage holds then tell how the session ended.
 */
import assert from 'node:assert/strict'
import {ANA, journey, signIn, type Visit} from './harness.ts'

const tabs = ({page}: Visit) => page.getByRole('tab', {name: 'Messages'})
/**
 * Waits until no key ending in token has a value. A key may stay if it is empty or holds a pair of
 * quotes, which is what JSON makes of an empty string.
 */
const noTokenStored = ({page}: Visit) =>
  page.waitForFunction(() =>
    Object.entries(localStorage).every(([key, value]) => !/token$/.test(key) || !value || value === '""'),
  )

/** Comes back to pages that were left until their tokens had expired. */
async function returnLater({service}: Visit, ...pages: Visit['page'][]) {
  const addresses = pages.map((page) => page.url())
  // With the pages blank, no app running in them can notice the expiry early. The addresses are
  // read before, since url() then gives about:blank.
  await Promise.all(pages.map((page) => page.goto('about:blank')))
  await service('/test/expire', {what: 'tokens'})
  await Promise.all(pages.map((page, index) => page.goto(addresses[index] ?? '')))
}

async function settled({page}: Visit) {
  await page.getByRole('button', {name: 'Like'}).first().waitFor()
  await page.waitForLoadState('networkidle')
}

/**
 * A route that is missing from the counts gives 0. The figure is a running total, so the caller
 * compares two of them.
 */
async function calls({service}: Visit, route: string) {
  const counts = (await service('/test/requests')) as Record<string, number>
  return counts[route] ?? 0
}

async function chooseInMenu({page}: Visit, item: string) {
  await page.getByRole('button', {name: 'open menu'}).click()
  await page.getByText(item, {exact: true}).click()
}

journey('a cold start shows the first page in English without a translation file', async (visit) => {
  await visit.context.route('**/translations/**', (route) => route.abort())
  await visit.open()
  await visit.page.getByRole('button', {name: 'Sign up'}).waitFor()
  assert.equal(await visit.page.title(), 'Tavo')
})

journey('a token that expires under many requests is renewed once, and nobody notices', async (visit) => {
  await signIn(visit)
  await settled(visit)
  const before = await calls(visit, 'POST /oauth/token')
  await returnLater(visit, visit.page)
  await settled(visit)
  assert.equal((await calls(visit, 'POST /oauth/token')) - before, 1)
  assert.equal(await visit.page.getByRole('button', {name: 'Sign up'}).count(), 0)
})

journey('a session that cannot be renewed ends at the first page, with no token left behind', async (visit) => {
  await signIn(visit)
  await settled(visit)
  await visit.service('/test/refresh', {refuse: 100})
  await returnLater(visit, visit.page)
  await visit.page.getByRole('button', {name: 'Sign up'}).waitFor()
  await noTokenStored(visit)
  await visit.page.reload()
  await visit.page.getByRole('button', {name: 'Sign up'}).waitFor()
})

journey('whoever saves a listing once their session has ended is told to log in again', async (visit) => {
  const {page, service} = visit
  await signIn(visit)
  await settled(visit)
  await visit.open('/user-articles')
  await page.getByRole('link', {name: 'Chess set'}).click()
  await page.getByRole('button', {name: 'Edit', exact: true}).click()
  await page.getByRole('textbox', {name: 'Title'}).fill('Chess set, complete')
  // Saving has to be the first request that meets the ended session, so the form's own loading
  // must be over.
  await page.waitForLoadState('networkidle')
  await service('/test/expire', {what: 'tokens'})
  await service('/test/refresh', {refuse: 100})
  await page.getByTestId('save').click()
  await page.getByText('Your session has ended. Please log in again.').waitFor()
  await page.getByRole('button', {name: 'OK'}).click()
  await page.getByRole('button', {name: 'Sign up'}).waitFor()
})

journey('signing out with an expired token stays signed out and leaves no token stored', async (visit) => {
  await signIn(visit, {email: 'placeholder@tavo.example', password: ANA.password})
  const leave = visit.page.getByRole('link', {name: /Already have an account/})
  await leave.waitFor()
  await visit.page.waitForLoadState('networkidle')
  await visit.service('/test/expire', {what: 'tokens'})
  await leave.click()
  await noTokenStored(visit)
  await visit.page.goto('about:blank')
  await visit.open()
  await visit.page.getByRole('button', {name: 'Sign up'}).waitFor()
  await noTokenStored(visit)
})

journey('signing out leaves no token behind, however long the service takes to hear of it', async (visit) => {
  await signIn(visit, {email: 'placeholder@tavo.example', password: ANA.password})
  const leave = visit.page.getByRole('link', {name: /Already have an account/})
  await leave.waitFor()
  await visit.page.waitForLoadState('networkidle')
  // Revoking takes 20 seconds here, so the tokens have to be gone before the service replies. The
  // reload below also comes while that call may still be open.
  await visit.service('/test/delay', {route: 'POST /oauth/revoke', ms: 20_000})
  await leave.click()
  await visit.page.getByRole('button', {name: 'E-mail me a login link'}).waitFor()
  await noTokenStored(visit)
  await visit.page.reload()
  await visit.page.getByRole('button', {name: 'E-mail me a login link'}).waitFor()
})

journey('a page that is reloaded while its session is renewed stays signed in', async (visit) => {
  await signIn(visit)
  await settled(visit)
  await visit.service('/test/refresh', {delay: 2000})
  // Listening starts before the return, during which the request may already go out. Its reply
  // takes 2 seconds, so the reload comes after the request and before the answer.
  const renewal = visit.page.waitForRequest('**/oauth/token')
  await returnLater(visit, visit.page)
  await renewal
  await visit.page.reload()
  await settled(visit)
})

journey('every tab has the same person, also when two renew the token at once', async (visit) => {
  // A second tab in the same context shares localStorage with the first; the service is the same
  // too.
  const other = {...visit, page: await visit.context.newPage()}
  await visit.open()
  await other.page.goto(visit.page.url())
  await signIn(visit)
  await Promise.all([settled(visit), settled(other)])
  await returnLater(visit, visit.page, other.page)
  await Promise.all([settled(visit), settled(other)])
  await visit.service('/test/refresh', {refuse: 100})
  // Only the first tab returns and is refused. The other has to learn from it that the session is
  // over.
  await returnLater(visit, visit.page)
  await other.page.getByRole('button', {name: 'Sign up'}).waitFor()
})

journey(
  'what failed offline loads by itself once the connection is back, and the user stays signed in',
  async (visit) => {
    await signIn(visit)
    await tabs(visit).waitFor()
    await visit.page.waitForLoadState('networkidle')
    await visit.context.setOffline(true)
    await visit.page.getByText('No data connection').waitFor()
    await visit.page.getByRole('tab', {name: 'Products'}).click()
    await visit.page.getByText(/connection appears to be offline/).waitFor()
    await visit.context.setOffline(false)
    await settled(visit)
    await visit.page.reload()
    await tabs(visit).waitFor()
  },
)

journey('the tabs open without a connection; a page whose code is not there yet says why', async (visit) => {
  const {page, context} = visit
  const band = page.getByText('No data connection')
  await signIn(visit)
  await tabs(visit).waitFor()
  // Their code comes once nobody waits for anything else.
  await page.waitForTimeout(7000)
  await page.waitForLoadState('networkidle')
  await context.setOffline(true)
  await band.waitFor()
  // The band goes by itself though the connection is still off. Tabs whose code is there open
  // without it; Account, not yet loaded, brings it back.
  await band.waitFor({state: 'detached'})
  await page.getByRole('tab', {name: 'Messages'}).click()
  await page.getByRole('button', {name: 'Filter'}).first().waitFor()
  await page.getByRole('tab', {name: 'Community'}).click()
  await page.getByRole('button', {name: 'Category'}).waitFor()
  await band.waitFor({state: 'detached'})
  await chooseInMenu(visit, 'Account')
  await band.waitFor()
  await context.setOffline(false)
  await page.getByRole('textbox', {name: 'First name'}).waitFor()
})

journey(
  'a tab left open over a release goes on with the new one, and asks where something is unsaved',
  async (visit) => {
    // The bundler always has the code of now.
    if (process.env.BUNDLER_URL) return visit.open()
    const {page, context} = visit
    let isGone = false
    let isReleased = false
    let loads = 0
    // Acts as a release that has removed the old scripts: while isGone holds, asking for one gives
    // 404.
    await context.route('**/_expo/static/**/*.js', (route) =>
      isGone ? route.fulfill({status: 404, body: 'Not found'}) : route.continue(),
    )
    await signIn(visit)
    await tabs(visit).waitFor()
    await context.route(
      (url) => url.href === page.url(),
      (route) => {
        // Loading the page brings the files back and is counted. Other requests for this address
        // get the page as it is before the release, and afterwards one that names another script,
        // by which the app can tell that there is something new.
        if (route.request().isNavigationRequest()) {
          isGone = false
          loads += 1
        } else if (isReleased) return route.fulfill({body: '<body><script src="/_expo/static/new.js"></script>'})
        return route.continue()
      },
    )

    // The files may go a little before the new page is there, which loading it would not help.
    isGone = true
    await chooseInMenu(visit, 'Account')
    await page.waitForTimeout(4000)
    assert.equal(loads, 0)
    // Account could not load, but the page still named the old scripts, so no load was due. Now it
    // names a new one, and as nothing is unsaved the app loads it without asking.
    isReleased = true
    const name = page.getByRole('textbox', {name: 'First name'})
    await name.fill('Anabel')
    assert.equal(loads, 1)

    // This time the name is typed but not saved, so the app has to ask. Not now keeps the text and
    // the page; Load it makes the second load and goes on to the map.
    isGone = true
    await page.getByRole('button', {name: 'open map'}).click()
    await page.getByRole('button', {name: 'Not now'}).click()
    assert.equal(await name.inputValue(), 'Anabel')
    assert.equal(loads, 1)
    await page.getByRole('button', {name: 'open map'}).click()
    await page.getByRole('button', {name: 'Load it'}).click()
    await page.getByRole('application').waitFor()
    assert.equal(loads, 2)
  },
)

journey('a version that is too old must be updated', async (visit) => {
  await visit.service('/test/upgrade', {force: true, times: 10})
  await signIn(visit)
  await visit.page.getByText('Update required').waitFor()
  // The message has to stay: there is no button to close it, and neither Escape nor going back may
  // take it away.
  assert.equal(await visit.page.getByRole('button', {name: 'Close'}).count(), 0)
  await visit.page.keyboard.press('Escape')
  await visit.page.goBack()
  await visit.page.getByRole('button', {name: 'Update now'}).waitFor()
})
