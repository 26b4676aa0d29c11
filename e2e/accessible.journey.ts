/*
 * Walks through screens signed out and signed in, and checks the accessibility of each. Both lists
 * go through one helper, which judges a path only once its network has fallen quiet. What has no
 * path of its own, such as the filter tray and the menu, is opened by pressing buttons in between.
 * The last journey tests the checker itself.
 */
import assert from 'node:assert/strict'
import {checkAccessible, journey, PHONE, signIn, type Visit} from './harness.ts'

/** Screens that no other journey ends on. The harness checks those that one does. */
const SIGNED_OUT = [
  '/pledge',
  '/login',
  '/login-password',
  '/link-expired',
  '/forgotten-password',
  '/new-password/token',
]
const SIGNED_IN = [
  '/challenges',
  '/new-listing',
  '/guide',
  '/businesses',
  '/claim-a-collection',
  '/forum',
  '/new-post',
  '/conversations',
  '/activity',
  '/challenges/11',
  '/map',
  '/search',
  '/set-location',
  '/user-badges',
  '/badges/3',
  '/levels',
  '/browse-events',
  '/my-events',
]

async function checkEach(visit: Visit, paths: string[]) {
  for (const path of paths) {
    await visit.open(path)
    await visit.page.waitForLoadState('networkidle')
    await checkAccessible(visit.page)
  }
}

journey('everybody can sign up, log in and find their way back in', (visit) => checkEach(visit, SIGNED_OUT))

journey('everybody can look around, filter and use the menus', async (visit) => {
  const {page} = visit
  await signIn(visit)
  await page.getByRole('button', {name: 'Sort and filter'}).click()
  await page.getByRole('dialog').waitFor()
  await checkAccessible(page)
  await page.keyboard.press('Escape')
  await page.getByRole('button', {name: 'open menu'}).click()
  await page.getByText('My Badges').waitFor()
  await checkAccessible(page)
  // On its side the page shows beside the menu.
  await page.setViewportSize({width: PHONE.height, height: PHONE.width})
  await checkAccessible(page)
  await page.setViewportSize(PHONE)
  await checkEach(visit, SIGNED_IN)
  await visit.open('/add-article')
  await page.getByText('What can I add?').waitFor()
})

journey('a page that starts anew while it is checked is judged by what it shows then', async ({page, open}) => {
  await page.addInitScript(() => {
    // This runs in each new document. A navigation of type reload gets a button without a name,
    // while the first visit has no such fault.
    const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[]
    if (visit?.type === 'reload') addEventListener('load', () => document.body.append(document.createElement('button')))
  })
  await open('/login')
  await page.waitForLoadState('networkidle')
  // The reload cuts off a check under way, which must begin again and then find the nameless
  // button. Awaited on its own first, the check would pass on the first document and nothing would
  // be rejected.
  await Promise.all([assert.rejects(checkAccessible(page), /discernible text/), page.reload()])
  // Leaves the spoilt document, as the harness checks the screen a journey ends on.
  await open('/pledge')
})
