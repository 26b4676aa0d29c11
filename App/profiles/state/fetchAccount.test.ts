import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import {fetchAccount} from './fetchAccount'

const ME = 'GET /api/v2/users/me'

test('one request tells the log-in and every screen who has signed in', async () => {
  const service = fakeService({[ME]: {body: {id: 7, current_state: 'onboarding_completed'}}})
  signIn()
  const told: unknown[] = []
  const stop = store.subscribe(() => told.push(store.getState().tracking.get('userId')))
  await Promise.all([store.dispatch(fetchAccount()), store.dispatch(fetchAccount([ACTION_TYPES.ACCOUNT_LOGIN]))])
  stop()
  expect(service.sent(ME)).toHaveLength(1)
  expect(store.getState().account.get('id')).toBe(7)

  await store.dispatch(fetchAccount())
  expect(service.sent(ME)).toHaveLength(2)
})
