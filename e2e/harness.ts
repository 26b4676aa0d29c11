import {after} from 'node:test'
import {setTimeout} from 'node:timers/promises'
import {type Browser, type BrowserContext, chromium, type Page} from 'playwright-core'
import {chromium as findChromium} from '../tools/lib/chromium.ts'
import {startServers} from '../tools/lib/servers.ts'
import {checkAccessible} from './accessible.ts'
import {callService, testTwice} from './service.ts'
import {ANA, signIn} from './signIn.ts'

export {checkAccessible} from './accessible.ts'
export {ANA, signIn} from './signIn.ts'

export const PHONE = {width: 390, height: 844}
export const DESKTOP = {width: 1280, height: 800}
const LIMIT = 240_000

export interface Visit {
  page: Page
  context: BrowserContext
  /** Opens a path of the app. */
  open: (path?: string) => Promise<void>
  /** The local service's switches for tests: refuse, delay, expire. */
  service: (path: string, body?: object) => Promise<unknown>
  /** What went wrong in the page that nobody expected. */
  problems: string[]
}

interface Options {
  viewport?: {width: number; height: number}
  locale?: string
}

let browser: Browser
let servers: Awaited<ReturnType<typeof startServers>>

async function start() {
  servers = await startServers({bundlerUrl: process.env.BUNDLER_URL})
  browser = await chromium.launch({executablePath: findChromium(), args: ['--disable-background-networking']})
}
let started: ReturnType<typeof start> | undefined

after(async () => {
  await browser?.close()
  await servers?.close()
})

const service: Visit['service'] = (path, body) => callService(servers.serviceUrl, path, body)

/** The last e-mail or text message that the service has sent. */
export async function newestMail() {
  const [mail] = (await service('/outbox.json')) as {to: string; link?: string; code?: string}[]
  if (!mail) throw new Error('No mail has been sent')
  return {link: '', code: '', ...mail}
}

/** A neighbour in a browser of their own, signed in by first name. */
export async function neighbour({page, context}: Visit, name: string, viewport = DESKTOP): Promise<Page> {
  const other = await (await context.browser()?.newContext({viewport, locale: 'en-GB'}))?.newPage()
  if (!other) throw new Error('There is no browser')
  other.setDefaultTimeout(15_000)
  const open = async (path = '/') => void (await other.goto(new URL(path, page.url()).href))
  await signIn({page: other, open}, {...ANA, email: `${name.toLowerCase()}@tavo.example`})
  await other.getByRole('tab', {name: 'Messages'}).waitFor()
  return other
}

/** Ends a journey that goes round in circles while there is still a page to take a picture of. */
const tooLong = async () => {
  await setTimeout(LIMIT, undefined, {ref: false})
  throw new Error(`The journey took longer than ${LIMIT / 1000} s`)
}

/**
 * One person's visit in a fresh browser, with the service as it is at its start. A failure leaves a picture.
 */
export function journey(name: string, walk: (visit: Visit) => Promise<void>, options: Options = {}) {
  const attempt = async () => {
    // Only now, as nothing would end them in a file of which no journey is wanted.
    started ??= start()
    await started
    await service('/test/reset', {})
    const context = await browser.newContext({viewport: PHONE, locale: 'en-GB', ...options})
    const page = await context.newPage()
    page.setDefaultTimeout(15_000)
    const problems: string[] = []
    page.on('pageerror', (error) => problems.push(String(error)))
    // What fails to draw is caught by the app, which leaves the reason in the browser's log.
    const complaints: string[] = []
    page.on('console', (message) => message.type() === 'error' && complaints.push(message.text()))
    try {
      const open = async (path = '/') => void (await page.goto(servers.url + path))
      await Promise.race([walk({page, context, problems, service, open}), tooLong()])
      await checkAccessible(page)
      if (problems.length > 0) throw new Error(`The page threw:\n${problems.join('\n')}`)
    } catch (error) {
      const picture = `dist/failures/${name.replace(/\W+/g, '-')}.png`
      await page.screenshot({path: picture}).catch(() => {})
      console.error([`See ${picture}`, ...complaints.slice(-5)].join('\n'))
      throw error
    } finally {
      for (const one of browser.contexts()) await one.close()
    }
  }
  testTwice(name, attempt)
}
