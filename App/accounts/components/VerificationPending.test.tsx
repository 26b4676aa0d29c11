/*
 * Checks that the reminder shows up after a return from the code screen and goes once the code is
 * confirmed. Status changes are dispatched to the app's own store, inside act, so that the screens
 * have rendered again before the next expectation.
 */
import {act, screen} from '@testing-library/react-native'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {renderScreens} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {navigationService} from '@/navigation/navigationService'
import {redirectToVerificationSMS} from '@/navigation/redirects/accounts'
import {VerificationPending} from './VerificationPending'

const Browse = () => <VerificationPending isOpening={false} />
const code = (status: 'pending' | 'completed') =>
  act(() => store.dispatch({type: ACTION_TYPES.VERIFICATION_UPDATED, payload: {method: 'sms', value: '+44', status}}))

test('whoever comes back to the listings without having typed their code is reminded of it', async () => {
  // An empty list is not undefined, so the component takes the account as loaded.
  signIn({verifications: []})
  await renderScreens({Browse, SMSVerification: () => null})
  act(() => redirectToVerificationSMS())
  // Arrives while the code screen still covers the listings, which is when the reminder may take
  // its place.
  code('pending')
  act(() => navigationService.back())
  expect(screen.getByText('Nearly verified')).toBeOnTheScreen()
  code('completed')
  expect(screen.queryByText('Nearly verified')).toBeNull()
})
