/*
 * Checks that simultaneous calls to fetchAccount share one request without losing the log-in
 * action that only one of them asked for.
 */
import {clearRecordedEvents, recordedEvents} from '@/analytics/recorder'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import {getAccountId} from './account'
import {fetchAccount} from './fetchAccount'

const ME = 'GET /api/v2/users/me'

test('one request tells the log-in and every screen who has signed in', async () => {
  const service = fakeService({[ME]: {body: {id: 7, current_state: 'onboarding_completed'}}})
  signIn()
  clearRecordedEvents()
  await Promise.all([store.dispatch(fetchAccount()), store.dispatch(fetchAccount([ACTION_TYPES.ACCOUNT_LOGIN]))])
  expect(service.sent(ME)).toHaveLength(1)
  expect(getAccountId(store.getState())).toBe(7)
  expect(recordedEvents().filter(({name}) => name === 'app_login')).toHaveLength(1)

  // The shared request has ended by now, so this call must send a second one and not get the
  // earlier result.
  await store.dispatch(fetchAccount())
  expect(service.sent(ME)).toHaveLength(2)
})
