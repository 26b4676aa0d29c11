/*
 * Tests the listing card against the app's store and a faked service: which note it bears, how
 * listings are fetched together and after an outage, and how a like runs from the press to the
 * reply. Listings reach the store either through `hold`, which dispatches them as if they had been
 * fetched, or through `fetchArticle` and a faked answer.
 */
import {act, fireEvent, render, screen, waitFor, within} from '@testing-library/react-native'
import {Profiler} from 'react'
import {Alert} from 'react-native'
import {announceRecovery} from '@/core/api/recovery'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {InApp, renderApp} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {remoteConfigClient} from '@/platform/remoteConfigClient'
import {getArticle} from '../state/article'
import {fetchArticle} from '../state/fetchArticlesById'
import {ArticleCard, type ArticleCardProps} from './ArticleCard'

/**
 * Negative hours lie in the past: -30 gives the time thirty hours ago.
 */
const hoursFromNow = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString()

/**
 * Bears no note by itself, as the first row of the table shows, so a note in another row comes
 * from the details added there.
 */
const bread = {
  id: 5,
  title: 'Sourdough loaf',
  section: 'food',
  status: 'active',
  last_listed: hoursFromNow(-30),
  reactions: {by_user: false, likes: 3, impressions: 12_000},
  tags: [],
}

const show = (props: Partial<ArticleCardProps> = {}) => renderApp(<ArticleCard id={5} {...props} />)

/**
 * `act` lets mounted cards take up the change before the test goes on, and `void` keeps its
 * callback from returning anything.
 */
const hold = (...listings: object[]) =>
  act(() => void store.dispatch({type: ACTION_TYPES.ARTICLES_FETCH_BY_ID_SUCCESS, payload: listings}))

beforeEach(() => {
  fakeService()
  signIn()
})

const added = {last_listed: hoursFromNow(-1)}
const ending = {expiry: hoursFromNow(1)}
/**
 * The test filters this list by what is on the screen, so a second note beside the expected one
 * fails it too.
 */
const notes = ['Just added', 'Wanted', 'Rescue me', 'Ends soon', 'Lucky dip', '£2.50']

// Several rows set two reasons against each other, and one note has to win: a food listing that is
// both new and about to end says 'Rescue me', not 'Just added'. The price is in hundredths, so 250
// reads £2.50.
test.each([
  [{}, []],
  [added, ['Just added']],
  [{...added, section: 'wanted_product'}, ['Wanted']],
  [{...added, ...ending}, ['Rescue me']],
  [{...ending, section: 'product'}, ['Ends soon']],
  [{...ending, status: 'expired'}, []],
  [{...ending, tags: ['public-lucky-dip']}, ['Lucky dip']],
  [{section: 'product', value: {payment_type: 'payment_suggested', price: 250}}, ['£2.50']],
])('a listing with %j says %j', (details, expected) => {
  jest.spyOn(remoteConfigClient, 'getBoolean').mockReturnValue(true)
  hold({...bread, ...details})
  show()
  expect(screen.getByText('Sourdough loaf')).toBeOnTheScreen()
  expect(screen.getByText('10k+')).toBeOnTheScreen()
  expect(notes.filter((note) => screen.queryByText(note))).toEqual(expected)
})

test('listings asked for within a moment load together, and one that is gone is marked so', async () => {
  // One address with both ids is answered, and the reply holds listing 5 alone, which is what
  // marks 7 as not found.
  const service = fakeService({'GET /api/v2/articles/list/5,7': {body: [bread]}})
  await store.dispatch(fetchArticle(5))
  await store.dispatch(fetchArticle(7))
  await waitFor(() => expect(getArticle(store.getState(), 7)?.loadStatus).toBe('NOT_FOUND'))
  show()
  expect(screen.getByText('Sourdough loaf')).toBeOnTheScreen()
  expect(service.sent('GET /api/v2/articles/list/5,7')).toHaveLength(1)
})

test('a listing that could not be loaded comes as soon as requests get through again', async () => {
  const LISTING = 'GET /api/v2/articles/list/8'
  const service = fakeService({[LISTING]: {status: 503}})
  await store.dispatch(fetchArticle(8))
  await waitFor(() => expect(service.sent(LISTING)).toHaveLength(1))
  service.answer(LISTING, {body: [{...bread, id: 8}]})
  // The request is on record before its failure has been dealt with, so a single announcement
  // might come too early. `waitFor` repeats it with each try.
  await waitFor(() => {
    announceRecovery()
    expect(getArticle(store.getState(), 8)?.title).toBe('Sourdough loaf')
  })
})

describe('a like', () => {
  const LIKE = 'POST /api/v1/articles/5/like'
  const heart = () => screen.getByLabelText(/^Like/)

  test('shows at once, is sent once, and settles on what the service says', async () => {
    // Keeps the reply back until the test calls `answer`, so that the state in between can be
    // looked at.
    let answer = (_: object) => {}
    const service = fakeService({[LIKE]: () => new Promise<object>((resolve) => (answer = resolve))})
    hold(bread)
    show()
    fireEvent.press(heart())
    fireEvent.press(heart())
    // Two presses raise 3 to 4 just once. The reply then says 10, a number that the card could not
    // have reached by counting.
    expect(within(heart()).getByText('4')).toBeOnTheScreen()
    await waitFor(() => expect(service.sent(LIKE)).toHaveLength(1))
    await act(async () => answer({body: {by_user: true, likes: 10}}))
    await waitFor(() => expect(within(heart()).getByText('10')).toBeOnTheScreen())
  })

  test('that fails is taken back and said', async () => {
    const says = jest.spyOn(Alert, 'alert').mockReturnValue()
    fakeService({[LIKE]: {status: 500}})
    hold(bread)
    show()
    fireEvent.press(heart())
    await waitFor(() => expect(says).toHaveBeenCalledWith('', expect.stringMatching(/something went wrong/), undefined))
    // The 4 shown after the press has to fall back to the 3 that the listing came with.
    expect(within(heart()).getByText('3')).toBeOnTheScreen()
  })

  test('draws no other card again', () => {
    hold(bread, {...bread, id: 7})
    const drawn = jest.fn()
    render(
      <InApp>
        {[5, 7].map((id) => (
          <Profiler key={id} id={String(id)} onRender={drawn}>
            <ArticleCard id={id} />
          </Profiler>
        ))}
      </InApp>,
    )
    // Forgets the first drawing of both cards, so that only what the like causes is counted.
    drawn.mockClear()
    const payload = {articleId: 5, data: {by_user: true, likes: 4}, action: 'like' as const}
    act(() => void store.dispatch({type: ACTION_TYPES.ARTICLE_TOGGLE_LIKE_SUCCESS, payload}))
    // A set, because card 5 may be drawn more than once; what matters is that 7 is absent.
    expect(new Set(drawn.mock.calls.map(([id]) => id))).toEqual(new Set(['5']))
  })
})
