/** @jest-environment node */
import {createApp} from './app.ts'
import {createClient} from './testClient.ts'

const app = createApp({listings: 400})
const client = createClient(app)

// Without the reset, reports and blocks would last into the next test and hide things there.
beforeEach(async () => {
  app.reset()
  await client.logIn()
})
afterAll(() => app.close())

const NEAR =
  'page=1&per_page=75&section=food&latitude=51.5753719&longitude=-0.1230554&range_to=25&timeframed_status=10..19'

interface Found {
  id: number
  user_id: number
}
const listed = async (): Promise<Found[]> => (await client.send('GET', `/api/v2/articles/search?${NEAR}`)).body
const report = (type: string, id: number | string, reason: string, description: string) =>
  client.send('POST', '/api/v2/report', {type, id, reason, description})

test('a reported listing leaves the lists of whoever reported it, and nobody else’s', async () => {
  const [listing] = await listed()
  const id = Number(listing?.id)
  const {status, body} = await report('Article', String(id), 'money', 'scam')
  expect(status).toBe(201)
  // The reporter may add to the report, while the other member below gets 404 on the same path.
  expect((await client.send('POST', `/api/v2/reports/${body.id}/comments`, {content: 'Look!'})).status).toBe(201)
  expect((await listed()).map((one) => one.id)).not.toContain(id)
  // A report takes the listing out of the lists, but its own address still opens, unlike after a
  // block.
  expect((await client.send('GET', `/api/v2/articles/${id}`)).status).toBe(200)

  await client.logIn('admin@tavo.example')
  expect((await listed()).map((one) => one.id)).toContain(id)
  expect((await client.send('POST', `/api/v2/reports/${body.id}/comments`, {content: 'Me too'})).status).toBe(404)
})

test('people one of whom has blocked the other no longer meet', async () => {
  const inbox = async () => (await client.send('GET', '/api/v2/conversations')).body
  const chat = (await inbox()).find(({type}: {type: string}) => type === 'standard')
  const [neighbour] = chat.participants
  // The message has to be the neighbour's, because its author is the one whom the report blocks.
  const message = (await client.send('GET', `/api/v2/conversations/${chat.id}/messages`)).body.find(
    ({user_id}: Found) => user_id === neighbour.id,
  )
  expect((await report('Message', message.id, 'block', 'block')).status).toBe(201)
  expect((await inbox()).map(({id}: Found) => id)).not.toContain(chat.id)
  // A function, because the same message is tried again after the login below, then from the
  // neighbour's side.
  const write = () => client.send('POST', `/api/v2/conversations/${chat.id}/message`, {body: 'Hello?'})
  expect((await write()).status).toBe(404)
  expect((await client.send('GET', `/api/v1/users/profile/${neighbour.id}`)).body).toEqual([])

  // The block is stored one way, as "1 n" for a neighbour n. `areApart` looks up both orders, so
  // when n asks about 1 the second lookup finds it, and the neighbour is kept from Ana as well.
  await client.logIn(`${neighbour.first_name.toLowerCase()}@tavo.example`)
  expect((await write()).status).toBe(404)
  expect((await client.send('GET', '/api/v1/users/profile/1')).body).toEqual([])
  expect((await listed()).filter(({user_id}) => user_id === 1)).toEqual([])
})

test('nothing of a blocked neighbour’s opens by its address', async () => {
  const [listing] = await listed()
  const [story] = (await client.send('GET', '/api/v2/feed/community?page=1&per_page=1')).body
  const said = (await client.send('GET', '/api/v2/feed/stories/4999/comments?page=1&per_page=1')).body[0]
  // Each row holds a method, a path and the id of the person behind the thing, who is blocked
  // below.
  const things = [
    ['GET', `/api/v2/articles/${listing?.id}`, listing?.user_id],
    ['POST', `/api/v1/articles/${listing?.id}/like`, listing?.user_id],
    ['GET', `/api/v2/feed/community/${story.id}`, story.user_id],
    ['GET', `/api/v2/feed/stories/${story.id}/comments?page=1&per_page=1`, story.user_id],
    ['POST', `/api/v2/feed/stories/4999/comments/${said.id}/like`, said.user_id],
  ]
  // `Promise.all` keeps the answers in the order of the rows. The first round shows that
  // everything opens beforehand, so that the 404s of the second can be put down to the blocks.
  const answers = () => Promise.all(things.map(async ([method, path]) => (await client.send(method, path)).status))
  expect(await answers()).toEqual(things.map(() => 200))
  // One person may be behind several rows; the set makes sure that each is reported once.
  for (const owner of new Set(things.map(([, , id]) => id))) await report('User', owner, 'offensive', 'block')
  expect(await answers()).toEqual(things.map(() => 404))
})

test('whoever has picked up their share can ask for no more free things, where the limit counts', async () => {
  await client.logIn('quota@tavo.example')
  const {id: me} = (await client.send('GET', '/api/v2/users/me')).body
  const listing = (await listed()).find(({user_id}) => user_id !== me)
  const ask = (isLimited: string) =>
    client.send(
      'POST',
      `/api/v2/articles/${listing?.id}/request`,
      {body: 'Is it still there?', recipient_id: listing?.user_id},
      {'x-limit-pickups': isLimited},
    )
  // The same member asks for the same listing twice, and the header alone decides. The refusal is
  // tried first, so it cannot be due to an earlier request that went through.
  expect((await ask('true')).status).toBe(422)
  expect((await ask('false')).status).toBe(201)
})
