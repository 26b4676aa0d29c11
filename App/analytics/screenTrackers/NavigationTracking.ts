import type {Action, RootState} from '@/core/store/types'
import {DRAWER_ROUTE_NAMES, ROUTE_NAMES} from '@/navigation/routeNames'
import {ArticleTracker} from './ArticleTracker'
import type {BaseTracker} from './BaseTracker'
import {ChallengeTracker} from './ChallengeTracker'
import {ConversationTracker} from './ConversationTracker'
import {DrawerTracker} from './DrawerTracker'
import {LandingTracker, LoginTracker, OnboardingTracker} from './entranceTrackers'
import {LevelsTracker} from './LevelsTracker'
import {TabNavigationTracker} from './TabNavigationTracker'

const drawerRoutes: string[] = [
  ...Object.values(DRAWER_ROUTE_NAMES),
  ROUTE_NAMES.BUSINESS_INFORMATION,
  ROUTE_NAMES.USER_EVENTS,
  ROUTE_NAMES.USER_IMPACT,
  ROUTE_NAMES.NOTIFICATION_PREFERENCES,
]

type Rule = [matches: (routeName: string) => boolean, Tracker: typeof BaseTracker]

/** The first rule that matches decides, even when its tracker then has nothing to send. */
const rules: Rule[] = [
  [(name) => /^article/i.test(name), ArticleTracker],
  [(name) => drawerRoutes.includes(name) || /^settings/i.test(name), DrawerTracker],
  [(name) => /^(conversations|messages|request)/i.test(name), ConversationTracker],
  [(name) => /onboarding/i.test(name), OnboardingTracker],
  [(name) => /challenge/i.test(name), ChallengeTracker],
  [(name) => /landing/i.test(name), LandingTracker],
  [(name) => /login/i.test(name), LoginTracker],
  [(name) => /levels/i.test(name), LevelsTracker],
  [(name) => TabNavigationTracker.routes.includes(name), TabNavigationTracker],
]

/** Finds the tracker of the screen that has just come to the front. */
export class NavigationTracking {
  private readonly routeName: string
  private readonly allState: RootState

  constructor(action: Action, allState: RootState) {
    this.routeName = action.routeName
    this.allState = allState
  }

  track() {
    const Tracker = rules.find(([matches]) => matches(this.routeName))?.[1]
    if (Tracker) new Tracker(this.routeName, this.allState).track()
  }
}
