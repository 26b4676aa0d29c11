/*
 * Runs both kinds of sign-up against a fake service, with the real store and storage but mocked
 * redirects and alert. A sign-up with a password must leave tokens and an account id behind. One
 * by link must leave the access token empty and have a login link sent, which goes on after the
 * thunk has resolved.
 */
import {ACCESS_TOKEN_KEY, storage} from '@/core/storage/storage'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {redirectToCheckEmail, redirectToEmailSet} from '@/navigation/redirects/accounts'
import {alert} from '@/platform/alert'
import {getAccountId} from '@/profiles/state/account'
import {passwordSignup, tokenSignup} from './signup'

jest.mock('@/navigation/redirects/accounts')
jest.mock('@/platform/alert', () => ({alert: jest.fn()}))

const USERS = 'POST /users'
const MAIL = 'POST /oauth/email'
const details = {firstName: 'Ana', lastName: 'Lopez', email: 'ana@example.org', termsAndConditions: true}
const withPassword = {...details, password: 'secret-words'}
const reply = (current_state: string) => ({
  body: {access_token: 'a1', refresh_token: 'r1', created_at: 1, expires_in: 7200, user: {id: 7, current_state}},
})
/**
 * The same refusal has two outcomes: a sign-up with a password rejects with it, while one by link
 * takes it as an existing account and resolves false.
 */
const taken = {status: 422, body: {errors: ['Email has already been taken']}}
/**
 * Outlasts the 100 ms that a new account waits before its login link is requested. The sign-up
 * doesn't await that request, so checks made earlier would find nothing sent.
 */
const afterAWhile = () => new Promise((resolve) => setTimeout(resolve, 150))

beforeEach(() => {
  jest.clearAllMocks()
  // Storage and store are shared by the tests, so a token from an earlier sign-up would otherwise
  // still be there.
  storage.set(ACCESS_TOKEN_KEY, '')
  store.dispatch({type: ACTION_TYPES.LOGOUT})
})

test('a sign-up with a password signs in at once', async () => {
  const service = fakeService({[USERS]: reply('placeholder_email')})
  // The attributes of an opened link are kept in the store and come back as `marketing` in the
  // request body below.
  store.dispatch({type: ACTION_TYPES.APP_DYNAMIC_LINK_OPEN, payload: {utm_source: 'poster'}})
  await expect(store.dispatch(passwordSignup(withPassword))).resolves.toBe('placeholder_email')
  expect(storage.getString(ACCESS_TOKEN_KEY)).toBe('a1')
  expect(store.getState().authentication).toMatchObject({accessToken: 'a1', userId: 7})
  expect(getAccountId(store.getState())).toBe(7)
  // This state of the account is the one that leads on to setting a real address.
  expect(redirectToEmailSet).toHaveBeenCalledWith(true)
  expect(await service.sent(USERS)[0]?.json()).toMatchObject({
    first_name: 'Ana',
    last_name: 'Lopez',
    email: 'ana@example.org',
    password: 'secret-words',
    password_confirmation: 'secret-words',
    terms_and_conditions: true,
    marketing: {utm_source: 'poster'},
    clients_attributes: [{name: 'mixpanel', identifier: ''}],
  })
})

// Reasons listed in the answer are passed on as they are; without a list the single generic reason
// stands in. A 200 without a body fails too, as there is no user to read from it.
test.each([
  [taken, {type: 'CLIENT_ERROR', reason: ['Email has already been taken']}],
  [
    {status: 500, body: {}},
    {type: 'SERVER_ERROR', reason: ['Unknown error']},
  ],
  [{status: 200}, {type: 'UNKNOWN_ERROR', reason: ['Unknown error']}],
])('a sign-up with a password answered %j rejects with %j', async (answer, rejection) => {
  fakeService({[USERS]: answer})
  await expect(store.dispatch(passwordSignup(withPassword))).rejects.toEqual(rejection)
  expect(store.getState().authentication.accessToken).toBe('')
})

test('blank names are refused before anything is sent', async () => {
  const service = fakeService()
  const reason = ["First name can't be blank", "Last name can't be blank"]
  await expect(store.dispatch(tokenSignup({...details, firstName: '', lastName: null}))).rejects.toEqual({
    type: 'CLIENT_ERROR',
    reason,
  })
  // Validation comes before the request, and both an empty string and null count as blank.
  expect(service.sent(USERS)).toEqual([])
})

test.each([
  ['a new address', {body: {id: 7}}, true],
  ['an address with an account', taken, false],
])('a sign-up by link for %s has a login link sent', async (_, answer, isNew) => {
  const service = fakeService({[USERS]: answer, [MAIL]: {body: {}}})
  await expect(store.dispatch(tokenSignup(details))).resolves.toBe(isNew)
  await afterAWhile()
  const body = await service.sent(USERS)[0]?.json()
  expect(body.signup_type).toBe('JWT')
  // The password is undefined here, and JSON leaves out undefined fields.
  expect(body).not.toHaveProperty('password')
  expect(service.sent(MAIL)).toHaveLength(1)
  expect(redirectToCheckEmail).toHaveBeenCalledTimes(1)
  expect(store.getState().authentication.accessToken).toBe('')
})

test('the user hears of it when no login link can be sent after the sign-up', async () => {
  fakeService({[USERS]: {body: {id: 7}}, [MAIL]: {status: 500}})
  // The sign-up itself resolves, since the account exists by then; the failed mail shows only in
  // the alert.
  await store.dispatch(tokenSignup(details))
  await afterAWhile()
  expect(redirectToCheckEmail).not.toHaveBeenCalled()
  expect(alert).toHaveBeenCalledWith('', 'Sorry, something went wrong. Please try again!')
})
