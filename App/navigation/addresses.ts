import {getStateFromPath, type NavigationState, type PartialState} from '@react-navigation/native'
import {isOnboardingStep} from './frontRoute'
import {
  drawerPaths,
  getNumber,
  LINK_PATHS,
  linkConfig,
  type Paths,
  pagePaths,
  type Screens,
  tabPaths,
} from './linkPaths'
import {DRAWER_ROUTE_NAMES as DRAWER, ROUTE_NAMES as ROUTES} from './routeNames'

/*
 * The addresses of the web app's pages. A screen without one shows the address of the page beneath it: modals, and
 * steps that make no sense without what came before them.
 */

const tabs: Paths = {...tabPaths, [ROUTES.CHALLENGES_TAB]: 'challenges', [ROUTES.FEED_TAB]: 'forum'}

const drawer: Paths = {
  ...drawerPaths,
  [DRAWER.USER_LEVELS]: LINK_PATHS.LEVELS,
  [DRAWER.USER_EVENTS]: 'my-events',
  [DRAWER.HELP_CENTRE]: 'help',
}

const signedOutPages: Paths = {
  [ROUTES.ONBOARDING_PLEDGE]: 'pledge',
  [ROUTES.LOGIN]: LINK_PATHS.LOGIN,
  [ROUTES.LOGIN_PASSWORD]: 'login-password',
  [ROUTES.SIGNUP]: 'sign-up',
  [ROUTES.FORGOT_PASSWORD]: 'forgotten-password',
  [ROUTES.CHECK_EMAIL]: 'check-email',
  [ROUTES.TOKEN_EXPIRED]: 'link-expired',
}

const signedInPages: Record<string, string | string[]> = {
  ...pagePaths,
  [ROUTES.ONBOARDING_WELCOME]: 'welcome',
  [ROUTES.ONBOARDING_TERMS_AND_CONDITIONS]: 'welcome/terms',
  [ROUTES.ONBOARDING_EMAIL_SET]: 'welcome/email',
  [ROUTES.ONBOARDING_LOCATION]: 'welcome/location',
  [ROUTES.ONBOARDING_USERS_NEAR_ME]: 'welcome/neighbours',
  [ROUTES.MARKETING_PREFERENCE]: 'welcome/news',
  [ROUTES.ONBOARDING_SUCCESS]: 'welcome/done',
  [ROUTES.VERIFICATION_SMS]: 'verify-phone',
  [ROUTES.ARTICLE_DETAILS]: `${LINK_PATHS.ARTICLES}/:id`,
  [ROUTES.ARTICLE_PICKUP_LOCATION]: 'pickup-map/:id',
  [ROUTES.ARTICLE_OFFER]: 'make-an-offer/:id',
  [ROUTES.USER_ARTICLE]: `${LINK_PATHS.USER_ARTICLES}/:id`,
  [ROUTES.ARTICLE_SEARCH]: LINK_PATHS.SEARCH,
  [ROUTES.ARTICLES_MAP]: 'map',
  [ROUTES.ARTICLE_CREATE]: 'new-listing',
  [ROUTES.ARTICLE_EDIT]: 'edit-listing/:id',
  [ROUTES.ARTICLE_CREATE_LOCATION]: ['edit-listing/place/:id', 'new-listing/place'],
  [ROUTES.BUSINESS_INFORMATION]: 'businesses',
  [ROUTES.CLAIM_COLLECTION]: 'claim-a-collection',
  [ROUTES.CHALLENGE_DETAIL]: 'challenges/:id',
  [ROUTES.CHALLENGE_CONFIRM]: 'challenges/:id/claim',
  // The second address is that of a request, which has no conversation yet.
  [ROUTES.MESSAGES]: [`${LINK_PATHS.CONVERSATIONS}/:conversationId`, 'new-request/:articleId'],
  [ROUTES.CONVERSATION_INFORMATION]: 'conversation-info/:id',
  [ROUTES.READ_STATUS]: 'read-status/:conversationId/:messageId',
  [ROUTES.PICKUP_DETAILS]: 'pickup-details/:conversationId',
  [ROUTES.MODAL_PICKUP_DETAILS_MAP]: 'pickup-details/:conversationId/map',
  [ROUTES.REQUEST_WITH_TIME]: 'request/:articleId',
  [ROUTES.STORY_DETAIL]: 'forum/:id',
  [ROUTES.STORY_CREATE]: 'new-post',
  [ROUTES.STORY_CREATE_CHARTER]: 'posting-charter',
  [ROUTES.ACTIVITY_STREAM]: 'activity',
  [ROUTES.USER_PROFILE]: `${LINK_PATHS.USERS}/:id`,
  [ROUTES.BADGES]: 'badges-of/:id',
  [ROUTES.BADGE_INFORMATION]: 'badges/:id',
  [ROUTES.LEVELS_LIST]: 'levels',
  [ROUTES.EVENT_EDIT]: `${LINK_PATHS.EVENTS}/edit`,
  [ROUTES.MANAGE_EVENT]: `${LINK_PATHS.EVENTS}/manage`,
  [ROUTES.GUIDE]: 'guide',
  [ROUTES.COMMUNITY_IMPACT]: 'community-impact',
}

const paths = {...tabs, ...drawer, ...signedOutPages, ...signedInPages}

const ids = {id: Number, articleId: Number, conversationId: Number, messageId: Number}

/** Ids are numbers above zero; any other address is none of ours. Events take theirs as texts, as in links. */
function pageConfig([name, path]: [string, string | string[]]) {
  if (name in pagePaths) return [name, path]
  const [first = '', ...alias] = [path].flat().map((pattern) => pattern.replace(/:\w+/g, '$&([1-9]\\d*)'))
  return [name, {path: first, parse: ids, alias: alias.map((other) => ({path: other, parse: ids}))}]
}

const pages: Screens = Object.fromEntries(Object.entries({...signedOutPages, ...signedInPages}).map(pageConfig))

export const addressConfig = linkConfig(tabs, drawer, pages)

const withIds: string[] = [LINK_PATHS.ARTICLES, LINK_PATHS.USERS, LINK_PATHS.CONVERSATIONS]

/** Links to listings, people and conversations may carry more than the id, such as a title. */
function plainPath(path: string) {
  const prefix = withIds.find((start) => path.startsWith(`${start}/`))
  return prefix ? `${prefix}/${getNumber(path, prefix)}` : path
}

/** The page beneath a map, to which the chosen place goes back. */
function formOf({name, params}: Pick<Route, 'name' | 'params'>) {
  if (name === ROUTES.MODAL_PICKUP_DETAILS_MAP) return {name: ROUTES.PICKUP_DETAILS, params}
  if (name === ROUTES.ARTICLE_CREATE_LOCATION)
    return {name: params ? ROUTES.ARTICLE_EDIT : ROUTES.ARTICLE_CREATE, params}
  return undefined
}

function pageAt(address: string) {
  const path = plainPath(address.replace(/[?#].*$/, '').replace(/^\/+|\/+$/g, ''))
  // The address bar gets this path back, so it begins with a "/".
  const state = getStateFromPath(`/${path}`, addressConfig)
  const page = state?.routes.at(-1)
  // Beneath the signed-out pages lies the landing page in place of the tabs.
  if (page && page.name in signedOutPages) return {index: 1, routes: [{name: ROUTES.LANDING}, page]}
  const form = page && formOf(page)
  return form ? {index: 2, routes: [{name: ROUTES.MAIN}, form, page]} : state
}

export interface Visitor {
  isSignedIn: boolean
  /** Nothing is missing from their account any more. */
  hasSettledIn: boolean
}

/**
 * The screens of an address, or the first one where it is no address of theirs. A query is left out: no page needs one,
 * and it might hold anything.
 */
export function screensAt(address: string, {isSignedIn, hasSettledIn}: Visitor) {
  const first = {name: isSignedIn ? ROUTES.MAIN : ROUTES.LANDING}
  const page = pageAt(address)
  const isTheirs = page?.routes[0]?.name === first.name && !(hasSettledIn && isOnboardingStep(page.routes.at(-1)?.name))
  return isTheirs ? page : {routes: [first]}
}

type State = NavigationState | Omit<PartialState<NavigationState>, 'stale'>
type Route = State['routes'][number]

const fill = (pattern: string, params: Record<string, unknown>) =>
  pattern.replace(/:(\w+)/g, (_, name) => encodeURIComponent(String(params[name])))

function addressOfRoute({name, params = {}}: Route) {
  const given = params as Record<string, unknown>
  const isGiven = (pattern: string) => (pattern.match(/(?<=:)\w+/g) ?? []).every((param) => given[param] != null)
  const pattern = [paths[name] ?? []].flat().find(isGiven)
  return pattern === undefined ? undefined : fill(pattern, given)
}

function addressIn({index, routes, type}: State): string | undefined {
  const shown = routes.slice(0, (index ?? routes.length - 1) + 1).reverse()
  // Only in a stack do the earlier routes lie beneath the one in front.
  const candidates = type === undefined || type === 'stack' ? shown : shown.slice(0, 1)
  for (const route of candidates) {
    const address = (route.state && addressIn(route.state)) ?? addressOfRoute(route)
    if (address !== undefined) return address
  }
  return undefined
}

/** Holds nothing but ids, whatever else the screens were given. */
export const addressOf = (state: State) => `/${addressIn(state) ?? ''}`
