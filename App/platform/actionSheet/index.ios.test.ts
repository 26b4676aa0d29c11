// biome-ignore lint/correctness/useReactNativePlatformComponents: this tests the iOS half.
import {ActionSheetIOS} from 'react-native'
import {showActionSheet} from './index.ios'

test('the system sheet of iOS always has a way out', () => {
  // The empty mock keeps the system from being called and records the callback, which the test
  // then calls by hand.
  const show = jest.spyOn(ActionSheetIOS, 'showActionSheetWithOptions').mockImplementation()
  const remove = jest.fn()
  showActionSheet({
    title: 'Photo',
    options: [{label: 'Take a photo'}, {label: 'Remove photo', destructive: true, onPress: remove}],
  })
  const [request, choose] = show.mock.calls[0] ?? []
  expect(request).toMatchObject({
    options: ['Take a photo', 'Remove photo', 'Cancel'],
    cancelButtonIndex: 2,
    destructiveButtonIndex: [1],
  })
  choose?.(1)
  // Index 2 is the added cancel entry, which the caller's two options do not contain, so no
  // handler runs.
  choose?.(2)
  expect(remove).toHaveBeenCalledTimes(1)
})
