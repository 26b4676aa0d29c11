/*
 * Checks the browser's alerts through what is on screen: they wait their turn, and a close request
 * runs the handler of the right button or none.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Modal as SystemModal} from 'react-native'
import {AlertHost, alert} from './index.web'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const show = (...shown: Parameters<typeof alert>) => act(() => alert(...shown))

/**
 * Timers started by the press run inside act, so the state they change is rendered before the next
 * expectation.
 */
function press(name: string) {
  fireEvent.press(screen.getByRole('button', {name}))
  act(() => jest.runOnlyPendingTimers())
}

test('alerts raised together are shown one after another', () => {
  render(<AlertHost />)
  show('First')
  show('Second', 'With a message')
  expect(screen.queryByText('Second')).toBeNull()
  // The alert was raised without buttons, so this is the one the dialog adds itself.
  press('OK')
  expect(screen.getByText('With a message')).toBeOnTheScreen()
  press('OK')
  expect(screen.queryByText('Second')).toBeNull()
})

// One case for each outcome of the dismissal rule: an explicit cancel button, a lone button, and
// two plain buttons where closing answers nothing.
test.each([
  ['the cancel button', [{text: 'Delete'}, {text: 'Keep', style: 'cancel'}], ['Keep']],
  ['the only button', [{text: 'Continue'}], ['Continue']],
  ['no button', [{text: 'Yes'}, {text: 'No'}], []],
] as const)('Escape answers with %s', (_, buttons, answers) => {
  const answered: string[] = []
  render(<AlertHost />)
  show(
    'Sure?',
    '',
    buttons.map((button) => ({...button, onPress: () => answered.push(button.text)})),
  )
  fireEvent(screen.UNSAFE_getByType(SystemModal), 'requestClose')
  expect(answered).toEqual(answers)
  expect(screen.queryByText('Sure?')).toBeNull()
})
