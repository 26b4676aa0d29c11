/** @jest-environment node */
import {createApp} from './app.ts'
import {createClient} from './testClient.ts'

const app = createApp({listings: 400})
const ana = createClient(app)

beforeEach(async () => {
  app.reset()
  await ana.logIn()
})
afterAll(() => app.close())

const get = async (path: string) => (await ana.send('GET', path)).body
/**
 * The profile route answers with a list, which is empty for people kept apart by a block; hence
 * the first element.
 */
const profile = async (id: number) => (await get(`/api/v1/users/profile/${id}`))[0]
const points = async () => (await get('/api/v2/users/me')).activity.points.total
const rate = (id: number, rating: number) => ana.send('POST', `/api/v2/users/${id}/rate`, {rating})

test('people rate whom they have shared with, and earn points for the first time only', async () => {
  const inbox = await get('/api/v2/conversations?per_page=50')
  const shared = inbox.find((one: {pickup_state: string}) => one.pickup_state === 'pickup_created').participants[0].id
  const stranger = 90 - 1
  const before = await points()

  expect((await rate(1, 10)).status).toBe(422)
  expect((await rate(stranger, 10)).status).toBe(404)
  // 7 is refused though 2 and 8 are both accepted, so lying between allowed values is not enough.
  expect((await rate(shared, 7)).status).toBe(422)
  expect((await rate(shared, 8)).body).toMatchObject({by_user: 8})
  // The second rating replaces the first, from 8 to 2, and earns nothing more: the points end 5
  // above the start, not 10.
  const {body} = await rate(shared, 2)
  expect(body.by_user).toBe(2)
  expect((await profile(shared)).rating).toEqual(body)
  expect((await points()) - before).toBe(5)
})

test('an average shows from three ratings on', async () => {
  const person = app.world.people.get(2)
  person?.ratings.clear()
  // Each row adds one rater who gives 8, and the ratings pile up over the loop. After two the
  // average is still null; the third makes it 24 / 3 = 8.
  for (const [rater, average] of [
    [3, null],
    [4, null],
    [5, 8],
  ] as const) {
    person?.ratings.set(rater, 8)
    expect((await profile(2)).rating).toMatchObject({rating: average})
  }
})

test('what somebody gives and answers counts at once; a newcomer has nothing to show', async () => {
  const sofia = 11
  expect(await profile(sofia)).toMatchObject({status: 'Newbie', has_interacted: false, rating: {rating: null}})
  const impact = () => get('/api/v2/users/1/impact')
  const before = (await impact()).total.articles
  // A neighbour's request for one of Ana's things with no pickup agreed yet, so that the `POST`
  // below makes a new handover.
  const request = (await get('/api/v2/conversations?per_page=50')).find(
    (one: {owner_id: number; pickup_state: string}) => one.owner_id !== 1 && one.pickup_state === 'pickup_none',
  )
  const pickup = {user_id: request.owner_id, conversation_id: request.id}
  expect((await ana.send('POST', `/api/v2/articles/${request.article.id}/pickup`, pickup)).status).toBe(200)
  expect((await impact()).total.articles).toEqual(before)
  expect(await profile(request.owner_id)).toMatchObject({has_interacted: true})
})

test('a handover of food moves the impact of both people and of their neighbourhood, until it is called off', async () => {
  const request = (await get('/api/v2/conversations?per_page=50')).find(
    (one: {owner_id: number; pickup_state: string}) => one.owner_id !== 1 && one.pickup_state === 'pickup_none',
  )
  // `isFree` holds for this section and payment type. Setting them on the stored listing makes the
  // handover count, whatever the listing was before.
  Object.assign(app.world.listings.get(request.article.id) ?? {}, {section: 'food', paymentType: 'no_payment_type'})
  // Rounding keeps tiny remainders of adding and subtracting fractions from failing the exact
  // comparison at the end. It also means that a figure must reach a higher whole number to count
  // as risen.
  const figures = async () => {
    const [giver, receiver, community] = await Promise.all([
      get('/api/v2/users/1/impact'),
      get(`/api/v2/users/${request.owner_id}/impact`),
      get('/api/v2/users/community-impact'),
    ])
    return [giver.total.impact.water, receiver.total.impact.meals, receiver.total.articles.received]
      .concat(community.total.impact.water, community.seven_days.articles)
      .map(Math.round)
  }
  const before = await figures()
  const pickup = {user_id: request.owner_id, conversation_id: request.id}
  await ana.send('POST', `/api/v2/articles/${request.article.id}/pickup`, pickup)
  const after = await figures()
  expect(after.every((figure, index) => figure > (before[index] ?? 0))).toBe(true)
  await ana.send('DELETE', `/api/v2/articles/${request.article.id}/pickup`, pickup)
  expect(await figures()).toEqual(before)
})

test('whoever has shared lately within two kilometres shows once, the nearest first, and never oneself', async () => {
  const query = 'section=food%2Cproduct&exclude_user=1&substatus=10..19%2C20..24%2C30..34&order=distance_asc'
  const listings = await get(`/api/v2/articles/?${query}&group_by=user_id&range_to=2.0&page=1&per_page=50`)
  const owners = listings.map((one: {user_id: number}) => one.user_id)
  const distances = listings.map((one: {location: {distance: number}}) => one.location.distance)
  // An empty list would pass the two checks on owners that follow, so there must be some to look
  // at.
  expect(owners.length).toBeGreaterThan(10)
  expect(new Set(owners).size).toBe(owners.length)
  expect(owners).not.toContain(1)
  // `sort` works in place, so it gets a copy; otherwise the list would be compared with itself and
  // pass in any order.
  expect(distances).toEqual([...distances].sort((a, b) => a - b))
  // The order has just been checked, so the last distance is the greatest.
  expect(distances.at(-1)).toBeLessThanOrEqual(2)
})
