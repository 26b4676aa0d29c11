/*
 * Pins down the rules of the account forms: which addresses pass, which texts a failing field
 * yields, and how a refusal ends up under the fields or above the button. The functions are called
 * directly, with no store and no fake service, so a case is plain input and output. Expected texts
 * are written out here instead of being read from the message tables, so a change of wording there
 * makes these tests fail.
 */
import {ERROR_CODES} from '@/core/api/errorCodes'
import {isValidEmail, mapAccountErrors, mapServerAccountErrors, validateUserFields} from './validation'

test.each([
  ['ana@example.org', true],
  ['a na@exam ple.org ', true],
  ['ana.b+c@mail.example.co.uk', true],
  ['"ana @ home"@example.org', true],
  ['ana@[127.0.0.1]', true],
  ['', false],
  ['ana', false],
  ['ana@example', false],
  ['ana@example.c', false],
  ['ana@example.c0m', false],
  ['ana..b@example.org', false],
  ['ana@bee@example.org', false],
  ['ana@Tavo.LOCAL', false],
])('the address %j counts as valid: %s', (address, valid) => {
  expect(isValidEmail(address)).toBe(valid)
})

test('only the fields that are there are checked, in the order of the form', () => {
  // An empty string counts as there, unlike undefined, so the password is checked and found blank.
  expect(validateUserFields({email: 'ana', password: ''})).toEqual([
    'Invalid email address provided',
    "Password can't be blank",
  ])
  // Null also counts as there. A single blank passes, because the names are only tested for being
  // truthy and are not trimmed.
  expect(validateUserFields({firstName: null, lastName: ' '})).toEqual(["First name can't be blank"])
  expect(validateUserFields({email: 'ana@example.org'})).toEqual([])
})

describe('a refusal', () => {
  const form = {
    email: {value: 'ana@example.org', error: null},
    password: {value: 'short', error: null},
    firstName: {value: 'Ana', error: null},
    agree: true,
  }

  test('is told under the fields that it is about, and keeps what was typed', () => {
    // The first two texts have an entry in the table of field errors. 'Unheard of' has none and is
    // skipped without disturbing the others.
    const reason = ['Email has already been taken', 'Password is too short (minimum is 8 characters)', 'Unheard of']
    expect(mapAccountErrors({type: 'CLIENT_ERROR', reason}, form)).toEqual({
      ...form,
      email: {value: 'ana@example.org', error: 'Email address in use'},
      password: {value: 'short', error: 'Passwords should be at least 8 characters'},
    })
  })

  // Each case stops at a different point: undefined is read as an empty object, a string has no
  // type, the third has no reasons to go through, and the last has reasons but the wrong type.
  test.each([undefined, 'expired token', {type: 'CLIENT_ERROR'}, {type: 'SERVER_ERROR', reason: ['Email is invalid']}])(
    'such as %j says nothing about a field',
    (failure) => {
      expect(mapAccountErrors(failure, form)).toEqual(form)
    },
  )
})

// Null alone means that nothing failed. Undefined is a failure like any unknown one and gets the
// general text.
test.each([
  [null, null],
  [ERROR_CODES.OFFLINE, 'Your internet connection appears to be offline. Please try again.'],
  ['invalid credentials', 'The password and/or username you entered is incorrect ☹. Please try again.'],
  ['expired token', 'Sorry, something went wrong. Please try again!'],
  [undefined, 'Sorry, something went wrong. Please try again!'],
])('the failure %j reads %j', (failure, text) => {
  expect(mapServerAccountErrors(failure)).toBe(text)
})
