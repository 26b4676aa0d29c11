import type {LinkingOptions, ParamListBase} from '@react-navigation/native'
import type {Dispatch, Thunk} from '@/core/store/types'
import {addressConfig, addressOf, screensAt} from './addresses'
import {actOn} from './specialLinks'

const isSignedIn: Thunk<boolean> = (_, getState) => !!getState().authentication.accessToken

/** Lets the address bar follow the screens, and opens the page of an address. */
export const linking = (dispatch: Dispatch): LinkingOptions<ParamListBase> => ({
  prefixes: [],
  config: addressConfig,
  getStateFromPath(address) {
    if (!actOn(address.replace(/^\//, ''), dispatch)) return screensAt(address, dispatch(isSignedIn))
    // What has been acted on must not happen again, and a login token must not stay in sight or in the history.
    window.history.replaceState(window.history.state, '', '/')
    return undefined
  },
  getPathFromState: addressOf,
})
