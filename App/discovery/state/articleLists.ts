import type {RootState, Thunk} from '@/core/store/types'
import {browseSceneView} from './activeView'
import {readLists} from './articlesState'
import {fetchArticles} from './fetchArticles'

export const getNearby = (state: RootState) => readLists(state, 'browse', 'nearby')
export const getFurther = (state: RootState) => readLists(state, 'browse', 'further')
export const getSearch = (state: RootState) => readLists(state, 'search')

/** The listings further away from their beginning, unless they are on their way already. */
export const fetchFurther =
  (sceneView: string): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (!getFurther(getState()).isLoading) await dispatch(fetchArticles({sceneView, further: true}))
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
