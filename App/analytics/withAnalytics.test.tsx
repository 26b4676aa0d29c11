/*
 * Presses an AnalyticsPressable and checks which services hear of it, with what properties, and
 * when its own handler runs. The cases also cover a control that lacks an event or a handler.
 */
import {fireEvent, render, screen} from '@testing-library/react-native'
import {Text} from 'react-native'
import {AnalyticsPressable} from './AnalyticsPressable'
import {AIRSHIP} from './providers/providerKeys'
import {clearRecordedEvents, recordedEvents} from './recorder'

// Events from an earlier press would otherwise be counted in the next test.
beforeEach(clearRecordedEvents)

test('a press sends the event to the services it names, then does its work', () => {
  // The expectation runs inside the handler, so it shows that the event was already recorded when
  // the work began.
  const onPress = jest.fn(() => expect(recordedEvents()).toHaveLength(1))
  render(
    <AnalyticsPressable
      event="PRESS_PLUS"
      eventParams={{origin: 'home'}}
      analyticsProviders={[AIRSHIP]}
      onPress={onPress}
    >
      <Text>Add</Text>
    </AnalyticsPressable>,
  )
  fireEvent.press(screen.getByText('Add'))
  expect(recordedEvents()).toEqual([
    {provider: 'airship', name: 'PRESS_PLUS', properties: {origin: 'home', source: 'ios'}},
  ])
  // The empty argument list is part of the check: the handler must not receive the press event.
  expect(onPress).toHaveBeenCalledWith()
})

// With no service named the event goes to Mixpanel alone, and without an event nothing is sent.
// Neither control has an onPress, so the press must also cope with that.
test.each([
  ['an event and no work', {event: 'PRESS_PLUS'}, ['mixpanel']],
  ['no event', {}, []],
])('a control with %s', (_, props, providers) => {
  render(
    <AnalyticsPressable {...props}>
      <Text>Add</Text>
    </AnalyticsPressable>,
  )
  fireEvent.press(screen.getByText('Add'))
  expect(recordedEvents().map(({provider}) => provider)).toEqual(providers)
})
