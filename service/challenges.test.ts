/** @jest-environment node */
import {createApp} from './app.ts'
import {createClient} from './testClient.ts'

/**
 * Both tests share this app and nothing resets it, so the second starts from what the first leaves
 * behind.
 */
const app = createApp({listings: 50})
const ana = createClient(app)

afterAll(() => app.close())
beforeAll(() => ana.logIn())

/**
 * A missing count header would become NaN, which the check for 5 further down does not accept.
 */
const listed = async (state: string) => {
  const {body, headers} = await ana.send('GET', `/api/v2/challenge/participation/state/${state}`)
  return {ids: body.map((one: {challenge_id: number}) => one.challenge_id), total: Number(headers['x-total-count'])}
}
const offered = async () => (await ana.send('GET', '/api/v2/challenges')).body.map(({id}: {id: number}) => id)

test('a goal is taken on and done once, however often the app asks', async () => {
  const [before, points] = [
    await listed('incomplete'),
    async () => (await ana.send('GET', '/api/v2/users/me')).body.activity.points.total,
  ]
  const [id] = await offered()
  // Both requests are under way before either is awaited. Whichever comes second gets 200 instead
  // of 201, and sorting makes the order of the answers irrelevant.
  const statuses = [1, 2].map(async () => (await ana.send('POST', `/api/v2/challenges/${id}/participate`)).status)
  expect((await Promise.all(statuses)).toSorted()).toEqual([200, 201])
  expect(await listed('incomplete')).toEqual({ids: [...before.ids, id], total: before.total + 1})
  expect(await offered()).not.toContain(id)

  // Read after joining, so that the difference of 20 comes from completing alone, and from the
  // first of the two calls.
  const earlier = await points()
  for (let time = 0; time < 2; time++) await ana.send('PUT', `/api/v2/challenges/${id}/completed`)
  expect(await points()).toBe(earlier + 20)
  expect((await listed('completed')).ids).toContain(id)
  expect(await listed('incomplete')).toEqual(before)
})

test('whoever has enough to do is told the limit, until they give something up', async () => {
  const join = (id: number) => ana.send('POST', `/api/v2/challenges/${id}/participate`)
  const ids = await offered()
  // Status 0 makes the check fail if nothing is on offer.
  let refused = {status: 0, body: {}}
  // Ana starts with two unfinished challenges, so three more are accepted and the fourth is
  // refused.
  for (const id of ids) {
    refused = await join(id)
    if (refused.status >= 400) break
  }
  expect(refused).toMatchObject({
    status: 422,
    body: {challenge: ['too many incomplete', 'maximum-incomplete-challenges-5']},
  })
  const {ids: own, total} = await listed('incomplete')
  expect(total).toBe(5)
  await ana.send('DELETE', `/api/v2/challenges/${own[0]}/participate`)
  // The loop never joined the last one on offer; otherwise this would answer 200.
  expect((await join(ids.at(-1))).status).toBe(201)
})
