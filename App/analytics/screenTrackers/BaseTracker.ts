/*
 * Sends at most one event for an opened screen, under the name and with the properties that a
 * subclass supplies. The getters ask navigationService afresh on each read, so track has to run
 * while the new screen is on top of the stack.
 */
import type {RootState} from '@/core/store/types'
import {navigationService} from '@/navigation/navigationService'
import {sendEvent} from '../facade'
import type {EventProperties} from '../recorder'

interface Route {
  name: string
  params?: Record<string, unknown>
  state?: {index?: number; routes: Route[]}
}

/**
 * Follows the index of each nested navigator down to the active screen. A route without nested
 * state, or without an index in it, gives its own name.
 */
const shownWithin = ({name, state}: Route): string => {
  const inner = state?.index === undefined ? undefined : state.routes[state.index]
  return inner ? shownWithin(inner) : name
}

/** Decides what opening a screen sends, if anything. Trackers say only the event's name and its properties. */
export class BaseTracker {
  constructor(
    readonly _routeName: string,
    readonly _state: RootState,
  ) {}

  get _eventName(): string | undefined {
    return undefined
  }

  get _properties(): EventProperties | undefined {
    return undefined
  }

  get _currentRouteParams(): Route['params'] {
    return navigationService.getCurrentRoute()?.params
  }

  get _stackRoutes(): Route[] {
    return navigationService.getCurrentStack() ?? []
  }

  get _navigationStackLength() {
    return this._stackRoutes.length
  }

  get _previousRoute() {
    // With fewer than two routes on the stack this is undefined.
    return this._stackRoutes.at(-2)
  }

  get _previousRouteName() {
    return this._previousRoute && shownWithin(this._previousRoute)
  }

  track() {
    if (this._eventName) sendEvent(this._eventName, this._properties)
  }
}
