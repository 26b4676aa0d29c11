import type {Action, RootState} from '@/core/store/types'
import type {BaseTracker} from './BaseTracker'
import {LandingTracker, LoginTracker, OnboardingTracker} from './entranceTrackers'

export type TrackerRule = [matches: (routeName: string) => boolean, Tracker: typeof BaseTracker]

/** The first rule that matches decides, even when its tracker then has nothing to send. */
let rules: TrackerRule[] = [
  [(name) => /onboarding/i.test(name), OnboardingTracker],
  [(name) => /landing/i.test(name), LandingTracker],
  [(name) => /login/i.test(name), LoginTracker],
]

/** Adds the trackers of screens that only signed-in people see; they load with those screens. */
export function addTrackers(more: TrackerRule[]) {
  rules = [...more, ...rules]
}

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
