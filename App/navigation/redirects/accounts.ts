/*
 * Opens the screens of logging in, signing up and onboarding. Each call moves the user at once
 * through `redirect`, and the action it returns does nothing, so a caller may dispatch the result
 * or drop it. Nothing here decides which step follows which: that is left to the callers.
 */
import {ROUTE_NAMES} from '../routeNames'
import type {Given} from '../routeParams'
import {redirect} from './redirect'

export const redirectToCheckEmail = () => redirect(ROUTE_NAMES.CHECK_EMAIL, {})
export const redirectToForgotPassword = () => redirect(ROUTE_NAMES.FORGOT_PASSWORD, {})
export const redirectToLanding = () => redirect(ROUTE_NAMES.LANDING, {})
export const redirectToLoginFromLanding = () => redirect(ROUTE_NAMES.LOGIN, {})
export const redirectToLoginPassword = () => redirect(ROUTE_NAMES.LOGIN_PASSWORD, {})
export const redirectToSignup = () => redirect(ROUTE_NAMES.SIGNUP, {})
export const redirectToTokenExpired = () => redirect(ROUTE_NAMES.TOKEN_EXPIRED, {})

/**
 * Without an argument the route still gets `redirectFromSignup: false`, not a missing param.
 */
export const redirectToEmailSet = (redirectFromSignup = false) =>
  redirect(ROUTE_NAMES.ONBOARDING_EMAIL_SET, {redirectFromSignup})
export const redirectToMarketingPreference = () => redirect(ROUTE_NAMES.MARKETING_PREFERENCE, {})
export const redirectToOnboardingLocation = () => redirect(ROUTE_NAMES.ONBOARDING_LOCATION, {})
/**
 * Both arguments may be left out; the params then hold the two keys with undefined values. Neither
 * value is logged, since `redirect` logs only params whose names mark them as ids.
 */
export const redirectToOnboardingNotificationsPermission = (origin?: string, userDenied?: boolean) =>
  redirect(ROUTE_NAMES.ONBOARDING_NOTIFICATIONS_PERMISSION, {origin, userDenied})
export const redirectToOnboardingPledge = () => redirect(ROUTE_NAMES.ONBOARDING_PLEDGE, {})
export const redirectToOnboardingSuccess = () => redirect(ROUTE_NAMES.ONBOARDING_SUCCESS, {})
export const redirectToOnboardingUsersNearMe = () => redirect(ROUTE_NAMES.ONBOARDING_USERS_NEAR_ME, {})
/** Onboarding starts again from its first step. */
export const redirectToResetUserOnboarding = () => redirect(ROUTE_NAMES.ONBOARDING_WELCOME, {})
export const redirectToTermsAndConditions = () => redirect(ROUTE_NAMES.ONBOARDING_TERMS_AND_CONDITIONS, {})
/** Opens with nothing, or with the method by which the code is to be sent. */
export const redirectToVerificationSMS = (params?: Given<'SMSVerification'>) =>
  redirect(ROUTE_NAMES.VERIFICATION_SMS, params)
