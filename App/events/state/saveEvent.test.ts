/*
 * Runs `publishEvent` against a fake service that holds a single listing, to show that a broken
 * try can be repeated without making a second event. The first test breaks one route once,
 * publishes again with the same `done` object and counts the requests that went to each route. The
 * other two publish once and look at the bodies sent, for an event at a place and for one online.
 */
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import {EMPTY_FORM, type EventForm, LocationOption} from './eventForm'
import type {EventIds} from './records'
import {publishEvent} from './saveEvent'

const LISTINGS = 'POST /api/v2/articles'
const LISTING = 'PATCH /api/v2/articles/1'
const OCCURRENCES = 'POST /api/v2/articles/1/events/occurrences'
const OCCURRENCE = 'PUT /api/v2/articles/1/events/occurrences/2'

/**
 * Months count from 0, so this is 1 May 2030.
 */
const day = new Date(2030, 4, 1)
/**
 * The middle photo has no `uid` yet, so it is left out of the body and the other two are numbered
 * 0 and 1. The start takes its day from `date` and only hour and minute from `time`: the year 2001
 * and the 59 seconds do not reach `start_at`.
 */
const form: EventForm = {
  ...EMPTY_FORM,
  name: 'Kite flying',
  description: 'Bring wind',
  photos: [{uid: 'a'}, {localImage: 'on its way'}, {uid: 'b'}],
  start: {date: day, time: new Date(2001, 0, 1, 18, 30, 59)},
  location: {region: {latitude: 51, longitude: 0, latitudeDelta: 1, longitudeDelta: 1}, address: '1 High St'},
}

/**
 * Throws as `fetch` does when no reply comes. The first test expects it to arrive as an error of
 * type `OFFLINE`.
 */
const lost = () => {
  throw new TypeError('Network request failed')
}

/** Answers as the service does; `fail` makes one route fail once, before or after it has done its work. */
function neighbourhood() {
  // Stays undefined until a listing has been posted, so a search among the user's events finds
  // nothing before that.
  let listing: {id: number; title: string; status: string; occurrence_id?: number} | undefined
  const service = fakeService({
    'GET /api/v2/articles/mine': () => ({body: listing ? [listing] : []}),
    'GET /api/v2/articles/1': () => ({body: listing}),
  })
  const works: Record<string, (request: Request) => Promise<unknown> | unknown> = {
    [LISTINGS]: async (request) => {
      listing = {id: 1, ...(await request.json()).article}
      return listing
    },
    [LISTING]: async (request) => Object.assign(listing ?? {}, (await request.json()).article),
    [OCCURRENCES]: () => {
      // Another try reads this id from the listing to find an occurrence whose reply was lost.
      Object.assign(listing ?? {}, {occurrence_id: 2})
      return {id: 2}
    },
    [OCCURRENCE]: () => ({id: 2}),
  }
  for (const [route, work] of Object.entries(works))
    service.answer(route, async (request) => ({body: await work(request)}))
  const fail = (route: string, isDone: boolean) =>
    service.answer(route, async (request) => {
      // Here the work is done and only the reply is lost, so the next try has to find the result
      // rather than make it again.
      if (isDone) await works[route]?.(request)
      // Puts the normal answer back before throwing, so that only one request fails.
      service.answer(route, async (next) => ({body: await works[route]?.(next)}))
      return lost()
    })
  return {service, fail, status: () => listing?.status}
}

beforeEach(() => signIn())

test.each([
  [LISTINGS, false],
  [LISTINGS, true],
  [OCCURRENCES, false],
  [OCCURRENCES, true],
  [LISTING, false],
  [LISTING, true],
])('after a failure of %s (done: %s) another try leaves one event, and others see it', async (route, isDone) => {
  const {service, fail, status} = neighbourhood()
  // Both tries share this object, which carries over the ids of the steps that succeeded.
  const done: Partial<EventIds> = {}
  fail(route, isDone)
  await expect(publishEvent(form, done)).rejects.toMatchObject({type: 'OFFLINE'})
  // The changed name matters after a lost reply to the first step: the listing left behind still
  // bears the old title, 'Kite flying', and must be found by it.
  await publishEvent({...form, name: 'Kites'}, done)
  // A POST is repeated only if it failed before its work was done. A failure of the last step, the
  // PATCH, leaves both ids in `done`, so each POST stays at one.
  const wasLost = !isDone && route !== LISTING
  expect(service.sent(LISTINGS)).toHaveLength(wasLost && route === LISTINGS ? 2 : 1)
  expect(service.sent(OCCURRENCES)).toHaveLength(wasLost && route === OCCURRENCES ? 2 : 1)
  expect(done).toEqual({articleId: 1, occurrenceId: 2})
  expect(status()).toBe('active')
})

test('an event without an end is over with its day, and its photos keep their order', async () => {
  const {service} = neighbourhood()
  await publishEvent(form, {})
  expect(await service.sent(LISTINGS)[0]?.json()).toMatchObject({
    article: {
      status: 'inactive',
      photos: [
        {uid: 'a', order: 0},
        {uid: 'b', order: 1},
      ],
      expiry: new Date(2030, 4, 1, 23, 59, 59).toISOString(),
    },
    pickup_location: {lat: 51, long: 0},
  })
  expect(await service.sent(OCCURRENCES)[0]?.json()).toEqual({
    start_at: new Date(2030, 4, 1, 18, 30).toISOString(),
    location: '1 High St',
    event_type: 'inperson',
    status: 'active',
  })
})

test('an event online has no place, but a link that can be opened', async () => {
  const {service} = neighbourhood()
  await publishEvent({...form, selectedOption: LocationOption.VIRTUAL, url: 'meet.example/kites'}, {})
  expect(await service.sent(LISTINGS)[0]?.json()).not.toHaveProperty('pickup_location')
  expect(await service.sent(OCCURRENCES)[0]?.json()).toMatchObject({
    location: 'https://meet.example/kites',
    event_type: 'virtual',
  })
})
