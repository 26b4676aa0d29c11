/*
 * Signs people in by password or by an e-mailed link, and requests such links. Both logins share
 * one path: check the fields, wait, request tokens, store them, then tell the store. A failed
 * request is dispatched and also thrown, so the screens can read it from the state or from the
 * promise. Refused statuses become error codes through one table for logins and another for links.
 * Loading the account is a separate thunk that the logins do not call, so it has to be dispatched
 * after them.
 */
import {Platform} from 'react-native'
import {SERVER_ERROR_MESSAGES} from '@/core/api/errorCodes'
import {HTTP_STATUS} from '@/core/api/http'
import {EnvironmentConfig} from '@/core/config/EnvironmentConfig'
import {QA, STAGING} from '@/core/config/environments'
import {LOGIN_TYPES, type LoginType} from '@/core/config/loginTypes'
import {logger} from '@/core/log'
import {loadSignedInPart, readyForSession} from '@/core/startup/loadSignedInPart'
import {ACCESS_TOKEN_KEY, REFRESH_TOKEN_KEY, storage} from '@/core/storage/storage'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Dispatch, RootState, Thunk} from '@/core/store/types'
import {wait} from '@/core/wait'
import {getAccountId} from '@/profiles/state/account'
import {clientCredentials, deviceHeaders, post, postSigned} from './request'
import {assertValid} from './validation'

const log = logger('app:redux:modules:authentication:perform-authentication')
const logLink = logger('app:redux:modules:authentication:generate-authentication-token')
const logAccount = logger('app:redux:modules:account:fetch-account-login')
const logEmail = logger('app:redux:modules:authentication:set-email')

const {login, GENERIC} = SERVER_ERROR_MESSAGES

/**
 * Milliseconds before the request of each login goes out. The tests advance their clock by the
 * same amount.
 */
const LOGIN_DELAY = 500

/** The names under which the service knows the app when it sends a login link. */
export const APPLICATION_NAMES = {PRODUCTION: 'tavo-app-v2', STAGING: 'tavo-app-v2', QA: 'tavo-app-v1'} as const

export interface TokenReply {
  access_token: string
  refresh_token: string
  created_at: number
  expires_in: number
}

interface LoginOptions {
  publicComputer?: boolean
}

interface LoginRequest {
  url: string
  body: {email?: string; password?: string | null; [field: string]: unknown}
  options?: LoginOptions
  type: LoginType
  dispatch: Dispatch
  failDispatch?: typeof getLoginFailPayload
  successDispatch?: typeof getLoginSuccessPayload
  /** Tells whether somebody is signed in already. */
  state?: RootState
}

interface LoginSuccess {
  response: TokenReply
  publicComputer: boolean
  type: LoginType
}

/**
 * Leaves the refresh token out of the payload, so it goes to storage through storeTokens but not
 * into the state.
 */
export const getLoginSuccessPayload = ({response, publicComputer, type}: LoginSuccess) => ({
  type: ACTION_TYPES.LOGIN_SUCCESS,
  payload: {
    accessToken: response.access_token,
    createdAt: response.created_at,
    expiresIn: response.expires_in,
    publicComputer,
    loginMethod: type,
  },
})

/**
 * Takes only the e-mail from the body, which keeps a typed password out of the state. A login by
 * token has no e-mail, so the field is undefined there.
 */
export const getLoginFailPayload = ({
  body,
  type,
  error,
}: {
  body: {email?: string}
  type: LoginType
  error?: unknown
}) => ({
  type: ACTION_TYPES.LOGIN_FAIL,
  payload: {email: body.email, loginMethod: type, errorReason: error ?? null},
})

/** Requests read the tokens from here, so they must be stored before the store hears of the session. */
export function storeTokens({access_token, refresh_token}: TokenReply) {
  // Written before the access token, so a new access token is never stored beside an old refresh
  // token.
  storage.set(REFRESH_TOKEN_KEY, refresh_token)
  storage.set(ACCESS_TOKEN_KEY, access_token)
}

/**
 * Other statuses fall back to GENERIC in requestTokens: 422 gives EXPIRED_TOKEN, while 500 is not
 * listed and gives GENERIC.
 */
const LOGIN_REFUSALS: Record<number, string> = {
  [HTTP_STATUS.BAD_REQUEST]: login.INVALID_CREDENTIALS,
  [HTTP_STATUS.NOT_ALLOWED]: login.INVALID_CREDENTIALS,
  [HTTP_STATUS.CLIENT_ERROR]: login.EXPIRED_TOKEN,
  [HTTP_STATUS.NOT_FOUND]: login.TOKEN_NOT_FOUND,
}

async function requestTokens(url: string, body: object): Promise<TokenReply> {
  // The client credentials are spread last, so they win over fields of the same name in the body.
  const response = await postSigned(url, {...body, ...clientCredentials()}, deviceHeaders())
  if (!response.ok) throw LOGIN_REFUSALS[response.status] ?? GENERIC
  const reply: TokenReply = await response.json()
  // A successful status is not enough: without this check, a reply lacking the token would be
  // stored and announced as a session.
  if (!reply.access_token) throw GENERIC
  return reply
}

/** Opens a session. Rejects with a login error code, with the reasons why the fields are wrong, or with the failure. */
export async function performAuthentication({url, body, options = {}, type, dispatch, ...rest}: LoginRequest) {
  const {failDispatch = getLoginFailPayload, successDispatch = getLoginSuccessPayload, state} = rest
  const {publicComputer = false} = options
  // Decided once, before the wait, from the state handed in. Only tokenLogin passes one, so a
  // password login counts as not signed in.
  const isSignedIn = Boolean(state && getAccountId(state))
  log(`Attempting ${type} login`)
  // Stands before the wait and outside the catch below, so wrong fields reject the promise without
  // a request and without a LOGIN_FAIL.
  assertValid(body)
  // Started here but awaited only after the tokens have arrived, so the preparation runs during
  // the delay and the request instead of adding to them.
  const isReady = readyForSession()
  await wait(LOGIN_DELAY)
  const response = await requestTokens(url, body).catch((failure) => {
    // Somebody signed in who opens a used link gets a 404, which becomes TOKEN_NOT_FOUND and ends
    // quietly with their session untouched. Other failures, such as a 422, are still dispatched
    // and thrown.
    if (isSignedIn && failure === login.TOKEN_NOT_FOUND) return undefined
    log('Authentication failed')
    dispatch(failDispatch({body, type, error: failure}))
    throw failure
  })
  if (!response) return log('No authentication needed, already logged in')
  // The session is announced only when the preparation is finished, however fast the service
  // answers.
  await isReady
  storeTokens(response)
  dispatch(successDispatch({response, publicComputer, type}))
  log('Authentication success')
}

export const passwordLogin =
  (email: string, password: string | null, options: LoginOptions = {}): Thunk<Promise<void>> =>
  (dispatch) =>
    performAuthentication({
      url: '/oauth/token',
      body: {grant_type: LOGIN_TYPES.PASSWORD, email, password},
      options,
      type: LOGIN_TYPES.PASSWORD,
      dispatch,
    })

/** Logs in with the token of an e-mailed link. */
export const tokenLogin =
  (token: string, options: LoginOptions = {}): Thunk<Promise<void>> =>
  (dispatch, getState) =>
    performAuthentication({
      url: '/oauth/magic',
      body: {type: LOGIN_TYPES.TOKEN, token, platform: Platform.OS},
      options,
      type: LOGIN_TYPES.TOKEN,
      dispatch,
      state: getState(),
    })

/**
 * An environment that is neither staging nor QA gets the production name.
 */
function applicationName() {
  if (EnvironmentConfig.ENV === STAGING) return APPLICATION_NAMES.STAGING
  return EnvironmentConfig.ENV === QA ? APPLICATION_NAMES.QA : APPLICATION_NAMES.PRODUCTION
}

const LINK_REFUSALS: Record<number, string> = {
  [HTTP_STATUS.CLIENT_ERROR]: login.INVALID_EMAIL,
  [HTTP_STATUS.NOT_FOUND]: login.APPLICATION_DOES_NOT_EXIST,
}

/** Has a login link e-mailed. Rejects with a login error code, or with nothing when the service was not reached. */
export const generateAuthenticationToken =
  (email: string): Thunk<Promise<{email: string}>> =>
  async (dispatch) => {
    logLink('Generate authentication token')
    const body = {email, name: applicationName(), platform: Platform.OS}
    assertValid({email})
    // Nothing is dispatched on this path, so the state does not learn of it. A refusal below
    // reaches both the state and the caller.
    const response = await post('/oauth/email', body).catch(() => {
      logLink('Failed generating a token')
      return Promise.reject()
    })
    logLink('Request a token, response is', response.status)
    if (!response.ok) {
      const code = LINK_REFUSALS[response.status] ?? GENERIC
      dispatch({type: ACTION_TYPES.EMAIL_REQUEST_TOKEN_FAILED, payload: code})
      throw code
    }
    logLink('Email token requested')
    dispatch({type: ACTION_TYPES.EMAIL_REQUEST_TOKEN, payload: {email}})
    return {email}
  }

/** Tells the app who has just logged in, and sends them to what their account still lacks. */
export const fetchAccountData = (): Thunk<Promise<true>> => async (dispatch) => {
  logAccount('Fetching account after login')
  // Loaded on demand and not imported at the top, so this module does not pull the signed-in part
  // into the login screens.
  const {fetchAccount} = await loadSignedInPart()
  return dispatch(fetchAccount([ACTION_TYPES.ACCOUNT_LOGIN]))
}

/** Keeps the address typed on the login screens. */
export const setEmail =
  (email: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    logEmail('Setting email...')
    // Runs before the promise is returned, since nothing is awaited first: the address is
    // dispatched even if the caller ignores the promise.
    dispatch({type: ACTION_TYPES.EMAIL_SET, payload: {email}})
  }
