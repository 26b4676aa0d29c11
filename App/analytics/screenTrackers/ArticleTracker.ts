/*
 * Decides what opening the create, details and map screens of listings sends. BaseTracker's track
 * sends only if _eventName finds the route in the events table, and _properties then adds the
 * section being created or where a listing was opened from.
 */
import {readForm} from '@/creation/state/form'
import {getArticle} from '@/listing/state/article'
import {subcategoryFromArticle} from '@/listing/state/subcategory'
import {ROUTE_NAMES} from '@/navigation/routeNames'
import {trackingSectionFromSubcategory} from '../vocabulary'
import {BaseTracker} from './BaseTracker'

const events: Record<string, string> = {
  [ROUTE_NAMES.ARTICLE_CREATE]: 'ARTICLE_CREATE_STARTED',
  [ROUTE_NAMES.ARTICLE_DETAILS]: 'NAVIGATE_ARTICLE_DETAILS',
  [ROUTE_NAMES.ARTICLES_MAP]: 'NAVIGATE_MAP',
}

const origins: Record<string, string> = {
  [ROUTE_NAMES.ARTICLES_MAP]: 'article-map',
  [ROUTE_NAMES.MAIN_BROWSE]: 'article-browse',
}

export class ArticleTracker extends BaseTracker {
  override get _eventName() {
    return events[this._routeName]
  }

  override get _properties() {
    if (this._routeName === ROUTE_NAMES.ARTICLE_CREATE) {
      return {section: trackingSectionFromSubcategory(readForm(this._state, 'category'))}
    }
    return this._routeName === ROUTE_NAMES.ARTICLE_DETAILS ? this.details() : undefined
  }

  /** Only a listing opened from the map or the browse list says which one it is. */
  private details() {
    // The previous route's name is that of its innermost screen, so the browse list is found even
    // inside another navigator. From elsewhere the event still goes out, without properties.
    const origin = origins[this._previousRouteName ?? '']
    if (!origin) return undefined
    const id = this._currentRouteParams?.id as number | undefined
    const listing = getArticle(this._state, id)
    // If the store does not have the listing, the id and the origin are sent all the same.
    const article_section = listing && trackingSectionFromSubcategory(subcategoryFromArticle(listing))
    return {article_id: id, origin, article_section}
  }
}
