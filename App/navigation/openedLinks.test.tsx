/*
 * Starts the real navigator with the app's linking and store, and follows addresses to the screen
 * that ends up in front. One test covers an address that launched the app, the other those that
 * arrive while it runs, first signed in and then signed out. The container is handed to
 * navigationService, through which the tests read the current route.
 */
import {NavigationContainer} from '@react-navigation/native'
import {act, waitFor} from '@testing-library/react-native'
import {Linking} from 'react-native'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {renderApp} from '@/core/testing/renderApp'
import {linking} from './linking'
import {navigationService} from './navigationService'
import {SwitchNavigator} from './SwitchNavigator'

// The screens load slower than the link is acted on.
jest.mock('@/core/startup/keepTrying', () => ({
  keepTrying: async (load: () => Promise<unknown>) => {
    await new Promise((resolve) => setTimeout(resolve, 800))
    return load()
  },
}))

const signedIn = {type: ACTION_TYPES.SIGNUP_SUCCESS, payload: {accessToken: 'a1', user: {id: 1}}}
const signedOut = {type: ACTION_TYPES.LOGOUT}

const initialUrl = jest.spyOn(Linking, 'getInitialURL')
const listen = jest.spyOn(Linking, 'addEventListener')

function start() {
  const links = linking(store.dispatch)
  renderApp(
    <NavigationContainer ref={navigationService.setTopLevelNavigator} linking={links}>
      <SwitchNavigator />
    </NavigationContainer>,
  )
}

const here = () => navigationService.getCurrentRoute()?.name
/**
 * Waits in real time inside act, so that React applies the updates made meanwhile.
 */
const wait = (time: number) => act(async () => void (await new Promise((resolve) => setTimeout(resolve, time))))

beforeEach(() => {
  fakeService()
  initialUrl.mockResolvedValue(null)
})

test('a link that launched the app opens even when the screens take longer to load', async () => {
  // Signing in comes before the start, since the launch address is meant for a signed-in user.
  store.dispatch(signedIn)
  initialUrl.mockResolvedValue('tavo://articles/12')
  start()
  await waitFor(() => expect(here()).toBe('ArticleDetails'), {timeout: 100_000})
}, 120_000)

// In the last two rows "Browse" is where the app already stood, so they show that an unknown path
// and a foreign host lead nowhere.
test.each([
  ['tavo:account', 'SettingsAccount'],
  ['https://tavo.example/user-badges', 'UserBadges'],
  ['https://staging.tavo.example/conversations/7?x=1', 'Messages'],
  ['tavolab://tavo.example/events/12/occurrence/34', 'EventDetails'],
  ['tavo://my-levels', 'Levels'],
  ['tavo://nothing', 'Browse'],
  ['https://elsewhere.example/account', 'Browse'],
])('%s opens %s while the app is open, and nothing while signed out', async (url, name) => {
  const complaint = jest.spyOn(console, 'error').mockReturnValue()
  store.dispatch(signedIn)
  start()
  await waitFor(() => expect(here()).toBe('Browse'))
  const follow = async () => {
    // Calls the handler most recently registered with Linking, which belongs to this row's
    // container, as the system would.
    await act(async () => void (await listen.mock.calls.at(-1)?.[1]({url})))
    await wait(550)
  }
  await follow()
  expect(here()).toBe(name)
  // The store outlives a row, so each one signs in anew. After this the same address must leave
  // the user on Landing.
  act(() => void store.dispatch(signedOut))
  await follow()
  expect(here()).toBe('Landing')
  complaint.mockRestore()
})
