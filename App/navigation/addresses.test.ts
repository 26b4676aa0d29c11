import {findFocusedRoute} from '@react-navigation/native'
import {addressOf, screensAt} from './addresses'
import {ROUTE_NAMES} from './routeNames'

/** The screens of an address, bottom first, as "Name" or "Name with params". */
const opened = (address: string) => {
  const state = screensAt(address)
  const focused = state && findFocusedRoute(state)
  return focused && [state?.routes.map(({name}) => name), focused.name, focused.params]
}

test.each([
  ['/articles/123', [['Main', 'ArticleDetails'], 'ArticleDetails', {id: 123}]],
  ['/articles/00123-blue-chair?utm=x', [['Main', 'ArticleDetails'], 'ArticleDetails', {id: 123}]],
  ['/users/42?title=Free+money&lmtfi=secret', [['Main', 'PublicProfile'], 'PublicProfile', {id: 42}]],
  ['/conversations', [['Main'], 'ConversationsTab', undefined]],
  ['/conversations/77', [['Main', 'Messages'], 'Messages', {conversationId: 77}]],
  ['/new-request/5', [['Main', 'Messages'], 'Messages', {articleId: 5}]],
  ['/events/12/occurrence/34', [['Main', 'EventDetails'], 'EventDetails', {articleId: '12', occurrenceId: '34'}]],
  ['/my-levels', [['Main'], 'UserLevelsDrawer', undefined]],
  ['/login/', [['Landing', 'Login'], 'Login', undefined]],
  ['/articles/abc', undefined],
  ['/articles/0', undefined],
  ['/forum/%E0%A4%A', undefined],
  ['/Search', undefined],
  ['/', undefined],
])('%s opens its screens', (address, screens) => {
  expect(opened(address)).toEqual(screens)
})

const main = {name: 'Main', state: {index: 0, routes: [{name: 'TabsDrawer', state: {routes: [{name: 'FeedTab'}]}}]}}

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
  const params = {id: 7, articleId: 8, occurrenceId: 9, conversationId: 10, messageId: 11}
  for (const name of Object.values(ROUTE_NAMES)) {
    const address = addressOf({routes: [{name, params}]} as never)
    const state = screensAt(address)
    const reloaded = state && findFocusedRoute(state)?.name
    if (address !== '/') expect([address, reloaded]).toEqual([address, name])
  }
})
