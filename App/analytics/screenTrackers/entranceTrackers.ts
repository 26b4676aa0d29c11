/*
 * Names the events of the onboarding, login and landing screens. The rules that choose these
 * trackers match on part of a route name, so a tracker can meet a route it has no event for, and
 * its event name is then undefined. Onboarding and login read theirs from tables, to which a new
 * screen must be added to be reported.
 */
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {getAccountId} from '@/profiles/state/account'
import {BaseTracker} from './BaseTracker'

const onboardingEvents: Record<string, string> = {
  [ROUTE_NAMES.ONBOARDING_WELCOME]: 'NAVIGATION_SETUP_LOCATION_INFO',
  [ROUTE_NAMES.ONBOARDING_LOCATION]: 'NAVIGATION_SETUP_LOCATION_SET',
  [ROUTE_NAMES.ONBOARDING_USERS_NEAR_ME]: 'NAVIGATION_SETUP_NEARBY_USERS',
  [ROUTE_NAMES.ONBOARDING_SUCCESS]: 'NAVIGATION_SETUP_COMPLETED',
}

const loginEvents: Record<string, string> = {
  [ROUTE_NAMES.LOGIN]: 'NAVIGATION_LOGIN',
  [ROUTE_NAMES.LOGIN_PASSWORD]: 'NAVIGATION_LOGIN_PASSWORD',
}

export class OnboardingTracker extends BaseTracker {
  override get _eventName() {
    return onboardingEvents[this._routeName]
  }
}

export class LoginTracker extends BaseTracker {
  override get _eventName() {
    return loginEvents[this._routeName]
  }
}

export class LandingTracker extends BaseTracker {
  override get _eventName() {
    return this._routeName === ROUTE_NAMES.LANDING ? 'NAVIGATE_LANDING' : undefined
  }

  override get _properties() {
    // The landing event carries the user only when the store already holds an account id.
    const user_id = getAccountId(this._state)
    return user_id ? {user_id} : undefined
  }
}
