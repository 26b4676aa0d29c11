import {browseDefaultSection} from '@/core/config/featureFlags'
import type {RootState} from '@/core/store/types'
import type {SceneView} from '@/listing/state/kinds'
import {stateKeyFromRoute} from './views'

/** The view that the screen of a route shows, once one has been chosen there. */
export const activeSceneView = ({preferences}: RootState, routeName = '') =>
  preferences.getIn([stateKeyFromRoute[routeName] ?? '', 'activeSceneView']) as SceneView | undefined

/** The section that the browse list shows, also before anybody has chosen one. */
export const browseSceneView = ({preferences}: RootState) =>
  (preferences.getIn(['browse', 'activeSceneView']) ?? browseDefaultSection()) as SceneView
