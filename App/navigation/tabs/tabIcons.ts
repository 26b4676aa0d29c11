/*
 * Pairs the image of each tab at rest with that of the active tab, under the tab's route name.
 */
import {
  ICON_CHALLENGES,
  ICON_CHALLENGES_ACTIVE,
  ICON_CONVERSATIONS,
  ICON_CONVERSATIONS_ACTIVE,
  ICON_FEED,
  ICON_FEED_ACTIVE,
  ICON_HOME,
  ICON_HOME_ACTIVE,
} from '@/ui/images'
import {ROUTE_NAMES} from '../routeNames'

/** The pictures of the tabs that lead to a screen. */
export const icons = {
  [ROUTE_NAMES.BROWSE_TAB]: {inactive: ICON_HOME, active: ICON_HOME_ACTIVE},
  [ROUTE_NAMES.CHALLENGES_TAB]: {inactive: ICON_CHALLENGES, active: ICON_CHALLENGES_ACTIVE},
  [ROUTE_NAMES.FEED_TAB]: {inactive: ICON_FEED, active: ICON_FEED_ACTIVE},
  [ROUTE_NAMES.CONVERSATIONS_TAB]: {inactive: ICON_CONVERSATIONS, active: ICON_CONVERSATIONS_ACTIVE},
}

/**
 * Taken from the keys of the table, so a tab added there belongs to this type too.
 */
export type TabName = keyof typeof icons
