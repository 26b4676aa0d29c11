import {logout} from '@/core/api/logout'
import {logger} from '@/core/log'
import type {Thunk} from '@/core/store/types'
import {wait} from '@/core/wait'
import {removeDeviceToken} from '@/notifications/deviceTokens'
import {isWeb} from '@/platform/checks'
import {pushMessaging} from '@/platform/pushMessaging'

const log = logger('app:scenes:settings-account')

/** On a poor connection nobody has to stay signed in for longer. */
const LONGEST_REMOVAL = 3000

/** Only the user may take their phone off the list, so this comes before the sign-out. */
const stopPushes = (): Thunk<Promise<unknown>> => async (dispatch) => {
  try {
    const {token} = await pushMessaging.getTokens()
    if (token) await dispatch(removeDeviceToken(token))
  } catch (failure) {
    log('The push tokens cannot be read', failure)
  }
}

/** Signs out at the user's wish. Never rejects. */
export const logOut = (): Thunk<Promise<void>> => async (dispatch) => {
  if (!isWeb()) await Promise.race([dispatch(stopPushes()), wait(LONGEST_REMOVAL)])
  await dispatch(logout()).catch((failure: unknown) => log('Failed to revoke the session', failure))
}
