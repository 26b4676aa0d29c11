/*
 * Journeys through sign-up, the welcome steps and phone verification, up to the browse list where
 * they end well. Small helpers take the whole visit and press, fill or wait by what a user can
 * read, so a changed wording on a screen breaks them. Both ways of signing up share the form and
 * the steps after it, and part only at the password. Where a failure is wanted, it is ordered
 * right before the press that sends the request, and the journey then shows that the same screen
 * still leads on.
 */
import assert from 'node:assert/strict'
import {ANA, DESKTOP, journey, newestMail, signIn, type Visit} from './harness.ts'

/**
 * Ana's password also opens the other accounts used here, and the new neighbour gets it too.
 */
const {password} = ANA

const press = ({page}: Visit, name: string | RegExp) => page.getByRole('button', {name}).click()
/**
 * Waits until the text is visible. The last match is taken, because the same words may stand more
 * than once in the document.
 */
const says = ({page}: Visit, text: string | RegExp) => page.getByText(text).last().waitFor()
const field = ({page}: Visit, name: string | RegExp) => page.getByRole('textbox', {name})
const browse = ({page}: Visit) => page.getByRole('tab', {name: 'Messages'}).waitFor()
/**
 * Gives no number of times. Callers count on the next try getting through, as with the terms,
 * where the second press of the same button succeeds.
 */
const fail = ({service}: Visit, route: string) => service('/test/refuse', {route, status: 500})

/**
 * Opens the address itself, so it works from any page. It stops before the password, because there
 * the journeys part: one types a password, the other asks for a login link.
 */
async function fillSignUp(visit: Visit) {
  await visit.open('/sign-up')
  await visit.page.getByLabel('First name').fill('Nora')
  await visit.page.getByLabel('Last name').fill('Field')
  await visit.page.locator('input[type=email]').fill('nora@example.org')
  await visit.page.getByRole('checkbox').click()
}

/** From the welcome to the browse list. */
async function settleIn(visit: Visit) {
  await says(visit, 'Hi, Nora!')
  await press(visit, 'Find my neighbourhood')
  await field(visit, /Search for an address/).fill('Finsbury')
  await visit.page.getByText('Finsbury Park').first().click()
  await press(visit, 'Set home location')
  await says(visit, 'Neighbours sharing near you')
  // The whole text has to be a number from 1 up: "7" and "12" match, "0" and "12 neighbours" do
  // not. So somebody must be sharing near the chosen home.
  await says(visit, /^[1-9]\d*$/)
  await press(visit, /let’s go/)
  await press(visit, 'Yes, please')
  await press(visit, 'Start exploring')
  await browse(visit)
}

journey('a new neighbour signs up, settles in and stays in', async (visit) => {
  await visit.open()
  await press(visit, 'Sign up')
  await fillSignUp(visit)
  await visit.page.locator('input[type=password]').fill(password)
  await press(visit, 'Join Tavo')
  await settleIn(visit)
  // To the page of before the sign-up, where a browser would show what it has kept of the account.
  await visit.page.goBack()
  await browse(visit)
  // A redirect may come after the tab is already in sight, and the address below is read only
  // once.
  await visit.page.waitForLoadState('networkidle')
  assert.match(visit.page.url(), /browse$/)
})

journey(
  'a new neighbour joins with a login link, on a wide window',
  async (visit) => {
    await fillSignUp(visit)
    await press(visit, /without a password/)
    await press(visit, /e-mail me a login link/)
    await says(visit, 'Check your e-mail')
    // Read only after the page has told of the mail; sooner, the newest one could be an older one.
    const {link} = await newestMail()
    await visit.page.goto(link)
    await settleIn(visit)
  },
  {viewport: DESKTOP},
)

journey('the terms are accepted once the service has heard of it', async (visit) => {
  await signIn(visit, {email: 'terms@tavo.example', password})
  await says(visit, 'One thing before you start')
  await fail(visit, 'PATCH /users')
  // The first press meets the refusal and must leave the question standing, so that the second can
  // be made.
  await press(visit, 'I agree')
  await says(visit, /something went wrong/)
  await press(visit, 'I agree')
  await says(visit, 'Hi, Theo!')
})

journey('a missing e-mail address is asked for until it is a good one', async (visit) => {
  await signIn(visit, {email: 'placeholder@tavo.example', password})
  const address = field(visit, 'Your e-mail address')
  // One field goes through three refusals in a row: nothing typed, a word without "@", and an
  // address that Ana already has. What was typed must still be there after each, to be corrected
  // rather than typed again.
  for (const [typed, refusal] of [
    ['', "Email can't be blank"],
    ['phoebe', /email doesn't seem right/],
    [ANA.email, 'Email address in use'],
  ] as const) {
    await address.fill(typed)
    await press(visit, 'Save')
    await says(visit, refusal)
    assert.equal(await address.inputValue(), typed)
  }
  await address.fill('phoebe@example.org')
  await press(visit, 'Save')
  await says(visit, 'Hi, Phoebe!')
})

journey('failures on the way hold nobody up', async (visit) => {
  await signIn(visit, {email: 'postcode@tavo.example', password})
  await press(visit, 'Find my neighbourhood')
  await fail(visit, 'PATCH /users')
  await press(visit, 'Set home location')
  await says(visit, /something went wrong/)
  // The home is saved by the next press, so now only the count of neighbours fails. The way on has
  // to be there without a number.
  await fail(visit, 'GET /api/v1/users/close-to')
  await press(visit, 'Set home location')
  await says(visit, /Nobody answered the door/)
  await press(visit, /let’s go/)
  await fail(visit, 'PUT /api/v1/users/preferences')
  await press(visit, 'No, thanks')
  await says(visit, /couldn’t save your choice/)
  await press(visit, 'OK')
  await press(visit, 'Start exploring')
  await browse(visit)
})

// Makes two journeys that differ only in the button pressed; the code is fetched in the same way
// for both.
for (const way of ['SMS', 'WhatsApp'])
  journey(`a phone number is verified with a code by ${way}`, async (visit) => {
    await signIn(visit)
    await browse(visit)
    await visit.page.waitForLoadState('networkidle')
    await visit.open('/verify-phone')
    const number = field(visit, /Mobile number/)
    await number.fill('07400 120004')
    await press(visit, `Get a code by ${way}`)
    await says(visit, 'Enter a valid mobile number')
    await number.fill('07400 123456')
    await press(visit, `Get a code by ${way}`)
    const code = field(visit, /Code/)
    // A wrong code comes first, to show that it neither closes the field nor uses up the right
    // one.
    await code.fill('000000')
    await press(visit, 'Verify')
    await says(visit, 'Incorrect or expired code')
    await code.fill((await newestMail()).code)
    await press(visit, 'Verify')
    await says(visit, 'Your phone number is verified!')
    await press(visit, 'Done')
    await browse(visit)
  })

journey('a code that cannot be sent is told, and the number stays', async (visit) => {
  await signIn(visit)
  await browse(visit)
  await visit.open('/verify-phone')
  const number = field(visit, /Mobile number/)
  for (const [typed, refusal] of [
    ['07400 120001', 'This number has an account already'],
    ['07400 120002', 'This number is blocked'],
    ['07400 120003', 'We were unable to generate your code, please try again.'],
  ] as const) {
    await number.fill(typed)
    await press(visit, 'Get a code by SMS')
    await says(visit, refusal)
    await press(visit, 'OK')
    // A dialog that is still closing could lie over the button that the next round presses.
    await visit.page.getByRole('dialog').waitFor({state: 'hidden'})
    assert.equal(await number.inputValue(), typed)
  }
  await number.fill('07400 123456')
  await press(visit, 'Get a code by SMS')
  // Pressed straight after the first code was sent, so the answer is the waiting time and not a
  // second code.
  await press(visit, 'Send me another code')
  await says(visit, /You can request another code in 5 minutes/)
})

journey(
  'on a phone on its side the way on is always in sight',
  async (visit) => {
    const {page, open} = visit
    await signIn(visit, {email: 'placeholder@tavo.example', password})
    // Signing in leads to the welcome by itself; opening a step before that has happened could be
    // overtaken by it.
    await page.waitForURL('**/welcome/**')
    for (const [step, way] of [
      ['', 'Find my neighbourhood'],
      ['/news', 'Yes, please'],
      ['/done', 'Start exploring'],
    ]) {
      await open(`/welcome${step}`)
      const button = page.getByRole('button', {name: way})
      await button.waitFor()
      const {y = 0, height = 0} = (await button.boundingBox()) ?? {}
      // The box is measured from the top of the window, which is 390 high, and measuring does not
      // scroll. A button at 340 with a height of 48 ends at 388 and passes; at 344 it ends at 392
      // and fails.
      assert.ok(y + height <= 390, `"${way}" ends at ${y + height}`)
    }
  },
  {viewport: {width: 844, height: 390}},
)
