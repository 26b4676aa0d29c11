import {navigationService} from '../navigationService'
import {ROUTE_NAMES} from '../routeNames'

/** Leaves the success screen, unless another one has come in front of it meanwhile. */
export function closeSuccessModal() {
  if (navigationService.isModalOpen(ROUTE_NAMES.MODAL_GENERIC_SUCCESS)) navigationService.back()
}
