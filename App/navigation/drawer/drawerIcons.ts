/*
 * Pairs the items of the drawer with two pictures each, one for the item at rest and one for the
 * item in front. Both maps are keyed by drawer route name, so one name finds either picture. The
 * paths are written out in full because Metro resolves require calls while bundling and cannot
 * follow a computed path.
 */
import {DRAWER_ROUTE_NAMES as ITEMS} from '../routeNames'

const inactive = {
  [ITEMS.TABS]: require('../../Assets/MenuItemIcons/House.png'),
  [ITEMS.USER_IMPACT]: require('../../Assets/MenuItemIcons/MyImpact.png'),
  [ITEMS.USER_BADGES]: require('../../Assets/MenuItemIcons/UserBadges.png'),
  [ITEMS.USER_LEVELS]: require('../../Assets/MenuItemIcons/UserLevels.png'),
  [ITEMS.SETTINGS_USER_ARTICLES]: require('../../Assets/MenuItemIcons/Menu.png'),
  [ITEMS.SETTINGS_PROFILE]: require('../../Assets/MenuItemIcons/Face.png'),
  [ITEMS.SETTINGS_ACCOUNT]: require('../../Assets/MenuItemIcons/User.png'),
  [ITEMS.NOTIFICATION_PREFERENCES]: require('../../Assets/MenuItemIcons/Bell.png'),
  [ITEMS.SETTINGS_LOCATION]: require('../../Assets/MenuItemIcons/Pin.png'),
  [ITEMS.NEARBY_USERS]: require('../../Assets/MenuItemIcons/PeopleBlack.png'),
  [ITEMS.HELP_CENTRE]: require('../../Assets/MenuItemIcons/HelpCentre.png'),
}

/**
 * Derived from the resting pictures, so that map decides which items have an icon.
 */
export type DrawerIconName = keyof typeof inactive

/**
 * The Record type demands a picture here for each key of the resting map. File names do not follow
 * one pattern: PeopleBlack.png goes with PeopleActive.png.
 */
const active: Record<DrawerIconName, number> = {
  [ITEMS.TABS]: require('../../Assets/MenuItemIcons/HouseActive.png'),
  [ITEMS.USER_IMPACT]: require('../../Assets/MenuItemIcons/MyImpactActive.png'),
  [ITEMS.USER_BADGES]: require('../../Assets/MenuItemIcons/UserBadgesActive.png'),
  [ITEMS.USER_LEVELS]: require('../../Assets/MenuItemIcons/UserLevelsActive.png'),
  [ITEMS.SETTINGS_USER_ARTICLES]: require('../../Assets/MenuItemIcons/MenuActive.png'),
  [ITEMS.SETTINGS_PROFILE]: require('../../Assets/MenuItemIcons/FaceActive.png'),
  [ITEMS.SETTINGS_ACCOUNT]: require('../../Assets/MenuItemIcons/UserActive.png'),
  [ITEMS.NOTIFICATION_PREFERENCES]: require('../../Assets/MenuItemIcons/BellActive.png'),
  [ITEMS.SETTINGS_LOCATION]: require('../../Assets/MenuItemIcons/PinActive.png'),
  [ITEMS.NEARBY_USERS]: require('../../Assets/MenuItemIcons/PeopleActive.png'),
  [ITEMS.HELP_CENTRE]: require('../../Assets/MenuItemIcons/HelpCentreActive.png'),
}

/** The pictures of the drawer's items. */
export const drawerIcons = {inactive, active}
