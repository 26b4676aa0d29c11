/*
 * Tries the question about unsaved changes on a small form that lies over a first screen. `Type`
 * makes the form unsaved and `Save` ends that before going back. The alert is mocked, so a test
 * answers by calling a button's handler.
 */
import {act, fireEvent, screen} from '@testing-library/react-native'
import {useState} from 'react'
import {Text} from 'react-native'
import {renderScreens} from '@/core/testing/renderApp'
import {alert} from '@/platform/alert'
import {navigationService} from './navigationService'
import {useUnsavedQuestion} from './useUnsavedQuestion'

jest.mock('@/platform/alert', () => ({alert: jest.fn()}))

function Form() {
  const [text, setText] = useState('')
  const settle = useUnsavedQuestion(text !== '', () => setText(''))
  // `settle` must come first: `text` is still "new" while this runs, so going back would otherwise
  // meet the question.
  const save = () => {
    settle()
    navigationService.back()
  }
  return (
    <>
      <Text onPress={() => setText('new')}>Type</Text>
      <Text onPress={save}>Save</Text>
    </>
  )
}

const First = () => <Text>First</Text>

/**
 * First lies below the form, which gives `back` somewhere to go.
 */
const openForm = () => {
  renderScreens({First, Form})
  act(() => navigationService.navigate('Form'))
}
const leave = () => act(() => navigationService.back())
const isOpen = () => screen.queryByText('Save') !== null

// One test reads the first call and the other expects none, so calls must not carry over.
beforeEach(() => jest.mocked(alert).mockReset())

test('changes hold their screen until the user gives them up', () => {
  openForm()
  fireEvent.press(screen.getByText('Type'))
  leave()
  expect(isOpen()).toBe(true)
  const [, , buttons = []] = jest.mocked(alert).mock.calls[0] ?? []
  act(() => buttons.find(({text}) => text === 'Leave')?.onPress?.())
  expect(isOpen()).toBe(false)
})

test.each([
  ['without changes', () => leave()],
  [
    'once they are saved',
    () => [screen.getByText('Type'), screen.getByText('Save')].forEach((one) => void fireEvent.press(one)),
  ],
])('nobody is asked %s', (_, go) => {
  openForm()
  go()
  expect(isOpen()).toBe(false)
  expect(alert).not.toHaveBeenCalled()
})
