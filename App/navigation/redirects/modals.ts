/*
 * Opens modals and banners, and the pages for reporting. Two ways lead there: `redirect` navigates
 * at once, while `redirectOnceThere` leaves the route to `navigateOnceThere`, for the forced
 * upgrade, earned badges and a new level. Both return an action that does nothing, so the result
 * need not be dispatched.
 */
import {navigationService} from '../navigationService'
import {ROUTE_NAMES} from '../routeNames'
import type {Given, RouteName} from '../routeParams'
import {log, noOperation, redirect} from './redirect'

/**
 * The advert's id lies inside `article`, and `redirect` looks for ids only among the outermost
 * keys, so none is logged here. For a house advert, `id` is.
 */
export const redirectToAdsModal = (params: Given<'ModalAds'>) => redirect(ROUTE_NAMES.MODAL_ADS, params)
export const redirectToHouseAdsModal = (params: Given<'HouseAdsModal'>) => redirect(ROUTE_NAMES.MODAL_HOUSE_ADS, params)
export const redirectToComingSoonModal = (params: Given<'ComingSoonModal'> = {}) =>
  redirect(ROUTE_NAMES.MODAL_COMING_SOON, params)

/** For what must not be missed: at a start there may be no screens yet. */
function redirectOnceThere(name: RouteName, params: object) {
  // The name alone is logged. Through `redirect`, `badgeIds` would match the pattern for ids and
  // be logged as well.
  log(`Redirecting to ${name}`)
  navigationService.navigateOnceThere(name, params)
  return noOperation
}

export const redirectToForcedUpgradeModal = (params: Given<'ForcedUpgradeModal'>) =>
  redirectOnceThere(ROUTE_NAMES.MODAL_FORCED_UPGRADE, params)

/** Several badges may arrive at once; one modal is enough. */
export const redirectToBadgesSuccessModal = (params: Given<'BadgesSuccessModal'>) =>
  navigationService.isModalOpen(ROUTE_NAMES.MODAL_BADGE_EARNED)
    ? noOperation
    : redirectOnceThere(ROUTE_NAMES.MODAL_BADGE_EARNED, params)
/**
 * There is no check for an open modal here, unlike for badges: a second call asks for the modal
 * again.
 */
export const redirectToLevelUpModal = () => redirectOnceThere(ROUTE_NAMES.MODAL_LEVEL_UP, {})
export const redirectToSuccessModal = (params: Given<'GenericSuccessModal'>) =>
  redirect(ROUTE_NAMES.MODAL_GENERIC_SUCCESS, params)

export const redirectToEventLocationMapModal = (params: Given<'EventLocationMapModal'>) =>
  redirect(ROUTE_NAMES.MODAL_EVENT_LOCATION_MAP, params)
export const redirectToPickupDetailsMapModal = (params: Given<'PickupDetailsMapModal'>) =>
  redirect(ROUTE_NAMES.MODAL_PICKUP_DETAILS_MAP, params)
/**
 * Takes the same two values as `redirectToOnboardingNotificationsPermission`, but opens the modal
 * instead of the onboarding page.
 */
export const redirectToNotificationsPermissionModal = (origin?: string, userDenied?: boolean) =>
  redirect(ROUTE_NAMES.MODAL_NOTIFICATIONS_PERMISSION, {origin, userDenied})

export const redirectToFlipToFreeBanner = () => redirect(ROUTE_NAMES.BANNER_CONFIRM_FLIP_TO_FREE, {})
export const redirectToPickupArrangedBanner = (params: Given<'PickupArrangedBanner'>) =>
  redirect(ROUTE_NAMES.BANNER_PICKUP_ARRANGED, params)

export const redirectToReportAddComment = (params: Given<'ReportAddComment'>) =>
  redirect(ROUTE_NAMES.REPORT_ADD_COMMENT, params)
export const redirectToReportWithComment = (params: Given<'ReportWithComment'>) =>
  redirect(ROUTE_NAMES.REPORT_WITH_COMMENT, params)
