/*
 * Checks how a set of permission results is judged as a whole, the empty set included.
 */
import {allAuthorized, someAuthorized} from './authorized'

test('part of the photos is enough', () => {
  expect(allAuthorized({camera: 'granted', photo: 'limited'})).toBe(true)
  expect(allAuthorized({camera: 'granted', photo: 'blocked'})).toBe(false)
  expect([allAuthorized({}), someAuthorized({})]).toEqual([true, false])
})
