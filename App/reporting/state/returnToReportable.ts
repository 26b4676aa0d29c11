import {navigationService} from '@/navigation/navigationService'
import {redirectToSuccessModal} from '@/navigation/redirects/modals'
import type {ROUTE_NAMES} from '@/navigation/routeNames'
import {successModalType} from '@/ui/success/successModalType'

type ReportScreen = typeof ROUTE_NAMES.REPORT_ADD_COMMENT | typeof ROUTE_NAMES.REPORT_WITH_COMMENT

/** Leaves a screen of this feature, unless the user has done so already. */
export function leaveReport(screen: ReportScreen) {
  if (navigationService.isCurrentRoute(screen)) navigationService.back()
}

/** Goes back to what was reported, and thanks the user there. */
export function returnToReportable(screen: ReportScreen) {
  leaveReport(screen)
  redirectToSuccessModal({type: successModalType.REPORT_CREATE})
}
