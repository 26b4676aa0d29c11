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
import type {OnwardAction} from './onwardRouter'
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

const inTab = (tab: string, screen: string, params: unknown, initial: boolean) =>
  nested(DRAWER_ROUTE_NAMES.TABS, false, nested(tab, false, nested(screen, initial, params)))

const focusedRoute = (state: State | undefined) =>
  state?.index === undefined ? undefined : (state.routes[state.index] as {name: string; state?: State} | undefined)

const TABS: readonly string[] = [
  ROUTE_NAMES.BROWSE_TAB,
  ROUTE_NAMES.CHALLENGES_TAB,
  ROUTE_NAMES.FEED_TAB,
  ROUTE_NAMES.CONVERSATIONS_TAB,
]
const DRAWER_ITEMS: readonly string[] = Object.values(DRAWER_ROUTE_NAMES)

/** A redirect that takes two steps is between them. */
let isUnderWay = false

/** Tells whether a page stays in front. It may call `leave` later. */
export type Holds = (leave: () => void) => boolean

/** By the key of their page. */
const holders = new Map<string, Holds>()

const isWithin = ({routes}: State, key: string): boolean =>
  routes.some((route) => route.key === key || (route.state && isWithin(route.state, key)))

/** Pages of the menu stay when they are left, so no navigator asks them. */
function isMenuPageHeld(nextItem: string | undefined, leave: () => void) {
  const item = focusedRoute(container?.getRootState()?.routes[0]?.state)
  const pages = item?.name === nextItem ? undefined : item?.state
  return !!pages && [...holders].some(([key, holds]) => isWithin(pages, key) && holds(leave))
}

/**
 * Opens a route by its name alone. A screen that is already open is gone back to, not stacked again.
 * Tabs and drawer items lie inside "Main" and may not have been shown yet, so they are reached from the top.
 */
function navigate(name: string, params?: object, isOnward = false): void {
  // What is to lie above the other page must not come before it.
  if (isUnderWay) return void setTimeout(() => navigate(name, params, isOnward))
  const inside = (outer: string) => navigate(outer, {screen: name, initial: false, params}, isOnward)
  if (TABS.includes(name)) inside(DRAWER_ROUTE_NAMES.TABS)
  else if (DRAWER_ITEMS.includes(name)) inside(ROUTE_NAMES.MAIN)
  else {
    const item = name === ROUTE_NAMES.MAIN && (params as {screen?: string} | undefined)?.screen
    if (item && isMenuPageHeld(item, () => navigate(name, params, isOnward))) return
    container?.dispatch({...CommonActions.navigate(name, params, {pop: true}), isOnward} as OnwardAction)
  }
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
  if (!isWeb() || !isCovered()) return open()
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

/** Tells whether a screen is still open, in front or beneath others. */
function isOpen(key?: string) {
  const state = container?.getRootState()
  return !key || !state || isWithin(state, key)
}

/** Tells whether nothing lies above a page of the outermost screens. */
const isPageInFront = (name: string) => {
  const state = container?.getRootState()
  return state?.routes[state.index]?.name === name
}

/** Tells whether there is a page of that name among the outermost screens. */
const isPageOpen = (name: string) => !!container?.getRootState()?.routes.some((route) => route.name === name)

const isCovered = () => (container?.getRootState()?.index ?? 0) > 0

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
    openInMain(() => navigate(ROUTE_NAMES.MAIN, inTab(tab, screen, params, initial)))
  },

  /** Opens a tab's screen for somebody who may want to return to the page in front: browsers lead back to it. */
  goOnToTab(tab: string, screen: string) {
    navigate(ROUTE_NAMES.MAIN, inTab(tab, screen, {}, true), !isCurrentRoute(screen))
  },

  /** Opens an item of the menu, which lies above any page. */
  openMenuItem: (name: string) => navigate(name, undefined, isCovered()),

  /** Whether something would be lost if the pages that are open were left. */
  hasHeldPage: () => holders.size > 0,

  /** Asks a page before another item of the menu takes its place. Gives back what ends that. */
  holdPage(key: string, holds: Holds) {
    holders.set(key, holds)
    return () => void holders.delete(key)
  },

  navigateNestedDrawer(item: string, stack: string, screen: string, params?: unknown) {
    const page = nested(item, false, nested(stack, false, nested(screen, true, params)))
    openInMain(() => navigate(ROUTE_NAMES.MAIN, page))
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

  back() {
    const goBack = () => container?.dispatch(CommonActions.goBack())
    if (isCovered() || !isMenuPageHeld(undefined, goBack)) goBack()
  },

  /** Tells the options of the screen in front, now and whenever they change. */
  followOptions(listener: (options: object) => void) {
    listener(container?.getCurrentOptions() ?? {})
    return container?.addListener('options', ({data}) => listener(data.options))
  },

  /** Gives what tells later whether the screen in front is still this one. */
  watchFront() {
    const key = getCurrentRoute()?.key
    return () => getCurrentRoute()?.key === key
  },

  getCurrentRoute,
  getCurrentStack,
  isOpen,
  isCurrentRoute,
  isPageInFront,
  isPageOpen,
  isCurrentStack: (name: string) => getCurrentStack()?.at(-1)?.name === name,
  isModalOpen: isCurrentRoute,
}
