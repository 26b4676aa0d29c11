/*
 * Holds the fixed words that analytics events are made of, and the lookups that translate route
 * names, listing kinds and browse views into them. The lookups differ in what they do with an
 * unknown name: a listing kind gives undefined, a route still gives a string, and a view counts as
 * 'offered'. The values themselves end up in events, so changing one changes what is reported.
 */
import {ROUTE_NAMES} from '@/navigation/routeNames'

/** Events and payloads that one module names and another one turns into an event. */
export const TRACKING_KEYS = {
  NEW_ONBOARDING: 'new-onboarding',
  ARTICLE_BROWSE: 'article-browse',
  BECOME_AN_AMBASSADOR: 'become-an-ambassador',
  BECOME_A_PANTRY_KEEPER: 'become-a-pantry-keeper',
  VIEW_BADGE: 'VIEW_BADGE',
} as const

/** Where in the app something was started. */
export const origin = {
  HOME: 'home',
  CHALLENGES: 'challenges',
  CHALLENGE_DETAIL: 'challenge-detail',
  FORUM: 'forum',
  BADGE: 'badge',
  CONVERSATION: 'conversation',
  CONVERSATION_HEADER: 'conversation-header',
  CONVERSATIONS: 'conversations',
  ARTICLE_DETAILS: 'article-details',
  SIGN_UP: 'sign-up',
  MAIN_MENU: 'main-menu',
  ARTICLE_MANAGEMENT: 'article-management',
  ARTICLE_MANAGEMENT_COPY_LISTING: 'article-management-copy-listing',
  PUBLIC_PROFILE: 'public_profile',
  ADVERT_MODAL_REQUESTING: 'advert_modal_requesting',
  USER_ARTICLES: 'user-articles',
  LOGIN: 'login',
  ONBOARDING: 'onboarding',
  SECTION_BANNER: 'section-banner',
  SIDEBAR_LINK: 'sidebar-link',
  NEARBY_USERS: 'nearby-users',
  MY_BADGES: 'my-badges',
  EVENT_DETAIL: 'event-detail',
  EVENT_CREATE_SUCCESS_MODAL: 'add-event-success-modal',
  COMMUNITY_TAB: 'community-tab',
  EVENTS_BROWSE: 'events-browse',
  EVENT_MANAGEMENT: 'event-management',
  MY_EVENTS: 'my-events',
  ITEM_CREATE_MENU: 'item-create-menu',
} as const

/**
 * The const assertion keeps the exact words as types, here and in the tables below, so TypeScript
 * can tell a listed value from any other text.
 */
export const preference = {OPT_IN: 'opt-in', OPT_OUT: 'opt-out'} as const

export const sortOrder = {
  NEWEST: 'newest',
  CLOSEST: 'closest',
  HIGHEST_PRICE: 'highest_price',
  LOWEST_PRICE: 'lowest_price',
} as const

/**
 * The second value is written with a space, unlike the hyphens and underscores of the other
 * labels.
 */
export const location = {HOME: 'home', CURRENT_LOCATION: 'current location'} as const

export const foodSource = {PERSONAL: 'personal', VOLUNTEER: 'volunteer'} as const

export const MAIN_BROWSER_FILTER = 'main_browse_filter'

/**
 * Like actions carry one of these words in their payload, and it decides whether an event is sent:
 * a like is reported, an unlike is not.
 */
export const LIKE_ACTION = {LIKE: 'like', UNLIKE: 'unlike'} as const

/**
 * trackPageChange dispatches this type and the tracking reducer handles it, so both have to take
 * it from here.
 */
export const NAVIGATION_ACTION_TYPES = {NAVIGATE: 'Navigation/NAVIGATE'} as const

/** The label that events carry for each kind of listing. */
export const TrackingSection = {
  FREE_FOOD: 'food',
  FREE_PRODUCT: 'product',
  SELL_PRODUCT: 'sell_product',
  BORROW: 'borrow',
  WANTED_PRODUCT: 'wanted_product',
  MADE_FOOD: 'made_food',
  MADE_PRODUCT: 'made_product',
  WANTED_FOOD: 'wanted_food',
} as const

/**
 * The type shares its name with the object but stands for the labels, such as 'food', not for the
 * keys, such as FREE_FOOD.
 */
export type TrackingSection = (typeof TrackingSection)[keyof typeof TrackingSection]

/**
 * Keys and labels differ for the free kinds, which is why the lookup below compares keys:
 * 'free_food' gives 'food', while 'food' itself matches no key and gives undefined.
 */
const sections = Object.entries(TrackingSection)

/** A kind of listing is the section's key in lower case: "free_food" belongs to FREE_FOOD. */
export const trackingSectionFromSubcategory = (subcategory?: string | null): TrackingSection | undefined =>
  sections.find(([key]) => key.toLowerCase() === subcategory)?.[1]

/**
 * A screen and the tab that holds it have separate route names but share an origin, so either one
 * leads to the same label.
 */
const tabOrigins: Record<string, string> = {
  [ROUTE_NAMES.MAIN]: origin.HOME,
  [ROUTE_NAMES.MAIN_BROWSE]: origin.HOME,
  [ROUTE_NAMES.BROWSE_TAB]: origin.HOME,
  [ROUTE_NAMES.CHALLENGES]: origin.CHALLENGES,
  [ROUTE_NAMES.CHALLENGES_TAB]: origin.CHALLENGES,
  [ROUTE_NAMES.FEED]: origin.FORUM,
  [ROUTE_NAMES.FEED_TAB]: origin.FORUM,
  [ROUTE_NAMES.CONVERSATIONS]: origin.CONVERSATIONS,
  [ROUTE_NAMES.CONVERSATIONS_TAB]: origin.CONVERSATIONS,
}

/**
 * A route that is not in the table, or no route at all, still gives a string and not undefined.
 */
export const originFromRoute = (routeName?: string) => tabOrigins[routeName ?? ''] ?? ''

/**
 * Only views with a category of their own are listed; the function below covers the rest.
 */
const browseCategories: Record<string, string> = {
  'browse-sell-product': 'sell',
  'browse-borrow': 'borrow',
  'browse-wanted-product': 'wanted',
}

/**
 * 'browse-borrow' gives 'borrow', while an unlisted or missing view gives 'offered'. A caller that
 * wants to tell a missing view apart has to check before calling.
 */
export const getTrackingCategoryFromSectionView = (sceneView?: string) => browseCategories[sceneView ?? ''] ?? 'offered'
