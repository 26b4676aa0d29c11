import {NavigationContainer} from '@react-navigation/native'
import {createStackNavigator} from '@react-navigation/stack'
import {fireEvent, render, screen, waitFor} from '@testing-library/react-native'
import {openSettings} from 'react-native-permissions'
import {Provider} from 'react-redux'
import {ACCESS_TOKEN_KEY, storage} from '@/core/storage/storage'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {redirectToOnboardingUsersNearMe} from '@/navigation/redirects/accounts'
import {redirectToBrowse} from '@/navigation/redirects/articles'
import {pushNotifications} from '../pushNotifications'
import {NotificationsPermissionModal} from './NotificationsPermissionModal'

jest.mock('@/navigation/redirects/accounts')
jest.mock('@/navigation/redirects/articles', () => ({redirectToBrowse: jest.fn(() => () => undefined)}))

const PREFERENCES = 'PUT /api/v1/users/preferences'
const Stack = createStackNavigator()

function open(params: object) {
  jest.clearAllMocks()
  storage.set(ACCESS_TOKEN_KEY, 'token')
  store.dispatch({type: ACTION_TYPES.LOGIN_SUCCESS, payload: {accessToken: 'token'}})
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Permission" component={NotificationsPermissionModal} initialParams={params} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  )
}

test.each([
  ['granted', true, 1],
  ['refused', false, 0],
])('a permission that is %s leads on', async (_, isGranted, saves) => {
  const service = fakeService({[PREFERENCES]: {body: {}}})
  jest.spyOn(pushNotifications, 'requestPermissions').mockResolvedValue(isGranted)
  const register = jest.spyOn(pushNotifications, 'register').mockResolvedValue('device')
  open({isOnboarding: true})
  fireEvent.press(screen.getByText('Turn on notifications'))
  await waitFor(() => expect(redirectToOnboardingUsersNearMe).toHaveBeenCalledTimes(1))
  await waitFor(() => expect(service.sent(PREFERENCES)).toHaveLength(saves))
  expect(register).toHaveBeenCalledTimes(saves)
})

test('on iOS only the settings can undo an earlier refusal', async () => {
  const request = jest.spyOn(pushNotifications, 'requestPermissions')
  open({isOnboarding: false, userDenied: true})
  fireEvent.press(screen.getByText('Turn on notifications'))
  await waitFor(() => expect(redirectToBrowse).toHaveBeenCalledTimes(1))
  expect(openSettings).toHaveBeenCalledTimes(1)
  expect(request).not.toHaveBeenCalled()
})
