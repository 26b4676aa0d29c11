/*
 * Replays short series of actions through the reducer and checks which fields outlast a failed
 * log-in, a log-in, a token renewal and a log-out.
 */
import {ACTION_TYPES} from './actionTypes'
import {authenticationReducer} from './authenticationReducer'
import type {Action} from './types'

const start = {type: '@@start'}
/**
 * The undefined start makes the reducer fall back on its initial state at the first, unhandled
 * action, so `after()` gives that state.
 */
const after = (...actions: Action[]) => [start, ...actions].reduce(authenticationReducer, undefined as never)

const email = {type: ACTION_TYPES.EMAIL_SET, payload: {email: 'ana@example.org'}}
const failed = {type: ACTION_TYPES.LOGIN_FAIL, payload: {loginMethod: 'password', errorReason: 'invalid credentials'}}
const login = {type: ACTION_TYPES.LOGIN_SUCCESS, payload: {accessToken: 'a1', loginMethod: 'password'}}
const refresh = {type: ACTION_TYPES.REFRESH_TOKEN_SUCCESS, payload: {accessToken: 'a2', createdAt: 1, expiresIn: 2}}

test('a login after a failed one keeps the address and forgets the failure', () => {
  const signedIn = {accessToken: 'a1', loginMethod: 'password', email: 'ana@example.org', fail: null}
  expect(after(email, failed)).toMatchObject({email: 'ana@example.org', fail: 'password'})
  // `signedIn` has no `errorReason`, so the log-in must drop the one left by the failure.
  expect(after(email, failed, login)).toEqual(signedIn)
  expect(after(email, login, refresh)).toEqual({...signedIn, accessToken: 'a2', createdAt: 1, expiresIn: 2})
})

test('a token renewed while the user signed out does not sign them in again', () => {
  // The late renewal must leave exactly the initial state, without its 'a2'.
  expect(after(login, {type: ACTION_TYPES.LOGOUT}, refresh)).toEqual(after())
})
