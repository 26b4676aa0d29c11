import {fromJS, Map as ImmutableMap, is, isCollection, isIndexed, List} from 'immutable'
import type {MapSlice, RootState, Slice} from './types'

const remembered = new WeakMap<object, unknown>()

function toObject(record: object): unknown {
  if (isIndexed(record)) return [...(record as Iterable<unknown>)].map(plain)
  const entries = record as Iterable<[string, unknown]>
  return Object.fromEntries([...entries].map(([key, value]) => [key, plain(value)]))
}

/**
 * The typed, readonly object behind a stored record. The same record always gives the same object,
 * so a selector built on it does not make its screen draw again until the record has changed. That holds for the
 * records inside it, too: one new message does not make a long conversation all anew.
 */
export function plain<T>(record: unknown): T {
  if (!isCollection(record)) return record as T
  if (!remembered.has(record)) remembered.set(record, toObject(record))
  return remembered.get(record) as T
}

type Keys<T> =
  NonNullable<T> extends readonly unknown[]
    ? number
    : string extends keyof NonNullable<T>
      ? string | number
      : keyof NonNullable<T>

type Missing<T> = undefined extends T ? undefined : never

/** What stands under a key. A record kept by id, an entry of a list and anything below a missing value may be missing. */
type At<T, Key> =
  NonNullable<T> extends readonly (infer Entry)[]
    ? Entry | undefined
    : string extends keyof NonNullable<T>
      ? NonNullable<T>[keyof NonNullable<T>] | undefined
      : Key extends keyof NonNullable<T>
        ? NonNullable<T>[Key] | Missing<T>
        : never

interface Reader<S, Name extends MapSlice> {
  (state: Pick<RootState, Name>): S
  <A extends Keys<S>>(state: Pick<RootState, Name>, a: A): At<S, A>
  <A extends Keys<S>, B extends Keys<At<S, A>>>(state: Pick<RootState, Name>, a: A, b: B): At<At<S, A>, B>
  <A extends Keys<S>, B extends Keys<At<S, A>>, C extends Keys<At<At<S, A>, B>>>(
    state: Pick<RootState, Name>,
    a: A,
    b: B,
    c: C,
  ): At<At<At<S, A>, B>, C>
  <
    A extends Keys<S>,
    B extends Keys<At<S, A>>,
    C extends Keys<At<At<S, A>, B>>,
    D extends Keys<At<At<At<S, A>, B>, C>>,
  >(
    state: Pick<RootState, Name>,
    a: A,
    b: B,
    c: C,
    d: D,
  ): At<At<At<At<S, A>, B>, C>, D>
}

/**
 * A slice's typed way out: `readArticles(state, 'items', 7, 'title')`. A path that the slice does not have does not
 * compile. Read no more than is shown: what was read stays the same object until that part of the slice changes.
 */
export function reader<S>() {
  return <Name extends MapSlice>(name: Name): Reader<S, Name> => {
    const read = (state: Pick<RootState, Name>, ...path: readonly (string | number)[]) =>
      // Records are kept under their ids as texts, entries of a list under their places.
      plain(path.reduce<unknown>((value, key) => valueAt(value, key), state[name]))
    return read as unknown as Reader<S, Name>
  }
}

/** What a reducer begins with, in the form in which slices are kept. */
export const toSlice = (value: object) => fromJS(value) as unknown as Slice

const valueAt = (value: unknown, key: string | number) => {
  if (List.isList(value)) return value.get(Number(key))
  return isMap(value) ? value.get(String(key)) : undefined
}

const isMap = (value: unknown): value is ImmutableMap<string, unknown> => ImmutableMap.isMap(value)

/**
 * Merges a newer record from the service into the stored one: maps key by key, while a list replaces the
 * stored list whole. (The library's own deep merge joins lists, so a liked listing would gain its pictures twice.)
 */
export function mergeReply<T>(stored: T, reply: unknown): T {
  const newer = fromJS(reply)
  if (!isMap(stored) || !isMap(newer)) return newer as T
  return stored.withMutations((result) => {
    newer.forEach((value, key) => {
      const current = result.get(key)
      // What has not changed stays the very same, so that nothing draws again for it.
      if (isMap(current) && isMap(value)) result.set(key, mergeReply(current, value))
      else if (!is(current, value)) result.set(key, value)
    })
  }) as T
}
