/*
 * Goes through the ways into the app: password, mailed link, sign-up and reset, with the refusals
 * a visitor can meet on the way. Small helpers take the whole visit and find fields by type, since
 * several forms share them. Links come from the newest mail, so a journey reads it after the page
 * has said that it was sent. The final group loops over three ways in while the served files
 * change underneath, and counts page loads to show that the switch happens once.
 */
import assert from 'node:assert/strict'
import {ANA, DESKTOP, journey, newestMail, signIn, type Visit} from './harness.ts'

const button = ({page}: Visit, name: string) => page.getByRole('button', {name, exact: true})
/**
 * More than one form can be in the document at a time, so the last visible address field is taken.
 */
const email = ({page}: Visit) => page.locator('input[type=email]:visible').last()
const password = ({page}: Visit) => page.locator('input[type=password]')
/**
 * Waits for the first match, as a message may stand in more than one place.
 */
const says = ({page}: Visit, text: string | RegExp) => page.getByText(text).first().waitFor()
const isSignedIn = ({page}: Visit) => page.getByRole('tab', {name: 'Messages'}).waitFor()

/**
 * Stops before the password and the consent, so that a caller can choose how to join and what to
 * leave out.
 */
async function startSignUp(visit: Visit, address: string) {
  await visit.open()
  await button(visit, 'Sign up').click()
  await button(visit, 'I promise').click()
  await visit.page.getByLabel('First name').fill('Nora')
  await visit.page.getByLabel('Last name').fill('Field')
  await email(visit).fill(address)
}

for (const [window, viewport] of Object.entries({phone: undefined, desktop: DESKTOP})) {
  journey(
    `a neighbour finds the way in and logs in with a password, on a ${window}`,
    async (visit) => {
      await visit.open()
      await button(visit, 'Log in').click()
      await button(visit, 'Log in with a password').click()
      await password(visit).fill(ANA.password)
      // The leading space is deliberate: an address pasted with a blank must still log in.
      await email(visit).fill(` ${ANA.email}`)
      await button(visit, 'Log in').click()
      await isSignedIn(visit)
    },
    viewport && {viewport},
  )
}

journey('a login link logs in once, and then says that it is used up', async (visit) => {
  await visit.open('/login')
  await email(visit).fill(ANA.email)
  await button(visit, 'E-mail me a login link').click()
  await says(visit, 'Check your e-mail')
  const {to, link} = await newestMail()
  assert.equal(to, ANA.email)
  await visit.page.goto(link)
  await isSignedIn(visit)
  assert.doesNotMatch(visit.page.url(), /login/)

  // Cookies and local storage both go, so the link is opened again by somebody who is signed out.
  // Otherwise an existing session could hide that it is used up.
  await visit.context.clearCookies()
  await visit.page.evaluate(() => localStorage.clear())
  await visit.page.goto(link)
  await says(visit, 'This link no longer works')
  await button(visit, 'Send me a new link').click()
  // Nothing has been typed on this page yet, so the first request for a new link is refused for
  // want of an address.
  await says(visit, "your email doesn't seem right")
  await email(visit).fill(ANA.email)
  await button(visit, 'Send me a new link').click()
  await says(visit, 'Check your e-mail')
  assert.notEqual((await newestMail()).link, link)
})

journey('whoever logs in while their account cannot be loaded gets in, and can load it again there', async (visit) => {
  const {page} = visit
  const complaint = page.getByText('Sorry, something went wrong').filter({visible: true})
  const account = '**/users/me'
  // Answers the account request with 503 until the route is removed, so that retries fail as well.
  await page.route(account, (route) => route.fulfill({status: 503, body: '{}'}))
  const refusal = () => page.waitForResponse((response) => response.url().endsWith('/users/me'))
  // Waiting starts before the sign-in, as the refused response may come before the next line runs.
  const refused = refusal()
  await signIn(visit)
  await refused
  // Gives a complaint time to show up on the log-in form, where it does not belong. It is expected
  // further on, inside the app.
  await page.waitForTimeout(300)
  assert.equal(await complaint.count(), 0)
  await isSignedIn(visit)
  await complaint.waitFor()
  const refusedAgain = refusal()
  await button(visit, 'Try again').click()
  await refusedAgain
  await complaint.waitFor()
  // From here the real service answers again, and the next try has to bring the listings.
  await page.unroute(account)
  await button(visit, 'Try again').click()
  await page.getByTestId('flatlist').getByRole('link').first().waitFor()
})

journey('a wrong password is told, keeps what was typed and can be forgotten', async (visit) => {
  await signIn(visit, {...ANA, password: 'not-my-password'})
  await says(visit, 'The password and/or username you entered is incorrect')
  // The field is not emptied by the refusal, so a slip can be corrected in place.
  assert.equal(await password(visit).inputValue(), 'not-my-password')
  // An empty password is stopped by the rule on length, with a different message from that for a
  // wrong one.
  await password(visit).fill('')
  await button(visit, 'Log in').click()
  await says(visit, 'Passwords should be at least 8 characters')

  await visit.page.getByText('Forgotten your password?').click()
  const address = visit.page.getByLabel('E-mail address textbox').last()
  await address.fill('nobody')
  await button(visit, 'Send me the link').click()
  await says(visit, "your email doesn't seem right")
  await address.fill(ANA.email)
  await button(visit, 'Send me the link').click()
  await says(visit, `We sent a password reset email to '${ANA.email}'`)
  await button(visit, 'Got it').click()

  const {to, link} = await newestMail()
  assert.equal(to, ANA.email)
  await visit.page.goto(link)
  await password(visit).fill('a-new-password')
  await button(visit, 'Save').click()
  await says(visit, 'Your new password is saved')
  // Signing in with the new password proves that the reset reached the service, which the message
  // alone would not.
  await signIn(visit, {...ANA, password: 'a-new-password'})
  await isSignedIn(visit)
})

journey('a newcomer signs up with a password, past every refusal', async (visit) => {
  // Ana's address is already taken, which prepares the refusal further down.
  await startSignUp(visit, ANA.email)
  await password(visit).fill('short')
  // The first try lacks consent, and that is what is told. After ticking the box, the address and
  // the five-letter password are both complained about together.
  await button(visit, 'Join Tavo').click()
  await says(visit, "Oops, you'll need to agree to continue.")
  await visit.page.getByRole('checkbox').click()
  await button(visit, 'Join Tavo').click()
  await says(visit, 'Email address in use')
  await says(visit, 'Passwords should be at least 8 characters')
  // The other way of joining has not failed.
  const failure = visit.page.getByText('something went wrong')
  await failure.waitFor()
  await button(visit, 'Join without a password').click()
  await failure.waitFor({state: 'detached'})
  await button(visit, 'Choose a password instead').click()
  // Address and password are put right in the same form, without starting the sign-up again.
  await email(visit).fill('nora@post.example')
  await password(visit).fill('long enough')
  await button(visit, 'Join Tavo').click()
  await says(visit, 'Hi, Nora!')
})

journey('a newcomer signs up without a password and comes in by the link', async (visit) => {
  await startSignUp(visit, 'nora@post.example')
  await button(visit, 'Join without a password').click()
  await visit.page.getByRole('checkbox').click()
  await button(visit, 'Join and e-mail me a login link').click()
  await says(visit, 'Check your e-mail')
  // The link has to finish the sign-up by itself: no password has been set that could be used.
  await visit.page.goto((await newestMail()).link)
  await says(visit, 'Hi, Nora!')
})

journey('without a network the forms say so and wait for it', async (visit) => {
  await visit.open('/login-password')
  await email(visit).fill(ANA.email)
  await password(visit).fill(ANA.password)
  // The network goes after the page has loaded, since the form itself could not be fetched without
  // it.
  await visit.context.setOffline(true)
  await button(visit, 'Log in').click()
  await says(visit, 'Your internet connection appears to be offline')
  await visit.context.setOffline(false)
  // The same click works once the network is back, with the typed address and password still in
  // place.
  await button(visit, 'Log in').click()
  await isSignedIn(visit)
})

/** The next page to open has lost the code of the signed-in app to a newer release. Tells how many pages have loaded. */
async function releaseOverNextPage({context}: Visit) {
  // Shared by both routes: one counts page loads, the other uses the count to decide which scripts
  // still exist.
  let loads = 0
  await context.route('**/_expo/static/**/*.js', async (route) => {
    const reply = await route.fetch()
    // While the first page is open, scripts containing this phrase are answered with 404. On the
    // second page they are served again, as if by the new release.
    const isGone = loads === 1 && (await reply.text()).includes('load the first listings')
    return isGone ? route.fulfill({status: 404, body: 'Not found'}) : route.fulfill({response: reply})
  })
  // Picks addresses that look like pages: /welcome qualifies, while a path with a dot, like
  // new.js, or one containing xhr does not.
  await context.route(
    (url) => !/xhr|\./.test(url.pathname),
    (route) => {
      // A navigation counts as a load. A background request for a page, made while the first is
      // open, gets a document naming a different script, which is how a newer release looks to the
      // app.
      if (route.request().isNavigationRequest()) loads += 1
      else if (loads === 1) return route.fulfill({body: '<body><script src="/_expo/static/new.js"></script>'})
      return route.continue()
    },
  )
  // A function is returned because the number keeps changing; a plain value would stay at zero.
  return () => loads
}

const WAYS_IN: Record<string, (visit: Visit) => Promise<unknown>> = {
  'logs in with a password': async (visit) => {
    await signIn(visit)
    await isSignedIn(visit)
  },
  'logs in with a link': async (visit) => {
    // The mail is ordered from the service directly, so opening the link is the first page load of
    // the journey.
    await visit.service('/oauth/email', {email: ANA.email, name: 'tavo-app-v2', platform: 'web'})
    await visit.open(new URL((await newestMail()).link).pathname)
    await isSignedIn(visit)
  },
  'signs up': async (visit) => {
    await startSignUp(visit, 'nora@tavo.example')
    await password(visit).fill('a-good-password')
    await visit.page.getByRole('checkbox').click()
    await button(visit, 'Join Tavo').click()
    // A newcomer arrives at the welcome page, so the tabs are not what is waited for here.
    await visit.page.waitForURL('**/welcome')
  },
}

for (const [way, enter] of Object.entries(WAYS_IN)) {
  journey(`whoever ${way} while a newer release arrives is signed in there`, async (visit) => {
    // The bundler always has the code of now.
    if (process.env.BUNDLER_URL) return visit.open()
    // The routes must be in place before the first page opens, or that load would go uncounted.
    const loads = await releaseOverNextPage(visit)
    await enter(visit)
    // One load for the form and one for the newer release. A third would mean that the app went on
    // reloading.
    assert.equal(loads(), 2)
  })
}
