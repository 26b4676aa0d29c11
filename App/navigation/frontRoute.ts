import type {NavigationState, ParamListBase, PartialState, Route} from '@react-navigation/native'
import type {ReactNode} from 'react'
import {DRAWER_ROUTE_NAMES, ROUTE_NAMES} from './routeNames'

type State = NavigationState | PartialState<NavigationState>
type Holder = Route<keyof ParamListBase> & {state?: State}

export interface FrameProps {
  /** Of the root stack. */
  state: NavigationState
  children: ReactNode
}

const front = (state?: State) => state?.routes[state.index ?? state.routes.length - 1] as Holder | undefined

/** These come and go by themselves, above the place where the user still is. */
const PASSING: string[] = [ROUTE_NAMES.BANNER_PICKUP_ARRANGED, ROUTE_NAMES.BANNER_CONFIRM_FLIP_TO_FREE]

export const isPassing = (name = '') => PASSING.includes(name)

const ONBOARDING_STEPS: string[] = [
  ROUTE_NAMES.ONBOARDING_WELCOME,
  ROUTE_NAMES.ONBOARDING_TERMS_AND_CONDITIONS,
  ROUTE_NAMES.ONBOARDING_EMAIL_SET,
  ROUTE_NAMES.ONBOARDING_LOCATION,
  ROUTE_NAMES.ONBOARDING_NOTIFICATIONS_PERMISSION,
  ROUTE_NAMES.ONBOARDING_USERS_NEAR_ME,
  ROUTE_NAMES.MARKETING_PREFERENCE,
  ROUTE_NAMES.ONBOARDING_SUCCESS,
]

/** These must be finished first, so nothing may lead around them; and once they are, nothing leads back. */
export const isOnboardingStep = (name = '') => ONBOARDING_STEPS.includes(name)

/** The tab in front, unless a page or another item of the menu covers the tabs. */
export function tabInFront(root: State): string | undefined {
  const main = root.routes.findLast(({name}) => !isPassing(name)) as Holder | undefined
  const item = front(main?.state)
  if (main?.name !== ROUTE_NAMES.MAIN || (item && item.name !== DRAWER_ROUTE_NAMES.TABS)) return undefined
  return front(item?.state)?.name ?? ROUTE_NAMES.BROWSE_TAB
}
