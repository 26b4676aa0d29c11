import {MixPanel} from '@/analytics/providers/MixPanel'
import {readTracking} from '@/analytics/tracking'
import {signupSuccess} from '@/analytics/trackingEvents'
import {SERVER_ERROR_MESSAGES} from '@/core/api/errorCodes'
import {errorType} from '@/core/api/errors'
import {handleResponseStatus} from '@/core/api/handleResponseStatus'
import {LOGIN_TYPES, type LoginType} from '@/core/config/loginTypes'
import {currentLocale} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {readyForSession} from '@/core/startup/loadSignedInPart'
import {USER_STATES} from '@/core/startup/userStates'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Dispatch, RootState, Thunk} from '@/core/store/types'
import {tellFailure} from '@/core/tellFailure'
import {wait} from '@/core/wait'
import {redirectToCheckEmail, redirectToEmailSet} from '@/navigation/redirects/accounts'
import {generateAuthenticationToken, storeTokens, type TokenReply} from './authentication'
import {clientCredentials, deviceHeaders, postSigned} from './request'
import {assertValid, type Rejection} from './validation'

const log = logger('app:redux:modules:authentication:signup')
const logFailure = logger('app:redux:modules:tracking:sign-up-fail')

/** How long the service needs until it knows a new account when asked for a login link. */
export const ACCOUNT_CREATION_REPLICATION_DELAY = 100
/** Lets the signed-in screens take over before anything opens on them. */
const SCREENS_DELAY = 20

export interface SignupDetails {
  firstName: string | null
  lastName: string | null
  email: string | null
  /** Absent when a login link is to be e-mailed instead. */
  password?: string | null
  termsAndConditions: boolean
}

interface SignupReply extends TokenReply {
  user: {id: number; current_state: string}
}

/** What brought this person here, if it was a campaign's link. */
export const getMarketingAttributes = (state: Pick<RootState, 'tracking'>): object =>
  readTracking(state, 'dynamicLinkAttributes') ?? {}

const signupBody = (state: RootState, details: SignupDetails, signupType?: LoginType) => ({
  first_name: details.firstName,
  last_name: details.lastName,
  email: details.email,
  password: details.password,
  password_confirmation: details.password,
  terms_and_conditions: details.termsAndConditions,
  locale: currentLocale,
  signup_type: signupType,
  marketing: getMarketingAttributes(state),
  clients_attributes: [{name: 'mixpanel', identifier: MixPanel.deviceId}],
  ...clientCredentials(),
})

const FAILURE_ACTIONS: Record<LoginType, string> = {
  [LOGIN_TYPES.PASSWORD]: ACTION_TYPES.SIGNUP_FAILURE,
  [LOGIN_TYPES.TOKEN]: ACTION_TYPES.SIGNUP_TOKEN_FAILURE,
}

/** Records a failed sign-up for analytics. */
export const signUpFail =
  (method: LoginType): Thunk<Promise<void>> =>
  async (dispatch) => {
    logFailure('Signup failure...')
    dispatch({type: FAILURE_ACTIONS[method]})
  }

const reasonsOf = (failure: unknown) => (failure as {errors?: string[]} | undefined)?.errors

function reject(dispatch: Dispatch, failure: unknown, method: LoginType): never {
  dispatch(signUpFail(method))
  throw {
    type: errorType(failure),
    reason: reasonsOf(failure) ?? [SERVER_ERROR_MESSAGES.GENERIC],
  } satisfies Rejection
}

/** Creates an account and signs in with it. Resolves with the account's state. */
export const passwordSignup =
  (details: SignupDetails): Thunk<Promise<string>> =>
  async (dispatch, getState) => {
    log('Attempting signup')
    assertValid(details)
    try {
      const response = await postSigned('/users', signupBody(getState(), details), deviceHeaders())
      const reply: SignupReply = await handleResponseStatus(response)
      const {id, current_state} = reply.user
      log('Email signup success')
      await readyForSession()
      storeTokens(reply)
      dispatch(getSignupSuccessPayload(reply))
      signupSuccess(id, LOGIN_TYPES.PASSWORD)
      await wait(SCREENS_DELAY)
      if (current_state === USER_STATES.PLACEHOLDER_EMAIL) redirectToEmailSet(true)
      return current_state
    } catch (failure) {
      log('Failed email signup', errorType(failure))
      return reject(dispatch, failure, LOGIN_TYPES.PASSWORD)
    }
  }

export const getSignupSuccessPayload = (reply: SignupReply, publicComputer = false) => ({
  type: ACTION_TYPES.SIGNUP_SUCCESS,
  payload: {
    accessToken: reply.access_token,
    createdAt: reply.created_at,
    expiresIn: reply.expires_in,
    publicComputer,
    userId: reply.user.id,
    user: reply.user,
  },
})

/** The sign-up screen has finished by now, so a failure is told in an alert. */
const sendLoginLink =
  (email: string, delay = 0): Thunk<Promise<void>> =>
  async (dispatch) => {
    if (delay) await wait(delay)
    try {
      await dispatch(generateAuthenticationToken(email))
      redirectToCheckEmail()
    } catch (failure) {
      tellFailure(failure)
    }
  }

/**
 * Creates an account without a password and has a login link e-mailed. Resolves false when the address had an account
 * already: its owner gets a login link all the same.
 */
export const tokenSignup =
  (details: SignupDetails): Thunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    log('Attempting token signup')
    assertValid(details)
    const email = details.email ?? ''
    try {
      const response = await postSigned('/users', signupBody(getState(), details, LOGIN_TYPES.TOKEN))
      const {id} = await handleResponseStatus(response)
      log('Token signup success', id)
      signupSuccess(id, LOGIN_TYPES.TOKEN)
      dispatch(sendLoginLink(email, ACCOUNT_CREATION_REPLICATION_DELAY))
      return true
    } catch (failure) {
      log('Failed token signup', errorType(failure))
      if (!reasonsOf(failure)?.includes(SERVER_ERROR_MESSAGES.email.TAKEN))
        return reject(dispatch, failure, LOGIN_TYPES.TOKEN)
      log('Account already exists, login user instead')
      dispatch(sendLoginLink(email))
      return false
    }
  }
