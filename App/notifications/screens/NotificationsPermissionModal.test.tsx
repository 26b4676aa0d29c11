/*
 * Presses the modal's main button and checks where the user is led and what is saved on the way.
 * Permission answers come from spies on `pushNotifications`, and both redirects are mocked, so no
 * real navigation happens.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'
import {openSettings} from 'react-native-permissions'
import {fakeService} from '@/core/testing/fakeService'
import {renderScreens} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {redirectToOnboardingUsersNearMe} from '@/navigation/redirects/accounts'
import {redirectToBrowse} from '@/navigation/redirects/articles'
import {pushNotifications} from '../pushNotifications'
import {NotificationsPermissionModal} from './NotificationsPermissionModal'

jest.mock('@/navigation/redirects/accounts')
// The modal dispatches what `redirectToBrowse` returns, so the mock has to return a function. The
// onboarding redirect is called directly and needs no such care.
jest.mock('@/navigation/redirects/articles', () => ({redirectToBrowse: jest.fn(() => () => undefined)}))

const PREFERENCES = 'PUT /api/v1/users/preferences'

function open(params: object) {
  // Clears recorded calls but keeps mocked results, so spies set up before `open` still answer as
  // told.
  jest.clearAllMocks()
  signIn()
  renderScreens({NotificationsPermissionModal}, params)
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
  // Registering and saving go together: once each after a grant, not at all after a refusal.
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
