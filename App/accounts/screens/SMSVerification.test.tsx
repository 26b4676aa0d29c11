/*
 * Drives the SMS verification screen through its labels and buttons, with the app's store and a
 * fake service that answers the requests. The cases cover which numbers may be sent, how refusals
 * are shown, and how a pending verification is picked up again. Stored state and answers are set
 * before the step that needs them, since the screen reads the state on opening and the service is
 * asked on each press.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react-native'
import {Alert, Text} from 'react-native'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {renderScreens} from '@/core/testing/renderApp'
import {signIn} from '@/core/testing/signIn'
import {SMSVerification} from './SMSVerification'

/**
 * Method and path together are the key under which the fake service is given an answer and its
 * requests are looked up.
 */
const REQUEST = 'PUT /api/v2/users/verification'
const CONFIRM = 'POST /api/v2/users/verification/confirm'
/**
 * Takes the place of the success modal, so finding 'Hooray' proves that the screen has navigated
 * there.
 */
const Celebration = () => <Text>Hooray</Text>

const open = (filter?: string) => renderScreens({SMSVerification, GenericSuccessModal: Celebration}, {filter})
const field = () => screen.getByLabelText('Mobile number textbox')
const button = (name: string) => screen.getByRole('button', {name})
const byText = 'Get a code by SMS'

beforeEach(() => signIn())

// The columns are the title, the typed text, whether the button is enabled and whether an error
// shows. Half a number gives neither: it cannot be sent yet, but is not called wrong while typing
// goes on.
test.each([
  ['half a number', '202555', false, false],
  ['a number that costs extra', '9005550123', false, true],
  ['a phone number', '2025550123', true, false],
  ['a number from abroad', '+447400123456', true, false],
])('%s', (_, typed, isEnabled, isRefused) => {
  open()
  fireEvent.changeText(field(), typed)
  if (isEnabled) expect(button(byText)).toBeEnabled()
  else expect(button(byText)).toBeDisabled()
  // `queryAllByText` returns an empty list when nothing matches, where `getAllByText` would throw,
  // so one line covers both outcomes.
  expect(screen.queryAllByText('Enter a valid mobile number')).toHaveLength(isRefused ? 1 : 0)
})

// Walks through one session without reopening the screen, changing the service's answers on the
// way, because what has to survive is the typed input.
test('refusals are told, and what was typed stays', async () => {
  const showAlert = jest.spyOn(Alert, 'alert').mockReturnValue()
  // A blocked number is told in an alert, while the invalid recipient further down is told beside
  // the field.
  const service = fakeService({[REQUEST]: {status: 422, body: {value: ['is blocked']}}})
  open()
  fireEvent.changeText(field(), '2025550123')
  fireEvent.press(button(byText))
  await waitFor(() =>
    expect(showAlert).toHaveBeenCalledWith('This number is blocked', expect.anything(), expect.anything()),
  )

  service.answer(REQUEST, {status: 422, body: {value: ['invalid recipient']}})
  fireEvent.press(button(byText))
  await screen.findByText('Enter a valid mobile number')
  // The field shows ten typed digits in national format, 2025550123 as (202) 555-0123, and keeps
  // them after the refusal.
  expect(field()).toHaveProp('value', '(202) 555-0123')

  // Accepting the number brings up the code step; the next answer then refuses the code.
  service.answer(REQUEST, {body: {method: 'sms', status: 'pending', value: '+12025550123'}})
  service.answer(CONFIRM, {status: 422, body: {code: ['is invalid']}})
  fireEvent.press(button(byText))
  fireEvent.changeText(await screen.findByLabelText('Code textbox'), '123456')
  fireEvent.press(button('Verify'))
  await screen.findByText('Incorrect or expired code')
  expect(screen.getByLabelText('Code textbox')).toHaveProp('value', '123456')

  // Going back must restore the number and leave the button usable, so that another code can be
  // requested.
  fireEvent.press(button('go back'))
  expect(field()).toHaveProp('value', '(202) 555-0123')
  expect(button(byText)).toBeEnabled()
})

test('whoever left the screen can still enter the code that has arrived, pasted as it stands in the message', async () => {
  const pending = {method: 'sms', value: '+12025550123', status: 'pending'} as const
  // Puts the pending verification in the store before the screen opens, as if the code had been
  // requested earlier.
  store.dispatch({type: ACTION_TYPES.VERIFICATION_UPDATED, payload: pending})
  const service = fakeService({
    [REQUEST]: {status: 422, body: {method: ['too many requests']}},
    [CONFIRM]: {body: {...pending, status: 'completed'}},
  })
  open()
  fireEvent.changeText(field(), '2025550123')
  fireEvent.press(button(byText))
  // The request was refused as one too many, yet the code field appears, because a code for this
  // number is already pending. The pasted text is reduced to its digits: 'Code: 123 456.' is sent
  // as 123456.
  fireEvent.changeText(await screen.findByLabelText('Code textbox'), 'Code: 123 456.')
  fireEvent.press(button('Verify'))
  await screen.findByText('Hooray')
  expect(await service.sent(CONFIRM)[0]?.json()).toMatchObject({code: '123456'})
})

test('a code that is on its way only needs to be typed in', async () => {
  const known = (status: 'pending' | 'completed') => ({method: 'sms' as const, value: '+12025550123', status})
  store.dispatch({type: ACTION_TYPES.VERIFICATION_UPDATED, payload: known('pending')})
  const service = fakeService({[CONFIRM]: {body: known('completed')}})
  // With a filter that matches the pending method the screen opens at the code step, so no answer
  // to a number request is set up.
  open('sms')
  expect(screen.getByText(/provided to \+12025550123, via SMS/)).toBeOnTheScreen()
  fireEvent.changeText(screen.getByLabelText('Code textbox'), '12')
  // Two digits are too few to send.
  expect(button('Verify')).toBeDisabled()
  fireEvent.changeText(screen.getByLabelText('Code textbox'), '123456')
  fireEvent.press(button('Verify'))
  await screen.findByText('Hooray')
  // Compares the whole body, so an extra or missing property fails the test.
  expect(await service.sent(CONFIRM)[0]?.json()).toEqual({method: 'sms', value: '+12025550123', code: '123456'})
})
