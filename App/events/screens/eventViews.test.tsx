/*
 * Renders event cards and screens against a faked service and checks what people see, where they
 * are led and what is recorded. One event and its occurrence serve as the base, and each test
 * changes only the fields that it is about. Screens that load data get a query cache around them,
 * and a plain "Elsewhere" screen stands at the far end of a redirect, so that finding its text
 * proves the navigation.
 */
import {useRoute} from '@react-navigation/native'
import {fireEvent, screen, waitFor} from '@testing-library/react-native'
import {recordedEvents} from '@/analytics/recorder'
import {QueryCache} from '@/core/api/QueryCache'
import {storage} from '@/core/storage/storage'
import {fakeService} from '@/core/testing/fakeService'
import {renderApp, renderScreens} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {share} from '@/platform/share'
import {Text} from '@/ui/Text'
import {CardType, EventCard} from '../components/card/EventCard'
import {NoEventsCard} from '../components/card/NoEventsCard'
import {toEventCard} from '../state/eventCards'
import type {CommunityEvent, EventOccurrence} from '../state/records'
import {sortEvents} from '../state/sortEvents'
import {EventBrowse} from './EventBrowse'
import {EventDetails} from './EventDetails'
import {EventEdit} from './EventEdit'
import {ManageEvent} from './ManageEvent'
import {ShareEvent} from './ShareEvent'

// The platform's dialog cannot answer in a test, so each test that shares decides the outcome
// itself.
jest.mock('@/platform/share', () => ({share: jest.fn()}))

const SEARCH = 'GET /api/v2/articles/search'
const IDS = {articleId: 1, occurrenceId: 101}

/**
 * User 1 counts as the signed-in organiser; the test about somebody else's event puts 9 in that
 * place. The description mixes a web address, markup and a script address, so that one text shows
 * which of them becomes a link.
 */
const event = {
  id: 1,
  occurrence_id: 101,
  title: 'Seed swap',
  description: 'Bring seeds. <b>See</b> https://seeds.example, or javascript:alert(1)',
  status: 'active',
  images: [{uid: 'a', files: {original: 'http://photo'}}],
  location: {latitude: 51.5, longitude: -0.1},
  created_at: '2024-01-01T10:00:00Z',
  user: {id: 1},
} as CommunityEvent
const occurrence = {
  id: 101,
  status: 'active',
  event_type: 'inperson',
  location: '1 High Street',
  start_at: '2024-01-01T18:00:00Z',
  attendees_count: 3,
  created_at: '2024-01-01T10:00:00Z',
} as EventOccurrence

/**
 * Changes are spread last and so win over the base. The single occurrence and the list of
 * occurrences get the same change and cannot disagree, while the search returns the base event
 * whatever is passed.
 */
const answers = (changes: {event?: object; occurrence?: object} = {}) => ({
  'GET /api/v2/articles/1': {body: {...event, ...changes.event}},
  'GET /api/v2/articles/1/events/occurrences/101': {body: {...occurrence, ...changes.occurrence}},
  'GET /api/v2/articles/events/occurrences': {body: [{...occurrence, ...changes.occurrence}]},
  [SEARCH]: {body: [event]},
})
/**
 * Gives back a component, not an element, because renderScreens takes components by route name.
 */
const inCache = (Screen: () => React.ReactNode) => () => (
  <QueryCache>
    <Screen />
  </QueryCache>
)
/**
 * Hands the route's parameters on as props, so that a table row can set them through
 * renderScreens.
 */
const EmptyList = () => <NoEventsCard {...useRoute().params} />
const Elsewhere = () => <Text>Elsewhere</Text>

beforeEach(() => signIn({notifications: {home: {latitude: 51.5, longitude: -0.1}}}))

// The first row is cancelled and its listing has expired as well, yet only "Cancelled" is
// expected: that mark takes precedence.
test.each([
  ['a cancelled one', {status: 'cancelled'}, {status: 'expired'}, 'Cancelled'],
  ['one that is over', {}, {status: 'expired'}, 'Expired'],
  ['one that is not listed', {status: 'inactive'}, {status: 'inactive'}, undefined],
])('a card marks %s', (_what, occurrenceChange, eventChange, mark) => {
  const item = toEventCard({...event, ...eventChange} as CommunityEvent, {...occurrence, ...occurrenceChange} as never)
  renderApp(<EventCard item={item} type={CardType.STANDARD} onPress={jest.fn()} />)
  // Collects every mark in place of looking for one, so a card that showed both would fail.
  const marks = screen.queryAllByText(/^(Cancelled|Expired)$/).map(({props}) => props.children)
  expect(marks).toEqual(mark ? [mark] : [])
})

// The base event has no distance, which toEventCard turns into 0. The distance label is still
// expected then, whereas 0 interested people hide theirs.
test.each([
  ['in person', {}, ['People interested', 'Distance']],
  ['online', {event_type: 'virtual'}, ['People interested', 'Virtual event']],
  ['without anybody yet', {attendees_count: 0}, ['Distance']],
])('a card of an event %s shows what matters', (_kind, change, labels) => {
  renderApp(
    <EventCard item={toEventCard(event, {...occurrence, ...change} as never)} type="compact" onPress={jest.fn()} />,
  )
  const shown = ['People interested', 'Virtual event', 'Distance'].filter((label) => screen.queryByLabelText(label))
  expect(shown).toEqual(labels)
})

// A list emptied by filters offers no button, even among own events. With both other flags set,
// isUserEvents decides the origin.
test.each([
  [{noFilterMatch: true, isUserEvents: true}, undefined],
  [{isUserEvents: true, zeroEvents: true}, 'my-events'],
  [{zeroEvents: true}, 'community-tab'],
  [{}, 'events-browse'],
])('an empty list %j invites from %s', async (props, origin) => {
  renderScreens({EmptyList, EventCreate: Elsewhere}, props)
  const button = screen.queryByRole('button')
  expect(!!button).toBe(!!origin)
  // Only the row without an origin leaves here, as the line above has already matched the button
  // against it.
  if (!button) return
  fireEvent.press(button)
  await screen.findByText('Elsewhere')
  expect(recordedEvents()).toContainEqual(
    expect.objectContaining({name: 'EVENT_CREATE_STARTED', properties: expect.objectContaining({origin})}),
  )
})

// The id doubles as the day of creation. Event 4 is the newest but inactive, so it follows 3 and
// 1; within each group the newer one leads, which puts 4 before 2.
test('own events that take place come first, the newest at the top', () => {
  const item = (id: number, status: string) => ({id, status, createdAt: `2024-01-0${id}T10:00:00Z`}) as never
  const sorted = sortEvents([item(1, 'active'), item(2, 'cancelled'), item(3, 'active'), item(4, 'inactive')])
  expect(sorted.map(({id}) => id)).toEqual([3, 1, 4, 2])
})

// The first status is the listing's, the second the occurrence's. An expired listing whose
// occurrence is active keeps all four actions; a cancelled or inactive occurrence takes some away.
test.each([
  ['active', 'active', ['Edit event', 'View event', 'Share event', 'Cancel event']],
  ['expired', 'active', ['Edit event', 'View event', 'Share event', 'Cancel event']],
  ['active', 'cancelled', ['Edit event', 'View event']],
  ['expired', 'inactive', ['View event']],
])('an own event that is %s and %s offers what makes sense', async (parentStatus, status, labels) => {
  fakeService(answers({event: {status: parentStatus, images: []}, occurrence: {status}}))
  renderScreens({ManageEvent: inCache(ManageEvent)}, IDS)
  // This action is in every row, so its arrival shows that loading is over before the labels are
  // compared.
  await screen.findByText('View event')
  expect(screen.getAllByText(/ event$/).map(({props}) => props.children)).toEqual(labels)
})

test.each([ManageEvent, EventEdit])('somebody else’s event is not for %p', async (OrganisersScreen) => {
  fakeService(answers({event: {user: {id: 9}}}))
  renderScreens({ManageEvent: inCache(OrganisersScreen), EventDetails: Elsewhere}, IDS)
  await screen.findByText('Elsewhere')
})

test('only web addresses in a description can be pressed, and an event online has a link in place of a map', async () => {
  fakeService(answers({occurrence: {event_type: 'virtual', location: 'https://meet.example/seeds'}}))
  renderScreens({EventDetails: inCache(EventDetails)}, IDS)
  await screen.findByText('https://meet.example/seeds')
  expect(screen.getByText('https://seeds.example')).toBeOnTheScreen()
  // Markup and the script address must stay in the description as literal text.
  expect(screen.getByText(/<b>See<\/b>.*javascript:alert\(1\)/)).toBeOnTheScreen()
  expect(screen.queryByText('Where it is')).toBeNull()
})

test('an event that has gone says so, and one that does not come can be asked for again', async () => {
  const service = fakeService({...answers(), 'GET /api/v2/articles/1': {status: 500}})
  renderScreens({EventDetails: inCache(EventDetails)}, IDS)
  const again = await screen.findByText('Try again')
  // The answer is exchanged before the press, so the repeated request meets the 404, which makes
  // isGone true in useEvent.
  service.answer('GET /api/v2/articles/1', {status: 404})
  fireEvent.press(again)
  await screen.findByText('This event isn’t here any more')
})

test('a chosen filter is remembered at once, and counts from the next search on', async () => {
  const service = fakeService(answers())
  // Reads the requests anew at each call, so later checks see searches sent in the meantime.
  const queries = () => service.sent(SEARCH).map(({url}) => new URL(url).searchParams)
  renderScreens({EventBrowse: inCache(EventBrowse)})
  await screen.findByText('Seed swap')
  const choose = async (kind: string) => {
    fireEvent.press(screen.getByRole('button', {name: 'Filter events'}))
    fireEvent.press(await screen.findByText(kind))
  }
  const before = queries().length
  await choose('Interested')
  expect(storage.getBoolean('events.filter.interested')).toBe(true)
  // Choosing writes to storage but sends no search; that waits for "Save".
  expect(queries()).toHaveLength(before)
  fireEvent.press(screen.getByText('Save'))
  await waitFor(() => expect(queries().at(-1)?.get('event_interested')).toBe('1'))
  // Interest travels in its own parameter with the user's id, and must not appear as a type of
  // event too.
  expect(queries().at(-1)?.has('event_type')).toBe(false)

  // The filters have to be closed before they are opened a second time.
  await waitFor(() => expect(screen.queryByText('Save')).toBeNull())
  await choose('Virtual')
  // storeEventType writes the interest flag with every type, so choosing "Virtual" clears it
  // without a save.
  expect(storage.getBoolean('events.filter.interested')).toBe(false)
})

test('only what has been shared is counted', async () => {
  renderScreens({ShareEvent}, {articleId: 1, origin: 'event-detail', title: 'Seed swap'})
  const count = () => recordedEvents().filter(({name}) => name === 'EVENT_SHARE_STARTED').length
  jest.mocked(share).mockResolvedValueOnce('dismissed')
  fireEvent.press(await screen.findByText('Share the link'))
  // Waits until the dialog has been asked for; otherwise a count of 0 would prove nothing.
  await waitFor(() => expect(share).toHaveBeenCalledTimes(1))
  expect(count()).toBe(0)
  jest.mocked(share).mockResolvedValueOnce('shared')
  fireEvent.press(screen.getByText('Share the link'))
  await waitFor(() => expect(count()).toBe(1))
})
