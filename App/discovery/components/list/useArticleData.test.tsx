/*
 * Runs the browse hook with the real store and a fake service, without drawing a list. Every test
 * starts with a home, since the hook asks for no listings without one. The tests then change the
 * section, refresh or reach the end, and check both the resulting rows and how many requests were
 * sent.
 */
import {act, renderHook, waitFor} from '@testing-library/react-native'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {InApp} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {SceneView} from '@/listing/state/kinds'
import {FURTHER_ARTICLES} from '../../state/browseRows'
import {setSectionsView} from '../../state/setSectionsView'
import {useArticleData} from './useArticleData'

const SEARCH = 'GET /api/v2/articles/search'
/**
 * Gives listings consecutive ids: listings(26, 5) holds 26 to 30. The default of 25 leaves a next
 * page to ask for, while a shorter answer ends the list.
 */
const listings = (first: number, count = 25) => Array.from({length: count}, (_, index) => ({id: first + index}))
const parameter = (request: Request | undefined, name: string) => new URL(request?.url ?? '').searchParams.get(name)

const open = () => renderHook(useArticleData, {wrapper: InApp})

beforeEach(() => {
  signIn({notifications: {home: {latitude: 51.5, longitude: -0.1}}})
})

test('when nothing is near, the listings further away show by themselves', async () => {
  const service = fakeService({
    // Only requests for further listings carry range_from here, so the near list stays empty and
    // the further one gets two.
    [SEARCH]: (request) => ({body: parameter(request, 'range_from') ? listings(1, 2) : []}),
  })
  const {result} = open()
  await waitFor(() => expect(result.current.articleData).toEqual([FURTHER_ARTICLES, 1, 2]))
  expect(result.current.isNothingNear).toBe(true)

  // A refresh brings them along, too, and must not ask twice.
  await act(() => result.current.onRefresh())
  await waitFor(() => expect(result.current.articleData).toEqual([FURTHER_ARTICLES, 1, 2]))
  // Opening sends one request for the near list and one for the further list, and the refresh
  // repeats both: 2 + 2 = 4. More would mean that the empty near list had asked for the further
  // one again.
  expect(service.sent(SEARCH)).toHaveLength(4)
})

test('another section never shows the listings of the one before, however late they come', async () => {
  let replyWithFood = () => {}
  const service = fakeService({
    // The food request stays open until the test lets it go, while the other section is answered
    // at once.
    [SEARCH]: (request) =>
      parameter(request, 'section') === 'food'
        ? new Promise((resolve) => {
            replyWithFood = () => resolve({body: listings(1)})
          })
        : {body: listings(101, 3)},
  })
  const {result} = open()
  await waitFor(() => expect(service.sent(SEARCH)).toHaveLength(1))
  act(() => void store.dispatch(setSectionsView(SceneView.BROWSE_BORROW)))
  await waitFor(() => expect(result.current.articleData).toEqual([101, 102, 103]))
  await act(async () => {
    replyWithFood()
    // Gives the late reply time to reach the store; without this pause the check below could pass
    // before the reply had any effect.
    await new Promise((resolve) => setTimeout(resolve, 20))
  })
  expect(result.current.articleData).toEqual([101, 102, 103])

  act(() => void store.dispatch(setSectionsView(SceneView.BROWSE_FREE_FOOD)))
  // Checked without waiting, because the rows of the section just left must be gone as soon as the
  // section changes.
  expect(result.current).toMatchObject({articleData: [], hasLoaded: false})
})

test('a page is asked for once, and after a failure only when the user says so', async () => {
  const service = fakeService({[SEARCH]: {body: listings(1)}})
  const {result} = open()
  await waitFor(() => expect(result.current.articleData).toHaveLength(25))

  service.answer(SEARCH, {status: 503})
  // Both calls happen before the hook can render again, as when a list reports its end twice in a
  // row.
  act(() => {
    result.current.onEndReached()
    result.current.onEndReached()
  })
  await waitFor(() => expect(result.current).toMatchObject({hasLoaded: true, hasFailed: true, hasFailedToStart: false}))
  act(() => result.current.onEndReached())
  // The first page and one failed request make two. Neither the second call nor the one after the
  // failure sent anything.
  expect(service.sent(SEARCH)).toHaveLength(2)
  expect(result.current.articleData).toHaveLength(25)

  service.answer(SEARCH, {body: listings(26, 5)})
  act(() => result.current.onRetry())
  await waitFor(() => expect(result.current.articleData).toHaveLength(30))
  // The retry asks for the page that failed instead of skipping it, so 25 + 5 rows make 30.
  expect(parameter(service.sent(SEARCH).at(-1), 'page')).toBe('2')
  expect(result.current).toMatchObject({hasFailed: false, hasMore: false})
})
