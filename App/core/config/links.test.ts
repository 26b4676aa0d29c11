/*
 * Checks that the texts in mail links survive being parsed back, with the spaces and both line
 * breaks intact.
 */
import {links} from './links'

test('mail links carry their texts percent-encoded', () => {
  expect(links.FEEDBACK_URL).toMatch(/^mailto:\S+@\S+\?subject=Feedback$/)
  const {search} = new URL(links.SEND_BLOCKED_SMS_EMAIL)
  expect(Object.fromEntries(new URLSearchParams(search))).toEqual({
    subject: 'Blocked mobile verification code',
    body: 'Dear Team Tavo\n\n',
  })
})
