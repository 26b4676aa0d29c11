/*
 * Applies filter choices through the real store and checks three things: what is sent to the
 * service, what the store holds afterwards, and what is tracked. Preferences and searches have
 * separate fake endpoints, so a test can refuse the one while the other answers. Alerts are
 * mocked, while the permission and tracking functions are spied on.
 */
import {waitFor} from '@testing-library/react-native'
import {getCurrentPositionAsync} from 'expo-location'
import {MixPanel} from '@/analytics/providers/MixPanel'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import {SceneView} from '@/listing/state/kinds'
import {alert} from '@/platform/alert'
import {permissions} from '@/platform/permissions'
import {applyFilter, getFilterChoices} from './applyFilter'
import {setSectionsView} from './setSectionsView'

jest.mock('@/platform/alert', () => ({alert: jest.fn()}))

const PREFERENCES = 'PUT /api/v1/users/preferences'
const SEARCH = 'GET /api/v2/articles/search'
const view = SceneView.BROWSE_SELL_PRODUCT
/**
 * Reads the store anew at each call, so the same expression gives the choices before and after a
 * filter is applied.
 */
const choices = () => getFilterChoices(store.getState(), view)
const request = jest.spyOn(permissions, 'request')
const track = jest.spyOn(MixPanel, 'trackWithProperties')

beforeEach(() => {
  // Clears the recorded calls but not the mocked answers, so an answer set in one test would last
  // into the next. The location test therefore sets its own for each row.
  jest.clearAllMocks()
  signIn()
  store.dispatch(setSectionsView(view))
})

test('what has changed is saved and loads the lists anew', async () => {
  const service = fakeService({[PREFERENCES]: {}, [SEARCH]: {body: []}})
  await store.dispatch(applyFilter(view, {...choices(), distance: '10.0', order: 'price_asc'}))
  // Only the distance is saved with the service, under a key that belongs to the section. The
  // order stays in the store and reaches the service as part of the search.
  expect(await service.sent(PREFERENCES)[0]?.json()).toEqual({'notification-range-payment-product': '10.0'})
  expect(choices()).toMatchObject({distance: '10.0', order: 'price_asc'})
  expect(service.sent(SEARCH)[0]?.url).toContain('order=price_asc&range_to=10.0')
  expect(track).toHaveBeenCalledWith('PRESS_APPLY_BROWSE_FILTER', {
    'section-category': 'sell',
    section: 'sell_product',
    maximum_distance: '10.0',
    sort_by: 'lowest_price',
    location: 'home',
    filter: 'main_browse_filter',
  })
})

test('a refused distance is said and stays as it was, while the other choices hold', async () => {
  fakeService({[PREFERENCES]: {status: 422, body: {}}, [SEARCH]: {body: []}})
  const before = choices()
  await store.dispatch(applyFilter(view, {...before, distance: '10.0', order: 'price_desc'}))
  expect(alert).toHaveBeenCalledTimes(1)
  // The distance is saved before the order. Its refusal must not end the loop: one alert for the
  // one failure, the old distance kept, the new order stored.
  expect(choices()).toEqual({...before, order: 'price_desc'})
})

test('a section left while its filter is saved does not come back into the list', async () => {
  const service = fakeService({
    // The user changes section at the worst moment, between the request for saving and its reply.
    // The distance is still stored for the section left behind, but `reload` finds another section
    // in view and sends no search.
    [PREFERENCES]: () => {
      store.dispatch(setSectionsView(SceneView.BROWSE_BORROW))
      return {}
    },
  })
  await store.dispatch(applyFilter(view, {...choices(), distance: '25.0'}))
  expect(choices().distance).toBe('25.0')
  expect(service.sent(SEARCH)).toEqual([])
})

test('applying nothing new asks for nothing', async () => {
  const service = fakeService()
  // Every choice equals the stored one, so all are skipped and the function returns before it
  // reloads or tracks.
  await store.dispatch(applyFilter(view, choices()))
  expect([...service.sent(PREFERENCES), ...service.sent(SEARCH)]).toEqual([])
  expect(track).not.toHaveBeenCalledWith('PRESS_APPLY_BROWSE_FILTER', expect.anything())
})

// Each row gives the answer to the permission request, the latitude that the search must carry,
// the place that is tracked, and the number of alerts. A denial leaves the stored location alone,
// so both search and tracking fall back to the home.
test.each([
  ['granted', '51.6', 'current location', 0],
  ['denied', '51.5753719', 'home', 1],
] as const)('when the location is %s, the list has its centre accordingly', async (answer, latitude, place, alerts) => {
  const food = SceneView.BROWSE_FREE_FOOD
  store.dispatch(setSectionsView(food))
  request.mockResolvedValue(answer)
  jest.mocked(getCurrentPositionAsync).mockResolvedValue({coords: {latitude: 51.6, longitude: -0.2}} as never)
  const service = fakeService({[SEARCH]: {body: []}})
  const atHome = getFilterChoices(store.getState(), food)
  await store.dispatch(applyFilter(food, {...atHome, location: 'location-current'}))
  // `applyFilter` does not wait for the lists, so the search may not have been sent yet when it
  // resolves.
  await waitFor(() => expect(service.sent(SEARCH)[0]?.url).toContain(`latitude=${latitude}`))
  expect(track).toHaveBeenCalledWith('PRESS_APPLY_BROWSE_FILTER', expect.objectContaining({location: place}))
  expect(alert).toHaveBeenCalledTimes(alerts)
})
