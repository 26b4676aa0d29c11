/*
 * Tests the sheet that the app draws itself, through its host. The import names index.tsx in full,
 * so the iOS half cannot be picked instead.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Modal as SystemModal} from 'react-native'
import {ActionSheetHost, showActionSheet} from './index.tsx'

test('our own sheet closes with the choice, and with the back button without one', () => {
  render(<ActionSheetHost />)
  const photo = {label: 'Take a photo', onPress: jest.fn()}
  const remove = {label: 'Remove photo', destructive: true, onPress: jest.fn()}
  act(() => showActionSheet({options: [photo, remove]}))
  fireEvent.press(screen.getByRole('button', {name: 'Take a photo'}))
  expect(photo.onPress).toHaveBeenCalledTimes(1)
  // No option is marked cancel, so the sheet adds this entry, and its absence shows that the sheet
  // has closed.
  expect(screen.queryByText('Cancel')).toBeNull()

  act(() => showActionSheet({options: [photo, remove]}))
  fireEvent(screen.UNSAFE_getByType(SystemModal), 'requestClose')
  expect(screen.queryByText('Cancel')).toBeNull()
  expect(remove.onPress).not.toHaveBeenCalled()
})
