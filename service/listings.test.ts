/** @jest-environment node */
import {createApp} from './app.ts'
import {createClient} from './testClient.ts'

const app = createApp({listings: 200})
const ana = createClient(app)
const neighbour = createClient(app)

const HERE = {latitude: 51.5753719, longitude: -0.1230554}
/**
 * Valid as it stands, so when a test overrides one member, a refusal can be put down to that
 * member.
 */
const article = {
  section: 'food',
  title: 'Quince jelly',
  description: 'From our own tree',
  collection_notes: 'After six',
  items: 2,
}
/**
 * The pickup location uses `lat` and `long`, while the search takes `latitude` and `longitude`.
 * Both point to the same spot, so distance never hides the new listing.
 */
const place = {lat: HERE.latitude, long: HERE.longitude}
/**
 * Newest first, which is why a listing just added is expected at index 0.
 */
const search = `/api/v2/articles/search?${new URLSearchParams({
  page: '1',
  per_page: '25',
  section: 'food',
  latitude: String(HERE.latitude),
  longitude: String(HERE.longitude),
  range_to: '5.0',
  order: 'created_desc',
  timeframed_status: '10..19',
})}`

/**
 * `more` is spread last, so its members replace the defaults.
 */
const add = (more: object = {}) =>
  ana.send('POST', '/api/v2/articles', {article: {...article, ...more}, pickup_location: place})
const seen = async () => (await neighbour.send('GET', search)).body.map(({title}: {title: string}) => title)

beforeEach(async () => {
  app.reset()
  await ana.logIn()
  // This neighbour is a Pantry Keeper, which the test about collections depends on.
  await neighbour.logIn('keeper@tavo.example')
})
afterAll(() => app.close())

test('a new listing stands first in a neighbour’s list at once, with its photo in every size', async () => {
  const grant = (await ana.send('POST', '/api/v1/photos/create_token', {width: 4, height: 3})).body
  const photos = [{uid: grant.photo.uid, order: 0}]
  // A granted uid is not enough: the same photos are refused before the upload and accepted after
  // it.
  expect((await add({photos})).body.errors).toHaveProperty('photos')
  await ana.upload(grant)
  const {status, body} = await add({photos})
  expect(status).toBe(201)
  expect((await seen())[0]).toBe('Quince jelly')
  // `files` holds one address per size, and each has to open.
  for (const address of Object.values<string>(body.photos[0].files))
    expect((await app.inject(new URL(address).pathname)).statusCode).toBe(200)

  await ana.send('PATCH', `/api/v2/articles/${body.id}`, {article: {title: 'Quince jam'}})
  expect((await seen())[0]).toBe('Quince jam')
  // The change is empty, so the 422 can only be about who sends it.
  expect((await neighbour.send('PATCH', `/api/v2/articles/${body.id}`, {article: {}})).status).toBe(422)
  await ana.send('PATCH', `/api/v2/articles/${body.id}`, {article: {status: 'inactive'}})
  expect(await seen()).not.toContain('Quince jam')
})

// Each row names the member at fault, what to override and the exact messages. The numbers lie
// just outside the limits: 0 and 51 for 1 to 50 items, 49 for a minimum of 50. Collection 2 does
// exist, but Ana is no Pantry Keeper and so has no slots.
test.each([
  ['title', {title: ' '}, ["can't be blank"]],
  ['items', {items: 0}, ['must be greater than or equal to 1']],
  ['items', {items: 51}, ['must be less than or equal to 50']],
  ['price', {price: 49, payment_type: 'payment_suggested'}, ['Below minimum payment of 50']],
  ['collection_id', {collection_id: 2}, ['is invalid']],
])('a listing is refused for its %s: %j', async (member, more, messages) => {
  expect(await add(more)).toMatchObject({status: 422, body: {errors: {[member]: messages}}})
})

test('only Pantry Keepers list for a collection', async () => {
  expect((await ana.send('GET', '/api/v3/collections/listable')).body).toEqual([])
  // The first slot belongs to business 1. The listing sends only the slot's id, and the answer has
  // to add the business by itself.
  const [slot] = (await neighbour.send('GET', '/api/v3/collections/listable')).body
  const listing = {article: {...article, collection_id: slot.id}, pickup_location: place}
  expect((await neighbour.send('POST', '/api/v2/articles', listing)).body).toMatchObject({
    collection: {id: slot.id},
    business: {id: slot.business_id},
  })
})

test('a photo is described by what its name says', async () => {
  const grant = (await ana.send('POST', '/api/v1/photos/create_token', {width: 4, height: 3})).body
  // The file name is split into "lemons" and "jpg", and the first matches a word in the catalogue
  // title. The date is filled in because the section is food; outside the food sections it would
  // be null.
  await ana.upload(grant, 'lemons.jpg')
  const question = {query: {section: 'food'}, instance: {type: 'Article'}}
  const {body} = await ana.send('POST', `/api/v2/photos/${grant.photo.uid}/describe`, question)
  expect(body.photo.result).toMatchObject({title: 'Lemons, big bag', use_by_date: expect.stringMatching(/^\d{4}-/)})
})
