/*
 * Renders a chip and a pill and checks what a user meets: the icon that goes with the chip's
 * state, and the pill's lowered label and its close button.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {Chip} from './Chip'
import {Pill} from './Pill'
import {Text} from './Text'

test('an active chip swaps its icon, and shows none that has no partner', () => {
  const icon = <Text>idle</Text>
  const {rerender} = render(<Chip icon={icon}>Free</Chip>)
  expect(screen.getByText('idle')).toBeOnTheScreen()

  rerender(
    <Chip icon={icon} activeIcon={<Text>chosen</Text>} isActive>
      Free
    </Chip>,
  )
  expect(screen.queryByText('idle')).toBeNull()
  expect(screen.getByText('chosen')).toBeOnTheScreen()
})

test('a pill can be closed', () => {
  const close = jest.fn()
  render(<Pill label="Level 3" lowerCase onClosePress={close} />)
  // 22 is the pill's `CLOSE_ROOM`, given to the label when there is a close handler; without one
  // the padding is 0.
  expect(screen.getByText('level 3')).toHaveStyle({paddingRight: 22})
  fireEvent.press(screen.getByRole('button'))
  expect(close).toHaveBeenCalledTimes(1)
})
