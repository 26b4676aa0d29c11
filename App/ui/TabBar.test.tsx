/*
 * Checks which tab is selected and whose content shows after presses, repeated renders and numbers
 * from outside.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {Tab, TabBar} from './TabBar'
import {Text} from './Text'

/**
 * Only the first tab has content, so 'apples' on the screen tells that it is the current one.
 */
const tabs = [
  <Tab key="a" content={<Text>apples</Text>}>
    Free
  </Tab>,
  <Tab key="b">Chats</Tab>,
]

test('a press shows the tab’s content and stays when the bar is drawn again; a new number from outside wins', () => {
  const setActiveTab = jest.fn()
  const {rerender} = render(<TabBar setActiveTab={setActiveTab}>{tabs}</TabBar>)
  expect(screen.getByText('apples')).toBeOnTheScreen()

  fireEvent.press(screen.getByText('Chats'))
  rerender(<TabBar setActiveTab={setActiveTab}>{tabs}</TabBar>)
  expect(setActiveTab).toHaveBeenCalledWith(1)
  expect(screen.queryByText('apples')).toBeNull()

  // The bar was given 0 by default until now, so it must get 1 first for the later 0 to count as
  // new.
  rerender(<TabBar tab={1}>{tabs}</TabBar>)
  rerender(<TabBar tab={0}>{tabs}</TabBar>)
  expect(screen.getByText('apples')).toBeOnTheScreen()
  expect(screen.getAllByRole('tab', {selected: true})).toHaveLength(1)
})

test('a number beyond the last tab selects none', () => {
  render(<TabBar tab={7}>{tabs}</TabBar>)
  expect(screen.queryAllByRole('tab', {selected: true})).toHaveLength(0)
  expect(screen.queryByText('apples')).toBeNull()
})
