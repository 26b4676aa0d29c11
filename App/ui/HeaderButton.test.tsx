/*
 * Renders one button again and again with other props: an undefined `visible` counts as left out
 * and the label shows, while null leaves nothing on the screen.
 */
import {render, screen} from '@testing-library/react-native'
import {HeaderButton} from './HeaderButton'

test('a header button is there only when it is asked for', () => {
  const {rerender} = render(<HeaderButton label="Log out" dot />)
  expect(screen.getByTestId('dot')).toBeOnTheScreen()
  rerender(<HeaderButton label="Log out" visible={undefined} />)
  expect(screen.getByText('Log out')).toBeOnTheScreen()
  rerender(<HeaderButton label="Log out" visible={null as never} />)
  expect(screen.toJSON()).toBeNull()
})
