/*
 * Runs the thunk directly with a made-up state and looks at the first route it navigates to.
 */
import {fromJS} from 'immutable'
import {navigationService} from '@/navigation/navigationService'
import {checkUserState} from './checkUserState'

// SettingsAccount is not a main route, so an open step does not interrupt it. The last three rows
// have no step to open.
test.each([
  ['Browse', 'terms_and_conditions', 'UserTermsAndConditions'],
  ['Feed', 'placeholder_email', 'UserSetEmail'],
  ['Conversations', 'postcode_needed', 'OnboardingWelcome'],
  ['SettingsAccount', 'terms_and_conditions', undefined],
  ['Browse', 'onboarding_completed', undefined],
  ['Browse', 'deleted', undefined],
  ['Browse', undefined, undefined],
])('on %s an account in state %s is sent to %s', (route, state, target) => {
  // Resetting drops the calls of earlier rows, so `calls[0]` belongs to this one.
  const navigate = jest.spyOn(navigationService, 'navigate').mockReset()
  checkUserState(route)(jest.fn(), () => ({account: fromJS({current_state: state})}) as never)
  expect(navigate.mock.calls[0]?.[0]).toBe(target)
})
