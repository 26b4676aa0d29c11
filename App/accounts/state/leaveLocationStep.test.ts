/*
 * Runs `leaveLocationStep` for several systems and permission answers and checks which of the two
 * mocked redirects it ends in. Platform, version and permission check are replaced for each row.
 */
import {Platform} from 'react-native'
import {
  redirectToOnboardingNotificationsPermission,
  redirectToOnboardingUsersNearMe,
} from '@/navigation/redirects/accounts'
import {pushNotifications} from '@/notifications/pushNotifications'
import {leaveLocationStep} from './leaveLocationStep'

jest.mock('@/navigation/redirects/accounts')

const granted = async () => ({hasPermission: true, userDenied: false})
const denied = async () => ({hasPermission: false, userDenied: true})
/**
 * A check that fails is no reason to ask: the step goes on as if permission were granted.
 */
const broken = async () => Promise.reject(new Error('No messaging client'))

test.each([
  ['ios', '26.0', denied, true],
  ['ios', '26.0', granted, false],
  ['ios', '26.0', broken, false],
  ['android', 33, denied, true],
  ['android', 32, denied, false],
  ['web', undefined, denied, false],
] as const)('on %s %s with %p people are asked for notifications: %s', async (system, version, answer, isAsked) => {
  // The rows share the redirect mocks, so calls left over from an earlier row would spoil the
  // counts below.
  jest.clearAllMocks()
  jest.replaceProperty(Platform, 'OS', system as typeof Platform.OS)
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version as never)
  jest.spyOn(pushNotifications, 'checkPermissions').mockImplementation(answer)
  await leaveLocationStep()
  if (isAsked) expect(redirectToOnboardingNotificationsPermission).toHaveBeenCalledWith('onboarding', true)
  expect(redirectToOnboardingUsersNearMe).toHaveBeenCalledTimes(isAsked ? 0 : 1)
})
