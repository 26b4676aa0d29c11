import {logger} from '@/core/log'
import type {Action, Thunk} from '@/core/store/types'
import {navigationService} from '../navigationService'
import type {Given, RouteName} from '../routeParams'

/*
 * Every redirect moves the user at the moment it is called, and returns an asynchronous action. So code without a
 * store just calls it, and a screen may dispatch it like any other action. The action adds at most one plain action
 * and never moves anybody.
 */

export const log = logger('app:redux:modules:redirect')

export const noOperation: Thunk = () => undefined

export const dispatching =
  (action: Action): Thunk =>
  (dispatch) => {
    dispatch(action)
  }

/** Only ids reach the log: other params may hold addresses, places or words people wrote. */
const ids = (params?: object) => Object.entries(params ?? {}).filter(([key]) => /^id$|Ids?$/.test(key))

/** Only a route that needs nothing may be opened with nothing at all. */
type Arguments<Name extends RouteName> = object extends Given<Name> ? [Given<Name>?] : [Given<Name>]

export function redirect<Name extends RouteName>(name: Name, ...[params]: Arguments<Name>): Thunk {
  log(`Redirecting to ${name}`, ...ids(params).map(([key, id]) => `${key}: ${id}`))
  navigationService.navigate(name, params)
  return noOperation
}

export function redirectToTab<Name extends RouteName>(tab: RouteName, screen: Name, params: Given<Name>): Thunk {
  log(`Redirecting to ${screen}`)
  navigationService.navigateNestedTab(tab, screen, params)
  return noOperation
}

export function redirectToDrawer(item: RouteName, stack: RouteName, screen: RouteName): Thunk {
  log(`Redirecting to ${screen}`)
  navigationService.navigateNestedDrawer(item, stack, screen, {})
  return noOperation
}

export function goBack(): Thunk {
  log('Going back')
  navigationService.back()
  return noOperation
}
