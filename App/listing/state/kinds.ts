/** The eight kinds of listing, worked out from a listing's section and payment type. */
export const Subcategory = {
  FREE_FOOD: 'free_food',
  FREE_PRODUCT: 'free_product',
  SELL_PRODUCT: 'sell_product',
  BORROW: 'borrow',
  WANTED_PRODUCT: 'wanted_product',
  MADE_FOOD: 'made_food',
  MADE_PRODUCT: 'made_product',
  WANTED_FOOD: 'wanted_food',
} as const
export type Subcategory = (typeof Subcategory)[keyof typeof Subcategory]

/** The coarser categories of the create menu, the alert preferences and analytics. */
export const ArticleCategory = {
  FREE: 'free',
  PRODUCT: 'free_product',
  SELL: 'sell',
  BORROW: 'borrow',
  WANTED: 'wanted',
  MADE: 'made',
} as const
export type ArticleCategory = (typeof ArticleCategory)[keyof typeof ArticleCategory]

const browseViews = {
  BROWSE_FREE_FOOD: 'browse-free-food',
  BROWSE_FREE_PRODUCT: 'browse-free-product',
  BROWSE_SELL_PRODUCT: 'browse-sell-product',
  BROWSE_BORROW: 'browse-borrow',
  BROWSE_WANTED_PRODUCT: 'browse-wanted-product',
} as const
const mapViews = {
  MAP_ALL: 'map-all',
  MAP_FREE_ALL: 'map-free-all',
  MAP_SELL_PRODUCT: 'map-sell-product',
  MAP_BORROW: 'map-borrow',
  MAP_WANTED_PRODUCT: 'map-wanted-product',
} as const
const searchViews = {
  SEARCH_ALL: 'search-all',
  SEARCH_FREE_ALL: 'search-free-all',
  SEARCH_SELL_PRODUCT: 'search-sell-product',
  SEARCH_BORROW: 'search-borrow',
  SEARCH_WANTED_PRODUCT: 'search-wanted-product',
} as const
const articleFilterViews = {
  ARTICLE_FILTER_ALL: 'article-filter-all',
  ARTICLE_FILTER_FREE_ALL: 'article-filter-free-all',
  ARTICLE_FILTER_SELL_PRODUCT: 'article-filter-sell-product',
  ARTICLE_FILTER_BORROW: 'article-filter-borrow',
  ARTICLE_FILTER_WANTED_PRODUCT: 'article-filter-wanted-product',
} as const

/** The list views: tabs of the browse list, the map, search, and the filter on a person's own listings. */
export const SceneView = {...browseViews, ...mapViews, ...searchViews, ...articleFilterViews} as const
export type SceneView = (typeof SceneView)[keyof typeof SceneView]

/** True for exactly the given views and kinds; anything else, nothing included, is none of them. */
function oneOf(...members: readonly string[]) {
  const known = new Set<unknown>(members)
  return (value?: unknown) => known.has(value)
}

const {FREE_FOOD, FREE_PRODUCT, SELL_PRODUCT, BORROW, WANTED_PRODUCT, MADE_FOOD, MADE_PRODUCT, WANTED_FOOD} =
  Subcategory
const {BROWSE_FREE_FOOD, BROWSE_FREE_PRODUCT, BROWSE_SELL_PRODUCT, BROWSE_BORROW, BROWSE_WANTED_PRODUCT} = browseViews
const {MAP_FREE_ALL, MAP_SELL_PRODUCT, MAP_BORROW, MAP_WANTED_PRODUCT} = mapViews

export const isOffered = oneOf(
  FREE_FOOD,
  FREE_PRODUCT,
  WANTED_FOOD,
  WANTED_PRODUCT,
  BROWSE_FREE_FOOD,
  BROWSE_FREE_PRODUCT,
  MAP_FREE_ALL,
)
export const isFree = oneOf(FREE_FOOD, FREE_PRODUCT)
export const isFood = oneOf(FREE_FOOD, BROWSE_FREE_FOOD)
export const isSell = oneOf(SELL_PRODUCT, BROWSE_SELL_PRODUCT, MAP_SELL_PRODUCT)
export const isBorrow = oneOf(BORROW, BROWSE_BORROW, MAP_BORROW)
export const isMade = oneOf(MADE_FOOD, MADE_PRODUCT)
/** Not the map's view: the map asks `isMapWanted`. */
export const isWanted = oneOf(WANTED_FOOD, WANTED_PRODUCT, BROWSE_WANTED_PRODUCT)
export const isBrowse = oneOf(...Object.values(browseViews))
export const isBrowseOffered = oneOf(BROWSE_FREE_FOOD, BROWSE_FREE_PRODUCT)
export const isBrowseBorrow = oneOf(BROWSE_BORROW)
export const isBrowseWanted = oneOf(BROWSE_WANTED_PRODUCT)
export const isMap = oneOf(...Object.values(mapViews))
export const isMapOffered = oneOf(MAP_FREE_ALL)
export const isMapWanted = oneOf(MAP_WANTED_PRODUCT)
export const isSearch = oneOf(...Object.values(searchViews))
export const isProduct = oneOf(BROWSE_FREE_PRODUCT, BROWSE_SELL_PRODUCT, BROWSE_BORROW, BROWSE_WANTED_PRODUCT)

export function getCategoryFromSubcategory(kind?: unknown): ArticleCategory {
  if (isSell(kind)) return ArticleCategory.SELL
  if (isBorrow(kind)) return ArticleCategory.BORROW
  if (isMade(kind)) return ArticleCategory.MADE
  return isWanted(kind) ? ArticleCategory.WANTED : ArticleCategory.FREE
}

export const ALL = 'all'

/** What analytics calls the views of a family, given in the order: all, free, sell, borrow, wanted. */
function categoryNames(views: Record<string, string>): Readonly<Record<string, string>> {
  const names = [ALL, ArticleCategory.FREE, ArticleCategory.SELL, ArticleCategory.BORROW, ArticleCategory.WANTED]
  return Object.fromEntries(Object.values(views).map((view, index) => [view, names[index] ?? ALL]))
}
export const SEARCH_CATEGORY_FROM_SECTION = categoryNames(searchViews)
export const PROFILE_CATEGORY_FROM_SECTION = categoryNames(articleFilterViews)
export const MAP_CATEGORY_FROM_SECTION = categoryNames(mapViews)

/** The sections that a push about new listings names. */
export const NewArticleNotifications = {
  NOTIFICATION_FOOD: 'food',
  NOTIFICATION_PRODUCT: 'product',
  NOTIFICATION_PAYMENT_PRODUCT: 'payment_product',
  NOTIFICATION_BORROW: 'borrow',
  NOTIFICATION_WANTED_PRODUCT: 'wanted_product',
} as const

const VIEWS_BY_NOTIFICATION = new Map<string | undefined, SceneView>([
  [NewArticleNotifications.NOTIFICATION_FOOD, BROWSE_FREE_FOOD],
  [NewArticleNotifications.NOTIFICATION_PRODUCT, BROWSE_FREE_PRODUCT],
  [NewArticleNotifications.NOTIFICATION_PAYMENT_PRODUCT, BROWSE_SELL_PRODUCT],
  [NewArticleNotifications.NOTIFICATION_BORROW, BROWSE_BORROW],
  [NewArticleNotifications.NOTIFICATION_WANTED_PRODUCT, BROWSE_WANTED_PRODUCT],
])

/** The browse list that such a push opens: that of its first section. */
export const getSceneViewFromNewArticleNotification = ([first]: readonly string[]): SceneView =>
  VIEWS_BY_NOTIFICATION.get(first) ?? BROWSE_FREE_PRODUCT
