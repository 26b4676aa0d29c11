import type {RootState, Thunk} from '@/core/store/types'
import {getHome} from '@/profiles/state/account'
import {browseSceneView} from './activeView'
import {readLists} from './articlesState'
import {fetchArticles} from './fetchArticles'
import {generateRequestUrl} from './searchRequest'

export const getNearby = (state: RootState) => readLists(state, 'browse', 'nearby')
export const getFurther = (state: RootState) => readLists(state, 'browse', 'further')
export const getSearch = (state: RootState) => readLists(state, 'search')

/** The listings further away from their beginning, unless they are on their way already. */
export const fetchFurther =
  (sceneView: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!getFurther(getState()).isLoading) await dispatch(fetchArticles({sceneView, further: true}))
  }

let askedAhead: string | undefined

/** Asks for the first listings while the screen that shows them is still on its way. */
export const fetchAhead = (): Thunk<Promise<void>> => async (dispatch, getState) => {
  if (!getHome(getState())) return
  const fetch = dispatch(fetchArticles({sceneView: browseSceneView(getState())}))
  askedAhead = getNearby(getState()).url
  await fetch
}

/** The listings of a section that has just come into view. */
export const openSection =
  (sceneView: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const isThere = askedAhead === generateRequestUrl({state: getState(), sceneView})
    askedAhead = undefined
    if (!isThere) await dispatch(fetchArticles({sceneView}))
  }

/** The listings of the section in view, unless somebody has asked for them since the last clean-up. */
export const openUnasked =
  (sceneView: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (getNearby(getState()).request === undefined) await dispatch(openSection(sceneView))
  }

/** Both browse lists of a view from their beginning. What is near comes first. */
export const reload =
  (sceneView: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    // A section that the user has left meanwhile loads anew when it is chosen again.
    const isShown = () => browseSceneView(getState()) === sceneView
    if (isShown()) await dispatch(fetchArticles({sceneView}))
    if (isShown()) await dispatch(fetchFurther(sceneView))
  }
