/** @jest-environment node */
import {createApp} from './app.ts'
import {createClient} from './testClient.ts'

const app = createApp({listings: 400})
const ana = createClient(app)
const KIND_WORDS = 11

afterAll(() => app.close())

test('a badge is there for everyone to see as soon as somebody has done what it takes', async () => {
  await ana.logIn()
  const get = (path: string) => ana.send('GET', `/api/v2/badges${path}`)
  const isEarned = async () => (await get(`/${KIND_WORDS}`)).body.user.earned_count > 0
  const [story] = (await ana.send('GET', '/api/v2/feed/community')).body
  const before = await get('')
  expect(await isEarned()).toBe(false)
  // All three comments go to the same story, so the badge does not depend on writing under
  // different ones.
  for (let written = 0; written < 3; written++)
    await ana.send('POST', `/api/v2/feed/stories/${story.id}/comments`, {content: 'How lovely!'})

  expect(await isEarned()).toBe(true)
  const after = await get('')
  // Headers arrive as text, hence the conversion before the counts are compared.
  const counts = [before, after].map(({headers}) => Number(headers['x-badge-count']))
  expect(counts[1]).toBe(Number(counts[0]) + 1)
  const [mine, missing] = [(await get('/user/1')).body, (await get('/advertisable')).body]
  expect(mine).toContain(KIND_WORDS)
  expect(missing).not.toContain(KIND_WORDS)
  // Earned and missing badges must together make up the whole list, with none in both and none
  // left out. The full list also has to come in ascending order of id for this to hold.
  expect([...mine, ...missing].toSorted((a, b) => a - b)).toEqual(after.body.map(({id}: {id: number}) => id))
})
