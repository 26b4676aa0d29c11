import type {PagedList} from '@/core/store/pagedList'
import {reader} from '@/core/store/records'
import type {RootState, Thunk} from '@/core/store/types'
import type {ArticlesMapRecord} from '../map/articlesMapState'
import {type ArticlesQuery, fetchArticles} from './fetchArticles'
import type {BrowseFilter} from './filters'

type ArticleList = PagedList<ArticlesQuery>

/** The part of the listings' slice that says which of them show where. */
interface ArticleLists {
  browse: {nearby: ArticleList; further: ArticleList; filters: Record<string, BrowseFilter>}
  map: ArticlesMapRecord & {filters: Record<string, BrowseFilter>}
  search: ArticleList & {terms?: string}
}

export const readLists = reader<ArticleLists>()('articles')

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
