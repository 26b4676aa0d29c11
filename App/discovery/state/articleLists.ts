import type {RootState, Thunk} from '@/core/store/types'
import {readLists} from './articlesState'
import {fetchArticles} from './fetchArticles'

export const getNearby = (state: RootState) => readLists(state, 'browse', 'nearby')
export const getFurther = (state: RootState) => readLists(state, 'browse', 'further')
export const getSearch = (state: RootState) => readLists(state, 'search')

/** Both browse lists of a view from their beginning. What is near comes first. */
export const reload =
  (sceneView: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(fetchArticles({sceneView}))
    await dispatch(fetchArticles({sceneView, further: true}))
  }
