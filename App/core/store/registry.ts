import type {Action, RootState} from './types'

type SliceReducer = (state: never, action: Action) => unknown

const reducers: Record<string, SliceReducer> = {}

/** What the app needs before anybody is signed in. The other slices come with a session. */
export type StartSlice = 'app' | 'authentication' | 'preferences' | 'tracking'
export type FeatureSlice = Exclude<keyof RootState, StartSlice>

/** From the next action on these slices are there, too. */
export function addSlices<Name extends keyof RootState>(added: Record<Name, SliceReducer>) {
  Object.assign(reducers, added)
}

/** Lets every slice that has been added answer an action. */
export function reduceSlices(state: Partial<RootState> | undefined, action: Action): RootState {
  const before: Record<string, unknown> = state ?? {}
  const slices = Object.entries(reducers).map(([name, reducer]) => [name, reducer(before[name] as never, action)])
  const hasChanged = !state || slices.some(([name, slice]) => before[name as string] !== slice)
  return (hasChanged ? Object.fromEntries(slices) : state) as RootState
}
