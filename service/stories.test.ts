/** @jest-environment node */
import {createApp} from './app.ts'
import {createClient, redPicture} from './testClient.ts'

const app = createApp({listings: 20})
const client = createClient(app)

// Some tests end logged in as somebody else, so each one starts with a new login to the default
// account.
beforeEach(async () => {
  app.reset()
  await client.logIn()
})
afterAll(() => app.close())

/**
 * Form fields travel as text; the reply gives category_id back as the number 2.
 */
const post = {content: 'Hello, street', category_id: '2', local: 'true'}
/**
 * sendForm returns the raw reply, so it is brought into the status and body shape that send gives.
 */
const write = async (more: Record<string, string | File> = {}) => {
  const reply = await client.sendForm('/api/v2/feed/stories', {...post, ...more})
  return {status: reply.statusCode, body: reply.json()}
}
const newest = async () => (await client.send('GET', '/api/v2/feed/community?page=1&per_page=1')).body[0]

test('a post stands first in the feed, with its picture, until its author deletes it', async () => {
  const {status, body} = await write({link_url: 'https://tavo.example/a', banner: await redPicture()})
  expect(status).toBe(201)
  expect(body).toMatchObject({content: post.content, category_id: 2, link: {url: 'https://tavo.example/a'}})
  // inject wants a path, so the host is cut from the picture's address. The picture goes in as
  // JPEG and comes out as WebP.
  expect((await app.inject(new URL(body.banner.url).pathname)).headers['content-type']).toBe('image/webp')
  // The feed must show the post exactly as the reply to its creation did.
  expect(await newest()).toEqual(body)

  const address = `/api/v2/feed/stories/${body.id}`
  await client.logIn('mei@tavo.example')
  // Somebody else's attempt is refused and must leave the post there, or the author's own deletion
  // would not succeed next.
  expect((await client.send('DELETE', address)).status).toBe(422)
  await client.logIn()
  expect((await client.send('DELETE', address)).status).toBe(200)
  expect((await newest()).id).not.toBe(body.id)
})

// Bad fields are answered under their own names, but category troubles under error. Category 99 is
// not in the seed, and 8 is one where only volunteers post.
test.each([
  [{content: ' '}, {content: ["can't be blank"]}],
  [{link_url: 'ftp://a.example'}, {link_url: ['Invalid URL']}],
  [{category_id: '99'}, {error: 'User not subscribed'}],
  [{category_id: '8'}, {error: 'Not allowed to post'}],
])('a post with %j is refused', async (change, body) => {
  expect(await write(change)).toEqual({status: 422, body})
})

test.each([
  ['unverified', 'not verified'],
  ['suspended', 'user is suspended'],
])('whoever is %s writes nothing', async (name, reason) => {
  // The name is also the first part of a seeded address. These accounts can log in; the refusal
  // comes only when they write.
  await client.logIn(`${name}@tavo.example`)
  const refused = {status: 422, body: {user: [reason]}}
  expect(await write()).toEqual(refused)
  expect(await client.send('POST', '/api/v2/feed/stories/5000/comments', {content: 'Hi'})).toMatchObject(refused)
})

test('a comment is changed by its author only, and liked by anybody', async () => {
  const comments = '/api/v2/feed/stories/5000/comments'
  const {body} = await client.send('POST', comments, {content: 'Hi'})
  const address = `${comments}/${body.id}`
  // One character over the limit of 1024.
  expect((await client.send('PUT', address, {content: 'a'.repeat(1025)})).body).toEqual({
    content: ['is too long (maximum is 1024 characters)'],
  })
  // Comparing with the first reply shows that an edit changes the content and nothing else.
  expect((await client.send('PUT', address, {content: 'Hello'})).body).toEqual({...body, content: 'Hello'})
  await client.logIn('mei@tavo.example')
  expect((await client.send('PUT', address, {content: 'Mine'})).status).toBe(422)
  // The account that was just refused the edit may still like the comment; taking the like back
  // returns the count to 0.
  expect((await client.send('POST', `${address}/like`)).body).toEqual({by_user: true, likes: 1})
  expect((await client.send('DELETE', `${address}/like`)).body).toEqual({by_user: false, likes: 0})
})
