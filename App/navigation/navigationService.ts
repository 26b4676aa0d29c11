import {
  CommonActions,
  type NavigationAction,
  type NavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
} from '@react-navigation/native'
import {isWeb} from '@/platform/checks'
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

const TABS: readonly string[] = [
  ROUTE_NAMES.BROWSE_TAB,
  ROUTE_NAMES.CHALLENGES_TAB,
  ROUTE_NAMES.FEED_TAB,
  ROUTE_NAMES.CONVERSATIONS_TAB,
]
const DRAWER_ITEMS: readonly string[] = Object.values(DRAWER_ROUTE_NAMES)

/** A redirect that takes two steps is between them. */
let isUnderWay = false

/**
 * Opens a route by its name alone. A screen that is already open is gone back to, not stacked again.
 * Tabs and drawer items lie inside "Main" and may not have been shown yet, so they are reached from the top.
 */
function navigate(name: string, params?: object): void {
  // What is to lie above the other page must not come before it.
  if (isUnderWay) return void setTimeout(() => navigate(name, params))
  const inside = (outer: string) => navigate(outer, {screen: name, initial: false, params})
  if (TABS.includes(name)) inside(DRAWER_ROUTE_NAMES.TABS)
  else if (DRAWER_ITEMS.includes(name)) inside(ROUTE_NAMES.MAIN)
  else container?.navigate(name, params, {pop: true})
}

/** The signed-in screens may still be loading when the service already demands one of them. */
function navigateOnceThere(name: string, params?: object) {
  const isThere = () => container?.getRootState()?.routeNames.includes(name)
  if (isThere()) return navigate(name, params)
  const stop = container?.addListener('state', () => {
    if (!isThere()) return
    stop?.()
    navigate(name, params)
  })
}

function getCurrentRoute(): CurrentRoute | undefined {
  return container?.isReady() ? (container.getCurrentRoute() as CurrentRoute | undefined) : undefined
}

/**
 * Leaves what covers the menu's pages before one of them opens. In one step that page would take the place of the first
 * one in the browser's history, and Back leave the app.
 */
function openInMain(open: () => void) {
  const isCovered = (container?.getRootState()?.index ?? 0) > 0
  if (!isWeb() || !isCovered) return open()
  navigate(ROUTE_NAMES.MAIN)
  isUnderWay = true
  setTimeout(() => {
    isUnderWay = false
    open()
  })
}

/** The routes of the innermost navigator in front, bottom first. */
function getCurrentStack(): CurrentRoute[] | undefined {
  let state = container?.getRootState() as State | undefined
  for (let inner = focusedRoute(state)?.state; inner?.index !== undefined; inner = focusedRoute(inner)?.state) {
    state = inner
  }
  return state?.routes as CurrentRoute[] | undefined
}

const holds = ({routes}: State, key: string): boolean =>
  routes.some((route) => route.key === key || (route.state && holds(route.state, key)))

/** Tells whether a screen is still open, in front or beneath others. */
function isOpen(key?: string) {
  const state = container?.getRootState()
  return !key || !state || holds(state, key)
}

/** Tells whether nothing lies above a page of the outermost screens. */
const isPageInFront = (name: string) => {
  const state = container?.getRootState()
  return state?.routes[state.index]?.name === name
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
  navigateOnceThere,

  navigateNested(name: string, screen: string, params?: unknown, initial = true) {
    navigate(name, nested(screen, initial, params))
  },

  navigateNestedTab(tab: string, screen: string, params?: unknown, initial = true) {
    const page = nested(DRAWER_ROUTE_NAMES.TABS, false, nested(tab, false, nested(screen, initial, params)))
    openInMain(() => navigate(ROUTE_NAMES.MAIN, page))
  },

  navigateNestedDrawer(item: string, stack: string, screen: string, params?: unknown) {
    const page = nested(item, false, nested(stack, false, nested(screen, true, params)))
    openInMain(() => navigate(ROUTE_NAMES.MAIN, page))
  },

  navigateResetRoutes(routes: {name: string; params?: object}[]) {
    container?.reset({index: routes.length - 1, routes})
  },

  popToTop() {
    if (container?.canGoBack()) container.dispatch(StackActions.popToTop())
  },

  /** For what only one kind of navigator understands, such as opening the drawer. */
  dispatch(action: NavigationAction) {
    container?.dispatch(action)
  },

  /** Runs the task once there are screens to move between: at a start they may still be loading. */
  whenReady(task: () => void) {
    if (!container || container.isReady()) return task()
    const stop = container.addListener('ready', () => {
      stop()
      task()
    })
  },

  back: () => container?.dispatch(CommonActions.goBack()),

  /** Tells the options of the screen in front, now and whenever they change. */
  followOptions(listener: (options: object) => void) {
    listener(container?.getCurrentOptions() ?? {})
    return container?.addListener('options', ({data}) => listener(data.options))
  },

  getCurrentRoute,
  getCurrentStack,
  isOpen,
  isCurrentRoute,
  isPageInFront,
  isCurrentStack: (name: string) => getCurrentStack()?.at(-1)?.name === name,
  isModalOpen: isCurrentRoute,
}
