/*
 * Follows the adverts above the listings through a session: they lead to a screen, give way when
 * the phone lies on its side, go when hidden, and change when the app is opened again. One page
 * carries the whole journey, so later steps rely on what was hidden earlier.
 */
import {strict as assert} from 'node:assert'
import {journey, PHONE, signIn} from './harness.ts'

journey('adverts above the listings lead on, take turns and go away when told to', async (visit) => {
  const {page, open, context} = visit
  const section = (name: string) => page.getByRole('button', {name, exact: true})
  const hide = page.getByRole('button', {name: 'Hide this'})
  const listing = page.getByTestId('flatlist').getByRole('link').first()

  await signIn(visit)
  const volunteer = page.getByRole('button', {name: 'Volunteer with Tavo'})
  await volunteer.waitFor()
  // On its side, a phone has room for the listings only.
  await page.setViewportSize({width: PHONE.height, height: PHONE.width})
  await volunteer.waitFor({state: 'detached'})
  await page.setViewportSize(PHONE)
  await volunteer.click()
  await page.waitForURL('**/claim-a-collection')
  // Listening starts before the press, as a tab that opened earlier than the listener would be
  // missed.
  const opened = context.waitForEvent('page')
  await page.getByRole('button', {name: 'See available collection slots'}).click()
  const hub = await opened
  await hub.waitForURL(/\/pantry_keepers\/join\/\?lmtfi=./)
  await hub.close()
  await page.goBack()
  await hide.click()
  await page.getByText('Volunteer with Tavo').waitFor({state: 'detached'})
  assert.match(page.url(), /browse/)

  await page.getByRole('tab', {name: 'Products'}).click()
  await section('Borrow').click()
  await page.getByText('What’s Borrow?').waitFor()
  await hide.click()

  // The next time the app is opened it is the turn of a badge; what has been explained stays away.
  await open()
  await listing.waitFor()
  await page.getByRole('tab', {name: 'Products'}).click()
  await section('Borrow').click()
  // The count below does not wait, so the listings must be there first; otherwise zero might only
  // mean not yet.
  await listing.waitFor()
  assert.equal(await page.getByText('What’s Borrow?').count(), 0)
  await page.getByRole('tab', {name: 'Food'}).click()
  await page.getByRole('button', {name: /Unlock your/}).click()
  await page.waitForURL('**/badges/*')
})
