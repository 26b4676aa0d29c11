/*
 * Plays a slow search for neighbours with fake timers and a service that answers only when the
 * test tells it to.
 */
import {act, screen} from '@testing-library/react-native'
import {fakeService} from '@/core/testing/fakeService'
import {renderApp} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {UsersNearMe} from './UsersNearMe'

beforeEach(() => {
  jest.useFakeTimers()
})
afterEach(() => {
  jest.useRealTimers()
})

test('nobody has to wait long for their neighbours, who still appear when they are found', async () => {
  let answer = () => {}
  fakeService({
    'GET /api/v1/users/close-to': () =>
      new Promise((resolve) => {
        // Hands resolve to the test, so the request stays open until answer() is called.
        answer = () => resolve({body: [{id: 2, location: {latitude: 51.51, longitude: -0.11}}]})
      }),
  })
  signIn({notifications: {home: {latitude: 51.5, longitude: -0.1}}})
  renderApp(<UsersNearMe />)
  await act(() => jest.advanceTimersByTimeAsync(4000))
  expect(screen.getByText('Knocking on doors…')).toBeOnTheScreen()
  // 4000 + 2000 = 6000 ms is past the 5000 ms of PATIENCE, so the cover is gone although the
  // service has not answered yet.
  await act(() => jest.advanceTimersByTimeAsync(2000))
  expect(screen.queryByText('Knocking on doors…')).toBeNull()
  answer()
  await act(() => jest.advanceTimersByTimeAsync(100))
  expect(screen.getByText('Neighbours sharing near you')).toBeOnTheScreen()
})
