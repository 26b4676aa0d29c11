/*
 * Makes a thunk that announces the chosen sections view to the store; the log line is written when
 * the thunk is made, before it is dispatched.
 */
import {logger} from '@/core/log'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import type {Thunk} from '@/core/store/types'
import type {SceneView} from '@/listing/state/kinds'

const log = logger('app:redux:modules:preferences:set-sections-view')

export const setSectionsView = (sceneView: SceneView): Thunk<Promise<void>> => {
  log(`Setting sections view ${sceneView}`)
  return async (dispatch) => {
    dispatch({type: ACTION_TYPES.ARTICLES_SET_SECTIONS_VIEW, payload: {sceneView}})
  }
}
