import {ACCESS_TOKEN_KEY, storage} from '../storage/storage'
import {ACTION_TYPES} from '../store/actionTypes'
import {store} from '../store/store'

/** Nobody is signed in, and nothing is left of whoever was. */
export function signOut() {
  storage.set(ACCESS_TOKEN_KEY, '')
  store.dispatch({type: ACTION_TYPES.CLEAN_CACHED_DATA})
  store.dispatch({type: ACTION_TYPES.LOGOUT})
}

/** Somebody has just signed in on a connected device. `account` is what the service has told about them, if anything. */
export function signIn(account?: object) {
  signOut()
  storage.set(ACCESS_TOKEN_KEY, 'token')
  store.dispatch({type: ACTION_TYPES.APP_CONNECTION_STATUS, payload: true})
  store.dispatch({type: ACTION_TYPES.LOGIN_SUCCESS, payload: {accessToken: 'token'}})
  if (account) store.dispatch({type: ACTION_TYPES.ACCOUNT_UPDATE, payload: {id: 1, ...account}})
}
