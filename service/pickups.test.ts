/** @jest-environment node */
import {createApp} from './app.ts'
import {createClient} from './testClient.ts'

const app = createApp({listings: 400})
const ana = createClient(app)
const other = createClient(app)

type Client = typeof ana
interface Conversation {
  id: number
  owner_id: number
  pickup_state: string
  last_pending_offer_id: number | null
  participants: {first_name: string}[]
  article: {id: number; title: string; status: string}
}

// Undoes what the test before changed, since all tests share one app. Ana logs in after the reset,
// so that her session belongs to the state the test runs against.
beforeEach(async () => {
  app.reset()
  await ana.logIn()
})
afterAll(() => app.close())

const inbox = async (client: Client): Promise<Conversation[]> =>
  (await client.send('GET', '/api/v2/conversations?per_page=50')).body

/** One of Ana's conversations; the neighbour in it is signed in too. */
async function find(isWanted: (conversation: Conversation) => boolean) {
  // Conversations without an article are passed over, so `isWanted` and the address below can rely
  // on one.
  const found = (await inbox(ana)).find((one) => one.article && isWanted(one))
  if (!found) throw new Error('There is no such conversation')
  // The login name is the neighbour's first name in lower case. As `answerLater` writes only for
  // people who are not signed in, this login also keeps automatic replies out of the conversation.
  await other.logIn(`${found.participants[0]?.first_name.toLowerCase()}@tavo.example`)
  const state = async (client: Client) => (await client.send('GET', `/api/v2/conversations/${found.id}`)).body
  return {...found, state, address: `/api/v2/articles/${found.article.id}`}
}

test('a request is declined, accepted after all, cancelled and reported, and both people see it', async () => {
  // Ana is person 1, and `owner_id` names whoever asked, not the owner of the listing. Another id
  // therefore means that a neighbour has asked for something of Ana's.
  const {id, owner_id, address, state} = await find((one) => one.owner_id !== 1 && one.pickup_state === 'pickup_none')
  const pickup = {user_id: owner_id, conversation_id: id}
  const points = async () => (await ana.send('GET', '/api/v2/users/me')).body.activity.points.total
  const before = await points()
  // Each row holds the method, the action, the status Ana gets, the pickup state afterwards and
  // her points above the start. The order matters, as a row begins in the state that the one
  // before it left: the second `POST` finds the pickup already made, so the points stay at 50
  // instead of reaching 100, and `DELETE` takes them back to 0.
  const steps = [
    ['PUT', 'did-not-attend', 422, 'pickup_none', 0],
    ['DELETE', 'pickup', 422, 'pickup_none', 0],
    ['PUT', 'reject-request', 200, 'pickup_rejected', 0],
    ['POST', 'pickup', 200, 'pickup_created', 50],
    ['POST', 'pickup', 200, 'pickup_created', 50],
    ['PUT', 'reject-request', 422, 'pickup_created', 50],
    ['DELETE', 'pickup', 200, 'pickup_deleted', 0],
    ['PUT', 'did-not-attend', 200, 'pickup_deleted', 0],
  ] as const
  for (const [method, action, status, expected, earned] of steps) {
    expect((await other.send(method, `${address}/${action}`, pickup)).status).toBe(422)
    expect((await ana.send(method, `${address}/${action}`, pickup)).status).toBe(status)
    for (const client of [ana, other]) expect((await state(client)).pickup_state).toBe(expected)
    expect((await points()) - before).toBe(earned)
  }
  expect((await state(other)).last_message).toMatchObject({media: 'system_info', body: 'Pickup cancelled'})
})

test('whoever else has asked is told once that a thing is gone', async () => {
  const {id, article, address} = await find((one) => one.owner_id !== 1 && one.pickup_state === 'pickup_none')
  const third = createClient(app)
  await third.logIn('mei@tavo.example')
  const request = {body: 'May I?', recipient_id: 1}
  // With this header at 'false' the pickup limit is not applied, so the request cannot fail
  // because of it.
  const asked = (await third.send('POST', `${address}/request`, request, {'x-limit-pickups': 'false'})).body
  const messages = async () =>
    (await third.send('GET', `/api/v2/conversations/${asked.conversation_id}/messages`)).body.length
  // The conversation named here is the first neighbour's; the third person has another one about
  // the same listing.
  const gone = {conversation_id: id, notify: true, archive: true}
  for (const _ of [1, 2]) expect((await ana.send('POST', `${address}/unavailable`, gone)).status).toBe(200)
  // The request itself and one notice; a second notice from the repeated call would make three.
  expect(await messages()).toBe(2)
  expect((await inbox(ana)).filter((one) => one.article?.id === article.id).map((one) => one.id)).toEqual([id])
})

test('an offer waits for its answer; a new one takes its place', async () => {
  const {id, article, address, state} = await find((one) => one.pickup_state === 'offer_pending')
  const offer = (offered_price: number) =>
    ana.send('POST', `${address}/offers`, {article_id: article.id, conversation_id: id, offered_price, currency: 'GBP'})
  // Without an id, the answer goes to the offer pending at that moment, looked up anew on each
  // call.
  const answer = async (verb: string, offerId?: number) =>
    (await other.send('PATCH', `${address}/offers/${offerId ?? (await state(other)).last_pending_offer_id}/${verb}`))
      .status
  // Kept before the new offer replaces it, to show that the old id then leads to 404.
  const first = (await state(other)).last_pending_offer_id
  expect((await offer(7550)).body).toEqual({conversation_id: id})
  // Prices are sent in pence: 7550 reads as £75.50.
  expect((await state(other)).last_message.body).toBe('Ana has offered £75.50')
  expect(await answer('accept', first)).toBe(404)
  expect(await answer('decline')).toBe(200)
  expect(await state(ana)).toMatchObject({pickup_state: 'offer_declined', last_pending_offer_id: null})
  await offer(8000)
  expect(await answer('accept')).toBe(200)
  expect((await state(ana)).pickup_state).toBe('pickup_created')
  expect((await offer(1)).status).toBe(422)
})

test('offers are only for people with a verified phone number', async () => {
  const {article, address} = await find((one) => one.pickup_state === 'offer_pending')
  const member = [...app.world.people.values()].find(({firstName}) => firstName === 'Ana')
  // `isVerified` needs a completed check other than e-mail, so with all of them set to 'required'
  // Ana no longer counts as verified.
  for (const verification of member?.verifications ?? []) verification.status = 'required'
  const offer = {article_id: article.id, conversation_id: null, offered_price: 100}
  expect(await ana.send('POST', `${address}/offers`, offer)).toMatchObject({status: 422, body: ['User not verified']})
})
