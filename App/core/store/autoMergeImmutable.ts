import {fromJS, type Map as ImmutableMap, isCollection, isIndexed} from 'immutable'

/** Merges maps key by key and lists position by position, so that defaults a newer build has added stay. */
function mergeStored(initial: unknown, stored: unknown): unknown {
  const isSameKind = isCollection(initial) && isCollection(stored) && isIndexed(initial) === isIndexed(stored)
  if (!isSameKind) return stored
  // A list is changed by position just as a map is by key.
  let merged = initial as ImmutableMap<unknown, unknown>
  for (const [key, value] of (stored as ImmutableMap<unknown, unknown>).entries()) {
    merged = merged.set(key, mergeStored(merged.get(key), value))
  }
  return merged
}

type State = Record<string, unknown>

/** Brings the slices read back from the device into the fresh store, once at start. */
export function autoMergeImmutable<S extends object>(stored: unknown, before: S, reduced: S): S {
  const result = {...reduced} as State
  if (typeof stored !== 'object' || stored === null) return result as S

  for (const [key, value] of Object.entries(stored)) {
    const slice = result[key]
    // A reducer that answered the read-back itself knows better.
    const hasAnswered = key in before && (before as State)[key] !== slice
    if (hasAnswered || !(key in result)) continue
    result[key] = isCollection(slice) ? mergeStored(slice, fromJS(value)) : value
  }
  return result as S
}
