import Airship from '@ua/react-native-airship'
import {Platform} from 'react-native'
import {pushMessaging} from '.'

test('on Android a new token is heard from the service that receives the pushes', () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  const remove = jest.fn()
  const follow = jest.spyOn(Airship, 'addListener').mockReturnValue({remove} as never)
  const hear = jest.fn()
  const stop = pushMessaging.onTokenRefresh(hear)
  follow.mock.calls[0]?.[1]({pushToken: 'new'} as never)
  expect(hear).toHaveBeenCalledWith('new')
  stop()
  expect(remove).toHaveBeenCalled()
})
