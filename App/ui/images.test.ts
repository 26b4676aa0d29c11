/*
 * Checks the pictures from two sides: the lookup table has names that are built at run time, and
 * the files expected for each picture exist on disk.
 */
import {existsSync} from 'node:fs'
import * as illustrations from './illustrations'
import * as pictures from './images'

/**
 * Taken out so that the table itself isn't treated as a picture below.
 */
const {images, ...constants} = pictures
const table: Record<string, unknown> = images

test('pictures that screens look up by a computed name are in the table', () => {
  for (const status of ['Newbie', 'Cub', 'Champion']) expect(table[status.toUpperCase()]).toBeDefined()
  // Being exported must not be enough to count as a table entry.
  expect(table.ICON_HOME).toBeUndefined()
})

test('every picture comes sharp for phones and as a drawing for browsers', () => {
  const files = Object.values({...images, ...constants, ...illustrations}).map(
    (picture) => (picture as unknown as {testUri: string}).testUri,
  )
  const missing = files
    .flatMap((file) => [
      file.replace(/(\.\w+)$/, '@2x$1'),
      file.replace(/(\.\w+)$/, '@3x$1'),
      file.replace(/\.\w+$/, '.svg'),
    ])
    .filter((file) => !existsSync(file.replace(/^(\.\.\/)+/, '')))
  expect(missing).toEqual([])
})
