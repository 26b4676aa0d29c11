import {fromJS} from 'immutable'
import {mergeReply, plain} from './records'

test('a list in a reply replaces the stored list, maps merge', () => {
  const stored = fromJS({images: [1, 2], user: {id: 7, name: 'Ana'}, price: {amount: 3}})
  const merged = mergeReply(stored, {images: [3], user: {name: 'Bea'}, price: null})
  expect(plain(merged)).toEqual({images: [3], user: {id: 7, name: 'Bea'}, price: null})
})

test('an unchanged record gives the same object again', () => {
  const record = fromJS({a: {b: 1}})
  expect(plain(record)).toBe(plain(record))
})
