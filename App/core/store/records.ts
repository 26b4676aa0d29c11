import {fromJS, Map as ImmutableMap, isCollection} from 'immutable'

type Plain = {toJS: () => unknown}

const remembered = new WeakMap<object, unknown>()

/**
 * The typed, readonly object behind a stored record. The same record always gives the same object,
 * so a selector built on it does not make its screen draw again until the record has changed.
 */
export function plain<T>(record: unknown): T {
  if (!isCollection(record)) return record as T
  if (!remembered.has(record)) remembered.set(record, (record as Plain).toJS())
  return remembered.get(record) as T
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
      result.set(key, isMap(current) && isMap(value) ? mergeReply(current, value) : value)
    })
  }) as T
}
