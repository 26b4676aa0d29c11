/*
 * Breaks a child on purpose, then recovers through the button of the fallback.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {Text} from '@/ui/Text'
import {RootBoundary} from './RootBoundary'

let isBroken = true

function Screens() {
  if (isBroken) throw new Error('header')
  return <Text>Home</Text>
}

test('a failure around the screens leaves a way to start them anew', async () => {
  // React logs errors that a boundary catches, which would clutter the test's output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined)
  render(
    <RootBoundary>
      <Screens />
    </RootBoundary>,
  )
  // The cause must be gone before the press, or the retry would fail again.
  isBroken = false
  fireEvent.press(screen.getByRole('button', {name: 'Try again'}))
  expect(await screen.findByText('Home')).toBeOnTheScreen()
})
