/*
 * Checks what a select row reports and shows when the platform's wheel settles on an option, and
 * when its owner passes a value.
 */
import {Picker as Wheel} from '@react-native-picker/picker'
import {fireEvent, render, screen} from '@testing-library/react-native'
import {MenuItem} from './MenuItem'
import {PLACEHOLDER_OPTION} from './Select'

const items = [
  {label: 'One mile', value: 1},
  {label: 'Two miles', value: 2},
]
const chosen = () => screen.getByTestId('selectedLabel', {includeHiddenElements: true}).props.children

function turnTo(value: number, index: number) {
  fireEvent.press(screen.getByTestId('label'))
  // The wheel's event carries a text, here '2', so a handler that gets the number 2 proves the
  // type was restored.
  fireEvent(screen.UNSAFE_getByType(Wheel), 'valueChange', String(value), index)
}

test('each option the wheel settles on counts at once, with the type of its value', () => {
  const onChange = jest.fn()
  render(<MenuItem.Select label="Distance" items={items} value={1} onChange={onChange} />)
  turnTo(2, 1)
  expect(onChange).toHaveBeenCalledWith(2)
  expect(chosen()).toBe('Two miles')
  // The 2 has to come in between. Going on with 1 would be no change from the first render, and
  // the user's choice, 'Two miles', would stay.
  screen.rerender(<MenuItem.Select label="Distance" items={items} value={2} onChange={onChange} />)
  screen.rerender(<MenuItem.Select label="Distance" items={items} value={1} onChange={onChange} />)
  expect(chosen()).toBe('One mile')
})

test('the placeholder chooses nothing', () => {
  const onChange = jest.fn()
  render(<MenuItem.Select label="Distance" items={items} value={1} onChange={onChange} addPlaceholderOption />)
  turnTo(PLACEHOLDER_OPTION, 0)
  expect(onChange).not.toHaveBeenCalled()
  expect(chosen()).toBe('One mile')
})

test('a text does not stand for the number that reads the same', () => {
  // Options are compared strictly: '1' is not 1, so no option is selected.
  render(<MenuItem.Select<string | number> items={items} value="1" />)
  expect(chosen()).toBe('')
})
