/*
 * Opens the modal through its redirect, with and without parameters, and presses each of its
 * buttons. It checks that the tray opens and closes, that the feedback form goes to the browser
 * while the modal stays, and which events are recorded.
 */
import {act, fireEvent, screen} from '@testing-library/react-native'
import {openBrowserAsync} from 'expo-web-browser'
import {clearRecordedEvents, recordedEvents} from '@/analytics/recorder'
import {TrackingSection} from '@/analytics/vocabulary'
import {renderScreens} from '@/core/testing/renderApp'
import {redirectToComingSoonModal} from '@/navigation/redirects/modals'
import {ComingSoonModal} from './ComingSoonModal'

// Runs after a failed test, too, so that fake timers do not leak into the next one.
afterEach(() => jest.useRealTimers())

// Only the opening of the browser is faked; it answers as though the user had closed it again.
jest.mock('expo-web-browser', () => ({
  ...jest.requireActual('expo-web-browser'),
  openBrowserAsync: jest.fn(async () => ({type: 'cancel'})),
}))

test.each([undefined, {article_section: TrackingSection.FREE_FOOD}])(
  'opened with %j, it explains and tracks',
  async (params) => {
    jest.useFakeTimers()
    renderScreens({Home: () => null, ComingSoonModal})
    act(() => void redirectToComingSoonModal(params))
    // Drops what opening the screen recorded.
    clearRecordedEvents()
    const press = (name: string) => {
      fireEvent.press(screen.getByRole('button', {name}))
      // Lets a second pass after each press, so that timers started by it have run before the
      // screen is checked.
      act(() => jest.advanceTimersByTime(1000))
    }
    // Twice, to show that the tray can be opened again after it was closed. That is why the notify
    // event is expected two times.
    for (const _ of [1, 2]) {
      press('Notify me by email')
      expect(screen.getByText(/^When we launch this feature/)).toBeOnTheScreen()
      press('Got it')
      expect(screen.queryByText(/^When we launch this feature/)).toBeNull()
    }
    press('Give feedback')
    await act(async () => {})
    expect(openBrowserAsync).toHaveBeenLastCalledWith(expect.stringContaining('add-to-lift'), expect.anything())
    expect(screen.getByText('Coming soon: Give to Get!')).toBeOnTheScreen()

    // Spreading `undefined` adds nothing, so without parameters only the source is left.
    const properties = {...params, source: 'ios'}
    const events = recordedEvents().filter(({name}) => name.startsWith('PRESS_ADD_TO_LIFT'))
    expect(events).toEqual([
      {provider: 'mixpanel', name: 'PRESS_ADD_TO_LIFT_NOTIFY_ME', properties},
      {provider: 'mixpanel', name: 'PRESS_ADD_TO_LIFT_NOTIFY_ME', properties},
      {provider: 'mixpanel', name: 'PRESS_ADD_TO_LIFT_GIVE_FEEDBACK', properties},
    ])
  },
)
