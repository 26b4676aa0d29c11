import {type Browser, chromium, type Page} from 'playwright-core'
import sharp from 'sharp'
import {signIn} from '../../e2e/signIn.ts'
import {chromium as findChromium} from '../lib/chromium.ts'
import {startServers} from '../lib/servers.ts'

/** Enough that thousands of them are near home and in one section. */
const LISTINGS = 30_000

/** Runs a measurement in the built app, signed in, on a phone's screen. */
export async function visit<T>(measure: (page: Page) => Promise<T>): Promise<T> {
  const servers = await startServers({listings: LISTINGS})
  let browser: Browser | undefined
  try {
    browser = await chromium.launch({executablePath: findChromium(), args: ['--disable-background-networking']})
    // Measurements bring scripts of their own into the page.
    const context = await browser.newContext({viewport: {width: 390, height: 844}, locale: 'en-GB', bypassCSP: true})
    const page = await context.newPage()
    // The service draws each picture when it is first asked for, which would take the machine's time from the app.
    const picture = await sharp({create: {width: 480, height: 480, channels: 3, background: '#cde'}})
      .jpeg()
      .toBuffer()
    await page.route('**/media/**', (route) => route.fulfill({body: picture, contentType: 'image/jpeg'}))
    await signIn({page, open: async (path = '/') => void (await page.goto(servers.url + path))})
    await page.getByRole('tab', {name: 'Messages'}).waitFor()
    return await measure(page)
  } finally {
    await browser?.close()
    await servers.close()
  }
}
