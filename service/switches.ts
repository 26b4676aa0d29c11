import {setTimeout as wait} from 'node:timers/promises'
import type {FastifyInstance, FastifyRequest} from 'fastify'
import {Refusal} from './refusal.ts'
import {perWorld} from './world.ts'

interface Rule {
  /** Method and path, as "GET /api/v2/users/me" or with the route's own names, as "GET /api/v2/articles/:id". */
  route: string
  delay?: number
  answer?: {status: number; body: object}
  /** How many more requests it holds for. */
  times: number
}

export const switches = perWorld(() => ({
  rules: [] as Rule[],
  requests: {} as Record<string, number>,
  /** Logins share the refreshes' route, so refreshes have switches of their own. */
  refresh: {refuse: 0, delay: 0},
}))

const isFor = (rule: Rule, {method, url, routeOptions}: FastifyRequest) =>
  rule.times > 0 && [`${method} ${url.split('?')[0]}`, `${method} ${routeOptions.url}`].includes(rule.route)

export function obeySwitches(app: FastifyInstance) {
  app.addHook('onRequest', async (request) => {
    const {rules, requests} = switches(app.world)
    if (request.is404) return
    const route = `${request.method} ${request.routeOptions.url}`
    requests[route] = (requests[route] ?? 0) + 1
    for (const rule of rules.filter((one) => isFor(one, request))) {
      rule.times--
      if (rule.delay) await wait(rule.delay)
      if (rule.answer) throw new Refusal(rule.answer.body, rule.answer.status)
    }
  })
}

export async function obeyRefreshSwitches(app: FastifyInstance) {
  const {refresh} = switches(app.world)
  if (refresh.delay) await wait(refresh.delay)
  if (refresh.refuse > 0) {
    refresh.refuse--
    throw new Refusal({error: 'invalid_grant'}, 400)
  }
}
