/*
 * Exercises the event queries and the attendance request against a faked service. The hooks run
 * inside the app's providers and a query cache, with a signed-in user whose home is known, since
 * searches start from there. The checks cover which events survive the joining of records, how
 * pages merge, and what is sent when interest changes.
 */
import {renderHook, waitFor} from '@testing-library/react-native'
import type {ReactNode} from 'react'
import {QueryCache} from '@/core/api/QueryCache'
import {fakeService} from '@/core/testing/fakeService'
import {InApp} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {redirectToVerificationSMS} from '@/navigation/redirects/accounts'
import {useAllEvents, useNearbyEvents} from './queries'
import type {EventOccurrence} from './records'
import {switchAttendance} from './requests'

jest.mock('@/navigation/redirects/accounts', () => ({redirectToVerificationSMS: jest.fn()}))

const SEARCH = 'GET /api/v2/articles/search'
const OCCURRENCES = 'GET /api/v2/articles/events/occurrences'
const images = [{uid: 'a', files: {original: 'http://photo'}}]
const event = (id: number, more: object = {}) => ({
  id,
  occurrence_id: id + 100,
  title: `Event ${id}`,
  status: 'active',
  images,
  ...more,
})
const occurrence = (id: number, more: object = {}) => ({id, status: 'active', event_type: 'inperson', ...more})

const wrapper = ({children}: {children: ReactNode}) => (
  <InApp>
    <QueryCache>{children}</QueryCache>
  </InApp>
)
/**
 * Lets tests compare parameters by name, whatever their order in the address.
 */
const queryOf = (request?: Request) => new URL(request?.url ?? '').searchParams

beforeEach(() => signIn({notifications: {home: {latitude: 51.5, longitude: -0.1}}}))

// Only event 1 passes: 2 has no picture, 3 no occurrence, 4 is cancelled and the listing of 5 has
// expired. Event 6 points to occurrence 101, which event 1 has already used up.
test('the forum shows what takes place and can be drawn', async () => {
  fakeService({
    [SEARCH]: {
      body: [
        event(1),
        event(2, {images: []}),
        event(3, {occurrence_id: undefined}),
        event(4),
        event(5, {status: 'expired'}),
        event(6, {occurrence_id: 101}),
      ],
    },
    [OCCURRENCES]: {body: [occurrence(101), occurrence(102), occurrence(104, {status: 'cancelled'}), occurrence(105)]},
  })
  const {result} = renderHook(useNearbyEvents, {wrapper})
  await waitFor(() => expect(result.current.data?.map(({id}) => id)).toEqual([1]))
})

// Page one brings events 1 to 25 and page two brings 25 and 26. The repeated id is merged, which
// leaves 26 cards, and the short second page ends the list.
test('the next page follows with the same filters, and an event that has moved down shows once', async () => {
  const service = fakeService({
    [SEARCH]: (request) => ({
      body:
        queryOf(request).get('page') === '1'
          ? Array.from({length: 25}, (_, index) => event(index + 1))
          : [event(25), event(26)],
    }),
    // Answers with exactly the ids asked for, so each event finds its occurrence on either page.
    [OCCURRENCES]: (request) => ({
      body: queryOf(request)
        .getAll('ids[]')
        .map((id) => occurrence(Number(id))),
    }),
  })
  const {result} = renderHook(() => useAllEvents({type: 'virtual', interestedId: 7}), {wrapper})
  await waitFor(() => expect(result.current.data).toHaveLength(25))
  await result.current.fetchNextPage()
  await waitFor(() => expect(result.current.data).toHaveLength(26))
  expect(result.current.hasNextPage).toBe(false)
  const query = queryOf(service.sent(SEARCH)[1])
  expect(Object.fromEntries(query)).toMatchObject({page: '2', event_type: 'virtual', event_interested: '7'})
})

describe('interest', () => {
  const ids = {articleId: 1, occurrenceId: 101}
  const attendees = '/api/v2/articles/1/events/occurrences/101/attendees'
  // Without an attendee id a record is created by POST; with one, the same record is updated by
  // PUT. The status sent is the opposite of the present one, and no status counts as not
  // interested.
  test.each([
    ['for the first time', {}, `POST ${attendees}`, 'interested'],
    ['again', {attendee: 9, attending: 'uninterested'}, `PUT ${attendees}/9`, 'interested'],
    ['no longer', {attendee: 9, attending: 'interested'}, `PUT ${attendees}/9`, 'uninterested'],
  ])('%s', async (_when, {attendee, attending}: {attendee?: number; attending?: string}, route, status) => {
    const service = fakeService({[route]: {body: {}}})
    const before = {current_user_attending: attending, current_user_attendee_id: attendee} as EventOccurrence
    await switchAttendance(ids, before)
    expect(await service.sent(route)[0]?.json()).toEqual({status})
  })

  // The same complaint can come as a text, a list or lists under field names, and each form must
  // be recognised.
  test.each([
    ['a text', 'User not verified'],
    ['a list', ['not verified']],
    ['a record', {user: ['not verified']}],
  ])('leads to the verification when %s says so', async (_form, errors) => {
    fakeService({[`POST ${attendees}`]: {status: 422, body: {errors}}})
    await switchAttendance(ids, {} as EventOccurrence)
    expect(redirectToVerificationSMS).toHaveBeenCalled()
  })

  // Shares status 422 with the cases above, so the message and not the status has to decide.
  test('rejects when anything else is wrong', async () => {
    fakeService({[`POST ${attendees}`]: {status: 422, body: {errors: ['The event is cancelled']}}})
    await expect(switchAttendance(ids, {} as EventOccurrence)).rejects.toMatchObject({type: 'CLIENT_ERROR'})
  })
})
