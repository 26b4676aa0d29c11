import {ACTION_TYPES} from './actionTypes'
import type {Action, Handlers} from './types'

/** For a slice that outlasts a clean-up: `[ACTION_TYPES.CLEAN_CACHED_DATA]: keep`. */
export const keep = <S>(state: S) => state

/**
 * A slice's reducer: a table from action type to handler. An action nobody handles leaves the very same slice, but for
 * a clean-up, which empties it: the next to sign in must not see what was the last one's.
 */
export function createReducer<S>(initialState: S, handlers: Handlers<S>) {
  const all = {[ACTION_TYPES.CLEAN_CACHED_DATA]: () => initialState, ...handlers}
  const table = new Map(Object.entries(all) as [string, (state: S, action: Action) => S][])
  return (state: S = initialState, action: Action): S => table.get(action.type)?.(state, action) ?? state
}
