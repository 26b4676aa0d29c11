import {browseDefaultSection} from '@/core/config/featureFlags'
import {readPreferences} from '@/core/store/preferences'
import type {RootState} from '@/core/store/types'
import type {SceneView} from '@/listing/state/kinds'
import {stateKeyFromRoute} from './views'

/** The view that the screen of a route shows, once one has been chosen there. */
export const activeSceneView = (state: RootState, routeName = '') => {
  const key = stateKeyFromRoute[routeName]
  return key && (readPreferences(state, key, 'activeSceneView') as SceneView | undefined)
}

/** The section that the browse list shows, also before anybody has chosen one. */
export const browseSceneView = (state: RootState) =>
  (readPreferences(state, 'browse', 'activeSceneView') ?? browseDefaultSection()) as SceneView
