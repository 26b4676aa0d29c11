import {fetchAccountData, tokenLogin} from '@/accounts/state/authentication'
import {SERVER_ERROR_MESSAGES} from '@/core/api/errorCodes'
import {logout} from '@/core/api/logout'
import {t} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {storage} from '@/core/storage/storage'
import type {Thunk} from '@/core/store/types'
import {alert} from '@/platform/alert'
import {getAccountId} from '@/profiles/state/account'
import {redirectToTokenExpired} from './redirects/accounts'

const log = logger('app:services:navigation:linksconfigutils')

/** Holds the last token that has logged somebody in, which is worth nothing any more. */
const SPENT_TOKEN_KEY = 'login.link.spent'

const {login} = SERVER_ERROR_MESSAGES
/** With these answers the service has looked at the link, and no longer takes it. */
const REFUSALS: readonly unknown[] = [login.INVALID_CREDENTIALS, login.EXPIRED_TOKEN, login.TOKEN_NOT_FOUND]

/** The link is still good, but no longer in the address bar: this is the way to use it again. */
function offerRetry(retry: () => void) {
  alert('', t('global.error.tryAgain'), [
    {text: t('components.actionSheet.cancel'), style: 'cancel'},
    {text: t('components.errorBoundary.retry'), onPress: retry},
  ])
}

/** Logs in with the token of an e-mailed link, in place of whoever is signed in. */
export const handleTokenLogin =
  (link = ''): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const [token] = link.split('?')
    if (!token) return log('Not a login email link')
    const isSignedIn = !!getAccountId(getState())
    // Android hands over the link again when the app is reopened from the recent ones.
    if (isSignedIn && storage.getString(SPENT_TOKEN_KEY) === token) return log('Already logged in with this link')
    log('Handling email login')
    if (isSignedIn) dispatch(logout()).catch(() => log('The old session could not be revoked'))
    try {
      await dispatch(tokenLogin(token))
    } catch (failure) {
      log('Failed email login')
      if (REFUSALS.includes(failure)) redirectToTokenExpired()
      else offerRetry(() => dispatch(handleTokenLogin(link)))
      return
    }
    storage.set(SPENT_TOKEN_KEY, token)
    // Signed in all the same; the screens ask for the account again.
    await dispatch(fetchAccountData()).catch(() => log('Failed to load the account'))
  }
