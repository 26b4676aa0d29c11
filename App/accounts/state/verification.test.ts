/*
 * Runs the two steps of verifying a phone number against a fake service and the real store: asking
 * for a code, then confirming it. The refusal tables check which error code a thunk rejects with
 * when the service names one or several reasons. The last test follows the whole path, where the
 * answer to one step is stored and decides at which step the screen would open next.
 */
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {signIn} from '@/core/testing/signIn'
import {redirectToSuccessModal} from '@/navigation/redirects/modals'
import {readAccount} from '@/profiles/state/account'
import {getOpeningState, requestCode, sendCode} from './verification'

// The redirect becomes a mock, so the tests can tell whether the success screen was asked for
// without navigating.
jest.mock('@/navigation/redirects/modals')

const REQUEST = 'PUT /api/v2/users/verification'
const CONFIRM = 'POST /api/v2/users/verification/confirm'
const NUMBER = '+447400123456'

beforeEach(() => signIn())

/**
 * 422 stands for a refusal of the input, whose body is searched for known texts. The case with 500
 * overrides it to show that the same body is then ignored.
 */
const refusal = (body: object, status = 422) => ({status, body})

// The order of the refusal table decides, not that of the answer: ['invalid recipient', 'sms
// sending failed'] gives the sending error because its row comes first. A single text matches by
// substring, so 'number is blocked' contains 'is blocked', while an element of a list must match
// as a whole. Once the body has a value, "already taken" under method no longer counts, so the
// case with 'odd' ends as GENERIC_ERROR.
test.each([
  [
    'too soon wins over the rest',
    refusal({method: 'too many requests', value: 'invalid recipient'}),
    'VERIFICATION_CODE_RESEND_REQUEST_TOO_SOON',
  ],
  ['taken wins over blocked', refusal({value: ['is blocked', 'has already been taken']}), 'NUMBER_ALREADY_USED'],
  ['a blocked number', refusal({value: 'number is blocked'}), 'USER_BLOCKED'],
  [
    'sending wins over the recipient',
    refusal({value: ['invalid recipient', 'sms sending failed']}),
    'VERIFICATION_CODE_SENDING_FAILED',
  ],
  ['taken, told of the method', refusal({method: ['has already been taken']}), 'NUMBER_ALREADY_USED'],
  ['a value refused for no known reason', refusal({value: 'odd', method: 'has already been taken'}), 'GENERIC_ERROR'],
  ['a failing service', refusal({value: 'is blocked'}, 500), 'GENERIC_ERROR'],
])('a code request refused with %s', async (_, answer, code) => {
  fakeService({[REQUEST]: answer})
  await expect(store.dispatch(requestCode('sms', NUMBER))).rejects.toBe(code)
  // The account is updated only after a successful answer, so a refused request must leave no
  // pending verification behind that would open the screen at the wrong step.
  expect(readAccount(store.getState(), 'verifications')).toBeUndefined()
})

// A blank code is looked for before an invalid one, though the list names them the other way
// round. A refusal of the value is not looked at when confirming, so it stays generic.
test.each([
  [{code: ['is invalid']}, 'VERIFICATION_CODE_CONFIRM_INVALID'],
  [{code: ['is invalid', "can't be blank"]}, 'VERIFICATION_CODE_CONFIRM_BLANK'],
  [{value: 'is invalid'}, 'GENERIC_ERROR'],
])('a code refused with %j', async (body, code) => {
  fakeService({[CONFIRM]: refusal(body)})
  await expect(store.dispatch(sendCode('sms', NUMBER, '111111'))).rejects.toBe(code)
  expect(redirectToSuccessModal).not.toHaveBeenCalled()
})

test('a number is asked for, then its code, and then it is verified', async () => {
  // Builds the service's record of the number. Its status drives the steps: 'pending' opens the
  // confirm step, and any other status opens the request step.
  const known = (status: string) => ({body: {method: 'whatsapp', value: NUMBER, status}})
  const service = fakeService({[REQUEST]: known('pending'), [CONFIRM]: known('completed')})
  expect(getOpeningState(store.getState(), 'whatsapp')).toEqual({step: 'request-step', value: ''})

  await store.dispatch(requestCode('whatsapp', NUMBER))
  expect(getOpeningState(store.getState(), 'whatsapp')).toEqual({step: 'confirm-step', value: NUMBER})
  // Without a method no record is looked up, so the screen starts empty even though a WhatsApp
  // code is pending.
  expect(getOpeningState(store.getState())).toEqual({step: 'request-step', value: ''})

  await store.dispatch(sendCode('whatsapp', NUMBER, '123456'))
  expect(await service.sent(CONFIRM)[0]?.json()).toEqual({method: 'whatsapp', value: NUMBER, code: '123456'})
  // Only the step is compared, because the stored number is still returned as the value after
  // completion.
  expect(getOpeningState(store.getState(), 'whatsapp').step).toBe('request-step')
  expect(redirectToSuccessModal).toHaveBeenCalledWith({type: 'verification-sms'})
})
