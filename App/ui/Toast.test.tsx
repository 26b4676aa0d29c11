/*
 * Shows toasts through the component's own `show` and `hide` on a fake clock and checks when they
 * vanish.
 */
import {act, render, screen} from '@testing-library/react-native'
import {Toast} from './Toast'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const show = (text1: string) => act(() => Toast.show({type: 'successToast', text1}))
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

test('a toast passes by itself, and a later one stays for its whole time', () => {
  render(<Toast />)
  show('Sent')
  wait(3000)
  show('Saved')
  // "Saved" is now 3000 ms old and must remain, although 6000 ms have passed since "Sent"; one
  // more second ends it.
  wait(3000)
  expect(screen.queryByText('Sent')).toBeNull()
  expect(screen.getByText('Saved')).toBeOnTheScreen()
  wait(1000)
  expect(screen.queryByText('Saved')).toBeNull()
})

test('a toast can be taken away early', () => {
  render(<Toast />)
  show('Sent')
  act(() => Toast.hide())
  expect(screen.queryByText('Sent')).toBeNull()
})
