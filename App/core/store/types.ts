import type {Map as ImmutableMap} from 'immutable'
import type {ActionType} from './actionTypes'
import type {AppSlice, AuthenticationSlice} from './slices'

/** A slice kept as an immutable nested map, as its reducer changes it. */
export type Slice = ImmutableMap<string, unknown>

/** A slice as everybody but its reducer sees it: closed. Only a `reader` opens it, and knows what is in it. */
export type StoredSlice = Pick<Slice, 'hashCode'>

export interface RootState {
  account: StoredSlice
  activities: StoredSlice
  app: AppSlice
  article: StoredSlice
  articles: StoredSlice
  authentication: AuthenticationSlice
  badges: StoredSlice
  challenges: StoredSlice
  collections: StoredSlice
  conversations: StoredSlice
  levels: StoredSlice
  preferences: StoredSlice
  stories: StoredSlice
  story: StoredSlice
  tracking: StoredSlice
  users: StoredSlice
}

/** The slices that are nested maps: all but the plain records. */
export type MapSlice = {[Name in keyof RootState]: RootState[Name] extends StoredSlice ? Name : never}[keyof RootState]

/**
 * What the actions carry, by their type. A feature adds its own beside the code that dispatches them:
 * `declare module '@/core/store/types' {interface Payloads {STORY_CREATE_SUCCESS: {id: number}}}`.
 * An action that is not named here carries nothing.
 */
// biome-ignore lint/suspicious/noEmptyInterface: features fill it.
export interface Payloads {}

type Carried<Type extends string> = string extends Type
  ? // biome-ignore lint/suspicious/noExplicitAny: code that treats every action alike, such as the log, looks inside none.
    {payload?: any}
  : Type extends keyof Payloads
    ? undefined extends Payloads[Type]
      ? {payload?: Payloads[Type]}
      : {payload: Payloads[Type]}
    : {payload?: undefined}

export type Action<Type extends string = string> = {
  type: Type
  // biome-ignore lint/suspicious/noExplicitAny: some actions carry further fields beside the payload.
  [field: string]: any
} & Carried<Type>

export type GetState = () => RootState

/** An asynchronous action: the store calls it and hands back what it returns. */
export type Thunk<Result = void> = (dispatch: Dispatch, getState: GetState) => Result

export interface Dispatch {
  <Result>(action: Thunk<Result>): Result
  <Type extends string>(action: Action<Type>): Action<Type>
}

/** A reducer's table. An action type that nobody knows does not compile. */
export type Handlers<S> = {[Type in ActionType | keyof Payloads]?: (state: S, action: Action<Type>) => S}
