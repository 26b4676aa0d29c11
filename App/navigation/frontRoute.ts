import type {NavigationState, ParamListBase, PartialState, Route} from '@react-navigation/native'
import type {ReactNode} from 'react'
import {DRAWER_ROUTE_NAMES, ROUTE_NAMES} from './routeNames'

type State = NavigationState | PartialState<NavigationState>
type Holder = Route<keyof ParamListBase> & {state?: State}

export interface FrameProps {
  /** Of the root stack. */
  state: NavigationState
  children: ReactNode
}

const front = (state?: State) => state?.routes[state.index ?? state.routes.length - 1] as Holder | undefined

/** The tab in front, unless a page or another item of the menu covers the tabs. */
export function tabInFront(root: State): string | undefined {
  const main = front(root)
  const item = front(main?.state)
  if (main?.name !== ROUTE_NAMES.MAIN || (item && item.name !== DRAWER_ROUTE_NAMES.TABS)) return undefined
  return front(item?.state)?.name ?? ROUTE_NAMES.BROWSE_TAB
}
