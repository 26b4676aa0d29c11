/*
 * Runs the screen of a single post against a fake service that keeps its comments in an array,
 * serves them in pages and appends what is written. Before each test the array, the service and
 * the signed-in user are set up anew; tests then replace single answers, often after the screen
 * has opened, to let something fail midway. The checks look at the text on the screen, the number
 * of requests, the alerts and the route reached. Alerts and the clipboard are Jest mocks.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {recordedEvents} from '@/analytics/recorder'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {renderScreens} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {navigationService} from '@/navigation/navigationService'
import {alert} from '@/platform/alert'
import {copyText} from '@/platform/clipboard'
import {fetchStory} from '../state/fetchStory'
import {readStories} from '../state/stories'
import {StoryDetail} from './StoryDetail'

jest.mock('@/platform/alert', () => ({alert: jest.fn()}))
jest.mock('@/platform/clipboard', () => ({copyText: jest.fn()}))

const STORY = 'GET /api/v2/feed/community/31'
const COMMENTS = 'GET /api/v2/feed/stories/31/comments'
const WRITE = 'POST /api/v2/feed/stories/31/comments'
const FIELD = 'Leave your comment here...'

const story = {
  id: 31,
  content: 'Soup on Sunday?',
  category_id: 7,
  user_id: 5,
  created_at: '2024-01-01T10:00:00Z',
  comments: 0,
  likes: {by_user: false, count: 4},
}

/** The service's comments, oldest first; the fourth is the user's own. */
let comments: object[]
/**
 * Comment 4 and ids above 900 belong to user 1, who is signed in; the rest belong to user 5. The
 * full stop in the default text matters, since `shown` looks for it.
 */
const comment = (id: number, content = `Comment ${id}.`) => ({
  id,
  content,
  user_id: id === 4 || id > 900 ? 1 : 5,
  story_id: 31,
  created_at: '2024-01-01T11:00:00Z',
  likes: {by_user: false, count: 0},
})
const someComments = (count: number) => Array.from({length: count}, (_, index) => comment(index + 1))

/**
 * Serves the newest first from a reversed copy, so the array keeps its order. With 60 comments and
 * 25 a page, page 2 starts at 25 and holds comments 35 down to 11. A page past the end is empty,
 * and the header always tells the total.
 */
function page({url}: Request) {
  const query = new URL(url).searchParams
  const size = Number(query.get('per_page'))
  const start = (Number(query.get('page')) - 1) * size
  return {
    body: comments.toReversed().slice(start, start + size),
    headers: {'x-comment-count': String(comments.length)},
  }
}

let service: ReturnType<typeof fakeService>
// `page` reads `comments` at each request, so a test may assign another array after this setup and
// still be served from it.
beforeEach(() => {
  jest.mocked(alert).mockClear()
  signIn({name: {first_name: 'Ana'}})
  comments = someComments(4)
  service = fakeService({
    [STORY]: {body: story},
    [COMMENTS]: page,
    [WRITE]: async (request) => {
      // The id follows from the length before the push: with four comments the new one gets 904,
      // which also makes it the user's own.
      const written = comment(900 + comments.length, (await request.json()).content)
      comments.push(written)
      return {status: 201, body: written}
    },
  })
})

const open = () => renderScreens({StoryDetail, Main: () => null, SMSVerification: () => null}, {id: 31})
/**
 * Gives the numbers in the order on the screen. The pattern spans the whole text, so neither a
 * count such as "61 comments" nor freely written comments are included.
 */
const shown = () =>
  screen.queryAllByText(/^Comment \d+\.$/).map(({props}) => Number(/\d+/.exec(props.accessibilityLabel)))
const more = () => screen.queryByText('View more comments')
const write = (text: string) => fireEvent.changeText(screen.getByLabelText(FIELD), text)
const press = (text: string) => fireEvent.press(screen.getByText(text))
/**
 * Both ends are included: 36 to 60 gives 25 numbers.
 */
const range = (first: number, last: number) => Array.from({length: last - first + 1}, (_, index) => first + index)

test('comments are read from the newest 25 back to the first, and a failed page is asked for again', async () => {
  comments = someComments(60)
  open()
  await screen.findByText('Comment 60.')
  expect(shown()).toEqual(range(36, 60))
  // Page 2 fails, and the 25 comments already read must stay. Trying again has to ask for that
  // same page, which ends at comment 11; page 3 then brings 10 to 1.
  service.answer(COMMENTS, {status: 503})
  press('View more comments')
  await screen.findByText('Try again')
  expect(shown()).toEqual(range(36, 60))
  service.answer(COMMENTS, page)
  press('Try again')
  await screen.findByText('Comment 11.')
  press('View more comments')
  await screen.findByText('Comment 1.')
  expect(shown()).toEqual(range(1, 60))
  expect(more()).toBeNull()

  // All are there, though the short page after it says that there are more.
  write('And me')
  press('Post')
  expect(await screen.findByText('61 comments')).toBeOnTheScreen()
  expect(screen.getByText('And me')).toBeOnTheScreen()
  // Still 60, although there are 61 comments: "And me" does not fit the pattern of `shown`.
  expect(shown()).toHaveLength(60)
  expect(more()).toBeNull()
  expect(screen.getByLabelText(FIELD).props.value).toBe('')
})

test('a post without comments says so, but not when they cannot be loaded', async () => {
  service.answer(COMMENTS, {status: 500})
  open()
  await screen.findByText('Try again')
  // A failed load must not look like an empty list. The same button then loads a list that really
  // is empty.
  expect(screen.queryByText('No comments yet')).toBeNull()
  comments = []
  service.answer(COMMENTS, page)
  press('Try again')
  expect(await screen.findByText('No comments yet')).toBeOnTheScreen()
})

test('a post that takes no comments shows them, and no field', async () => {
  // The usual post has no `allow_comments` at all and does show the field; it takes an explicit
  // false to remove it.
  service.answer(STORY, {body: {...story, allow_comments: false}})
  open()
  await screen.findByText('Comment 4.')
  expect(screen.queryByLabelText(FIELD)).toBeNull()
})

// Each row pairs the body of a 422 answer with the title and text of the alert. A blank comment
// has no message of its own and gets the general one.
test.each([
  [
    {content: ['is too long (maximum is 1024 characters)']},
    ['Long comment', 'Your comment is too long. Please shorten it and try again.'],
  ],
  [
    {user: ['user is suspended']},
    ['', 'Sorry, you can’t complete this action right now as your account is suspended.'],
  ],
  [{content: ["can't be blank"]}, ['', 'Sorry, something went wrong. Please try again!']],
])('the refusal %j is told, and the words outlive it and the screen', async (body, message) => {
  service.answer(WRITE, {status: 422, body})
  const {unmount} = open()
  await screen.findByText('Comment 4.')
  write('So long')
  press('Post')
  // Pressed again while the first request is under way; one request is expected below.
  press('Post')
  await waitFor(() => expect(alert).toHaveBeenCalledWith(...message))
  expect(service.sent(WRITE)).toHaveLength(1)
  // The screen is thrown away and built anew, so the words can come back just from outside its
  // components.
  unmount()
  open()
  expect(await screen.findByDisplayValue('So long')).toBeOnTheScreen()
})

test('a comment whose answer was lost is not there twice after another try', async () => {
  service.answer(WRITE, async (request) => {
    // The comment is stored before the connection fails, so the service has it while the app knows
    // nothing of it. The second press must find it there instead of sending it again: one request,
    // one comment on the screen.
    comments.push(comment(950, (await request.json()).content))
    throw new TypeError('The connection is gone')
  })
  open()
  await screen.findByText('Comment 4.')
  write('Count me in')
  press('Post')
  await waitFor(() => expect(alert).toHaveBeenCalled())
  press('Post')
  await waitFor(() => expect(screen.getByLabelText(FIELD).props.value).toBe(''))
  expect(service.sent(WRITE)).toHaveLength(1)
  expect(screen.getAllByText('Count me in')).toHaveLength(1)
})

test('whoever has emptied the field says something new, also in the same words', async () => {
  service.answer(WRITE, async (request) => {
    comments.push(comment(950, (await request.json()).content))
    throw new TypeError('The connection is gone')
  })
  open()
  await screen.findByText('Comment 4.')
  write('Yes')
  press('Post')
  await waitFor(() => expect(alert).toHaveBeenCalled())
  // Emptying the field is what separates this test from the one before. The same words typed again
  // count as a new comment, so two requests are expected.
  write('')
  write('Yes')
  press('Post')
  await waitFor(() => expect(service.sent(WRITE)).toHaveLength(2))
})

test('whoever comments on a post that is gone by now is told so, and led to the feed', async () => {
  open()
  await screen.findByText('Comment 4.')
  // Changed after the comments are drawn, so that the post is open on the screen before the
  // service denies it.
  service.answer(WRITE, {status: 404})
  service.answer(STORY, {status: 404})
  write('Count me in')
  press('Post')
  await waitFor(() => expect(navigationService.getCurrentRoute()?.name).toBe('Main'))
  // Compares the whole list of calls, so a second alert about the same loss would fail the test.
  expect(jest.mocked(alert).mock.calls).toEqual([['', 'Sorry, this has been deleted in the meantime.']])
})

// The labels contain the counts: 4 likes come from `story`, and the 7 is set on the comment below,
// so each label finds a single heart.
test.each([
  ['the post', 'Like, 4 likes', 'POST /api/v2/feed/stories/31/like'],
  ['a comment on it', 'Like, 7', 'POST /api/v2/feed/stories/31/comments/1/like'],
])('whoever likes %s when the post is gone by now is told so, and led to the feed', async (_, heart, route) => {
  comments = [{...comment(1), likes: {by_user: false, count: 7}}]
  open()
  await screen.findByText('Comment 1.')
  service.answer(route, {status: 404})
  service.answer(STORY, {status: 404})
  fireEvent.press(screen.getByLabelText(heart))
  await waitFor(() => expect(navigationService.getCurrentRoute()?.name).toBe('Main'))
  expect(jest.mocked(alert).mock.calls).toEqual([['', 'Sorry, this has been deleted in the meantime.']])
})

test('a post that is known from the feed, but gone by now, gives way to the feed', async () => {
  // Puts the post into the store beforehand. The screen could show it at once, yet the 404 must
  // win over what is stored.
  await store.dispatch(fetchStory(31))
  service.answer(STORY, {status: 404})
  service.answer(COMMENTS, {status: 404})
  open()
  await waitFor(() => expect(navigationService.getCurrentRoute()?.name).toBe('Main'))
})

test('blanks are no comment', async () => {
  open()
  await screen.findByText('Comment 4.')
  // A space and a line break leave the button disabled; a leading blank before real words does
  // not.
  write(' \n')
  expect(screen.getByRole('button', {name: 'Post'})).toBeDisabled()
  write(' Yes')
  expect(screen.getByRole('button', {name: 'Post'})).toBeEnabled()
})

test('an unverified writer is led to the verification', async () => {
  service.answer(WRITE, {status: 422, body: {user: ['not verified']}})
  open()
  await screen.findByText('Comment 4.')
  write('Hello')
  press('Post')
  await waitFor(() => expect(navigationService.getCurrentRoute()?.name).toBe('SMSVerification'))
  expect(alert).not.toHaveBeenCalled()
})

test('people correct their own comments; what cannot be saved stays in the field', async () => {
  const CHANGE = 'PUT /api/v2/feed/stories/31/comments/4'
  service.answer(CHANGE, {status: 500})
  open()
  // This finds exactly one button, as comment 4 is the user's only one here.
  fireEvent.press(await screen.findByLabelText('Edit comment'))
  const field = () => screen.getByLabelText('Your comment')
  // Neither nothing nor a blank may be saved: the field stays open and keeps what was typed.
  for (const nothing of ['', ' ']) {
    fireEvent.changeText(field(), nothing)
    press('Update')
    expect(field().props.value).toBe(nothing)
  }
  fireEvent.changeText(field(), 'Better')
  press('Update')
  // Checked without waiting: the new words are on the screen before the service has answered. When
  // the answer is a failure, the field returns with them.
  expect(screen.getByText('Better')).toBeOnTheScreen()
  await waitFor(() => expect(alert).toHaveBeenCalled())
  expect(field().props.value).toBe('Better')

  service.answer(CHANGE, {body: comment(4, 'Better still')})
  press('Update')
  expect(await screen.findByText('Better still')).toBeOnTheScreen()
  // Saving also clears the draft, so no unsent words remain in the store.
  expect(readStories(store.getState(), 'drafts')).toEqual({})
  fireEvent.press(screen.getByLabelText('Edit comment'))
  fireEvent.changeText(field(), 'Worse')
  press('Cancel')
  expect(screen.getByText('Better still')).toBeOnTheScreen()
})

test('others’ words are words: only web addresses are links, and a long press copies them', async () => {
  // One real address, one with another scheme that must stay plain text, and bars that must not
  // survive: `||c|d||` is shown and copied as `c d`.
  comments = [comment(1, 'See https://a.example/x, not app://b or ||c|d||')]
  open()
  const link = await screen.findByText('https://a.example/x')
  fireEvent.press(link)
  const event = {name: 'USER_GENERATED_LINK_OPENED', properties: {url: 'https://a.example/x'}}
  await waitFor(() => expect(recordedEvents()).toContainEqual(expect.objectContaining({name: event.name})))
  // Pressed on the text around the link, so the whole comment is copied and not the address alone.
  fireEvent(screen.getByText(/^See/), 'longPress')
  expect(copyText).toHaveBeenCalledWith('See https://a.example/x, not app://b or c d')
})

test('a post that is gone gives way to the feed', async () => {
  service.answer(STORY, {status: 404})
  open()
  await waitFor(() => expect(navigationService.getCurrentRoute()?.name).toBe('Main'))
  // Lets pending updates finish first; otherwise the check for the missing retry button could pass
  // before it had a chance to appear.
  await act(async () => undefined)
  expect(screen.queryByText('Try again')).toBeNull()
})
