import {type Browser, type BrowserContext, chromium, type Page} from 'playwright-core'
import sharp from 'sharp'
import {signIn} from '../../e2e/signIn.ts'
import {chromium as findChromium} from '../lib/chromium.ts'
import {startServers} from '../lib/servers.ts'

/** Enough that thousands of them are near home and in one section. */
const LISTINGS = 30_000

/** Measures in a browser with a phone's screen, on `servers` that end with it. */
export async function withBrowser<T>(
  servers: Awaited<ReturnType<typeof startServers>>,
  measure: (newContext: () => Promise<BrowserContext>) => Promise<T>,
): Promise<T> {
  let browser: Browser | undefined
  try {
    const opened = await chromium.launch({executablePath: findChromium(), args: ['--disable-background-networking']})
    browser = opened
    // Measurements bring scripts of their own into the page.
    const newContext = () => opened.newContext({viewport: {width: 390, height: 844}, locale: 'en-GB', bypassCSP: true})
    return await measure(newContext)
  } finally {
    await browser?.close()
    await servers.close()
  }
}

/** Runs a measurement in the built app, signed in, on a phone's screen. */
export async function visit<T>(measure: (page: Page) => Promise<T>, path?: string): Promise<T> {
  const servers = await startServers({listings: LISTINGS})
  return withBrowser(servers, async (newContext) => {
    const page = await (await newContext()).newPage()
    // The service draws each picture when it is first asked for, which would take the machine's time from the app.
    const picture = await sharp({create: {width: 480, height: 480, channels: 3, background: '#cde'}})
      .jpeg()
      .toBuffer()
    await page.route('**/media/**', (route) => route.fulfill({body: picture, contentType: 'image/jpeg'}))
    await signIn({page, open: async (path = '/') => void (await page.goto(servers.url + path))})
    await page.getByRole('tab', {name: 'Messages'}).waitFor()
    if (path) await page.goto(servers.url + path)
    return measure(page)
  })
}
