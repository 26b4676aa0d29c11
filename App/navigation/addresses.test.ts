/*
 * Checks both directions between web addresses and navigation state: screensAt opens an address
 * for a visitor, and addressOf gives the address of a state. The helper opened reduces a state to
 * its root routes, the focused screen and that screen's params. The last test sends each route
 * name through both directions.
 */
import {findFocusedRoute} from '@react-navigation/native'
import {addressOf, screensAt} from './addresses'
import {ROUTE_NAMES} from './routeNames'

/** The screens of an address, bottom first, as "Name" or "Name with params". */
const opened = (address: string, isSignedIn = true, hasSettledIn = false) => {
  const state = screensAt(address, {isSignedIn, hasSettledIn})
  // The focused route is searched for through nested states, so "/conversations" lists just "Main"
  // at the root but reports "ConversationsTab" as its screen.
  const focused = state && findFocusedRoute(state)
  return focused && [state?.routes.map(({name}) => name), focused.name, focused.params]
}

// Queries and titles are dropped, and "00123-blue-chair" is cut to 123 before the lookup. Event
// ids stay texts. A map lies on the form it belongs to: "/edit-listing/place/7" on ArticleEdit,
// "/new-listing/place", which has no id, on ArticleCreate.
test.each([
  ['/articles/123', [['Main', 'ArticleDetails'], 'ArticleDetails', {id: 123}]],
  ['/articles/00123-blue-chair?utm=x', [['Main', 'ArticleDetails'], 'ArticleDetails', {id: 123}]],
  ['/users/42?title=Free+money&lmtfi=secret', [['Main', 'PublicProfile'], 'PublicProfile', {id: 42}]],
  ['/conversations', [['Main'], 'ConversationsTab', undefined]],
  ['/conversations/77', [['Main', 'Messages'], 'Messages', {conversationId: 77}]],
  ['/new-request/5', [['Main', 'Messages'], 'Messages', {articleId: 5}]],
  ['/events/12/occurrence/34', [['Main', 'EventDetails'], 'EventDetails', {articleId: '12', occurrenceId: '34'}]],
  ['/my-levels', [['Main'], 'UserLevelsDrawer', undefined]],
  ['/new-listing/place', [['Main', 'ArticleCreate', 'ArticleCreateLocation'], 'ArticleCreateLocation', undefined]],
  ['/edit-listing/place/7', [['Main', 'ArticleEdit', 'ArticleCreateLocation'], 'ArticleCreateLocation', {id: 7}]],
  [
    '/pickup-details/7/map',
    [['Main', 'PickupDetails', 'PickupDetailsMapModal'], 'PickupDetailsMapModal', {conversationId: 7}],
  ],
  ['/conversations/', [['Main'], 'ConversationsTab', undefined]],
])('%s opens its screens', (address, screens) => {
  expect(opened(address)).toEqual(screens)
})

// Bad ids, broken encoding, a wrong capital and a signed-out page must all fall back to Main
// instead of failing.
test.each(['/', '/articles/abc', '/articles/0', '/forum/%E0%A4%A', '/Search', '/login'])(
  '%s opens the first screen of those who are signed in',
  (address) => expect(opened(address)).toEqual([['Main'], 'Main', undefined]),
)

test('steps that are done open no more', () => {
  expect(opened('/welcome/location')?.[1]).toBe('OnboardingLocation')
  expect(opened('/welcome/location', true, true)?.[1]).toBe('Main')
  expect(opened('/search', true, true)?.[1]).toBe('ArticleSearch')
})

// "/login/" lies on the landing page, but a listing's root is Main, so a signed-out visitor gets
// the landing page alone.
test.each([
  ['/login/', ['Landing', 'Login']],
  ['/articles/123', ['Landing']],
  ['/', ['Landing']],
])('while signed out, %s opens %j', (address, routes) => {
  expect(opened(address, false)?.[0]).toEqual(routes)
})

/**
 * The innermost state has no index, in which case its last route counts as the one shown.
 */
const main = {name: 'Main', state: {index: 0, routes: [{name: 'TabsDrawer', state: {routes: [{name: 'FeedTab'}]}}]}}

// Titles and callbacks must not reach the address. The request has no conversationId, so the
// second Messages pattern applies; the modal has no address and takes that of the page beneath.
test.each([
  ['a tab', [main], '/forum'],
  [
    'a listing',
    [main, {name: 'ArticleDetails', params: {id: 7, title: 'Ana’s jam', onBack: () => null}}],
    '/articles/7',
  ],
  ['a request', [main, {name: 'Messages', params: {articleId: 5, conversationId: undefined}}], '/new-request/5'],
  [
    'a modal',
    [main, {name: 'ArticleDetails', params: {id: 7}}, {name: 'GenericSuccessModal', params: {meta: {}}}],
    '/articles/7',
  ],
  [
    'an odd id',
    [main, {name: 'EventDetails', params: {articleId: '1/2?', occurrenceId: 3}}],
    '/events/1%2F2%3F/occurrence/3',
  ],
  ['the landing page', [{name: 'Landing'}], '/'],
])('the address of %s holds nothing but ids', (_, routes, address) => {
  expect(addressOf({index: routes.length - 1, routes} as never)).toBe(address)
})

test('a page reloads as the page it was', () => {
  // All ids are given at once, each with its own number, so one set serves routes with different
  // params.
  const params = {id: 7, articleId: 8, occurrenceId: 9, conversationId: 10, messageId: 11}
  for (const name of Object.values(ROUTE_NAMES)) {
    const address = addressOf({routes: [{name, params}]} as never)
    // Some pages open only for one kind of visitor, so both are tried and one success is enough.
    const reloaded = [true, false].map((isSignedIn) => opened(address, isSignedIn)?.[1])
    // "/" means that the route has no address of its own to reload. The address joins the list so
    // that a failure shows it.
    if (address !== '/') expect([address, ...reloaded]).toContain(name)
  }
})
