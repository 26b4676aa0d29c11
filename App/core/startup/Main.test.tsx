/*
 * Renders the real tree against a fake service.
 */
import {screen, waitFor} from '@testing-library/react-native'
import {recordedEvents} from '@/analytics/recorder'
import {fakeService} from '@/core/testing/fakeService'
import {renderApp} from '@/core/testing/renderApp'
import {Main} from './Main'

test('the first screen is reported as it opens', async () => {
  fakeService()
  renderApp(<Main />)
  await screen.findByText('Sign up')
  // The report may follow the drawing of the screen, so the check is repeated until the event is
  // there.
  await waitFor(() => expect(recordedEvents().map(({name}) => name)).toContain('NAVIGATE_LANDING'))
})
