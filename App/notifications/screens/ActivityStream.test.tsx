/*
 * Runs the whole stream screen against a fake service and the real store, with only navigation
 * replaced by a spy. `open` prepares service, account and screen, and the tests then press what a
 * user would press. They check three things: what the screen shows, which requests were sent and
 * what the store says about unread activity. `LIST`, `ALL_READ` and `COUNTS` serve both to set
 * answers and to look up requests.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {renderApp} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {navigationService} from '@/navigation/navigationService'
import {hasUnreadActivity} from '@/navigation/unread'
import {ActivityStream} from './ActivityStream'

const LIST = 'GET /api/v2/activities'
const ALL_READ = 'PUT /api/v2/activities/last_read'
const COUNTS = 'GET /api/v2/user/notifications'
const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(undefined)

const people = (...names: string[]) => names.map((first_name, id) => ({id, user_id: id, first_name, object: ''}))
const activity = (id: number, more: object = {}) => ({
  id,
  type: 'liked',
  target: 'Article:::12',
  read: false,
  created_at: new Date().toISOString(),
  user_id: 1,
  interaction_count: 1,
  interactions: people('Mei'),
  meta: {title: `Listing ${id}`},
  ...more,
})
const unreadCounters = (unread: number) => ({activities: {unread}, conversations: {unread: 0}})
/**
 * Puts a new count into the store without a request, wrapped in `act` so that the screen has
 * reacted before the test goes on.
 */
const countIs = (unread: number) =>
  act(() => {
    const payload = {unreadCounters: unreadCounters(unread)}
    store.dispatch({type: ACTION_TYPES.ACCOUNT_UNREAD_NOTIFICATION_COUNT, payload})
  })

/**
 * The service keeps a reference to `activities` and slices it at each request, so a test that
 * changes the array later changes the next answer. The spy is cleared first because the tests
 * share it.
 */
function open(activities: object[], unread = 2) {
  navigate.mockClear()
  const service = fakeService({
    [LIST]: ({url}) => {
      const page = Number(new URL(url).searchParams.get('page'))
      // Pages count from 1 and hold 25: page 1 is index 0 to 24, page 2 is 25 to 49. Past the end
      // the slice is empty.
      return {body: activities.slice((page - 1) * 25, page * 25)}
    },
    [ALL_READ]: {},
    [COUNTS]: {body: unreadCounters(0)},
  })
  signIn({id: 1, unreadCounters: unreadCounters(unread)})
  renderApp(<ActivityStream />)
  return service
}

const story = {target: 'Story:::5', meta: {summary: 'Hello', category_name: 'Tips'}}
const comment = (target?: string) => ({target: 'Comment:::9', meta: {summary: 'Hello', target}})

test.each([
  [{}, 'Mei liked your listing', ['ArticleDetails', {id: 12, fromNotification: false}]],
  [{interaction_count: 2}, 'Mei and 1 other liked your listing', undefined],
  [{interactions: [], interaction_count: 0}, 'A neighbour liked your listing', undefined],
  [{interactions: people('**M~~')}, 'M liked your listing', undefined],
  [
    {type: 'create_comment', interaction_count: 3, ...story},
    '3 new comments on your post in Tips',
    ['StoryDetail', {id: 5}],
  ],
  [{type: 'reply_comment', ...story}, 'Mei replied to your comment', ['StoryDetail', {id: 5}]],
  [comment('Story:::7'), 'Mei liked your comment', ['StoryDetail', {id: 7}]],
  [comment('Event:::7'), 'Mei liked your comment', []],
  [comment(), 'Mei liked your comment', []],
  [
    {type: 'event_interested', interaction_count: 3, meta: {title: 'Party', occurrence_id: 7}},
    'Mei and 2 others are interested in your event',
    ['EventDetails', {articleId: 12, occurrenceId: 7}],
  ],
])('%j reads "%s" and leads to %j', async (more, headline, target) => {
  open([activity(1, more)])
  await waitFor(() => expect(screen.getByText(headline)).toBeOnTheScreen())
  fireEvent.press(screen.getByText(headline))
  // An undefined target leaves navigation unchecked, whereas `[]` demands that none took place:
  // without a call there is no `calls[0]`, and `[]` is compared instead.
  if (target) expect(navigate.mock.calls[0] ?? []).toEqual(target)
})

test('an entry counts as read once, however often it is pressed', async () => {
  const service = open([activity(1), activity(2)])
  const entry = await screen.findByText('Listing 1')
  service.answer('PUT /api/v2/activities/1/read', {status: 503})
  fireEvent.press(entry)
  await waitFor(() => expect(service.sent('PUT /api/v2/activities/1/read')).toHaveLength(1))
  // The refused save leaves both entries marked as new, so the entry can be pressed again.
  expect(screen.getAllByLabelText('New')).toHaveLength(2)

  // From here the save succeeds. Two presses may take only one from the count of 2; if both
  // counted, nothing would be left for the last expectation.
  await act(async () => service.answer('PUT /api/v2/activities/1/read', {}))
  fireEvent.press(entry)
  fireEvent.press(entry)
  await waitFor(() => expect(screen.getAllByLabelText('New')).toHaveLength(1))
  expect(hasUnreadActivity(store.getState())).toBe(true)
})

test('everything is marked up to the newest entry that was seen, here and at the bell', async () => {
  // The highest id stands in the middle, so the 8 expected below can come only from comparing ids,
  // not from taking the first or last entry.
  const service = open([activity(3), activity(8), activity(5)])
  await screen.findByText('Listing 3')
  fireEvent.press(screen.getByText('Mark all as read'))
  await screen.findByText('You’re all caught up')
  expect(await service.sent(ALL_READ)[0]?.json()).toEqual({id: 8})
  expect(screen.queryByLabelText('New')).toBeNull()
  expect(hasUnreadActivity(store.getState())).toBe(false)
})

test('older entries come on request, and news by themselves', async () => {
  // Ids run from 100 down to 71, which leaves 5 of the 30 entries for a second page.
  const activities = Array.from({length: 30}, (_, index) => activity(100 - index, {read: true}))
  const service = open(activities, 0)
  await screen.findByText('Listing 100')
  // Order matters: the entry has to be in the array before the count rises from 0 to 1, because
  // that rise makes the screen ask for page 1 again.
  activities.unshift(activity(200))
  countIs(1)
  await screen.findByText('Listing 200')
  // Makes "Show more" fail, so that "Try again" has to repeat page 2. That explains the four
  // requests: opening, news, the failed page and its repetition.
  service.answer(LIST, {status: 503})
  fireEvent.press(screen.getByText('Show more'))
  fireEvent.press(await screen.findByText('Try again'))
  await waitFor(() =>
    expect(service.sent(LIST).map(({url}) => new URL(url).search)).toEqual([
      '?page=1&per_page=25',
      '?page=1&per_page=25',
      '?page=2&per_page=25',
      '?page=2&per_page=25',
    ]),
  )
})

test('people without news are invited to write, after the charter', async () => {
  open([], 0)
  fireEvent.press(await screen.findByText('Write a post'))
  await waitFor(() => expect(navigate).toHaveBeenCalledWith('StoryCreateCharter', {}))
})
