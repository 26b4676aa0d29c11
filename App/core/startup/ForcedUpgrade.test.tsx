import {NavigationContainer} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {act, render, screen} from '@testing-library/react-native'
import {BackHandler} from 'react-native'
import {Provider} from 'react-redux'
import type {Store} from 'redux'
import {store} from '@/core/store/store'
import {ForcedUpgrade} from './ForcedUpgrade'

const Stack = createStackNavigator()

test.each([
  [{force: false}, true],
  [{force: true}, false],
  [{}, false],
])('with %j the notice can be closed: %s', async (params, canClose) => {
  const listen = jest.spyOn(BackHandler, 'addEventListener')
  render(
    <Provider store={store as Store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Upgrade" component={ForcedUpgrade} initialParams={params} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )
  await act(async () => {})
  expect(screen.getByText('Update required')).toBeOnTheScreen()
  expect(screen.queryByLabelText('Close') !== null).toBe(canClose)
  expect(listen.mock.calls.some(([, consume]) => consume({} as never) === true)).toBe(true)
})
