import {useRoute} from '@react-navigation/native'
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {Alert} from 'react-native'
import {getVideoCache} from '@/adverts/state/videoCache'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {renderScreens} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {remoteConfigClient} from '@/platform/remoteConfigClient'
import {Text} from '@/ui/Text'
import {ArticleDetails} from './ArticleDetails'

// Files are kept by a device only.
jest.mock('@/adverts/state/videoCache', () => ({getVideoCache: jest.fn(), downloadVideo: jest.fn()}))

const VIEW = 'POST /api/v1/articles/5/view'
const LISTING = 'GET /api/v2/articles/list/5'

/**
 * In the service's own field names, since it passes through the store or the fake service like a
 * real answer. Its id of 5 has to match the paths above and the default parameter in `open`.
 */
const bread = {
  id: 5,
  user_id: 7,
  title: 'Sourdough loaf',
  section: 'food',
  status: 'active',
  is_owner: false,
  location: {},
  images: [],
  conversations: {request_id: null, pickup_state: 'pickup_none'},
  reactions: {by_user: false, likes: 3, impressions: 12},
}
const sale = {section: 'product', value: {payment_type: 'payment_suggested', price: 250}}

/** Stands in for every other screen, and says where the user has come. */
function Elsewhere() {
  const {name, params} = useRoute()
  return <Text>{`${name} ${JSON.stringify(params)}`}</Text>
}
/**
 * A redirect can only be seen if its route name is registered here; a new destination has to be
 * added to the list.
 */
const others = Object.fromEntries(
  ['Messages', 'RequestWithTime', 'ArticleOffer', 'Main', 'ModalAds', 'BrowseTab'].map((name) => [name, Elsewhere]),
)

/**
 * Plays the success of a fetch, so the page finds the listing already in the store. It has to come
 * before `open` for that. `void` keeps the callback from returning anything, so `act` runs
 * synchronously.
 */
const hold = (...listings: object[]) =>
  act(() => void store.dispatch({type: ACTION_TYPES.ARTICLES_FETCH_BY_ID_SUCCESS, payload: listings}))
const open = (params: object = {}) => renderScreens({ArticleDetails, ...others}, {id: 5, ...params})

/** An account whose counters decide on quota and adverts. */
const account = (articles: object, limit?: unknown) => ({
  activity: {articles},
  usage_limits: {articles: {pickups: {supporter_request_limit: limit}}},
})

let service: ReturnType<typeof fakeService>
// Of the boolean flags only "usage_model" is on, which the rows about the pickup cap depend on.
// The default listing request answers with `bread`; tests that need another answer replace it
// before opening the page.
beforeEach(() => {
  service = fakeService({[VIEW]: {}, [LISTING]: {body: [bread]}, 'GET /api/v2/conversations': {body: []}})
  signIn()
  jest.spyOn(remoteConfigClient, 'getBoolean').mockImplementation((key) => key === 'usage_model')
})

/**
 * Spreading is shallow: this replaces the whole `conversations` object of `bread`, its
 * `pickup_state` included.
 */
const asked = {conversations: {request_id: 12}}
const full = account({recent_received_pickups: 200})

// The first three rows fix the cap: 199 pickups still lead to the request, 200 bring up the modal,
// and an account with its own limit of 150 is stopped there. The others use a full account to show
// that messages, loans, sales and wishes are not held up by it. Places are matched as part of the
// text, so a row may leave out trailing parameters.
test.each([
  ['Request this', 'RequestWithTime {"articleId":5}', {}, account({recent_received_pickups: 199})],
  ['Request this', 'You’ve picked up 200 free listings!', {}, full],
  ['Request this', 'You’ve picked up 150 free listings!', {}, account({recent_received_pickups: 150}, 150)],
  ['View messages', 'Messages {"conversationId":12}', asked, full],
  ['View messages', 'Main', {is_owner: true}, full],
  ['Ask to borrow this', 'Messages {"articleId":5}', {section: 'borrow'}, full],
  ['Ask to buy this', 'Messages {"articleId":5}', {section: 'made_food'}, full],
  ['Offer yours', 'Messages {"articleId":5}', {section: 'wanted_product'}, full],
  ['Make an offer', 'ArticleOffer {"id":5', sale, full],
  ['Send a message', 'Messages {"articleId":5}', sale, full],
  ['View messages', 'Messages {"conversationId":12}', {...sale, ...asked}, full],
])('"%s" leads to %s', async (label, place, details, user) => {
  // Signs in again over the account from `beforeEach`, before the page reads its counters.
  signIn(user)
  hold({...bread, ...details})
  open()
  fireEvent.press(screen.getByText(label))
  expect(await screen.findByText(place, {exact: false})).toBeOnTheScreen()
})

test.each([
  ['an expired listing', {status: 'expired'}, 'Expired', undefined],
  ['one that the user has asked for', {status: 'expired', ...asked}, 'Expired', 'View messages'],
  ['one that was taken', {status: 'pickup_arranged'}, 'Gone in 3 days', undefined],
  ['a wish that came true', {status: 'pickup_arranged', section: 'wanted_food'}, 'Found in 3 days', undefined],
  ['an own one that was taken', {status: 'pickup_arranged', is_owner: true}, 'Gone in 3 days', 'View messages'],
  ['one that was taken off the list', {status: 'inactive'}, 'No longer available', undefined],
])('%s says so', (_, details, words, button) => {
  // From 1 May 10:00 to 4 May 12:00 is three days and two hours, which reads as "3 days".
  hold({...bread, last_listed: '2026-05-01T10:00:00Z', first_request: '2026-05-04T12:00:00Z', ...details})
  open()
  expect(screen.getAllByText(words, {exact: false}).length).toBeGreaterThan(0)
  // Without a match the query gives null and the chain ends in undefined, so one check covers both
  // which button is there and that there is none.
  expect(screen.queryByText(/Request this|Offer yours|View messages/)?.props.children).toBe(button)
})

/**
 * The tags name the distance first, but the page is expected to list the rating first. A rating of
 * 8 reads as 4 stars, and 2000 as 2 km.
 */
const collected = {collection: {id: 3}, collection_notes: 'After six', business: {id: 2}}
const kept = {section: 'borrow', tags: ['public-borrow-distance-lte-2000', 'public-borrow-rating-gte-8']}

test.each([
  ['food that a volunteer collected', collected, ['Collected from The Bakery', 'About allergens and food safety']],
  ['something to borrow', kept, ['•  a rating of 4 stars or more', '•  a home within 2 km']],
  ['something for sale', sale, ['Before you buy']],
])('%s says what to know about it', async (_, details, words) => {
  // The business name comes from a second request, so the test waits for the first line before it
  // compares all of them, in order. Texts made of several pieces are joined first.
  service.answer('GET /api/v3/businesses/2', {body: {id: 2, display_name: 'The Bakery', show_details: true}})
  hold({...bread, ...details})
  open()
  await screen.findByText(words[0] ?? '')
  expect(
    screen.getAllByText(/^Collected|^•|^About allergens|^Before/).map(({props}) => [props.children].flat().join('')),
  ).toEqual(words)
})

test('a press on who added a listing explains it', async () => {
  hold(bread)
  open()
  fireEvent.press(screen.getByText('Neighbours'))
  expect(await screen.findByText(/^Volunteers who collect/)).toBeOnTheScreen()
})

// A listing already held costs no listing request, but the view is still posted, exactly once.
test('a listing that a list has brought is there at once, and its view is counted', async () => {
  hold(bread)
  open()
  expect(screen.getByText('Sourdough loaf')).toBeOnTheScreen()
  await waitFor(() => expect(service.sent(VIEW)).toHaveLength(1))
  expect(service.sent(LISTING)).toHaveLength(0)
})

// The id is a string here, and nothing is held, so the page has to fetch. The new answer is set
// before the press: a 503 offers a retry, whereas an empty list means the listing is gone.
test('a listing that does not come can be asked for again; one that is gone says so', async () => {
  service.answer(LISTING, {status: 503})
  open({id: '5'})
  const retry = await screen.findByText('Try again')
  service.answer(LISTING, {body: []})
  fireEvent.press(retry)
  expect(await screen.findByText('This listing is no longer here')).toBeOnTheScreen()
})

// Nothing is held, so the status changes from undefined to "expired" when the answer comes. That
// change is what sets off the alert and the redirect.
test('a push about a listing that is over leads on to the list', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => undefined)
  service.answer(LISTING, {body: [{...bread, status: 'expired'}]})
  open({fromNotification: true})
  expect(await screen.findByText('BrowseTab', {exact: false})).toBeOnTheScreen()
  expect(alert).toHaveBeenCalledTimes(1)
})

describe('somebody who shares a lot', () => {
  const advert = {weight: 1, video: {url: 'https://adverts.test/1.mp4'}, tracking_tag: 'summer'}
  const ADVERTS = 'GET /api/v2/advertisements'
  // Holds the resolver of the request that is left hanging, so that `afterEach` can settle it and
  // no promise stays open after the test.
  let end = (_: object) => {}
  afterEach(() => end({}))

  // Four received pickups stay well below the cap, so the press gets as far as the advert.
  const request = () => {
    signIn(account({recent_received_pickups: 4, pickups_offered_no_payment_type_90_days: 10}))
    hold(bread)
    open()
    fireEvent.press(screen.getByText('Request this'))
  }

  // The modal must be given the cached file, not the address in the advert.
  test('is first asked to watch an advert whose video is there', async () => {
    jest.mocked(getVideoCache).mockReturnValue('file://1.mp4')
    service.answer(ADVERTS, {body: [advert]})
    request()
    expect(await screen.findByText(/^ModalAds .*"videoUrl":"file:\/\/1.mp4"/)).toBeOnTheScreen()
  })

  // Whatever goes wrong with the advert, the request must not be lost. In the last row the answer
  // stays out until the test is over, so the page has to move on without it.
  test.each([
    ['has not been fetched yet', {body: [advert]}],
    ['is refused', {status: 500}],
    ['takes too long', () => new Promise<object>((resolve) => (end = resolve))],
  ])('goes on to the request when the advert %s', async (_, answer) => {
    jest.mocked(getVideoCache).mockReturnValue(undefined)
    service.answer(ADVERTS, answer)
    request()
    expect(await screen.findByText(/^RequestWithTime/)).toBeOnTheScreen()
  })
})
