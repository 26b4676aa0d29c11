import Fastify from 'fastify'
import type {Page} from 'playwright-core'
import {typeLogIn} from '../../e2e/signIn.ts'
import {startServers} from '../lib/servers.ts'
import {type Network, slowDown} from './phone.ts'
import {withBrowser} from './visit.ts'

/** What people wait for, in milliseconds. */
interface Waits {
  paint: number
  logIn: number
}

const RUNS = 3

/** Nobody types their password faster; meanwhile the app may fetch what comes next. */
const TYPING = 3000

/** Without these nobody sees a listing: the session, the account with its home, and the search around it. */
const NEEDED = ['/oauth/token', '/users/me', '/articles/search']

const firstPaint = (page: Page) =>
  page.evaluate(async () => {
    const paint = () => performance.getEntriesByName('first-contentful-paint')[0]
    while (!paint()) await new Promise(requestAnimationFrame)
    return paint()?.startTime ?? 0
  })

/** From the press on "Log in" to the first listing. */
async function logIn(page: Page) {
  const wait = page.evaluate(async () => {
    const frame = () => new Promise<number>(requestAnimationFrame)
    const start = await frame()
    while (!document.querySelector('[data-testid=flatlist] [role=link]')) await frame()
    return (await frame()) - start
  })
  await page.keyboard.press('Enter')
  return wait
}

/** Asks for the same, one after the other, and shows the titles of the listings. */
const logInBare = (page: Page) =>
  page.evaluate(async (paths) => {
    const start = performance.now()
    for (const path of paths) {
      const body = await (await fetch(path)).json()
      if (Array.isArray(body)) document.body.textContent = body.map(({title}) => title).join('\n')
    }
    return (await new Promise<number>(requestAnimationFrame)) - start
  }, NEEDED)

const middle = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)] ?? 0

/** Opens the app on a new phone and logs in, and does the same with a page that has nothing but words. */
export async function measureStarting(network: Network) {
  const replies = new Map<string, Promise<string>>()
  const plain = Fastify()
  plain.get('/', (_, reply) => reply.type('text/html').send('<!doctype html><title>Tavo</title>Tavo'))
  for (const path of NEEDED) plain.get(path, (_, reply) => reply.type('application/json').send(replies.get(path)))
  const plainUrl = await plain.listen({host: '127.0.0.1', port: 0})

  const measureApp = async (page: Page, url: string): Promise<Waits> => {
    const paint = await firstPaint(page)
    await typeLogIn({page, open: async (path) => void (await page.goto(`${url}${path}`))})
    await page.waitForTimeout(TYPING)
    page.on('response', (response) => {
      const path = NEEDED.find((path) => new URL(response.url()).pathname.endsWith(path))
      if (path) replies.set(path, response.text())
    })
    return {paint, logIn: await logIn(page)}
  }
  const measureBare = async (page: Page): Promise<Waits> => ({
    paint: await firstPaint(page),
    logIn: await logInBare(page),
  })

  const servers = await startServers()
  return withBrowser(servers, async (newContext) => {
    const measure = async (url: string, run: typeof measureApp) => {
      const runs: Waits[] = []
      while (runs.length < RUNS) {
        const context = await newContext()
        const page = await context.newPage()
        await slowDown(page, network)
        await page.goto(url, {waitUntil: 'commit'})
        runs.push(await run(page, url))
        await context.close()
      }
      return {paint: middle(runs.map(({paint}) => paint)), logIn: middle(runs.map(({logIn}) => logIn))}
    }
    return {app: await measure(servers.url, measureApp), bare: await measure(plainUrl, measureBare)}
  }).finally(() => plain.close())
}
