/*
 * Stores some state, switches the environment and checks that the stored copy stays gone through
 * the restart, while the new environment's name is kept.
 */
import {DEVELOPMENT_ENV_KEY, storage} from '@/core/storage/storage'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {persistor, store} from '@/core/store/store'
import {asyncStore} from '@/platform/asyncStore'
import * as platform from '@/platform/restart'
import {RESTART_DELAY, switchEnvironment} from './switchEnvironment'

jest.mock('@/platform/restart', () => ({restart: jest.fn()}))

test('the next start finds nothing of the old environment', async () => {
  jest.useFakeTimers()
  store.dispatch({type: ACTION_TYPES.APP_RATED})
  await persistor.flush()
  // Proves there was something to remove; otherwise the final null would mean nothing.
  expect(await asyncStore.getItem('persist:test-config')).not.toBeNull()

  await switchEnvironment('qa')
  // What still changes before the restart must not be written again.
  store.dispatch({type: ACTION_TYPES.ITEM_CREATE_TOGGLE})
  // With a delay of 1000 ms, nothing may happen at 999 and the restart must come at 1000.
  await jest.advanceTimersByTimeAsync(RESTART_DELAY - 1)
  expect(platform.restart).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1)
  expect(platform.restart).toHaveBeenCalled()
  expect(await asyncStore.getItem('persist:test-config')).toBeNull()
  expect(storage.getString(DEVELOPMENT_ENV_KEY)).toBe('qa')
})
