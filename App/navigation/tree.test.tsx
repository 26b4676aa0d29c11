/*
 * Runs the real navigation tree against the real reducer and a fake service, and checks where
 * redirects, presses and store actions lead. A test calls `start` to build a store and draw the
 * tree, moves with `go` or a press, then reads the place through `here` and `stack`. Both ask the
 * shared navigationService, which the container's ref connects to the tree just drawn. Moves need
 * time to settle before the place is read, so a press outside `go` is followed by `settle`.
 */
import {NavigationContainer} from '@react-navigation/native'
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Alert, Share} from 'react-native'
import {Provider} from 'react-redux'
import {applyMiddleware, legacy_createStore as createStore} from 'redux'
import {thunk} from 'redux-thunk'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {rootReducer} from '@/core/store/rootReducer'
import type {Action, Dispatch} from '@/core/store/types'
import {fakeService} from '@/core/testing/fakeService'
import {navigationService} from './navigationService'
import {
  redirectToArticle,
  redirectToBrowse,
  redirectToBusinessInformation,
  redirectToMapAll,
  redirectToSceneView,
} from './redirects/articles'
import {redirectToChallengesLists} from './redirects/challenges'
import {redirectToConversations, redirectToReadStatus, redirectToRequestArticle} from './redirects/conversations'
import {redirectToBadgesSuccessModal, redirectToForcedUpgradeModal, redirectToSuccessModal} from './redirects/modals'
import {
  redirectToBadgeInformation,
  redirectToLevels,
  redirectToUserBadges,
  redirectToUserProfile,
} from './redirects/profile'
import {redirectToSettingsProfile} from './redirects/settings'
import {SwitchNavigator} from './SwitchNavigator'

/**
 * Both are replaced by each `start`, so a test must call it before it reads or dispatches
 * anything.
 */
let actions: Action[]
let dispatch: Dispatch

/**
 * Given to `start`, it signs the user in before the first drawing; sent through `go`, it does so
 * while the tree stands.
 */
const signedIn = {type: ACTION_TYPES.SIGNUP_SUCCESS, payload: {accessToken: 'token', user: {id: 1}}}

/**
 * Draws the tree on a store of its own. Whatever is passed in `before` has reached the reducer by
 * the first drawing, so `start(signedIn)` never shows the signed-out state.
 */
async function start(...before: Action[]) {
  actions = []
  const store = createStore(
    rootReducer,
    applyMiddleware(thunk, () => (next) => (action) => {
      // This stands behind thunk, which runs functions itself and does not pass them on. The list
      // therefore holds the plain actions, including those that thunks dispatch.
      actions.push(action as Action)
      return next(action)
    }),
  )
  dispatch = store.dispatch as Dispatch
  for (const action of before) dispatch(action)
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationService.setTopLevelNavigator}>
        <SwitchNavigator />
      </NavigationContainer>
    </Provider>,
  )
  // Lets the first effects and loads finish, so that the place can be read as soon as `start`
  // resolves.
  await settle()
}

/**
 * Waits 50 ms of real time inside `act`, so that state changed by promises and short timers in the
 * meantime is drawn before the test goes on.
 */
const settle = () => act(async () => void (await new Promise((resolve) => setTimeout(resolve, 50))))

/**
 * Takes the steps one by one and lets each settle, because a later redirect depends on the stack
 * that the earlier one left.
 */
async function go(...redirects: (() => unknown)[]) {
  for (const redirect of redirects) {
    // `void` drops what the redirect returns. A promise handed back would turn this into an
    // asynchronous `act`, which would have to be awaited.
    act(() => void redirect())
    await settle()
  }
}

const here = () => navigationService.getCurrentRoute()
/**
 * Names the routes from the bottom to the one in front, or gives undefined while there is no
 * stack.
 */
const stack = () => navigationService.getCurrentStack()?.map(({name}) => name)

// Compiling the whole tree takes a while the first time.
beforeAll(() => Promise.all([import('./signedInScreens'), import('@/discovery/screens/Browse')]), 120_000)
// Each test starts with a service that has been given no answers. `void` keeps the hook from
// returning the fake, as Jest accepts only a promise or nothing.
beforeEach(() => void fakeService())
// The last screens may still be asking for something.
afterAll(() => new Promise((resolve) => setTimeout(resolve, 500)))

test('before there is a container, moving does nothing', () => {
  // Null is also what React hands to a ref when the container goes away.
  navigationService.setTopLevelNavigator(null)
  redirectToArticle(3)
  expect([navigationService.back(), here(), stack(), navigationService.isModalOpen('Landing')]).toEqual([
    undefined,
    undefined,
    undefined,
    false,
  ])
})

// The modal is opened before the log-out so that there is something above the tabs. Comparing the
// whole stack then shows that neither the modal nor the tabs remain under Landing.
test('log-in brings the tabs, log-out leaves nothing of them', async () => {
  await start()
  expect(here()?.name).toBe('Landing')
  await go(() => dispatch(signedIn))
  expect(here()?.name).toBe('Browse')
  await go(() => redirectToSuccessModal({type: 'story-create'}))
  expect(here()?.name).toBe('GenericSuccessModal')
  await go(() => dispatch({type: ACTION_TYPES.LOGOUT}))
  expect(stack()).toEqual(['Landing'])
})

// The redirect is made once, while signed out. After the log-in the modal must come up without a
// second call, and with the params of the first.
test('a demand for a newer app waits until its screen is there', async () => {
  await start()
  await go(() => redirectToForcedUpgradeModal({force: true}))
  expect(here()?.name).toBe('Landing')
  await go(() => dispatch(signedIn))
  expect(here()).toMatchObject({name: 'ForcedUpgradeModal', params: {force: true}})
})

// Each row gives a title, the steps, the route in front at the end, its params and the names in
// its stack. Going to listing 12, person 5 and listing 12 again returns to the listing already
// open, which leaves Main and ArticleDetails. With 13 as the last step a second ArticleDetails
// goes on top, and the stack has four entries.
test.each<[string, (() => unknown)[], string, object | undefined, string[]]>([
  [
    'a listing over the tabs',
    [() => redirectToArticle(12)],
    'ArticleDetails',
    {id: 12, fromNotification: false},
    ['Main', 'ArticleDetails'],
  ],
  [
    'the browse tab from a page',
    [() => redirectToArticle(12), () => redirectToBrowse()],
    'Browse',
    undefined,
    ['Browse'],
  ],
  [
    'another person from a listing, and back to the listing',
    [() => redirectToArticle(12), () => redirectToUserProfile(5), () => redirectToArticle(12)],
    'ArticleDetails',
    {id: 12, fromNotification: false},
    ['Main', 'ArticleDetails'],
  ],
  [
    'another listing from a person',
    [() => redirectToArticle(12), () => redirectToUserProfile(5), () => redirectToArticle(13)],
    'ArticleDetails',
    {id: 13, fromNotification: false},
    ['Main', 'ArticleDetails', 'PublicProfile', 'ArticleDetails'],
  ],
  ['the list of goals', [() => redirectToChallengesLists('done')], 'Challenges', {listSection: 'done'}, ['Challenges']],
  [
    'the conversations from a page',
    [() => redirectToArticle(12), () => redirectToConversations()],
    'Conversations',
    {},
    ['Conversations'],
  ],
  [
    'read status, with numbers for texts',
    [() => redirectToReadStatus('7', '8')],
    'ReadStatus',
    {conversationId: 7, messageId: 8},
    ['Main', 'ReadStatus'],
  ],
  [
    'the thread of a new request',
    [() => redirectToRequestArticle(3)],
    'Messages',
    {articleId: 3, conversationId: undefined},
    ['Main', 'Messages'],
  ],
  ['the profile in the menu', [() => redirectToSettingsProfile()], 'SettingsProfile', undefined, ['SettingsProfile']],
  [
    'the profile over the tabs',
    [() => redirectToSettingsProfile(true)],
    'SettingsProfile',
    {fromSectionBanner: true},
    ['Main', 'SettingsProfile'],
  ],
  ['the levels', [() => redirectToLevels('deeplink')], 'Levels', undefined, ['Levels']],
  [
    'the list of badges, whatever was open above it',
    [() => redirectToUserBadges(), () => redirectToBadgeInformation(4), () => redirectToUserBadges()],
    'UserBadges',
    undefined,
    ['UserBadges'],
  ],
  [
    'a badge within the list of badges',
    [() => redirectToUserBadges(), () => redirectToBadgeInformation(4)],
    'BadgeInformation',
    {id: 4},
    ['UserBadges', 'BadgeInformation'],
  ],
  [
    'the businesses, over the tabs',
    [() => redirectToUserBadges(), () => redirectToBusinessInformation()],
    'BusinessInformation',
    {},
    ['Main', 'BusinessInformation'],
  ],
  [
    'one badge modal at a time',
    [() => redirectToBadgesSuccessModal({badgeIds: [1]}), () => redirectToBadgesSuccessModal({badgeIds: [2]})],
    'BadgesSuccessModal',
    {badgeIds: [1]},
    ['Main', 'BadgesSuccessModal'],
  ],
  ['the map, without choosing what it shows', [() => redirectToMapAll()], 'ArticlesMap', {}, ['Main', 'ArticlesMap']],
])('redirects lead to %s', async (_, redirects, name, params, routes) => {
  // Keeps the complaints out of the output and collects them for the last check.
  const complaint = jest.spyOn(console, 'error').mockReturnValue()
  await start(signedIn)
  await go(...redirects)
  // Params in a row need only be a part of the real ones. A row with undefined compares the name
  // alone.
  expect(here()).toMatchObject(params ? {name, params} : {name})
  expect(stack()).toEqual(routes)
  // React Navigation reports an action that nobody handled through console.error, with the word
  // "navigator" in the text. Without this check, a redirect to an unknown route could go
  // unnoticed.
  expect(String(complaint.mock.calls)).not.toMatch('navigator')
})

// Each row leaves the same changed form in another way: back, a press in the menu, or a dispatched
// redirect. All three must meet the question.
test.each([
  ['the way back', () => navigationService.back()],
  ['another item of the menu', () => fireEvent.press(screen.getByText('My Badges', {includeHiddenElements: true}))],
  ['a redirect', () => dispatch(redirectToBrowse())],
])('a page of the menu asks before %s takes it from unsaved changes', async (_, leave) => {
  // The reset forgets the calls of the row before, since the first call is read and the calls are
  // counted below.
  const ask = jest.spyOn(Alert, 'alert').mockReset()
  await start(signedIn)
  await go(() => navigationService.openMenuItem('SettingsAccountDrawer'))
  // The field is awaited because the page may not be drawn yet. The typed name is what makes the
  // form unsaved.
  fireEvent.changeText(await screen.findByLabelText('First name textbox'), 'Nobody')
  await go(leave)
  expect(here()?.name).toBe('SettingsAccount')
  // The buttons are the third argument of `Alert.alert`. With the empty default, a question that
  // was never asked fails at the checks below and not while the call is taken apart.
  const [, , buttons = []] = ask.mock.calls[0] ?? []
  await go(() => buttons.find(({text}) => text === 'Leave')?.onPress?.())
  expect(here()?.name).not.toBe('SettingsAccount')
  // Leaving repeats the step that was held back, and that must not bring up the question a second
  // time.
  expect(ask).toHaveBeenCalledTimes(1)
})

// The choice must reach the store although the route stays the same, so both are checked.
test('a view without a place of its own is chosen, but moves nobody', async () => {
  await start(signedIn)
  await go(() => dispatch(redirectToSceneView({sceneView: 'search-all'})))
  expect(here()?.name).toBe('Browse')
  expect(actions).toContainEqual({
    type: ACTION_TYPES.ARTICLES_SET_SECTIONS_VIEW,
    payload: {sceneView: 'search-all'},
  })
})

test('the goals tab returns to the swipe stack; the middle tab opens the menu, not a screen', async () => {
  await start(signedIn)
  fireEvent.press(screen.getByRole('button', {name: 'Goals'}))
  await settle()
  expect(here()?.name).toBe('Challenges')
  expect(actions).toContainEqual({type: ACTION_TYPES.CHALLENGE_SET_SECTION, payload: 'stack'})

  fireEvent.press(screen.getByRole('button', {name: 'Add listing'}))
  await settle()
  expect(actions).toContainEqual({type: ACTION_TYPES.ITEM_CREATE_TOGGLE})
  // Still the route from the first half of the test, so the middle button has moved nobody.
  expect(here()?.name).toBe('Challenges')
})

test('a long press on the messages leads developers to their own screen', async () => {
  await start(signedIn)
  // Calls the long-press handler directly, so no time has to pass for the press to count as long.
  fireEvent(screen.getByRole('button', {name: 'Messages'}), 'longPress')
  await settle()
  expect(here()?.name).toBe('EngineeringZone')
})

test('the unread dot stands on the conversations only while there is something unread', async () => {
  await start(signedIn)
  expect(screen.queryByTestId('unread')).toBeNull()
  // Has the shape that `hasUnreadConversations` reads: a count of 2 is truthy, so the dot appears.
  const unreadCounters = {conversations: {unread: 2}}
  await go(() => dispatch({type: ACTION_TYPES.ACCOUNT_UNREAD_NOTIFICATION_COUNT, payload: {unreadCounters}}))
  // The dot may be drawn in more than one place, so one or more will do.
  expect(screen.getAllByTestId('unread').length).toBeGreaterThan(0)
})

describe('the menu', () => {
  // The drawer only comes into sight with the animations of a phone.
  const inMenu = (text: string) => screen.getByText(text, {includeHiddenElements: true})

  test('invites friends with one sheet at a time, and tells the service once it is shared', async () => {
    const service = fakeService({'PUT /api/v2/user/events/invite-a-friend': {status: 204}})
    let close = (_: object) => {}
    // The sheet stays open until the test calls `close`, so the second press falls into the time
    // when the first sheet is still up.
    const sheet = jest.spyOn(Share, 'share').mockReturnValue(new Promise((resolve) => (close = resolve as never)))
    await start(signedIn)
    const banner = inMenu('Invite your friends')
    fireEvent.press(banner)
    fireEvent.press(banner)
    expect(sheet).toHaveBeenCalledTimes(1)
    // This is the value React Native gives when something was shared, as opposed to a dismissed
    // sheet.
    close({action: 'sharedAction'})
    await settle()
    // Two presses, one sheet and so one request.
    expect(service.sent('PUT /api/v2/user/events/invite-a-friend')).toHaveLength(1)
  })

  // No answer for a token was given to the fake service, so the request behind the press cannot
  // succeed.
  test('says so when the volunteer hub gives no token', async () => {
    const showAlert = jest.spyOn(Alert, 'alert').mockReturnValue()
    await start(signedIn)
    fireEvent.press(inMenu('Become a Pantry Keeper'))
    await settle()
    // The empty title is passed on purpose through to the dialog, and undefined means that no
    // buttons were named.
    expect(showAlert).toHaveBeenCalledWith('', 'Sorry, something went wrong. Please try again!', undefined)
  })
})
