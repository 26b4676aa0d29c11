/*
 * Two functions change the account by handing one field to `patchAccount` and returning its
 * result. The other two are thunks that only dispatch an action, so they have nothing to wait for.
 */
import {TRACKING_KEYS} from '@/analytics/vocabulary'
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import {patchAccount} from '@/profiles/state/patchAccount'

const logTerms = logger('app:redux:modules:account:agree-to-terms-and-conditions')
const logEmail = logger('app:redux:modules:account:set-email-address')

export const {NEW_ONBOARDING} = TRACKING_KEYS

export function agreeToTermsAndConditions() {
  logTerms('Agreeing to terms and conditions...')
  return patchAccount({terms_and_conditions: true})
}

/** Gives the account a real e-mail address; the service checks it. */
export function setEmailAddress(email: string) {
  // Only the attempt is logged, not the address itself.
  logEmail('Setting email address')
  return patchAccount({email})
}

export const trackOnboardingSuccessScene = (): Thunk<Promise<void>> => async (dispatch) => {
  dispatch({type: ACTION_TYPES.ONBOARDING_SUCCESS_SCENE})
}

export const trackOnboardingRoute =
  (onboardingVersion: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    // The shape of this payload is declared in `payloads.ts`, so both have to change together.
    dispatch({type: ACTION_TYPES.ONBOARDING_COMPLETED, payload: {onboardingVersion}})
  }
