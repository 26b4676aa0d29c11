/*
 * Checks that withEntry trims, skips blanks and exact duplicates, and tells capitals from small
 * letters.
 */
import {withEntry} from './useProfileForm'

test.each([
  ['  Tea ', ['Baking', 'Tea']],
  ['Baking', ['Baking']],
  ['baking', ['Baking', 'baking']],
  ['  ', ['Baking']],
])('adding "%s" gives %j', (text, expected) => {
  expect(withEntry(['Baking'], text)).toEqual(expected)
})
