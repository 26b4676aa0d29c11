/*
 * Checks the offset for a header of 64 with the platform mocked: 64 on an iPhone, 20 more with a
 * notch, 0 on Android.
 */
import {hasIOSNotch, isIOS} from '@/platform/checks'
import {keyboardOffset} from './KeyboardSafeView'

jest.mock('@/platform/checks')

test.each([
  ['an iPhone with a notch', true, true, 84],
  ['another iPhone', true, false, 64],
  ['Android', false, false, 0],
])('on %s the keyboard offset under a header of 64 is right', (_, ios, notch, offset) => {
  jest.mocked(isIOS).mockReturnValue(ios)
  jest.mocked(hasIOSNotch).mockReturnValue(notch)
  expect(keyboardOffset(64)).toBe(offset)
})
