/*
 * Runs the forum's loading thunks against the real store, with a fake service in place of the
 * network. The tests set answers by method and path, dispatch thunks, and then look at the store,
 * at the requests that were sent, or at the navigation. They cover paging and filtering of the
 * feed, deleted and reloaded posts, comment totals, and the load status after failures. Story ids
 * fall from newest to oldest, so an expected feed can be written as a range.
 */
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import {navigationService} from '@/navigation/navigationService'
import {fetchCategories, fetchCategory, fetchStoryCategory, fetchSubscriptions} from './fetchCategories'
import {fetchComments} from './fetchComments'
import {fetchMoreStories, fetchStories, refreshStories} from './fetchStories'
import {fetchStory} from './fetchStory'
import {ALL, getStory, readStories} from './stories'
import {selectCategoryFilter, setCategoryFilter} from './storiesFilter'

const FEED = 'GET /api/v2/feed/community'
const ONE = 'GET /api/v2/feed/community/7'
const COMMENTS = 'GET /api/v2/feed/stories/7/comments'
const CATEGORIES = 'GET /api/v2/feed/categories'

/**
 * `change` comes last and so replaces any of the defaults.
 */
const story = (id: number, change: object = {}) => ({
  id,
  content: `Story ${id}`,
  category_id: 2,
  user_id: 5,
  comments: 3,
  likes: {by_user: false, count: 4},
  ...change,
})
/** A page of stories, the newest first, as ids fall. */
const stories = (newest: number, count = 15) => Array.from({length: count}, (_, index) => story(newest - index))
/**
 * They belong to post 7, the one that `ONE` and `COMMENTS` address.
 */
const comments = (newest: number, count: number) =>
  Array.from({length: count}, (_, index) => ({id: newest - index, content: 'Hello', user_id: 5, story_id: 7}))

const order = () => readStories(store.getState(), 'order')
/**
 * Both ends are included: `range(100, 86)` has 15 ids, which is one full page.
 */
const range = (newest: number, oldest: number) =>
  Array.from({length: newest - oldest + 1}, (_, index) => newest - index)
/**
 * Only the query is kept, as the path is already fixed by the key under which the requests are
 * looked up.
 */
const queries = (requests: Request[]) => requests.map(({url}) => new URL(url).search)

beforeEach(() => signIn({id: 1}))

test('a chosen category begins the feed anew, and later pages follow it', async () => {
  const service = fakeService({[FEED]: {body: stories(100)}})
  await store.dispatch(fetchStories())
  await store.dispatch(setCategoryFilter(7))
  const arriving = store.dispatch(fetchStories())
  // Checked before the answer arrives: asking for the first page empties the list at once, so
  // stories of the former filter do not linger.
  expect(order()).toEqual([])
  await arriving
  // Four stories, 85 to 82, are fewer than the 15 of a full page, which marks the end of the feed.
  service.answer(FEED, {body: stories(85, 4)})
  await store.dispatch(fetchMoreStories())
  // Finds nothing more to load and sends no request, hence three queries below for four calls.
  await store.dispatch(fetchMoreStories())
  expect(order()).toEqual(range(100, 82))
  expect(queries(service.sent(FEED))).toEqual([
    '?order=id_desc&page=1&per_page=15',
    '?order=id_desc&category_id=7&page=1&per_page=15',
    '?order=id_desc&category_id=7&page=2&per_page=15',
  ])
})

test('stories stay on screen while newer ones are asked for, also when those do not come', async () => {
  const service = fakeService({[FEED]: {body: stories(100)}})
  await store.dispatch(fetchStories())
  // From here on the same address fails, while the first page is already in the store.
  service.answer(FEED, {status: 500, body: {}})
  await expect(store.dispatch(refreshStories())).rejects.toMatchObject({type: 'SERVER_ERROR'})
  // `refreshStories` sends no start action for an initial load, so the 15 stories outlast the
  // failure.
  expect(order()).toEqual(range(100, 86))
})

test('a post that has moved to the next page keeps its place, and one that is deleted leaves no gap', async () => {
  const service = fakeService({[FEED]: {body: stories(100)}})
  await store.dispatch(fetchStories())
  // The page begins with 86, which the feed already holds, as if a new post had pushed it down. It
  // must not appear twice: 15 and 15 stories make 29 ids, 100 to 72.
  service.answer(FEED, {body: stories(86)})
  await store.dispatch(fetchMoreStories())
  expect(order()).toEqual(range(100, 72))

  store.dispatch({type: 'STORY_DELETE_SUCCESS', payload: 90})
  expect(getStory(store.getState(), 90)).toBeUndefined()
  // The service now counts one less, so its second page ends with the story that would otherwise be missed.
  service.answer(FEED, {body: stories(84)})
  // Of the stories 84 to 70 only 71 and 70 are new; the others are known and keep their places.
  await store.dispatch(fetchMoreStories())
  expect(order()).toEqual([...range(100, 91), ...range(89, 70)])
})

test('a story that is loaded again keeps its comments', async () => {
  const service = fakeService({
    [FEED]: {body: [story(7)]},
    [ONE]: {body: story(7, {comments: 31, content: 'Edited'})},
    [COMMENTS]: {body: comments(50, 25), headers: {'x-comment-count': '30'}},
  })
  await store.dispatch(fetchStories())
  // The first of two pages: 25 of 30 comments, so there are more to load.
  await store.dispatch(fetchComments(7, 1, 25))
  // The second call finds the post loading and resolves without a request of its own.
  await Promise.all([store.dispatch(fetchStory(7)), store.dispatch(fetchStory(7))])
  expect(service.sent(ONE)).toHaveLength(1)
  const loaded = getStory(store.getState(), 7)
  // The count follows the newer answer, 31 instead of 30, while the flags about loaded comments
  // survive.
  expect(loaded).toMatchObject({content: 'Edited', commentCount: 31, hasMoreComments: true, hasLoadedComments: true})
  expect(Object.keys(loaded?.comments ?? {})).toHaveLength(25)
})

// The page size is 25 throughout. More comments are expected only if the page is full and the
// total exceeds what has arrived; without the header the total counts as 0.
test.each([
  {total: '30', arrived: 25, hasMoreComments: true},
  {total: '25', arrived: 25, hasMoreComments: false},
  {total: '30', arrived: 5, hasMoreComments: false},
  {total: undefined, arrived: 2, hasMoreComments: false},
])('$arrived of $total comments', async ({total, arrived, hasMoreComments}) => {
  fakeService({[COMMENTS]: {body: comments(50, arrived), headers: total ? {'x-comment-count': total} : undefined}})
  await store.dispatch(fetchComments(7, 1, 25))
  expect(readStories(store.getState(), 'items', 7)).toMatchObject({hasMoreComments, commentCount: Number(total ?? 0)})
})

describe('a story that does not come', () => {
  // Replaced for the whole group, so that no real navigation takes place and calls can be counted.
  const navigate = jest.spyOn(navigationService, 'navigateNestedTab').mockImplementation()
  const standAt = (name: string, id?: number) =>
    jest.spyOn(navigationService, 'getCurrentRoute').mockReturnValue({name, params: {id}})
  // The spy is shared, and without this the calls of one case would add to the next.
  beforeEach(() => navigate.mockClear())

  test('stays as it was after a failure, and can be asked for again', async () => {
    const service = fakeService({[FEED]: {body: [story(7)]}, [ONE]: {status: 500, body: {}}})
    await store.dispatch(fetchStories())
    await expect(store.dispatch(fetchStory(7))).rejects.toMatchObject({type: 'SERVER_ERROR'})
    // The start action had set another status, so this shows that the failure put the old one
    // back.
    expect(getStory(store.getState(), 7)?.loadStatus).toBe('LOADED')
    service.answer(ONE, {body: story(7, {content: 'Now'})})
    // Would send nothing if the status had remained at loading.
    await store.dispatch(fetchStory(7))
    expect(getStory(store.getState(), 7)?.content).toBe('Now')
  })

  // Only the detail page of post 7 itself gives way; the page of post 8 and another screen stay.
  test.each([
    ['StoryDetail', 7, 1],
    ['StoryDetail', 8, 0],
    ['Browse', undefined, 0],
  ])('because it is gone leads from %s %s to the feed %i times', async (name, id, times) => {
    standAt(name, id)
    // Post 7 is in the feed but has no answer of its own, so asking for it ends in a client error.
    fakeService({[FEED]: {body: [story(7), story(6)]}})
    await store.dispatch(fetchStories())
    await expect(store.dispatch(fetchStory(7))).rejects.toMatchObject({type: 'CLIENT_ERROR'})
    // The post leaves the list wherever the user is, even when nobody is led away.
    expect(order()).toEqual([6])
    expect(navigate).toHaveBeenCalledTimes(times)
  })
})

describe('categories', () => {
  const filter = () => selectCategoryFilter(store.getState())
  const loadStatus = (id: number) => readStories(store.getState(), 'categories', id, 'loadStatus')

  test('the filter bar names the chosen one and knows those the user takes part in', async () => {
    fakeService({
      [CATEGORIES]: {body: [{id: 7, name: 'Pets'}]},
      'GET /api/v2/feed/subscriptions': {body: [{id: 1, category_id: 7, status: 'publisher'}]},
    })
    // Before anything has arrived the filter stands at `ALL` and has neither label nor
    // subscriptions.
    expect(filter()).toEqual({subscriptions: [], selectedValue: ALL, selectedLabel: '', loadStatus: 'NOT_LOADED'})
    await store.dispatch(fetchCategories())
    await store.dispatch(fetchSubscriptions())
    await store.dispatch(setCategoryFilter(7))
    // The subscription has id 1, but the list holds 7, the id of its category.
    expect(filter()).toEqual({subscriptions: [7], selectedValue: 7, selectedLabel: 'Pets', loadStatus: 'LOADED'})
  })

  test('one that the service lacks is not found; one that failed may be asked for again', async () => {
    const service = fakeService()
    // Resolves although the service has no such category, whereas the failure below rejects.
    await store.dispatch(fetchCategory(7))
    expect(loadStatus(7)).toBe('NOT_FOUND')
    service.answer(`${CATEGORIES}/8`, {status: 500, body: {}})
    await expect(store.dispatch(fetchStoryCategory(8))).rejects.toMatchObject({type: 'SERVER_ERROR'})
    // Not left at loading, which would turn away every later request for it.
    expect(loadStatus(8)).toBe('NOT_LOADED')
  })
})
