/** @jest-environment node */
import {createApp} from './app.ts'
import {createClient} from './testClient.ts'

const app = createApp({listings: 60})
const ana = createClient(app)
const mei = createClient(app)

beforeEach(async () => {
  app.reset()
  await ana.logIn()
  await mei.logIn('mei@tavo.example')
})
afterAll(() => app.close())

const stream = async () => (await ana.send('GET', '/api/v2/activities?page=1&per_page=25')).body
const unread = async () => (await ana.send('GET', '/api/v2/user/notifications')).body.activities.unread
/**
 * The first entry is the newest, and reading up to it leaves nothing unread.
 */
const readAll = async () => ana.send('PUT', '/api/v2/activities/last_read', {id: (await stream())[0].id})

test('everything in the stream leads to something that is there', async () => {
  const activities = await stream()
  // The starting world has to give Ana at least one entry of each kind among her first 25.
  expect(new Set(activities.map(({type}: {type: string}) => type))).toEqual(
    new Set(['liked', 'reply_comment', 'create_comment', 'create_story', 'event_interested']),
  )
  const addresses: Record<string, string> = {Article: '/api/v2/articles', Story: '/api/v2/feed/community'}
  for (const {target, meta} of activities) {
    // A comment is looked up through its story: the target Comment:::9 with the meta target
    // Story:::5 gives the kind Story and the id 5.
    const [kind = '', id] = (target.startsWith('Comment') ? meta.target : target).split(':::')
    expect((await ana.send('GET', `${addresses[kind]}/${id}`)).status).toBe(200)
  }
})

test('what a neighbour does comes first and is new, until it has been read', async () => {
  // Entries from the start may be less than 20 hours old and so still unread, which would upset
  // the counts below.
  await readAll()
  expect(await unread()).toBe(0)
  const {target} = (await stream()).find((one: {type: string}) => one.type === 'create_comment')
  const story = `/api/v2/feed/stories/${target.split(':::')[1]}`
  await mei.send('POST', `${story}/comments`, {content: 'Lovely!'})
  // Ana's comment is the later one, yet Mei has to stay first among the interactions and the entry
  // has to stay unread.
  await ana.send('POST', `${story}/comments`, {content: 'My own words are no news.'})
  const [first] = await stream()
  expect(first).toMatchObject({
    type: 'create_comment',
    target,
    read: false,
    interactions: [{first_name: 'Mei'}, {}, {}],
  })
  expect(await unread()).toBe(1)
  // The entry belongs to Ana's stream, so for Mei there is no such id.
  expect((await mei.send('PUT', `/api/v2/activities/${first.id}/read`)).status).toBe(404)
  await ana.send('PUT', `/api/v2/activities/${first.id}/read`)
  expect(await unread()).toBe(0)
})

test('preferences are kept, but not what they cannot hold', async () => {
  const save = async (preferences: object) => (await ana.send('PUT', '/api/v1/users/preferences', preferences)).status
  expect(await save({'unread-message-delay': '30', 'notifications-reply': '0'})).toBe(200)
  expect(await save({'unread-message-delay': '31'})).toBe(422)
  expect(await save({'notifications-primary': '0'})).toBe(422)
  // The refused 31 must not have replaced the 30 that was saved before it.
  const {preferences} = (await ana.send('GET', '/api/v2/users/me')).body
  expect(preferences).toMatchObject({'unread-message-delay': '30', 'notifications-reply': '0'})
})
