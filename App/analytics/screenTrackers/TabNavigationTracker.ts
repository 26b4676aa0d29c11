/*
 * Sends one event for the feed and another for the browse tab, and adds the category of the chosen
 * listing view to the latter.
 */
import {readPreferences} from '@/core/store/preferences'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {getTrackingCategoryFromSectionView} from '../vocabulary'
import {BaseTracker} from './BaseTracker'

export class TabNavigationTracker extends BaseTracker {
  /**
   * The rule that picks this tracker matches against the same list, so a route added here is also
   * routed here.
   */
  static readonly routes: readonly string[] = [ROUTE_NAMES.MAIN_BROWSE, ROUTE_NAMES.FEED]

  override get _eventName() {
    return this._routeName === ROUTE_NAMES.FEED ? 'NAVIGATE_FEED' : 'NAVIGATE_HOME'
  }

  override get _properties() {
    const view = readPreferences(this._state, 'browse', 'activeSceneView')
    // Without a stored view the category is left out, because the mapping would otherwise report
    // its default, 'offered'.
    if (this._routeName === ROUTE_NAMES.FEED || !view) return undefined
    return {'section-category': getTrackingCategoryFromSectionView(view)}
  }
}
