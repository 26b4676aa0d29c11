/*
 * Dispatches the password reset against a fake service and checks how it settles and what was
 * sent. Resolving and rejecting are folded into one object, so one table covers both.
 */
import {store} from '@/core/store/store'
import {fakeService} from '@/core/testing/fakeService'
import {resetPassword} from './resetPassword'

const RESET = 'POST /api/v1/users/reset-password'

// Only the exact "not found" message resolves true; an answer without a readable message ends in
// the generic code.
test.each([
  ['sent', {body: {}}, {value: undefined}],
  ['not sent, because nobody has the address', {status: 422, body: {message: 'Email not found'}}, {value: true}],
  ['refused', {status: 422, body: {message: 'Something else'}}, {failure: 'GENERIC_ERROR'}],
  ['answered with no words at all', {status: 500}, {failure: 'GENERIC_ERROR'}],
])('instructions that are %s', async (_, answer, outcome) => {
  const service = fakeService({[RESET]: answer})
  const request = store.dispatch(resetPassword('ana@example.org'))
  expect(
    await request.then(
      (value) => ({value}),
      (failure) => ({failure}),
    ),
  ).toEqual(outcome)
  expect(await service.sent(RESET)[0]?.json()).toEqual({reset_password_email: 'ana@example.org'})
})
