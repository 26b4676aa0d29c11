/*
 * Checks against a fake service and a fake clock how single requests for people are gathered into
 * shared ones.
 */
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import {fetchUser} from './fetchUsers'

afterEach(() => jest.useRealTimers())

test('people asked for together come in one request, and a full batch waits for nobody', async () => {
  jest.useFakeTimers()
  signIn()
  const ids = Array.from({length: 32}, (_, index) => 32 - index)
  // The ids are asked for from 32 down to 1, but the address is expected to list 2 to 32
  // ascending.
  const full = `GET /api/v1/users/profile/${ids.slice(0, 31).reverse().join(',')}`
  const rest = 'GET /api/v1/users/profile/1'
  const service = fakeService({[full]: {body: []}, [rest]: {body: []}})
  const requests = () => [full, rest].map((route) => service.sent(route).length)

  for (const id of ids) store.dispatch(fetchUser(id))
  // Advancing by nothing runs only what is already due, so the leftover person is still waiting
  // here.
  await jest.advanceTimersByTimeAsync(0)
  expect(requests()).toEqual([1, 0])
  await jest.advanceTimersByTimeAsync(10)
  expect(requests()).toEqual([1, 1])
})
