/*
 * Checks the help page through the rendered app: how many steps each role sees, and what is
 * recorded when a step is pressed.
 */
import {fireEvent, screen} from '@testing-library/react-native'
import {clearRecordedEvents, recordedEvents} from '@/analytics/recorder'
import '@/analytics/signedInTracking'
import {renderApp} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {HelpCentre} from './HelpCentre'

// Four general steps, and three more for volunteers: 4 + 3 = 7. One matching role among several is
// enough.
test.each([
  [undefined, 4],
  [['Consumer'], 4],
  [['Consumer', 'Pantry Keeper'], 7],
  [['Squad Captain'], 7],
])('people with the roles %j see %i steps', (roles, count) => {
  signIn({roles})
  renderApp(<HelpCentre />)
  expect(screen.getAllByRole('button')).toHaveLength(count)
})

test('only opening a step is tracked', () => {
  signIn()
  renderApp(<HelpCentre />)
  // Drops whatever signing in and rendering recorded, so that only the presses count.
  clearRecordedEvents()
  const press = () => fireEvent.press(screen.getByRole('button', {name: /Ask/}))
  press()
  press()
  const opened = recordedEvents().filter(({provider}) => provider === 'mixpanel')
  expect(opened).toEqual([expect.objectContaining({properties: expect.objectContaining({title: 'ask'})})])
})
