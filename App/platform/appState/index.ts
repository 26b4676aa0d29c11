import {AppState, type AppStateStatus} from 'react-native'

export const APP_STATES = Object.freeze({ACTIVE: 'active', INACTIVE: 'inactive', BACKGROUND: 'background'} as const)

/** Reports each move to the foreground or the background; in a browser that is a change of tab. */
export function watchAppState(listener: (state: AppStateStatus) => void): () => void {
  const subscription = AppState.addEventListener('change', listener)
  return () => subscription.remove()
}
