/*
 * Runs the tray on a fake clock to check which callback its owner hears, how often and when. The
 * slide lasts 500 ms, so the waits are chosen to fall before or after its end.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Modal as SystemModal} from 'react-native'
import {Text} from './Text'
import {TrayOverlay, type TrayOverlayProps} from './TrayOverlay'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

/**
 * The given props are spread last, so a test can replace a default, even with undefined; the
 * returned mocks are then not the ones in use.
 */
function show(props: Partial<TrayOverlayProps>) {
  const toggle = jest.fn()
  const submit = jest.fn()
  render(
    <TrayOverlay visible header="Filters" button="Apply" toggle={toggle} submit={submit} {...props}>
      <Text>Distance</Text>
    </TrayOverlay>,
  )
  return {toggle, submit}
}
/** Both the cross and the dimmed screen close the tray. */
const close = () => {
  for (const control of screen.getAllByRole('button', {name: 'Close'})) fireEvent.press(control)
}
const goBack = () => fireEvent(screen.UNSAFE_getByType(SystemModal), 'requestClose')

test('the owner hears once that the tray has closed, after it has slid out', () => {
  const {toggle} = show({})
  close()
  // The second round of presses comes 300 ms into the slide and must neither restart it nor add a
  // call.
  wait(300)
  close()
  expect(toggle).not.toHaveBeenCalled()
  wait(1000)
  expect(toggle).toHaveBeenCalledTimes(1)
})

test('the back button closes the tray at once, so that it can be opened again', () => {
  const {toggle} = show({})
  // Closing starts the timer, and the same request then finishes at once and clears it, so the
  // later wait adds no second call.
  goBack()
  expect(screen.queryByText('Distance')).toBeNull()
  expect(toggle).toHaveBeenCalledTimes(1)
  wait(500)
  expect(toggle).toHaveBeenCalledTimes(1)
})

test.each([
  ['a press outside', () => close()],
  ['the back button', () => goBack()],
])('%s while the tray slides out does not undo what was submitted', (_, interrupt) => {
  const {submit, toggle} = show({})
  fireEvent.press(screen.getByRole('button', {name: 'Apply'}))
  wait(200)
  // The follow-up was fixed as "submit" by the first press; the back button only brings it
  // forward.
  interrupt()
  wait(1000)
  expect(submit).toHaveBeenCalledTimes(1)
  expect(toggle).not.toHaveBeenCalled()
})

test('without a toggle the user cannot close the tray', () => {
  show({toggle: undefined})
  close()
  wait(1000)
  expect(screen.getByText('Distance')).toBeOnTheScreen()
})

// With true the callback waits for the slide to end; with false it runs within the press and the
// tray stays.
test.each([
  [true, 0],
  [false, 1],
])('submitting with hideOnSubmit %s has called %i time(s) before the tray could slide out', (hideOnSubmit, early) => {
  const {submit, toggle} = show({hideOnSubmit})
  fireEvent.press(screen.getByRole('button', {name: 'Apply'}))
  wait(100)
  expect(submit).toHaveBeenCalledTimes(early)
  wait(500)
  expect(submit).toHaveBeenCalledTimes(1)
  expect(toggle).not.toHaveBeenCalled()
})

test('a tray that its owner takes away calls nobody afterwards', () => {
  const {toggle} = show({})
  close()
  // Hiding unmounts the inner tray, whose cleanup clears the pending timer.
  screen.rerender(<TrayOverlay visible={false} toggle={toggle} />)
  wait(1000)
  expect(toggle).not.toHaveBeenCalled()
})
