import {fetchAccountData, tokenLogin} from '@/accounts/state/authentication'
import {logout} from '@/core/api/logout'
import {logger} from '@/core/log'
import {storage} from '@/core/storage/storage'
import type {Thunk} from '@/core/store/types'
import {redirectToTokenExpired} from './redirects/accounts'

const log = logger('app:services:navigation:linksconfigutils')

/** Holds the last token that has logged somebody in, which is worth nothing any more. */
const SPENT_TOKEN_KEY = 'login.link.spent'

/** Logs in with the token of an e-mailed link, in place of whoever is signed in. */
export const handleTokenLogin =
  (link = ''): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const [token] = link.split('?')
    if (!token) return log('Not a login email link')
    const isSignedIn = !!getState().account.get('id')
    // Android hands over the link again when the app is reopened from the recent ones.
    if (isSignedIn && storage.getString(SPENT_TOKEN_KEY) === token) return log('Already logged in with this link')
    log('Handling email login')
    try {
      if (isSignedIn) await dispatch(logout()).catch(() => log('The old session could not be revoked'))
      await dispatch(tokenLogin(token))
      storage.set(SPENT_TOKEN_KEY, token)
      await dispatch(fetchAccountData())
    } catch (failure) {
      log('Failed email login', failure)
      redirectToTokenExpired()
    }
  }
