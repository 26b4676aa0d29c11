/** Rows come and go in blocks, so that most frames of a scroll have no row to add. */
const BLOCK = 4

interface Range {
  startIndex: number
  endIndex: number
  count: number
}

/**
 * The rows in sight and a block or so on either side. Rows that must stay are there as well, with their neighbours:
 * the keyboard goes on from the row that has the focus, however far that has scrolled away.
 */
export function rowsToDraw({startIndex, endIndex, count}: Range, staying: readonly number[]): number[] {
  const from = Math.max(Math.floor(startIndex / BLOCK) - 1, 0) * BLOCK
  const to = Math.min((Math.floor(endIndex / BLOCK) + 2) * BLOCK, count)
  const rows = new Set(Array.from({length: Math.max(to - from, 0)}, (_, index) => from + index))
  for (const row of staying.flatMap((row) => [row - 1, row, row + 1])) if (row >= 0 && row < count) rows.add(row)
  return [...rows].sort((a, b) => a - b)
}
