/*
 * Runs the banner against a real store and preferences reducer on a fake clock. A test dispatches
 * an action, reports the modal as shown, moves the clock and looks for the text.
 */
import {act, fireEvent, render, screen} from '@testing-library/react-native'
import {Modal as SystemModal, Text} from 'react-native'
import {Provider} from 'react-redux'
import {applyMiddleware, combineReducers, createStore} from 'redux'
import {thunk} from 'redux-thunk'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {BANNER_TYPES} from '@/core/store/preferences'
import {preferencesReducer} from '@/core/store/preferencesReducer'
import {bannerParameters} from './banner'
import {GenericBanner} from './GenericBanner'
import {metrics} from './theme/metrics'
import {readableOn} from './theme/readableOn'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const SAVED_PROFILE = {type: ACTION_TYPES.USER_UPDATE}
const OFFLINE = {type: ACTION_TYPES.APP_CONNECTION_STATUS, payload: false}

/**
 * Wrapped in act, so that whatever the timers change is rendered before the next check.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))
/**
 * The show event is sent by hand, and it starts the usual countdown. Without it only the longer
 * fallback timer, set on mounting, is running.
 */
const onScreen = () => fireEvent(screen.UNSAFE_getByType(SystemModal), 'show')

/**
 * Each call makes its own store, so no banner record leaks from one test into the next.
 */
function mount() {
  const store = createStore(combineReducers({preferences: preferencesReducer}), applyMiddleware(thunk))
  render(
    <Provider store={store}>
      <GenericBanner ratingFooter={<Text>+5 points</Text>} />
    </Provider>,
  )
  return {raise: (action: {type: string}) => act(() => void store.dispatch(action))}
}

// The text is still there at 2900 ms and gone by 3400, which leaves room for the 300 ms slide that
// comes before the record is cleared. The rating of 8 out of ten is told as 4 stars.
test.each([
  ['a resent code', {type: ACTION_TYPES.VERIFICATION_RESEND, payload: {phone: '07700'}}, /sent to 07700/],
  ['a rating out of ten', {type: ACTION_TYPES.USER_RATING_ATTEMPT, rating: 8}, /gave a 4 ⭐/],
  ['a lost connection', OFFLINE, 'No data connection'],
])('%s is told for three seconds', (_, action, text) => {
  mount().raise(action)
  onScreen()
  wait(2900)
  expect(screen.getByText(text)).toBeOnTheScreen()
  wait(500)
  expect(screen.queryByText(text)).toBeNull()
})

// Both checks come 1000 ms later than for the other banners, at 3900 and 4400, because the wait
// before the slide is added to the countdown.
test.each([
  ['profile', SAVED_PROFILE, /profile has been updated/],
  ['account', {type: ACTION_TYPES.ACCOUNT_DETAILS_CHANGE}, /All updated/],
])('the news of a saved %s waits for its form to close, and stays a second longer', (_, action, text) => {
  mount().raise(action)
  onScreen()
  wait(3900)
  expect(screen.getByText(text)).toBeOnTheScreen()
  wait(500)
  expect(screen.queryByText(text)).toBeNull()
})

test('a rating also shows the points it earned', () => {
  mount().raise({type: ACTION_TYPES.USER_RATING_ATTEMPT, rating: 8} as {type: string})
  expect(screen.getByText('+5 points')).toBeOnTheScreen()
})

// The second record leaves the banner visible, so the same band stays mounted with its first text.
// When its time is up it clears whatever record is stored, and the later one is never told.
test('the banner on screen keeps its text, and its end also clears a later record', () => {
  const {raise} = mount()
  raise(SAVED_PROFILE)
  onScreen()
  raise(OFFLINE)
  expect(screen.getByText(/profile has been updated/)).toBeOnTheScreen()
  wait(5000)
  expect(screen.queryByText('No data connection')).toBeNull()
})

// The second banner is checked 4000 ms after the first appeared but only 2000 after its own start.
// A timer left over from the first would have removed it by then.
test('a banner that was cleared early does not cut the next one short', () => {
  const {raise} = mount()
  raise(OFFLINE)
  onScreen()
  wait(2000)
  raise({type: ACTION_TYPES.APP_SLEEP})
  raise(OFFLINE)
  onScreen()
  wait(2000)
  expect(screen.getByText('No data connection')).toBeOnTheScreen()
})

test('a banner that the system never shows does not block the next one', () => {
  const {raise} = mount()
  raise(OFFLINE)
  wait(5000)
  expect(screen.queryByText('No data connection')).toBeNull()
})

// Kinds that name no ground of their own are left out. Comparing with a set of one also fails if
// no ground was checked at all.
test('white words can be read on every ground that a banner chooses', () => {
  const grounds = Object.values(BANNER_TYPES).flatMap((type) => {
    const {backgroundColour} = bannerParameters({type, visible: true, meta: {}})
    return backgroundColour ? [readableOn(metrics.colors[backgroundColour])] : []
  })
  expect(new Set(grounds)).toEqual(new Set(['white']))
})
