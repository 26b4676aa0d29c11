/*
 * Runs page changes through the real thunk, reducer and trackers, and checks the one Mixpanel
 * event that comes out. The first import matters for its side effect: it registers the trackers of
 * the signed-in screens, without which only the onboarding, landing and login rules would exist.
 * Each case builds a navigation stack, opens its last route and compares the name and properties
 * recorded. A separate test checks the level arithmetic directly.
 */
import '../signedInTracking'
import {fromJS} from 'immutable'
import type {RootState} from '@/core/store/types'
import {navigationService} from '@/navigation/navigationService'
import {clearRecordedEvents, recordedEvents} from '../recorder'
import {trackingReducer} from '../trackingReducer'
import {trackPageChange} from '../trackPageChange'
import {getLevelsTracking} from './getLevelsTracking'

/**
 * A route can hold a navigator of its own in state, so the type refers to itself.
 */
interface Route {
  name: string
  params?: object
  state?: {index: number; routes: Route[]}
}

/**
 * The account below has 60 points, which lies between these two thresholds.
 */
const levels = {
  0: {points: 0, title: 'Seed', orderedId: '0'},
  1: {points: 100, title: 'Sprout', orderedId: '1'},
}
/**
 * The ids 12 and 5 become text keys here, as object keys do, which is why a lookup has to turn a
 * numeric id into a string.
 */
const slices = {
  account: {id: 42, activity: {points: {total: 60}}},
  article: {category: 'borrow'},
  articles: {items: {12: {section: 'product', collectionId: 3}}},
  challenges: {items: {5: {meta: {name: 'Mend it', points: 20}, participants: {total: 9}, helps: [1, 2]}}},
  levels: {userLevels: {items: levels}},
  preferences: {browse: {activeSceneView: 'browse-sell-product'}},
}
/**
 * Only the slices become Immutable; the object around them stays plain, because readers take
 * state.articles first and call getIn on that.
 */
const state = Object.fromEntries(
  Object.entries(slices).map(([key, slice]) => [key, fromJS(slice)]),
) as unknown as RootState

/**
 * The tab sits two navigators deep, so a case can vary what lies beneath a detail screen. Over
 * Browse the article's origin is 'article-browse', and with ArticlesMap in between it is
 * 'article-map'.
 */
const main = (tab: string): Route => ({
  name: 'Main',
  state: {index: 0, routes: [{name: 'TabsDrawer', state: {index: 0, routes: [{name: tab}]}}]},
})

/** Opens the last of these routes and gives what product analytics hears of it. */
function open(...routes: Route[]) {
  // The recorder is shared by all cases, so events of an earlier one would otherwise be found
  // first.
  clearRecordedEvents()
  const container = {
    isReady: () => true,
    getCurrentRoute: () => routes.at(-1),
    getRootState: () => ({index: routes.length - 1, routes}),
  }
  // This has to come before trackPageChange, which asks the navigation service for the current
  // route.
  navigationService.setTopLevelNavigator(container as never)
  // Passing undefined makes the reducer start from its initial state on each dispatch, so no user
  // id carries over between cases.
  const dispatch = (action: object) => trackingReducer(undefined, action as never)
  trackPageChange()(dispatch as never, () => state)
  const event = recordedEvents().find(({provider}) => provider === 'mixpanel')
  return event && [event.name, event.properties]
}

const source = 'ios'

// Each case lists the routes from bottom to top and then the expected event, where undefined means
// that Mixpanel hears nothing.
test.each<[Route[], unknown]>([
  [
    [main('Browse'), {name: 'ArticlesMap'}, {name: 'ArticleDetails', params: {id: 12}}],
    ['NAVIGATE_ARTICLE_DETAILS', {article_id: 12, origin: 'article-map', article_section: 'product', source}],
  ],
  [
    [main('Browse'), {name: 'ArticleDetails', params: {id: 99}}],
    ['NAVIGATE_ARTICLE_DETAILS', {article_id: 99, origin: 'article-browse', article_section: undefined, source}],
  ],
  [
    [main('Conversations'), {name: 'ArticleDetails', params: {id: 12}}],
    ['NAVIGATE_ARTICLE_DETAILS', {source}],
  ],
  [[{name: 'ArticleCreate'}], ['ARTICLE_CREATE_STARTED', {section: 'borrow', source}]],
  [[{name: 'ArticleSearch'}], undefined],
  [[{name: 'UserLevelsDrawer'}], undefined],
  [[{name: 'UserImpactDrawer'}], ['NAVIGATE_USER_IMPACT', {origin: 'main-menu', source}]],
  [
    [{name: 'SettingsProfile', params: {fromSectionBanner: true}}],
    ['NAVIGATE_SETTINGS_PROFILE', {origin: 'section-banner', source}],
  ],
  [[{name: 'Messages', params: {conversationId: 7}}], undefined],
  [
    [{name: 'Messages', params: {articleId: 12}}],
    ['ARTICLE_REQUEST_STARTED', {article_id: 12, article_section: 'product', collection_id: 3, source}],
  ],
  [
    [{name: 'RequestWithTime', params: {articleId: 99}}],
    ['ARTICLE_REQUEST_STARTED', {article_id: 99, article_section: 'food', collection_id: undefined, source}],
  ],
  [
    [{name: 'ChallengeDetail', params: {id: 5}}],
    [
      'NAVIGATE_CHALLENGE_DETAIL',
      {challenge_id: 5, title: 'Mend it', points: 20, participants: 9, helps: [1, 2], difficulty: undefined, source},
    ],
  ],
  [[{name: 'LoginPassword'}], ['NAVIGATION_LOGIN_PASSWORD', {source}]],
  [[{name: 'Landing'}], ['NAVIGATE_LANDING', {user_id: 42, source}]],
  [[{name: 'Browse'}], ['NAVIGATE_HOME', {'section-category': 'sell', source}]],
  [[{name: 'Guide'}], undefined],
])('%j', (routes, event) => {
  // toEqual treats an undefined property like a missing one, so article_section: undefined in a
  // case also passes when the key is absent.
  expect(open(...routes)).toEqual(event)
})

// With 60 points the user is at Seed, and Sprout starts at 100, which leaves 40 to go.
test('the levels say how far it is to the next one', () => {
  expect(getLevelsTracking(state, 'how-to')).toEqual({
    totalPoints: 60,
    remainingPoints: 40,
    currentLevel: 'Seed',
    nextLevel: 'Sprout',
    origin: 'how-to',
  })
  // An account without points gives the origin and nothing else, not a total of zero.
  const newcomer = {...state, account: fromJS({}) as RootState['account']}
  expect(getLevelsTracking(newcomer, 'how-to')).toEqual({origin: 'how-to'})
})
