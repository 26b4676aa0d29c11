/*
 * Opens the pages about people and their progress, and the help centre. Some lie in a stack within
 * a drawer item and go through `redirectToDrawer`, which needs the item, the stack and the screen;
 * the others are opened by their route name through `redirect`, with their params.
 */
import {DRAWER_ROUTE_NAMES, ROUTE_NAMES, STACK_NAMES} from '../routeNames'
import {redirect, redirectToDrawer} from './redirect'

type Id = number | string

export const redirectToUserProfile = (id: Id) => redirect(ROUTE_NAMES.USER_PROFILE, {id})

export const redirectToBadges = (id: Id) => redirect(ROUTE_NAMES.BADGES, {id})
export const redirectToBadgeInformation = (id: Id) => redirect(ROUTE_NAMES.BADGE_INFORMATION, {id})
/**
 * Unlike `redirectToBadges` this takes no id: `redirectToDrawer` passes an empty object to the
 * screen.
 */
export const redirectToUserBadges = () =>
  redirectToDrawer(DRAWER_ROUTE_NAMES.USER_BADGES, STACK_NAMES.BADGES_STACK, ROUTE_NAMES.USER_BADGES)

/** The origin stays on the drawer item's own route. */
export const redirectToLevels = (origin?: string) => redirect(DRAWER_ROUTE_NAMES.USER_LEVELS, {origin})
export const redirectToLevelsList = () => redirect(ROUTE_NAMES.LEVELS_LIST, {})

export const redirectToUserImpact = () =>
  redirectToDrawer(DRAWER_ROUTE_NAMES.USER_IMPACT, STACK_NAMES.USER_IMPACT_STACK, ROUTE_NAMES.USER_IMPACT)

export const redirectToNearbyUsers = () =>
  redirectToDrawer(DRAWER_ROUTE_NAMES.NEARBY_USERS, STACK_NAMES.NEARBY_USERS_STACK, ROUTE_NAMES.NEARBY_USERS)
export const redirectToHelpCentre = () =>
  redirectToDrawer(DRAWER_ROUTE_NAMES.HELP_CENTRE, STACK_NAMES.HELP_CENTRE_STACK, ROUTE_NAMES.HELP_CENTRE)
