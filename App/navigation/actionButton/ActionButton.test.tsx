/*
 * Presses and draws action buttons inside the whole app's providers and looks at three results:
 * where navigation went, which events were recorded and what is on the screen. Fake timers stand
 * in for the pause after which a press takes effect, and the recorded events are cleared before
 * each test so that counts start at zero.
 */
import {act, fireEvent, screen} from '@testing-library/react-native'
import {clearRecordedEvents, recordedEvents} from '@/analytics/recorder'
import {renderApp} from '@/core/testing/renderApp'
import {navigationService} from '../navigationService'
import {ActionButton} from './ActionButton'

const navigate = jest.spyOn(navigationService, 'navigate')

const draw = (props: Parameters<typeof ActionButton>[0]) => renderApp(<ActionButton {...props} />)

beforeEach(() => {
  jest.useFakeTimers()
  clearRecordedEvents()
})
afterEach(() => jest.useRealTimers())

test('two quick presses send two events and go there once', async () => {
  draw({label: 'See it', type: 'app_navigate', action: 'article/12', origin: 'conversation', subcategory: 'free_food'})
  const button = screen.getByRole('button', {name: 'See it'})
  fireEvent.press(button)
  fireEvent.press(button)
  // The press acts only after a pause, so the clock has to move before navigation can be counted.
  await act(() => jest.advanceTimersByTimeAsync(50))
  expect(navigate).toHaveBeenCalledTimes(1)
  const presses = recordedEvents().filter(({name}) => name === 'PRESS_ACTION_BUTTON')
  // Events are sent for each press, outside the debouncing, so two presses count twice although
  // they navigate once.
  expect(presses).toHaveLength(2)
  // Analytics has its own vocabulary: the kind `free_food` is reported as `food`.
  expect(presses[0]?.properties).toMatchObject({action: 'article/12', origin: 'conversation', subcategory: 'food'})
})

// The word `once` plays the part of a one-time code, in the query of an address and in the path of
// an action.
test.each([
  ['url', 'https://hub.example/?lmtfi=once'],
  ['app_action', 'conversation-invite/once'],
])('the event of a %s says nothing that works once', (type, action) => {
  draw({label: 'Join', type, action})
  fireEvent.press(screen.getByRole('button', {name: 'Join'}))
  // Without this check the next one would also pass if no event had been sent.
  expect(recordedEvents()).toHaveLength(1)
  // Searching the whole record as text finds the code in whichever property it might turn up.
  expect(JSON.stringify(recordedEvents())).not.toContain('once')
})

test('a button without a label is not drawn', () => {
  draw({type: 'url', action: 'https://tavo.example'})
  expect(screen.queryByRole('button')).toBeNull()
})

test.each(['00a19a', '#00a19a'])('the colour %s is the same with and without its sign', (colour) => {
  draw({label: 'Green', colour})
  expect(screen.getByRole('button')).toHaveStyle({backgroundColor: '#00a19a'})
})
