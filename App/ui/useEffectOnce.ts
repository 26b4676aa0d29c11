import {type EffectCallback, useEffect} from 'react'

/** Runs an action when the component appears and its clean-up when the component goes, whatever changes meanwhile. */
export function useEffectOnce(action: EffectCallback) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a later action must not run.
  useEffect(action, [])
}
