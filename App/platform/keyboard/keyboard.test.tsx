/*
 * Checks the offsets that keep a form's field and foot clear of the keyboard and its buttons. The
 * foot reports its height through the form's context, and the scrolling part adds it to its own
 * offset.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {KeyboardAwareScrollView, KeyboardStickyView} from 'react-native-keyboard-controller'
import {SafeAreaInsetsContext} from 'react-native-safe-area-context'
import {enablePreviousNextButtons, pausePreviousNextButtons} from '../keyboardToolbar'
import {EndAtKeyboard, FormArea, KeyboardFoot, KeyboardScroll} from './index.tsx'

// Plain names in place of the two components keep the props they were given readable in the tests.
jest.mock('react-native-keyboard-controller', () => ({
  ...require('react-native-keyboard-controller/jest'),
  KeyboardAwareScrollView: 'KeyboardAwareScrollView',
  KeyboardStickyView: 'KeyboardStickyView',
}))

const scroll = () => screen.UNSAFE_getByType(KeyboardAwareScrollView).props
const foot = () => screen.UNSAFE_getByType(KeyboardStickyView)

test('a field in use stays above the foot of its form, and both above the "previous" and "next" buttons', () => {
  render(
    <SafeAreaInsetsContext value={{top: 47, right: 0, bottom: 34, left: 0}}>
      <FormArea>
        <KeyboardScroll />
        <KeyboardFoot>{null}</KeyboardFoot>
      </FormArea>
    </SafeAreaInsetsContext>,
  )
  // Stands in for the layout that a device would measure; until then the foot counts as 0 high.
  fireEvent(foot(), 'layout', {nativeEvent: {layout: {height: 75}}})
  expect(foot().props.offset.opened).toBe(34)
  expect(scroll().bottomOffset).toBeGreaterThan(75)

  // Nothing turns the buttons off again, so what holds without them is checked first.
  act(enablePreviousNextButtons)
  expect(foot().props.offset.opened).toBe(34 - 42)
  expect(scroll().bottomOffset).toBeGreaterThan(75 + 42)
  // Two pauses overlap: ending one leaves the count at 1 and the offset at 34; ending the other
  // brings back 34 - 42 = -8.
  const ends: (() => void)[] = []
  act(() => void ends.push(pausePreviousNextButtons(), pausePreviousNextButtons()))
  act(() => ends[0]?.())
  expect(foot().props.offset.opened).toBe(34)
  act(() => ends[1]?.())
  expect(foot().props.offset.opened).toBe(34 - 42)
})

test('only one of a screen and its scrolling part makes room for the keyboard', () => {
  render(
    <EndAtKeyboard>
      <KeyboardScroll />
    </EndAtKeyboard>,
  )
  expect(scroll().enabled).toBe(false)
})
