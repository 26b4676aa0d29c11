import type {EnvironmentName} from '@/core/config/environments'
import {DEVELOPMENT_ENV_KEY, storage} from '@/core/storage/storage'
import {persistor} from '@/core/store/store'
import {navigationService} from '@/navigation/navigationService'
import {asyncStore} from '@/platform/asyncStore'
import {restart} from '@/platform/restart'

export const RESTART_DELAY = 1000

/** Starts the app anew for another environment, without what it had stored for this one. */
export async function switchEnvironment(environment: EnvironmentName) {
  storage.set(DEVELOPMENT_ENV_KEY, environment)
  // Or the next change of the state would write the old one back before the restart.
  persistor.pause()
  await asyncStore.clear()
  await persistor.purge()
  setTimeout(() => {
    navigationService.back()
    restart()
  }, RESTART_DELAY)
}
