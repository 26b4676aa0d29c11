import {navigationService} from '../navigationService'
import {ROUTE_NAMES} from '../routeNames'
import {log, noOperation, redirect} from './redirect'

export const redirectToAdsModal = (params?: object) => redirect(ROUTE_NAMES.MODAL_ADS, params)
export const redirectToHouseAdsModal = (params?: object) => redirect(ROUTE_NAMES.MODAL_HOUSE_ADS, params)

/** Must not be missed, whatever the app is doing. */
export function redirectToForcedUpgradeModal(params?: {force: boolean}) {
  log(`Redirecting to ${ROUTE_NAMES.MODAL_FORCED_UPGRADE}`)
  navigationService.navigateOnceThere(ROUTE_NAMES.MODAL_FORCED_UPGRADE, params)
  return noOperation
}

/** Several badges may arrive at once; one modal is enough. */
export const redirectToBadgesSuccessModal = (params?: {badgeIds: unknown}) =>
  navigationService.isModalOpen(ROUTE_NAMES.MODAL_BADGE_EARNED)
    ? noOperation
    : redirect(ROUTE_NAMES.MODAL_BADGE_EARNED, params)
export const redirectToLevelUpModal = () => redirect(ROUTE_NAMES.MODAL_LEVEL_UP, {})
export const redirectToSuccessModal = (params?: {type: string; meta?: unknown}) =>
  redirect(ROUTE_NAMES.MODAL_GENERIC_SUCCESS, params)

export const redirectToEventLocationMapModal = (params?: {location: unknown; setLocation: unknown}) =>
  redirect(ROUTE_NAMES.MODAL_EVENT_LOCATION_MAP, params)
export const redirectToPickupDetailsMapModal = (params?: object) =>
  redirect(ROUTE_NAMES.MODAL_PICKUP_DETAILS_MAP, params)
export const redirectToNotificationsPermissionModal = (origin?: string, userDenied?: boolean) =>
  redirect(ROUTE_NAMES.MODAL_NOTIFICATIONS_PERMISSION, {origin, userDenied})

export const redirectToFlipToFreeBanner = () => redirect(ROUTE_NAMES.BANNER_CONFIRM_FLIP_TO_FREE, {})
export const redirectToPickupArrangedBanner = (params?: object) => redirect(ROUTE_NAMES.BANNER_PICKUP_ARRANGED, params)

export const redirectToReportAddComment = (params?: {id: number | string}) =>
  redirect(ROUTE_NAMES.REPORT_ADD_COMMENT, params)
export const redirectToReportWithComment = (params?: object) => redirect(ROUTE_NAMES.REPORT_WITH_COMMENT, params)
