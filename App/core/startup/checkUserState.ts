import {logger} from '@/core/log'
import type {Thunk} from '@/core/store/types'
import {
  redirectToEmailSet,
  redirectToResetUserOnboarding,
  redirectToTermsAndConditions,
} from '@/navigation/redirects/accounts'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {readAccount} from '@/profiles/state/account'
import {USER_STATES} from './userStates'

const log = logger('app:core:check-user-state')

/** Only these send people on; the steps that complete an account must not interrupt themselves. */
const MAIN_ROUTES: readonly string[] = [
  ROUTE_NAMES.APP,
  ROUTE_NAMES.MAIN_BROWSE,
  ROUTE_NAMES.BROWSE_TAB,
  ROUTE_NAMES.ARTICLE_DETAILS,
  ROUTE_NAMES.USER_PROFILE,
  ROUTE_NAMES.ARTICLE_CREATE,
  ROUTE_NAMES.ARTICLE_CREATE_TAB,
  ROUTE_NAMES.FEED,
  ROUTE_NAMES.FEED_TAB,
  ROUTE_NAMES.CONVERSATIONS,
  ROUTE_NAMES.CONVERSATIONS_TAB,
]

/** The step that completes an account in each state; the other states need none. */
const STEPS: Partial<Record<string, () => unknown>> = {
  [USER_STATES.TERMS_AND_CONDITIONS]: redirectToTermsAndConditions,
  [USER_STATES.PLACEHOLDER_EMAIL]: () => redirectToEmailSet(),
  [USER_STATES.POSTCODE_NEEDED]: redirectToResetUserOnboarding,
}

/** Opens the step that an account in this state still owes. */
export const openMissingStep = (state?: unknown) => STEPS[String(state)]?.()

/** Sends people whose account is not complete to the step that completes it. */
export const checkUserState =
  (routeName: string): Thunk =>
  (_dispatch, getState) => {
    if (!MAIN_ROUTES.includes(routeName)) return
    const state = readAccount(getState(), 'current_state')
    log('Account state:', state)
    openMissingStep(state)
  }
