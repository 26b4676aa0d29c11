/*
 * Checks that Button merges quick presses, ignores them when disabled, and drops one whose screen
 * has been left. The fake clock stands still until `later` moves it by exactly the debounce time,
 * so each test decides when a waiting press runs.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {renderScreens} from '@/core/testing/renderApp'
import {navigationService} from '@/navigation/navigationService'
import {Button, DEBOUNCE_MILLISECONDS} from './Button'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const later = () => act(() => jest.advanceTimersByTime(DEBOUNCE_MILLISECONDS))

test('several quick presses count as one, a moment later', () => {
  const onPress = jest.fn()
  render(<Button onPress={onPress}>Save</Button>)
  const button = screen.getByRole('button', {name: 'Save'})
  fireEvent.press(button)
  fireEvent.press(button)
  // The clock has not moved yet, so the press is still waiting.
  expect(onPress).not.toHaveBeenCalled()
  later()
  expect(onPress).toHaveBeenCalledTimes(1)
})

test('a disabled button does nothing when pressed', () => {
  const onPress = jest.fn()
  render(
    <Button disabled variant="secondary" onPress={onPress}>
      Save
    </Button>,
  )
  const button = screen.getByRole('button', {name: 'Save'})
  expect(button).toBeDisabled()
  expect(button).toHaveStyle({borderColor: '#3B1869', backgroundColor: '#F3F3F3'})
  fireEvent.press(button)
  later()
  expect(onPress).not.toHaveBeenCalled()
})

const goOn = jest.fn()
const Behind = () => <Button onPress={() => navigationService.navigate('Page')}>Open</Button>
const Page = () => <Button onPress={goOn}>Go on</Button>

test('whoever goes back at once is not taken where the button leads', () => {
  renderScreens({Behind, Page})
  fireEvent.press(screen.getByRole('button', {name: 'Open'}))
  // Opening the page is debounced as well; without this wait there would be no 'Go on' button to
  // press.
  later()
  fireEvent.press(screen.getByRole('button', {name: 'Go on'}))
  // Goes back while the press is still waiting. `void` makes the callback return nothing, so act
  // stays synchronous.
  act(() => void navigationService.back())
  later()
  expect(goOn).not.toHaveBeenCalled()
})
