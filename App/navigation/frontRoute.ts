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

/** These come and go by themselves, above the place where the user still is. */
const PASSING: string[] = [ROUTE_NAMES.BANNER_PICKUP_ARRANGED, ROUTE_NAMES.BANNER_CONFIRM_FLIP_TO_FREE]

export const isPassing = (name = '') => PASSING.includes(name)

/** The tab in front, unless a page or another item of the menu covers the tabs. */
export function tabInFront(root: State): string | undefined {
  const main = root.routes.findLast(({name}) => !isPassing(name)) as Holder | undefined
  const item = front(main?.state)
  if (main?.name !== ROUTE_NAMES.MAIN || (item && item.name !== DRAWER_ROUTE_NAMES.TABS)) return undefined
  return front(item?.state)?.name ?? ROUTE_NAMES.BROWSE_TAB
}
