/** @jest-environment node */
import {createApp} from './app.ts'
import {createClient} from './testClient.ts'

const app = createApp({listings: 20})
const ana = createClient(app)
const mei = createClient(app)

/**
 * Sorted by start, earliest first, in pages of 25. The string has to stay a complete query,
 * because `found` appends further parameters that begin with "&".
 */
const SEARCH = `/api/v2/articles/search?${new URLSearchParams({
  page: '1',
  per_page: '25',
  section: 'event',
  latitude: '51.5753719',
  longitude: '-0.1230554',
  range_to: '25.0',
  timeframed_status: '10..19',
  order: 'event_start_at_asc',
})}`
/**
 * Inactive and without a time, so the first test has to add both before the event can be found.
 */
const listing = {
  section: 'event',
  title: 'Kite flying',
  description: 'Kites are there',
  payment_type: 'no_payment_type',
  price: 0,
  items: 1,
  status: 'inactive',
}
const time = {start_at: '2030-05-01T10:00:00.000Z', end_at: '2030-05-01T12:00:00.000Z'}
/**
 * Everything an occurrence needs. Tests override single members, such as an end that lies before
 * the start.
 */
const meeting = {...time, location: 'https://meet.example/kites', event_type: 'virtual', status: 'active'}
const found = async (query = '') =>
  (await mei.send('GET', SEARCH + query)).body as {id: number; title: string; occurrence_id: number}[]

// Each test gets a fresh neighbourhood, so events and attendees added in one do not reach the
// next.
beforeEach(async () => {
  app.reset()
  await ana.logIn()
  await mei.logIn('mei@tavo.example')
})
afterAll(() => app.close())

test('an event is found once it has a time and is listed, changes, and is called off', async () => {
  const {body: event} = await ana.send('POST', '/api/v2/articles', {article: listing})
  const path = `/api/v2/articles/${event.id}`
  const occurrences = `${path}/events/occurrences`
  // An end at 09:00 before a start at 10:00 is refused, and so is a valid time from Mei, who does
  // not own the event. Both are tried while the event has no occurrence, so an existing one cannot
  // be the reason.
  expect((await ana.send('POST', occurrences, {...meeting, end_at: '2030-05-01T09:00:00.000Z'})).status).toBe(422)
  expect((await mei.send('POST', occurrences, meeting)).status).toBe(422)
  const {body: occurrence} = await ana.send('POST', occurrences, meeting)
  // The same request that has just succeeded is now refused: an event takes one occurrence.
  expect((await ana.send('POST', occurrences, meeting)).status).toBe(422)
  expect((await ana.send('GET', path)).body.occurrence_id).toBe(occurrence.id)

  await ana.send('PATCH', path, {article: {status: 'active'}})
  // Far in the future, it is the last of the second page.
  const nearest = await found('&event_type=virtual')
  expect(nearest.at(-1)?.title).toBe('Kite flying')

  // Only the status is sent. The check after it expects start and end to survive, and Mei to be
  // able to load the cancelled occurrence.
  await ana.send('PUT', `${occurrences}/${occurrence.id}`, {status: 'cancelled'})
  expect((await mei.send('GET', `${occurrences}/${occurrence.id}`)).body).toMatchObject({...time, status: 'cancelled'})
})

test('who joins counts once, finds the event among their own choices, and may leave again', async () => {
  const [event] = await found()
  const occurrence = `/api/v2/articles/${event?.id}/events/occurrences/${event?.occurrence_id}`
  const {body: before} = await ana.send('GET', occurrence)
  const uma = createClient(app)
  await uma.logIn('unverified@tavo.example')
  expect((await uma.send('POST', `${occurrence}/attendees`, {status: 'interested'})).body).toEqual({
    errors: {user: ['not verified']},
  })

  // The same client signs in again as somebody else, since the unverified member was refused.
  await uma.logIn('keeper@tavo.example')
  const {body: me} = await uma.send('GET', '/api/v2/users/me')
  const count = async () => (await ana.send('GET', occurrence)).body.attendees_count
  const {body: attendee} = await uma.send('POST', `${occurrence}/attendees`, {status: 'interested'})
  // The repeated request must not add a second attendee. The comparison with `before` at the end
  // would show it.
  await uma.send('POST', `${occurrence}/attendees`, {status: 'interested'})
  const chosen = await uma.send('GET', `${SEARCH}&event_interested=${me.id}`)
  expect(chosen.body.map(({id}: {id: number}) => id)).toContain(event?.id)
  const joined = await count()
  // Leaving is a change of status on the attendee's own record, addressed by the id that joining
  // returned.
  await uma.send('PUT', `${occurrence}/attendees/${attendee.id}`, {status: 'uninterested'})
  expect(await count()).toBe(joined - 1)
  // At most one, not exactly one, because this member may already have been among the attendees:
  // from 7, both 7 and 8 pass, but 9 would mean counting twice.
  expect(joined - before.attendees_count).toBeLessThanOrEqual(1)
})

test('the neighbourhood starts with more events than one page, all still to come', async () => {
  const first = await found()
  expect(first).toHaveLength(25)
  // The ids go into one query as repeated `ids[]` parameters, so a single request has to return
  // all 25 occurrences.
  const query = first.map(({occurrence_id: id}) => `ids[]=${id}`).join('&')
  const {body} = await mei.send('GET', `/api/v2/articles/events/occurrences?${query}`)
  expect(body).toHaveLength(25)
  for (const {start_at: start} of body) expect(Date.parse(start)).toBeGreaterThan(Date.now())
  const {body: own} = await ana.send('GET', '/api/v2/articles/mine?section=event')
  // Sets ignore order and repeats: each of the three statuses must occur at least once among Ana's
  // events, and no other.
  expect(new Set(own.map(({status}: {status: string}) => status))).toEqual(new Set(['active', 'inactive', 'expired']))
})
