/*
 * Mounts the announcement on a real redux store with the real preferences reducer, so closing it
 * goes through an action into the state. The app version and the redirect are mocked, as they
 * decide when the card shows and where its button leads. `mount` hands back the element tree,
 * which a later render can reuse with the same store.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {fromJS} from 'immutable'
import {Modal as SystemModal} from 'react-native'
import {Provider} from 'react-redux'
import {applyMiddleware, combineReducers, createStore} from 'redux'
import {thunk} from 'redux-thunk'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {preferencesReducer} from '@/core/store/preferencesReducer'
import {redirectToWanted} from '@/navigation/redirects/articles'
import * as device from '@/platform/device'
import {NewFeatures} from './NewFeatures'

jest.mock('@/platform/device')
// Has to return an action, because the component dispatches the result and redux throws on
// undefined.
jest.mock('@/navigation/redirects/articles', () => ({redirectToWanted: jest.fn(() => ({type: 'REDIRECTED'}))}))

function mount({app = '2.86.1', saved = '', account = {id: 1}}: {app?: string; saved?: string; account?: object}) {
  jest.mocked(device.appVersion).mockReturnValue(app)
  // The account slice stays as it starts: its reducer ignores actions and returns the Immutable
  // form of `account`.
  const reducer = combineReducers({preferences: preferencesReducer, account: (state = fromJS(account)) => state})
  const store = createStore(reducer, applyMiddleware(thunk))
  // Must come before the render, because the component reads the saved version at mount to decide
  // whether it shows.
  store.dispatch({type: ACTION_TYPES.NEW_FEATURE_HIDE, payload: saved} as {type: string})
  const tree = (
    <Provider store={store}>
      <NewFeatures />
    </Provider>
  )
  render(tree)
  return tree
}

// 2.140.10 does not start with 2.86, a saved 2.86 is not below the announced one, and an account
// without an id counts as signed out.
test.each([
  ['in its version', {}, true],
  ['in a later version', {app: '2.140.10'}, false],
  ['once seen', {saved: '2.86'}, false],
  ['when signed out', {account: {}}, false],
])('the feature %s: announced %s', (_, start, isAnnounced) => {
  mount(start)
  expect(Boolean(screen.queryByText('Introducing Wanted'))).toBe(isAnnounced)
})

test('closed with the back button, it does not come back at the next start', () => {
  const tree = mount({})
  fireEvent(screen.UNSAFE_getByType(SystemModal), 'requestClose')
  expect(screen.queryByText('Introducing Wanted')).toBeNull()
  // Unmounting throws away the component's own state, so the second render can go by the version
  // in the store alone.
  screen.unmount()
  render(tree)
  expect(screen.queryByText('Introducing Wanted')).toBeNull()
})

test('its button leads to the wanted listings', () => {
  jest.useFakeTimers()
  mount({})
  fireEvent.press(screen.getByRole('button', {name: /Go to/}))
  act(() => jest.runAllTimers())
  expect(redirectToWanted).toHaveBeenCalled()
  expect(screen.queryByText('Introducing Wanted')).toBeNull()
  jest.useRealTimers()
})
