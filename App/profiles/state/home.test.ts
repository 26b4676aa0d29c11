/*
 * Follows the home location through the real store: it is saved with the account, read back, and
 * then used to search for people nearby. A fake service stands behind the store, so both the
 * requests sent and the resulting state can be checked. The later tests cover overlapping searches
 * and the shape in which a failed account change rejects.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import {getHome} from './account'
import {getNearbyCoordinates, getNearbyTotal, isNearbyCurrent, loadNearbyUsers, setDistance} from './nearbyUsers'
import {patchAccount} from './patchAccount'
import {setNotificationLocation} from './setNotificationLocation'

const PATCH = 'PATCH /users'
const NEARBY = 'GET /api/v1/users/close-to'
const home = {latitude: 51.5, longitude: -0.1}

beforeEach(() => signIn())

test('a new home is saved, and people near it are looked for', async () => {
  const service = fakeService({
    [PATCH]: {body: {id: 1, current_state: 'onboarding_completed', notifications: {home}}},
    [NEARBY]: {body: [{id: 2, location: {latitude: 51.51, longitude: -0.1}}, {id: 3}], headers: {'X-User-Count': '80'}},
  })
  // Nobody has been counted yet, which is not the same as a count of none.
  expect(isNearbyCurrent(store.getState())).toBe(false)
  await store.dispatch(setNotificationLocation(home.latitude, home.longitude))
  expect(await service.sent(PATCH)[0]?.json()).toEqual({notification_lat: 51.5, notification_long: -0.1})
  expect(getHome(store.getState())).toEqual(home)

  // '3' is not among the valid ranges, so setDistance falls back to two kilometres, which appears
  // below as range_to=2.0.
  await store.dispatch(setDistance('3'))
  await store.dispatch(loadNearbyUsers())
  expect(new URL(service.sent(NEARBY)[0]?.url ?? '').search).toBe(
    '?page=1&per_page=50&order=distance_asc&exclude_user=true&range_to=2.0&latitude=51.5&longitude=-0.1',
  )
  // The count in the header wins over the two records in the body, and its text is read back as a
  // number.
  expect(getNearbyTotal(store.getState())).toBe(80)
  expect(isNearbyCurrent(store.getState())).toBe(true)
  // Person 3 came without a location and is left out, although they are in the list.
  expect(getNearbyCoordinates(store.getState())).toEqual([{latitude: 51.51, longitude: -0.1}])
})

test('the empty home that new people are sent with counts as none', () => {
  // The home object is present and only its coordinates are null, so testing for the object alone
  // would not be enough.
  const payload = {id: 1, notifications: {home: {latitude: null, longitude: null}}}
  store.dispatch({type: ACTION_TYPES.ACCOUNT_UPDATE, payload})
  expect(getHome(store.getState())).toBeUndefined()
})

test('the people of an older search never replace those of a newer one', async () => {
  const person = (id: number) => ({body: [{id, location: {latitude: id, longitude: 0}}]})
  // A placeholder until the promise below is built. Its executor runs at once, so release is the
  // real resolver before anything calls it.
  let release = (_: unknown) => {}
  const held = new Promise((resolve) => {
    release = resolve
  })
  const service = fakeService({[NEARBY]: () => held.then(() => person(1))})
  const older = store.dispatch(loadNearbyUsers())
  // Lets the older request reach the service and take the held answer before the route is given
  // another one.
  await new Promise(setImmediate)
  service.answer(NEARBY, person(2))
  await store.dispatch(loadNearbyUsers())
  release(undefined)
  // The overtaken search still resolves; only its people are dropped.
  await older
  expect(getNearbyCoordinates(store.getState())).toEqual([{latitude: 2, longitude: 0}])
})

// Only a client error passes on the reasons of the service; a server error has just its type.
test.each([
  [
    {status: 422, body: {errors: ['Email is invalid']}},
    {type: 'CLIENT_ERROR', reason: ['Email is invalid']},
  ],
  [
    {status: 500, body: {}},
    {type: 'SERVER_ERROR', reason: undefined},
  ],
])('a change of the account answered %j rejects with %j', async (answer, rejection) => {
  fakeService({[PATCH]: answer})
  await expect(store.dispatch(patchAccount({email: 'x'}))).rejects.toEqual(rejection)
})
