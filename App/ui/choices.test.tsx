/*
 * Checks tick boxes, radios and chips by the role, name and state they report to assistive
 * technology, not by what they draw.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {Checkbox} from './Checkbox'
import {Chip} from './Chip'
import {Radio} from './Radio'
import {RadioButton} from './RadioButton'

test.each([
  ['checkbox', Checkbox],
  ['radio', RadioButton],
] as const)('a %s tells its name and state, and leaves the choice to its owner', (role, Control) => {
  const onPress = jest.fn()
  render(<Control label="Newest" accessibilityLabel="Newest" isSelected={false} onPress={onPress} />)
  fireEvent.press(screen.getByRole(role, {name: 'Newest'}))
  expect(onPress).toHaveBeenCalledTimes(1)
  // The handler has run once, yet the control is still unchecked: it shows isSelected and keeps no
  // choice of its own.
  expect(screen.getByRole(role)).not.toBeChecked()
  // Only a new isSelected from the owner turns it on.
  screen.rerender(<Control label="Newest" accessibilityLabel="Newest" isSelected onPress={onPress} />)
  expect(screen.getByRole(role)).toBeChecked()
})

test('a radio button that looks disabled still answers', () => {
  const onPress = jest.fn()
  // Here disabled must not swallow the press, and the chosen state must still be reported.
  render(<RadioButton label="Later" disabled isSelected onPress={onPress} />)
  fireEvent.press(screen.getByRole('radio'))
  expect(onPress).toHaveBeenCalled()
  expect(screen.getByRole('radio')).toBeChecked()
})

test('the small radio of a row and a chip tell whether they are chosen', () => {
  render(
    <>
      <Radio selected accessibilityLabel="Unread" />
      <Chip isActive>Free</Chip>
      <Chip>Wanted</Chip>
    </>,
  )
  expect(screen.getByRole('radio', {name: 'Unread'})).toBeChecked()
  // A chip is a button that is selected, while a radio is checked, so each needs its own matcher.
  expect(screen.getByRole('button', {name: 'Free'})).toBeSelected()
  expect(screen.getByRole('button', {name: 'Wanted'})).not.toBeSelected()
})
