/*
 * Checks that the notice can be closed only when `force` is exactly false, and that the hardware
 * back button is held in every case.
 */
import {act, screen} from '@testing-library/react-native'
import {BackHandler} from 'react-native'
import {renderScreens} from '@/core/testing/renderApp'
import {ForcedUpgrade} from './ForcedUpgrade'

test.each([
  [{force: false}, true],
  [{force: true}, false],
  [{}, false],
])('with %j the notice can be closed: %s', async (params, canClose) => {
  // The spy must be there before the render, which registers the back handler.
  const listen = jest.spyOn(BackHandler, 'addEventListener')
  renderScreens({ForcedUpgrade}, params)
  await act(async () => {})
  expect(screen.getByText('Update required')).toBeOnTheScreen()
  expect(screen.queryByLabelText('Close') !== null).toBe(canClose)
  // A handler that returns true consumes the press, so nothing behind it reacts.
  expect(listen.mock.calls.some(([, consume]) => consume({} as never) === true)).toBe(true)
})
