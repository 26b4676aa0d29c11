/*
 * Holds the table that says, for each scene view, which sections it lists, which payment type it
 * asks for and under which key its filters are kept. Three small readers look a view up in it, and
 * request building relies on them for the section and payment parameters. The other maps go the
 * opposite way, from a kind of listing, a section or a route to the view or part of the state that
 * belongs to it.
 */
import {SceneView, Subcategory} from '@/listing/state/kinds'
import {Section} from '@/listing/state/sections'
import {ROUTE_NAMES} from '@/navigation/routeNames'

/** What the service calls the ways of handing something over. */
export const paymentTypes = {
  FREE: 'no_payment_type',
  SUGGESTED: 'payment_suggested',
  REQUIRED: 'payment_required',
} as const

interface ViewSettings {
  sections: readonly Section[]
  paymentType?: string
  /** The key of the view's filter record; a view without one has no filters. */
  filter?: SceneView
}

/**
 * The presets below carry no filter key. Map, search and article-filter views share them as they
 * are, while browse views spread them and add a key of their own, which leaves the shared object
 * untouched.
 */
const {FOOD, PRODUCT, BORROW, WANTED_FOOD, WANTED_PRODUCT} = Section
const FREE: ViewSettings = {sections: [FOOD, PRODUCT], paymentType: paymentTypes.FREE}
const SOLD: ViewSettings = {sections: [PRODUCT], paymentType: paymentTypes.SUGGESTED}
const LENT: ViewSettings = {sections: [BORROW]}
const SOUGHT: ViewSettings = {sections: [WANTED_PRODUCT]}
const EVERYTHING: ViewSettings = {sections: [FOOD, PRODUCT, BORROW, WANTED_FOOD, WANTED_PRODUCT]}

/**
 * The Record type demands an entry for each SceneView, so adding a view there fails to compile
 * until its sections are given here.
 */
const VIEWS: Record<SceneView, ViewSettings> = {
  'browse-free-food': {sections: [FOOD], paymentType: paymentTypes.FREE, filter: 'browse-free-food'},
  'browse-free-product': {sections: [PRODUCT], paymentType: paymentTypes.FREE, filter: 'browse-free-product'},
  'browse-sell-product': {...SOLD, filter: 'browse-sell-product'},
  'browse-borrow': {...LENT, filter: 'browse-borrow'},
  'browse-wanted-product': {...SOUGHT, filter: 'browse-wanted-product'},
  // The map shows no food that people look for.
  'map-all': {sections: [FOOD, PRODUCT, BORROW, WANTED_PRODUCT]},
  'map-free-all': {...FREE, filter: 'map-free-all'},
  'map-sell-product': SOLD,
  'map-borrow': LENT,
  'map-wanted-product': SOUGHT,
  'search-all': EVERYTHING,
  'search-free-all': FREE,
  'search-sell-product': SOLD,
  'search-borrow': LENT,
  'search-wanted-product': SOUGHT,
  'article-filter-all': EVERYTHING,
  'article-filter-free-all': FREE,
  'article-filter-sell-product': SOLD,
  'article-filter-borrow': LENT,
  'article-filter-wanted-product': SOUGHT,
}

/**
 * Takes any string. An unknown or absent view gives an empty object, so sectionsFromView answers
 * with an empty list and paymentTypeFromView with undefined instead of throwing.
 */
const settings = (view?: string): Partial<ViewSettings> => VIEWS[view as SceneView] ?? {}

export const sectionsFromView = (view?: string) => settings(view).sections ?? []
export const paymentTypeFromView = (view?: string) => settings(view).paymentType
export const filterSettings = (view?: string) => settings(view).filter ?? ''

/** The browse list that shows a kind of listing. */
export const viewFromSubcategory: Partial<Record<Subcategory, SceneView>> = {
  [Subcategory.FREE_FOOD]: SceneView.BROWSE_FREE_FOOD,
  [Subcategory.FREE_PRODUCT]: SceneView.BROWSE_FREE_PRODUCT,
  [Subcategory.SELL_PRODUCT]: SceneView.BROWSE_SELL_PRODUCT,
  [Subcategory.BORROW]: SceneView.BROWSE_BORROW,
  [Subcategory.WANTED_PRODUCT]: SceneView.BROWSE_WANTED_PRODUCT,
  [Subcategory.MADE_FOOD]: SceneView.BROWSE_FREE_FOOD,
  [Subcategory.MADE_PRODUCT]: SceneView.BROWSE_FREE_PRODUCT,
}
/**
 * Covers only two sections; for the others the lookup gives undefined, which callers have to
 * handle.
 */
export const viewFromSection: Partial<Record<Section, SceneView>> = {
  [FOOD]: SceneView.BROWSE_FREE_FOOD,
  [PRODUCT]: SceneView.BROWSE_FREE_PRODUCT,
}

/** The part of the preferences and listings that the screen of a route works on. */
export const stateKeyFromRoute: Readonly<Record<string, 'map' | 'browse' | undefined>> = {
  [ROUTE_NAMES.ARTICLES_MAP]: 'map',
  [ROUTE_NAMES.MAIN_BROWSE]: 'browse',
}
