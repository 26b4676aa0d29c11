/*
 * Runs the edit screen against a fake service, with the alert and the date picker mocked. The
 * helper open sets the answers and renders the screen; the tests then press and pick as a user
 * would. They check when the user is asked about bringing an event back and which status is sent,
 * what the picker is given, and how the screen recovers from a failed load.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native'
import type {ReactNativeModalDateTimePickerProps as PickerProps} from 'react-native-modal-datetime-picker'
import {QueryCache} from '@/core/api/QueryCache'
import {announceRecovery} from '@/core/api/recovery'
import {fakeService} from '@/core/testing/fakeService'
import {renderScreens} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {alert} from '@/platform/alert'
import {EventEdit} from './EventEdit'

jest.mock('@/platform/alert', () => ({alert: jest.fn()}))

/**
 * Jest lifts jest.mock above the other statements and lets its factory use outer variables only if
 * their names begin with mock.
 */
const mockPicker: {open?: PickerProps} = {}
jest.mock('react-native-modal-datetime-picker', () => (props: PickerProps) => {
  // Hidden pickers leave it untouched, so it holds the props of the one shown last, even after
  // that has closed.
  if (props.isVisible) mockPicker.open = props
  return null
})

const LISTING = '/api/v2/articles/1'
const OCCURRENCE = `${LISTING}/events/occurrences/2`
const images = [{uid: 'a', files: {original: 'http://photo'}}]
/**
 * Far enough ahead that the start is not past, since the question is asked only about events to
 * come.
 */
const LATER = '2090-05-01T10:00:00.000Z'

const Screen = () => (
  <QueryCache>
    <EventEdit />
  </QueryCache>
)

function open({listing = 'active', occurrence = 'active', start = LATER} = {}) {
  const stored = {id: 2, start_at: start, event_type: 'virtual', location: 'https://a.example', status: occurrence}
  // A save gets through the PATCH of the listing and fails at the PUT of the occurrence. Both
  // bodies can thus be read while the form stays open.
  const service = fakeService({
    [`GET ${LISTING}`]: {body: {id: 1, title: 'Kites', description: 'Bring wind', images, status: listing}},
    [`GET ${OCCURRENCE}`]: {body: stored},
    [`PATCH ${LISTING}`]: {body: {}},
    [`PUT ${OCCURRENCE}`]: {status: 503},
  })
  renderScreens({EventEdit: Screen}, {articleId: 1, occurrenceId: 2})
  return service
}

beforeEach(() => {
  signIn()
  // Drops the implementation along with the calls, so a test begins with an alert that answers
  // nothing.
  jest.mocked(alert).mockReset()
})

// The last column is the status expected in both requests, undefined where none is to be sent. In
// the last row the start lies in 2020, so nothing is asked although the event is cancelled.
test.each([
  ['a cancelled one, with yes', {occurrence: 'cancelled'}, 'Back on?', 'Yes', 'active'],
  ['a cancelled one, with no', {occurrence: 'cancelled'}, 'Back on?', 'No', undefined],
  ['one that is not listed', {listing: 'expired'}, 'Relist?', 'Yes', 'active'],
  ['one that stands as it should', {}, undefined, '', undefined],
  [
    'a cancelled one that is over',
    {occurrence: 'cancelled', start: '2020-05-01T10:00:00.000Z'},
    undefined,
    '',
    undefined,
  ],
])('updating %s', async (_which, event, question, answer, status) => {
  // Presses the button with the wanted answer at once. The save waits for that press and would
  // otherwise never go on.
  jest
    .mocked(alert)
    .mockImplementation((_title, _message, buttons) => buttons?.find(({text}) => text === answer)?.onPress?.())
  const service = open(event)
  fireEvent.press(await screen.findByText('Update'))
  // The second step fails, and says so.
  await screen.findByText(/^Error: Sorry we can't submit this/)
  // Compares the titles of all alerts, so the failing save must not raise one of its own.
  expect(jest.mocked(alert).mock.calls.map(([title]) => title)).toEqual(question ? [question] : [])
  const [listing] = service.sent(`PATCH ${LISTING}`)
  const [occurrence] = service.sent(`PUT ${OCCURRENCE}`)
  // The PATCH wraps its fields in article; the PUT has them at the top level.
  expect((await listing?.json())?.article.status).toBe(status)
  expect((await occurrence?.json())?.status).toBe(status)
})

test('a day is chosen with the system’s picker, from today on', async () => {
  open()
  fireEvent.press(await screen.findByLabelText('Start date'))
  expect(mockPicker.open?.minimumDate?.toDateString()).toBe(new Date().toDateString())
  // Months count from 0, so this is 1 January 2091 in local time.
  act(() => mockPicker.open?.onConfirm(new Date(2091, 0, 1)))
  expect(screen.getByText('Mon, 1st Jan 2091')).toBeOnTheScreen()
})

test('an event can end at any time of a later day', async () => {
  open()
  const pick = async (field: string, chosen: Date) => {
    fireEvent.press(await screen.findByLabelText(field))
    act(() => mockPicker.open?.onConfirm(chosen))
  }
  // The system's picker gives a day with the time at which it was opened.
  await pick('Start date', new Date(2091, 0, 1, 15))
  fireEvent.press(screen.getByText('Add end time'))
  await pick('End date', new Date(2091, 0, 1, 16))
  fireEvent.press(screen.getByLabelText('End time'))
  expect(mockPicker.open).toMatchObject({mode: 'time', minimumDate: undefined})
})

test('an event that cannot be loaded says so, and comes when there is hope again', async () => {
  const service = open()
  service.answer(`GET ${OCCURRENCE}`, {status: 503})
  await screen.findByText('Try again')
  service.answer(`GET ${OCCURRENCE}`, {body: {id: 2, start_at: LATER, event_type: 'virtual', location: 'a'}})
  // Nobody presses the retry here: the announcement alone has to bring the form.
  act(announceRecovery)
  await waitFor(() => expect(screen.getByDisplayValue('Kites')).toBeOnTheScreen())
})
