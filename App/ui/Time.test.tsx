/*
 * Moves a fake clock past the component's one-minute interval to check when its words change.
 */
import {act, render, screen} from '@testing-library/react-native'
import {Time} from './Time'

test('the words follow the clock while they are on screen', () => {
  jest.useFakeTimers({now: new Date('2026-05-01T12:00:05Z')})
  const {unmount} = render(<Time>{new Date('2026-05-01T12:00:00Z')}</Time>)
  expect(screen.getByText('just now')).toBeOnTheScreen()

  // The moment is now 64 seconds old, but the first tick comes 60 seconds after mounting.
  act(() => jest.advanceTimersByTime(59_000))
  expect(screen.getByText('just now')).toBeOnTheScreen()
  act(() => jest.advanceTimersByTime(1_000))
  expect(screen.getByText('1 minute ago')).toBeOnTheScreen()

  unmount()
  expect(jest.getTimerCount()).toBe(0)
  jest.useRealTimers()
})
