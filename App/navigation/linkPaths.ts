import type {LinkingOptions, ParamListBase} from '@react-navigation/native'
import {DRAWER_ROUTE_NAMES as DRAWER, ROUTE_NAMES as ROUTES} from './routeNames.ts'

/** The paths of links from outside. They stand in e-mails, on web pages and in pushes, so they never change. */
export const LINK_PATHS = {
  ACCOUNT: 'account',
  ARTICLES: 'articles',
  BROWSE: 'browse',
  CONVERSATIONS: 'conversations',
  EVENTS: 'events/:articleId/occurrence/:occurrenceId',
  EVENTS_BROWSE: 'browse-events',
  LEVELS: 'my-levels',
  LOGIN: 'login',
  NEW_ARTICLE: 'add-article',
  NEW_EVENT: 'add-event',
  NOTIFICATION_SETTINGS: 'settings-notifications',
  PROFILE: 'profile',
  SEARCH: 'search',
  SET_LOCATION: 'set-location',
  USERS: 'users',
  USERS_NEAR_ME: 'users-near-me',
  USER_ARTICLES: 'user-articles',
  USER_BADGES: 'user-badges',
  USER_IMPACT: 'user-impact',
} as const

export type Paths = Record<string, string>

export const tabPaths: Paths = {
  [ROUTES.BROWSE_TAB]: LINK_PATHS.BROWSE,
  [ROUTES.CONVERSATIONS_TAB]: LINK_PATHS.CONVERSATIONS,
}

export const drawerPaths: Paths = {
  [DRAWER.SETTINGS_ACCOUNT]: LINK_PATHS.ACCOUNT,
  [DRAWER.SETTINGS_LOCATION]: LINK_PATHS.SET_LOCATION,
  [DRAWER.USER_BADGES]: LINK_PATHS.USER_BADGES,
  [DRAWER.USER_IMPACT]: LINK_PATHS.USER_IMPACT,
  [DRAWER.SETTINGS_USER_ARTICLES]: LINK_PATHS.USER_ARTICLES,
  [DRAWER.NOTIFICATION_PREFERENCES]: LINK_PATHS.NOTIFICATION_SETTINGS,
  [DRAWER.SETTINGS_PROFILE]: LINK_PATHS.PROFILE,
  [DRAWER.NEARBY_USERS]: LINK_PATHS.USERS_NEAR_ME,
}

export const pagePaths: Paths = {
  [ROUTES.EVENT_DETAILS]: LINK_PATHS.EVENTS,
  [ROUTES.EVENT_BROWSE]: LINK_PATHS.EVENTS_BROWSE,
  [ROUTES.EVENT_CREATE]: LINK_PATHS.NEW_EVENT,
}

type LinkConfig = NonNullable<LinkingOptions<ParamListBase>['config']>
export type Screens = LinkConfig['screens']

/** From paths to screens. Each level names the screen that lies beneath a linked one, so that going back leads there. */
export const linkConfig = (tabs = tabPaths, drawer = drawerPaths, pages: Screens = pagePaths) =>
  ({
    initialRouteName: ROUTES.MAIN,
    screens: {
      [ROUTES.MAIN]: {
        initialRouteName: DRAWER.TABS,
        screens: {...drawer, [DRAWER.TABS]: {initialRouteName: ROUTES.BROWSE_TAB, screens: tabs}},
      },
      ...pages,
    },
  }) as LinkConfig // Its type only lets typed navigators name their initial screen.

/** The first number that follows the prefix and a "/" in the path. */
export function getNumber(path: string, prefix: string): number | undefined {
  const digits = path.match(new RegExp(`${prefix}/(\\d+)`, 'i'))?.[1]
  return digits === undefined ? undefined : Number.parseInt(digits, 10)
}
