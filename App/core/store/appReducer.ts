/*
 * Tracks the connection and the in-app browser; both describe the device, not a person, and `keep`
 * carries them through a clean-up.
 */
import {ACTION_TYPES} from './actionTypes'
import {createReducer, keep} from './createReducer'
import type {AppSlice} from './slices'

/**
 * Starting as connected means that a first report of a connection does not count as a recovery.
 */
const initialState: AppSlice = {isConnected: true, inAppBrowserOpen: false}

export const appReducer = createReducer<AppSlice>(initialState, {
  [ACTION_TYPES.APP_CONNECTION_STATUS]: (state, {payload}) => ({...state, isConnected: payload}),
  [ACTION_TYPES.IN_APP_BROWSER_OPENED]: (state) => ({...state, inAppBrowserOpen: true}),
  [ACTION_TYPES.IN_APP_BROWSER_CLOSED]: (state) => ({...state, inAppBrowserOpen: false}),
  [ACTION_TYPES.CLEAN_CACHED_DATA]: keep,
})
