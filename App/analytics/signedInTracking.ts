/*
 * Registers the action events and screen trackers of the signed-in app as a side effect of being
 * loaded. The events go into the map that trackingReducer consults for each action, and the
 * trackers go in front of the rules for onboarding, landing and login. Both calls must have run
 * before an action or screen they cover can be reported.
 */
import {DRAWER_ROUTE_NAMES, ROUTE_NAMES} from '@/navigation/routeNames'
import {browsingEvents} from './actionEvents/browsing'
import {challengeEvents} from './actionEvents/challenges'
import {conversationEvents} from './actionEvents/conversations'
import {forumEvents} from './actionEvents/forum'
import {listingEvents} from './actionEvents/listings'
import {profileEvents} from './actionEvents/profiles'
import {ArticleTracker} from './screenTrackers/ArticleTracker'
import {ChallengeTracker} from './screenTrackers/ChallengeTracker'
import {ConversationTracker} from './screenTrackers/ConversationTracker'
import {DrawerTracker} from './screenTrackers/DrawerTracker'
import {LevelsTracker} from './screenTrackers/LevelsTracker'
import {addTrackers} from './screenTrackers/NavigationTracking'
import {TabNavigationTracker} from './screenTrackers/TabNavigationTracker'
import {addActionEvents} from './trackingReducer'

/*
 * What analytics says about the app behind the log-in. Importing this module is enough; the signed-in screens do.
 */

addActionEvents({
  ...listingEvents,
  ...browsingEvents,
  ...conversationEvents,
  ...challengeEvents,
  ...forumEvents,
  ...profileEvents,
})

/**
 * These routes are recognised by their exact names; settings screens are matched by prefix in the
 * rule below.
 */
const drawerRoutes: string[] = [
  ...Object.values(DRAWER_ROUTE_NAMES),
  ROUTE_NAMES.BUSINESS_INFORMATION,
  ROUTE_NAMES.USER_EVENTS,
  ROUTE_NAMES.USER_IMPACT,
  ROUTE_NAMES.NOTIFICATION_PREFERENCES,
]

// The order decides where patterns overlap. The challenge and levels patterns match anywhere in a
// name, so a name that starts with "settings" and contains "levels" goes to DrawerTracker, not
// LevelsTracker.
addTrackers([
  [(name) => /^article/i.test(name), ArticleTracker],
  [(name) => drawerRoutes.includes(name) || /^settings/i.test(name), DrawerTracker],
  [(name) => /^(conversations|messages|request)/i.test(name), ConversationTracker],
  [(name) => /challenge/i.test(name), ChallengeTracker],
  [(name) => /levels/i.test(name), LevelsTracker],
  [(name) => TabNavigationTracker.routes.includes(name), TabNavigationTracker],
])
