/*
 * Maps store actions about opening the app, signing in, registering, verifying and onboarding to
 * the analytics calls they cause. Rows that use sendEvent reach three services with the platform
 * added as source; the others call a provider directly and send no source. Payloads are read with
 * optional chaining, so an action without one still sends its event, with undefined values.
 */
import {LOGIN_TYPES} from '@/core/config/loginTypes'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {sendEvent} from '../facade'
import {COMPLETED_TUTORIAL, facebookEventsLogger} from '../providers/facebookEventsLogger'
import {googleAnalyticsService} from '../providers/googleAnalyticsService'
import type {Rows} from './row'

export const accountEvents: Rows = {
  [ACTION_TYPES.APP_OPEN_EVENT]: () => sendEvent('APP_OPEN'),
  [ACTION_TYPES.LOGIN_SUCCESS]: ({payload}) => sendEvent('AUTHENTICATION_SUCCESS', {type: payload?.loginMethod}),
  [ACTION_TYPES.LOGIN_FAIL]: ({payload}) => sendEvent('AUTHENTICATION_FAIL', {type: payload?.loginMethod}),
  [ACTION_TYPES.PASSWORD_RESET_REQUEST]: () => sendEvent('AUTHENTICATION_FORGOT_PASSWORD'),
  // Both signup failures share one event name, so type alone tells a password signup from a token
  // one.
  [ACTION_TYPES.SIGNUP_FAILURE]: () => sendEvent('REGISTRATION_FAIL', {type: LOGIN_TYPES.PASSWORD}),
  [ACTION_TYPES.SIGNUP_TOKEN_FAILURE]: () => sendEvent('REGISTRATION_FAIL', {type: LOGIN_TYPES.TOKEN}),
  [ACTION_TYPES.VERIFICATION_STARTED]: () => sendEvent('VERIFICATION_STARTED', {method: 'sms'}),
  [ACTION_TYPES.VERIFICATION_COMPLETED]: () => sendEvent('VERIFICATION_COMPLETED', {method: 'sms'}),
  // Goes to Google and Facebook directly; Airship and Mixpanel do not hear of it.
  [ACTION_TYPES.ONBOARDING_COMPLETED]: ({payload}) => {
    googleAnalyticsService.logEvent('onboarding_completed', {value: payload?.onboardingVersion})
    facebookEventsLogger.logEvent(COMPLETED_TUTORIAL)
  },
  [ACTION_TYPES.ONBOARDING_PLEDGE_ACCEPT]: () =>
    googleAnalyticsService.logEvent('signup_community_agreement', {value: 'agree'}),
  [ACTION_TYPES.ONBOARDING_PLEDGE_REJECT]: () =>
    googleAnalyticsService.logEvent('signup_community_agreement', {value: 'cancel'}),
  [ACTION_TYPES.EXTERNAL_LINK]: ({payload}) => googleAnalyticsService.logEvent('go_to_link', {url: payload?.url}),
}
