/*
 * Checks that the range in sight grows to whole blocks, ends at the list's bounds, and takes in
 * staying rows in order.
 */
import {rowsToDraw} from './rowsToDraw'

const between = (from: number, to: number) => Array.from({length: to - from}, (_, index) => from + index)

// Rows 50 to 55 touch blocks 12 and 13; with blocks 11 and 14 that is 44 to 59.
test.each([
  ['at the start', 0, 5, 100, between(0, 12)],
  ['further down, a block before and after', 50, 55, 100, between(44, 60)],
  ['with the next row in sight, still the same', 51, 55, 100, between(44, 60)],
  ['at the end', 95, 99, 100, between(88, 100)],
  ['with fewer rows than fit', 0, 2, 3, [0, 1, 2]],
  ['without any', 0, 0, 0, []],
])('%s', (_, startIndex, endIndex, count, rows) => {
  expect(rowsToDraw({startIndex, endIndex, count}, [])).toEqual(rows)
})

test('the row that has the focus stays with its neighbours, in its place', () => {
  expect(rowsToDraw({startIndex: 50, endIndex: 55, count: 100}, [3])).toEqual([2, 3, 4, ...between(44, 60)])
  // Row 100 is past the end, so 99 brings only 98.
  expect(rowsToDraw({startIndex: 50, endIndex: 55, count: 100}, [99])).toEqual([...between(44, 60), 98, 99])
})
