/** @jest-environment node */
import {createHash} from 'node:crypto'
import {createApp} from './app.ts'
import {settings} from './settings.ts'
import {createClient} from './testClient.ts'

/**
 * Two clients talk to the same app, so that one can see what the other's requests have changed.
 */
const app = createApp({listings: 400})
const ana = createClient(app)
const other = createClient(app)

// Only Ana signs in here. The other client does so in `withNeighbour`, once it is known who the
// neighbour is.
beforeEach(async () => {
  app.reset()
  await ana.logIn()
})
afterAll(() => app.close())

/** One of Ana's conversations with a neighbour, who is signed in too. */
async function withNeighbour() {
  // The first conversation of type "standard" is taken, whatever its place in the inbox. A seed
  // without one would make the next lines throw.
  const inbox = (await ana.send('GET', '/api/v2/conversations?order=unread_then_updated')).body
  const conversation = inbox.find(({type}: {type: string}) => type === 'standard')
  await other.logIn(`${conversation.participants[0].first_name.toLowerCase()}@tavo.example`)
  return {conversation, address: `/api/v2/conversations/${conversation.id}`}
}

test('what one person writes is unread for the other until they have loaded it', async () => {
  const {address} = await withNeighbour()
  // Archived first, so that the new message also has to bring the conversation back as unread.
  await other.send('PUT', `${address}/archive`)
  const sent = (await ana.send('POST', `${address}/message`, {body: 'On my way'})).body
  expect(Object.values(sent.read_by)).toEqual([false])
  expect((await other.send('GET', address)).body).toMatchObject({state: 'unread', last_message: {body: 'On my way'}})
  // Loading the messages is the step that counts as reading: the state goes from unread to active,
  // and Ana sees true in `read_by`.
  await other.send('GET', `${address}/messages`)
  expect((await other.send('GET', address)).body.state).toBe('active')
  const [newest] = (await ana.send('GET', `${address}/messages`)).body
  expect(Object.values(newest.read_by)).toEqual([true])

  // The neighbour tries while the message still exists, so the 422 is about who asks. Only then
  // does its author delete it.
  expect((await other.send('DELETE', `${address}/message/${sent.id}`)).status).toBe(422)
  expect((await ana.send('DELETE', `${address}/message/${sent.id}`)).status).toBe(200)
})

test('a photo goes by way of the storage, and opens for participants with a signed link only', async () => {
  const {conversation, address} = await withNeighbour()
  const grant = (await ana.send('POST', `${address}/messages/create_image_upload_token`, {width: 4, height: 3})).body
  const {uid} = grant.photo
  const photo = {body: null, media: 'image', image: uid}
  // The uid is known as soon as the upload is granted, but a message may not use it until the file
  // has been stored.
  expect((await ana.send('POST', `${address}/message`, photo)).status).toBe(422)

  const stored = await ana.upload(grant)
  expect(stored.statusCode).toBe(201)

  const {id, image} = (await ana.send('POST', `${address}/message`, photo)).body
  const open = async (viewer: number) => {
    // The digest covers salt, conversation, photo, message and viewer, joined in this order
    // without separators. Any other order gives a different token.
    const digest = createHash('sha256').update(`${settings.PHOTO_LINK_SALT}${conversation.id}${uid}${id}${viewer}`)
    // The address already carries a query, hence the "&". The token names the viewer in front of
    // the digest.
    const url = new URL(`${image.url}&token=${viewer}-${digest.digest('hex')}`)
    return (await app.inject(url.pathname + url.search)).statusCode
  }
  expect(await open(conversation.participants[0].id)).toBe(200)
  // This token is signed correctly too, so a valid digest is not enough for somebody outside the
  // conversation.
  expect(await open(95)).toBe(404)
  expect((await app.inject(new URL(image.url).pathname)).statusCode).toBe(422)
})

test('a request opens one conversation, and is refused for a reason that the app knows', async () => {
  const search = '/api/v2/articles/search?page=1&per_page=25&range_to=25&latitude=51.57&longitude=-0.12'
  const [listing] = (await ana.send('GET', `${search}&section=food&timeframed_status=10..19`)).body
  const ask = (body: string, headers = {'x-limit-pickups': 'false'}) =>
    ana.send('POST', `/api/v2/articles/${listing.id}/request`, {body, recipient_id: listing.user_id}, headers)
  // The blank request has to come first: once a conversation exists, asking again just returns it,
  // as the last line shows.
  expect((await ask(' ')).body).toEqual({body: ["can't be blank"]})
  const first = await ask('May I?')
  expect(first.body.user_id).toBe(1)
  expect((await ask('Or tomorrow?')).body).toEqual(first.body)
})
