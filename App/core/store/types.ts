import type {Map as ImmutableMap} from 'immutable'
import type {AppSlice, AuthenticationSlice} from './slices'

/** A slice kept as an immutable nested map. Read it through selectors, which give typed objects. */
export type Slice = ImmutableMap<string, unknown>

export interface RootState {
  account: Slice
  activities: Slice
  app: AppSlice
  article: Slice
  articles: Slice
  authentication: AuthenticationSlice
  badges: Slice
  challenges: Slice
  collections: Slice
  conversations: Slice
  levels: Slice
  preferences: Slice
  stories: Slice
  story: Slice
  tracking: Slice
  users: Slice
}

export interface Action {
  type: string
  // biome-ignore lint/suspicious/noExplicitAny: each action type has a payload of its own; handlers name the shape they expect.
  payload?: any
  // biome-ignore lint/suspicious/noExplicitAny: some actions carry further fields beside the payload.
  [field: string]: any
}

export type GetState = () => RootState

/** An asynchronous action: the store calls it and hands back what it returns. */
export type Thunk<Result = void> = (dispatch: Dispatch, getState: GetState) => Result

export interface Dispatch {
  <Result>(action: Thunk<Result>): Result
  <A extends Action>(action: A): A
}

export type Handlers<S> = Record<string, (state: S, action: Action) => S>
