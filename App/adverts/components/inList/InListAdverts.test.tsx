/*
 * Renders `InListAdverts` with the app's store and a faked service. `arrive` puts the user and the
 * counts that decide the choice into the store, and `service` answers the requests that the chosen
 * advert makes. The tests cover which advert is chosen, what happens when it has nothing to show,
 * how a collection is worded and how long a hidden advert stays away.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import {showArticleAdverts} from '@/core/startup/lifecycleActions'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {renderApp} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import InListAdverts from './InListAdverts'

const badge = {id: 9, name: 'Good neighbour', display: {background_colour: '#3B1869', image: 'badge.png'}}
/**
 * The next collection is a day ahead (86,400,000 ms), and the shop lies close to the home that
 * `arrive` gives the user.
 */
const shop = {
  id: 101,
  details: {type: 'adhoc', slots: 1, next_collection: new Date(Date.now() + 86_400_000).toISOString()},
  business: {id: 1, name: 'The Corner Bakery', logo: {resized: 'logo.png'}},
  store: {id: 11, name: 'Broadway', location: {latitude: 51.51, longitude: -0.1}},
}

function service(collections: object[] = [shop]) {
  return fakeService({
    'GET /api/v2/badges/advertisable': {body: [9]},
    'GET /api/v2/badges/9': {body: badge},
    'GET /api/v2/collections/available': {body: collections},
  })
}

interface Situation {
  opened?: number
  slots?: number
  isAdvertised?: boolean
  avatar?: string
}

function arrive({opened, slots, isAdvertised = false, avatar = 'me.jpg'}: Situation) {
  signIn({current_avatar: {large: avatar}, notifications: {home: {latitude: 51.5, longitude: -0.1}}})
  // Compared with `undefined` because 0 is a count to be tested, too.
  if (opened !== undefined) store.dispatch({type: ACTION_TYPES.APP_OPEN_EVENT, payload: {count: opened}})
  // Without `slots` the store is left as if the number had not arrived yet, and the volunteer flag
  // is not set either.
  if (slots === undefined) return
  store.dispatch({type: ACTION_TYPES.SET_AVAILABLE_COLLECTION_SLOTS, payload: slots})
  store.dispatch({type: ACTION_TYPES.DISPLAY_VOLUNTEER_ADVERTISEMENT, payload: isAdvertised})
}

const VOLUNTEER = 'Volunteer with Tavo'
const AMBASSADOR = '📢 Spread the word!'
const PHOTO = 'Add a profile photo!'
const BADGE = 'Unlock your "Good neighbour" badge now'
const ALL = [VOLUNTEER, AMBASSADOR, PHOTO, BADGE]
/**
 * Keeps the order of `ALL` and lists whatever is on screen, so comparing it with a single title
 * also proves that no second advert stands beside it.
 */
const shownAdverts = () => ALL.filter((title) => screen.queryByText(title))

// The first two rows lack one of the two counts, and no advert is chosen. With free slots, 7
// openings lead to the volunteer advert, while 0 and 8 do not. Without slots, the flag puts the
// ambassador before the photo, and the badge comes when nothing else applies.
test.each<[Situation, string | undefined]>([
  [{slots: 2, avatar: 'default.png'}, undefined],
  [{opened: 7}, undefined],
  [{opened: 7, slots: 2, isAdvertised: true}, VOLUNTEER],
  [{opened: 7, slots: 0, isAdvertised: true, avatar: 'default.png'}, AMBASSADOR],
  [{opened: 7, slots: 0, avatar: 'people/default/large'}, PHOTO],
  [{opened: 7, slots: 0}, BADGE],
  [{opened: 0, slots: 2, isAdvertised: true}, BADGE],
  [{opened: 8, slots: 2, isAdvertised: true, avatar: 'default.png'}, PHOTO],
])('%j: above the food stands %j', async (situation, title) => {
  arrive(situation)
  service()
  renderApp(<InListAdverts sceneView="browse-free-food" />)
  if (title) await screen.findByText(title)
  expect(shownAdverts()).toEqual(title ? [title] : [])
})

// Covers an empty list, a failed request and a badge that is listed but cannot be loaded. Each
// must end in `onNone`.
test.each([
  [{slots: 2}, 'GET /api/v2/collections/available', {body: []}],
  [{slots: 2}, 'GET /api/v2/collections/available', {status: 503}],
  [{slots: 0}, 'GET /api/v2/badges/advertisable', {body: []}],
  [{slots: 0}, 'GET /api/v2/badges/9', {status: 404}],
])('%j: an advert that turns out not to exist gives up its place, %s: %j', async (situation, route, reply) => {
  arrive({opened: 7, ...situation})
  service().answer(route, reply)
  const giveUp = jest.fn()
  renderApp(<InListAdverts sceneView="browse-free-food" onNone={giveUp} />)
  await waitFor(() => expect(giveUp).toHaveBeenCalled())
  expect(shownAdverts()).toEqual([])
})

// More than one slot adds "and more...", and a type without a label of its own, such as `monthly`,
// reads as ongoing.
test.each([
  [{type: 'adhoc', slots: 1}, 'The Corner Bakery (Broadway)', 'One-off'],
  [{type: 'temporary', slots: 2}, 'The Corner Bakery (Broadway) and more...', 'Temporary'],
  [{type: 'monthly', slots: 1}, 'The Corner Bakery (Broadway)', 'Ongoing'],
])('a collection of %j is "%s", %s', async (details, title, kind) => {
  arrive({opened: 7, slots: 1})
  // The spread is shallow: `details` and `store` replace the whole objects of `shop`, which drops
  // the next collection and the location.
  service([{...shop, details, store: {id: 11, name: 'Broadway'}}])
  renderApp(<InListAdverts sceneView="browse-sell-product" />)
  expect(await screen.findByText(title)).toBeOnTheScreen()
  expect(screen.getByText(kind)).toBeOnTheScreen()
  // Neither its place nor its next time is known.
  expect(screen.queryByText('·')).toBeNull()
})

test('an advert hidden in one list is gone from the others of its kind until the app has slept', async () => {
  arrive({opened: 8, slots: 0})
  service()
  const {rerender} = renderApp(<InListAdverts sceneView="browse-sell-product" />)
  await screen.findByText(BADGE)
  fireEvent.press(screen.getByRole('button', {name: 'Hide this'}))
  // Free food and products for sale share one category, so hiding the advert in one list empties
  // the other. Borrow has its own and still shows its card.
  rerender(<InListAdverts sceneView="browse-free-food" />)
  expect(shownAdverts()).toEqual([])
  rerender(<InListAdverts sceneView="browse-borrow" />)
  expect(screen.getByText('What’s Borrow?')).toBeOnTheScreen()

  fireEvent.press(screen.getByRole('button', {name: 'Hide this'}))
  // Only the free category is shown again. The borrow advert, hidden just before, has to stay
  // away.
  await act(() => store.dispatch(showArticleAdverts('free')))
  expect(screen.queryByText('What’s Borrow?')).toBeNull()
  rerender(<InListAdverts sceneView="browse-free-food" />)
  expect(await screen.findByText(BADGE)).toBeOnTheScreen()
})
