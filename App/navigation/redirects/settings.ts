/*
 * Opens the guide and the settings pages that lie in the drawer. `redirectToDrawer` passes no
 * params of its caller, so the value from a section's banner reaches the profile only by the plain
 * `redirect`.
 */
import {DRAWER_ROUTE_NAMES, ROUTE_NAMES, STACK_NAMES} from '../routeNames'
import {redirect, redirectToDrawer} from './redirect'

export const redirectToGuide = () => redirect(ROUTE_NAMES.GUIDE, {})

/**
 * The names go from the outside in: drawer item, stack, screen. Each is typed as a plain
 * `RouteName`, so the compiler does not notice if two of them are swapped.
 */
export const redirectToNotificationPreferences = () =>
  redirectToDrawer(
    DRAWER_ROUTE_NAMES.NOTIFICATION_PREFERENCES,
    STACK_NAMES.NOTIFICATION_PREFERENCES_STACK,
    ROUTE_NAMES.NOTIFICATION_PREFERENCES,
  )

export const redirectToSettingsLocation = () =>
  redirectToDrawer(
    DRAWER_ROUTE_NAMES.SETTINGS_LOCATION,
    STACK_NAMES.SETTINGS_LOCATION_STACK,
    ROUTE_NAMES.SETTINGS_LOCATION,
  )

/** From a section's banner the profile opens over the tabs, so that going back returns to the section. */
export const redirectToSettingsProfile = (fromSectionBanner?: unknown) =>
  fromSectionBanner
    ? redirect(ROUTE_NAMES.SETTINGS_PROFILE, {fromSectionBanner})
    : redirectToDrawer(
        DRAWER_ROUTE_NAMES.SETTINGS_PROFILE,
        STACK_NAMES.SETTINGS_PROFILE_STACK,
        ROUTE_NAMES.SETTINGS_PROFILE,
      )

/** The user's own listings. */
export const redirectToSettingsUserArticles = () =>
  redirectToDrawer(
    DRAWER_ROUTE_NAMES.SETTINGS_USER_ARTICLES,
    STACK_NAMES.SETTINGS_USER_ARTICLES_STACK,
    ROUTE_NAMES.SETTINGS_USER_ARTICLES,
  )
