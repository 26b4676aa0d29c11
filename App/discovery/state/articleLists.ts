import {PAGINATION} from '@/core/api/pagination'
import {logger} from '@/core/log'
import {plain} from '@/core/store/records'
import type {RootState, Thunk} from '@/core/store/types'
import {type ArticlesQuery, fetchArticles} from './fetchArticles'

const log = logger('components:articles:list')

/** A list of listings as its screen sees it. */
export interface ArticleList {
  /** Absent from a search that has found nothing yet. */
  order?: readonly number[]
  hasMore: boolean
  /** Absent before the first fetch, false while one runs. */
  hasLoaded?: boolean
  isLoading?: boolean
  /** The latest fetch failed. */
  hasFailed?: boolean
  /** The latest fetch of a first page. */
  request?: number
  /** What the latest fetch asked for. */
  asked?: ArticlesQuery
}

export const getNearby = ({articles}: RootState) => plain<ArticleList>(articles.getIn(['browse', 'nearby']))
export const getFurther = ({articles}: RootState) => plain<ArticleList>(articles.getIn(['browse', 'further']))
export const getSearch = ({articles}: RootState) => plain<ArticleList & {terms?: string}>(articles.getIn(['search']))

/** The number of pages that a list has, at least one. */
export const pageCount = (ids: readonly unknown[] = [], perPage: number = PAGINATION.RESULTS_PER_PAGE) =>
  Math.max(1, Math.ceil(ids.length / perPage))

/** Loads the page after those that a list has, unless the list is busy. */
export const fetchNextPage =
  (getList: (state: RootState) => ArticleList, query: ArticlesQuery): Thunk<Promise<void>> =>
  async (dispatch, getState) => {
    const {isLoading, order, asked} = getList(getState())
    if (isLoading) return
    // Listings that moved from page to page count once, so a long list may be shorter than its pages.
    const page = Math.max(pageCount(order), asked?.page ?? PAGINATION.INITIAL_PAGE) + 1
    await dispatch(fetchArticles({...query, page}))
    log(`Loading page ${page} of results`)
  }

/** Whether what the list holds answers an earlier question than the latest. */
export const isOutdated = ({isLoading, asked}: ArticleList) =>
  isLoading === true && asked?.page === PAGINATION.INITIAL_PAGE

/** Whether the list lacks its beginning; otherwise only a further page is missing. */
export const hasFailedToStart = ({hasFailed, asked}: ArticleList) =>
  hasFailed === true && asked?.page === PAGINATION.INITIAL_PAGE

/** Asks once more for what could not be loaded. */
export const retry = ({asked}: ArticleList): Thunk<Promise<void>> => fetchArticles(asked)

/** Both browse lists of a view from their beginning. What is near comes first. */
export const reload =
  (sceneView: string): Thunk<Promise<void>> =>
  async (dispatch) => {
    await dispatch(fetchArticles({sceneView}))
    await dispatch(fetchArticles({sceneView, further: true}))
  }
