import {PAGINATION} from '@/core/api/pagination'
import {plain} from '@/core/store/records'
import type {RootState, Thunk} from '@/core/store/types'
import {type ArticlesQuery, fetchArticles} from './fetchArticles'

/** A list of listings as its screen sees it. */
export interface ArticleList {
  /** Absent from a search that has found nothing yet. */
  order?: readonly number[]
  hasMore: boolean
  /** Absent before the first fetch, false while one runs. */
  hasLoaded?: boolean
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

/** Listings that moved from page to page count once, so a long list may be shorter than its pages. */
export const nextPage = ({order, asked}: ArticleList) => Math.max(pageCount(order), asked?.page ?? 1) + 1

/** Whether the list lacks its beginning; otherwise only a further page is missing. */
export const hasFailedToStart = ({hasFailed, asked}: ArticleList) =>
  hasFailed === true && asked?.page === PAGINATION.INITIAL_PAGE

/** Asks once more for what could not be loaded. */
export const retry = ({asked}: ArticleList): Thunk<Promise<void>> => fetchArticles(asked)
