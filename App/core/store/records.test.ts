/*
 * Checks how stored records are merged, turned into plain objects and read by path. Several checks
 * compare identity with `toBe` or `===` instead of content, because a selector's result has to
 * stay the same object while its record is unchanged.
 */
import {fromJS} from 'immutable'
import {mergeReply, plain, reader} from './records'
import type {Dispatch, Slice} from './types'

test('a list in a reply replaces the stored list, maps merge', () => {
  const stored = fromJS({images: [1, 2], user: {id: 7, name: 'Ana'}, price: {amount: 3}})
  // `user` is a map on both sides, so the merge goes into it and `id` 7 survives. `images` is a
  // list and `price` is null in the reply, so each replaces what was stored.
  const merged = mergeReply(stored, {images: [3], user: {name: 'Bea'}, price: null})
  expect(plain(merged)).toEqual({images: [3], user: {id: 7, name: 'Bea'}, price: null})
})

test('what a reply says again stays the same record', () => {
  const stored = fromJS({a: {images: [{id: 1}], user: {id: 7}}, b: {title: 'Tea'}})
  // The equal list is a new object, but `is` compares by value, so nothing is set and
  // `withMutations` hands back the map it began with.
  expect(mergeReply(stored, {a: {images: [{id: 1}], user: {id: 7}}})).toBe(stored)
  const merged = mergeReply(stored, {a: {user: {id: 7}}, b: {title: 'Green tea'}})
  expect([merged.get('a') === stored.get('a'), merged.get('b') === stored.get('b')]).toEqual([true, false])
})

test('an unchanged record gives the same object again, also inside one that has changed', () => {
  const record = fromJS({a: {b: 1}}) as unknown as Slice
  expect(plain(record)).toBe(plain(record))
  // `set` makes a new outer map around the same inner one, so `plain` finds the object already
  // remembered for `a`.
  const changed = plain<Record<string, unknown>>(record.set('c', 2))
  expect(changed).toEqual({a: {b: 1}, c: 2})
  expect(changed.a).toBe(plain<Record<string, unknown>>(record).a)
})

test('a slice is read by paths that it has, and a missing record gives nothing', () => {
  interface Badges {
    items: Record<string, {title: string; steps?: readonly {points: number}[]}>
  }
  const read = reader<Badges>()('badges')
  const state = {badges: fromJS({items: {7: {title: 'First', steps: [{points: 5}]}}}) as unknown as Slice}
  expect(read(state, 'items', 7, 'steps', 0)).toEqual({points: 5})
  // Place 3 is past the end of a list with one entry.
  expect(read(state, 'items', 7, 'steps', 3)).toBeUndefined()
  expect(read(state, 'items', 8, 'title')).toBeUndefined()
  expect(read(state, 'items', 7)).toBe(read(state, 'items', 7))
  // @ts-expect-error: a misspelt path must not compile.
  read(state, 'items', 7, 'tilte')
})

test('an action carries what its type says', () => {
  const dispatch: Dispatch = (action: unknown) => action as never
  dispatch({type: 'EMAIL_SET', payload: {email: 'ana@example.org'}})
  // @ts-expect-error: a misspelt field must not compile.
  dispatch({type: 'EMAIL_SET', payload: {emial: 'ana@example.org'}})
  // @ts-expect-error: nor an action without what its reducer needs.
  dispatch({type: 'EMAIL_SET'})
})
