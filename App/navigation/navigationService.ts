import {
  CommonActions,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
} from '@react-navigation/native'
import {DRAWER_ROUTE_NAMES, ROUTE_NAMES} from './routeNames'

type Container = NavigationContainerRef<ParamListBase>
type State = NavigationState | PartialState<NavigationState>

export interface CurrentRoute {
  key?: string
  name: string
  params?: Record<string, unknown>
}

let container: Container | null = null

const nested = (screen: string, initial: boolean, params: unknown) => ({screen, initial, params})

const focusedRoute = (state: State | undefined) =>
  state?.index === undefined ? undefined : (state.routes[state.index] as {state?: State} | undefined)

function navigate(name: string, params?: object) {
  container?.navigate(name, params)
}

function getCurrentRoute(): CurrentRoute | undefined {
  return container?.isReady() ? (container.getCurrentRoute() as CurrentRoute | undefined) : undefined
}

/** The routes of the innermost navigator in front, bottom first. */
function getCurrentStack(): CurrentRoute[] | undefined {
  let state = container?.getRootState() as State | undefined
  for (let inner = focusedRoute(state)?.state; inner?.index !== undefined; inner = focusedRoute(inner)?.state) {
    state = inner
  }
  return state?.routes as CurrentRoute[] | undefined
}

const isCurrentRoute = (name: string) => getCurrentRoute()?.name === name

/**
 * Moves the user, and tells where they are, for code that is not a screen.
 * Does nothing until the main tree has handed over its container.
 */
export const navigationService = {
  setTopLevelNavigator(navigator?: Container | null) {
    container = navigator ?? null
  },

  navigate,

  navigateNested(name: string, screen: string, params?: unknown, initial = true) {
    navigate(name, nested(screen, initial, params))
  },

  navigateNestedTab(tab: string, screen: string, params?: unknown, initial = true) {
    navigate(
      ROUTE_NAMES.MAIN,
      nested(DRAWER_ROUTE_NAMES.TABS, false, nested(tab, false, nested(screen, initial, params))),
    )
  },

  navigateNestedDrawer(item: string, stack: string, screen: string, params?: unknown) {
    navigate(ROUTE_NAMES.MAIN, nested(item, false, nested(stack, false, nested(screen, true, params))))
  },

  navigateResetRoutes(routes: {name: string; params?: object}[]) {
    container?.reset({index: routes.length - 1, routes})
  },

  popToTop() {
    if (container?.canGoBack()) container.dispatch(StackActions.popToTop())
  },

  back: () => container?.dispatch(CommonActions.goBack()),

  getCurrentRoute,
  getCurrentStack,
  isCurrentRoute,
  isCurrentStack: (name: string) => getCurrentStack()?.at(-1)?.name === name,
  isModalOpen: isCurrentRoute,
}
