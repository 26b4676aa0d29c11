import {fetchPage} from '@/core/api/fetchPage'
import {reload} from '@/core/store/pagedList'
import type {RootState, Thunk} from '@/core/store/types'
import {readLists} from '@/discovery/state/articlesState'
import {paymentTypeFromView, sectionsFromView} from '@/discovery/state/views'
import type {ServerListing} from '@/listing/state/normaliseArticle'

export const getOwnArticles = (state: RootState) => readLists(state, 'user')

/** Loads a page of the user's own listings under a filter, those first whose status has changed last. */
export function fetchOwnArticles(sceneView: string, page: number): Thunk<Promise<true>> {
  const paymentType = paymentTypeFromView(sceneView)
  const payment = paymentType ? `&payment_type=${paymentType}` : ''
  return fetchPage({
    slice: 'articles',
    path: ['user'],
    page,
    address: `/api/v2/articles/mine?order=status_updated_desc&section=${sectionsFromView(sceneView).join(',')}${payment}`,
    type: 'OWN_ARTICLES_FETCH_SUCCESS',
    payload: (articles: ServerListing[]) => ({articles, sceneView}),
  })
}

/** Brings the list up to date as far as it has been loaded. Another filter begins it anew. */
export const reloadOwnArticles = (sceneView: string) =>
  reload(getOwnArticles, ({page}) => fetchOwnArticles(sceneView, page))

/** Loads what follows, or what could not be loaded. */
export const fetchMoreOwnArticles =
  (sceneView: string): Thunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const {isLoading, hasMore, page} = getOwnArticles(getState())
    if (!isLoading && hasMore && page) await dispatch(fetchOwnArticles(sceneView, page + 1))
  }
