import type {Action, Handlers} from './types'

/** A slice's reducer: a table from action type to handler. An action nobody handles leaves the very same slice. */
export function createReducer<S>(initialState: S, handlers: Handlers<S>) {
  const table = new Map(Object.entries(handlers) as [string, (state: S, action: Action) => S][])
  return (state: S = initialState, action: Action): S => table.get(action.type)?.(state, action) ?? state
}
