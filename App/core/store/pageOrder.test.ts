/*
 * Runs placePage with three ids to a page and compares the whole resulting order.
 */
import {List} from 'immutable'
import {placePage} from './pageOrder'

// In the third row the offset is 0, so 5, 1, 2 overwrite 1, 2, 3 and the 4 stays.
test.each([
  ['the next page follows', [1, 2, 3], [4, 5], 2, [1, 2, 3, 4, 5]],
  ['an id that moved to the next page keeps its place', [1, 2, 3], [3, 4, 5], 2, [1, 2, 3, 4, 5]],
  ['a page loaded again takes its own place', [1, 2, 3, 4], [5, 1, 2], 1, [5, 1, 2, 4]],
  ['a page whose earlier one is missing leaves no gap', [], [7, 7, 8], 2, [7, 8]],
])('%s', (_, order, ids, page, expected) => {
  expect(placePage(List(order), ids, {page, resultsPerPage: 3}).toArray()).toEqual(expected)
})
