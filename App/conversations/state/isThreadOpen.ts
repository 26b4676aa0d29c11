import {navigationService} from '@/navigation/navigationService'
import {ROUTE_NAMES} from '@/navigation/routeNames'

/** Whether the user has a conversation in front of them. */
export function isThreadOpen(id: number) {
  const route = navigationService.getCurrentRoute()
  return route?.name === ROUTE_NAMES.MESSAGES && Number(route.params?.conversationId) === id
}
