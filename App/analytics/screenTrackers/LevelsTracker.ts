/*
 * Sends an event for the LEVELS route alone, with the user's points and levels as its properties.
 */
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {BaseTracker} from './BaseTracker'
import {getLevelsTracking} from './getLevelsTracking'

export class LevelsTracker extends BaseTracker {
  override get _eventName() {
    return this._routeName === ROUTE_NAMES.LEVELS ? 'NAVIGATE_LEVELS' : undefined
  }

  override get _properties() {
    // No origin is passed, so it becomes the main menu once the points are known.
    return {...getLevelsTracking(this._state)}
  }
}
