/*
 * Keeps the session's token, the address typed in and the last log-in failure. A success replaces
 * the whole slice, while a failure only adds to it. The slice outlasts a clean-up of cached data;
 * log-out is what empties it.
 */
import {ACTION_TYPES} from './actionTypes'
import {createReducer, keep} from './createReducer'
import type {AuthenticationSlice} from './slices'
import type {Action} from './types'

const initialState: AuthenticationSlice = {accessToken: '', email: '', fail: null, errorReason: null}

const setEmail = (state: AuthenticationSlice, {payload}: Action<'EMAIL_REQUEST_TOKEN' | 'EMAIL_SET'>) => ({
  ...state,
  email: payload.email,
})

export const authenticationReducer = createReducer<AuthenticationSlice>(initialState, {
  // Built from the payload, not from the old state, so an earlier `errorReason` goes. The address
  // is carried over by hand, as it would go too.
  [ACTION_TYPES.LOGIN_SUCCESS]: (state, {payload}) => ({...payload, email: state.email, fail: null}),
  [ACTION_TYPES.LOGIN_FAIL]: (state, {payload}) => ({
    ...state,
    fail: payload.loginMethod,
    errorReason: payload.errorReason,
    email: payload.email ?? state.email,
  }),
  // `user` is taken out so that the person's data does not end up in this slice.
  [ACTION_TYPES.SIGNUP_SUCCESS]: (_state, {payload: {user, ...payload}}) => ({...payload, email: '', fail: null}),
  // A token that was being renewed while the user signed out must not sign them in again.
  [ACTION_TYPES.REFRESH_TOKEN_SUCCESS]: (state, {payload: {accessToken, createdAt, expiresIn}}) =>
    state.accessToken ? {...state, accessToken, createdAt, expiresIn} : state,
  [ACTION_TYPES.EMAIL_REQUEST_TOKEN]: setEmail,
  [ACTION_TYPES.EMAIL_SET]: setEmail,
  // An action without a payload clears the reason to null.
  [ACTION_TYPES.EMAIL_REQUEST_TOKEN_FAILED]: (state, {payload = null}) => ({...state, errorReason: payload}),
  [ACTION_TYPES.CLEAN_CACHED_DATA]: keep,
  // Leaves the token empty, which is what the renewal handler above tests for.
  [ACTION_TYPES.LOGOUT]: () => initialState,
})
