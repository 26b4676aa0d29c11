/*
 * Fetches one page of somebody's listings through the shared page loader, which puts them in the
 * users slice. The user decides both the address and the path of the list, and the payload repeats
 * user and filter beside the articles.
 */
import {fetchPage} from '@/core/api/fetchPage'
import {PAGINATION} from '@/core/api/pagination'
import type {Thunk} from '@/core/store/types'
import {paymentTypeFromView, sectionsFromView} from '@/discovery/state/views'
import type {ServerListing} from '@/listing/state/normaliseArticle'
import {articleListPath} from './users'

function addressOf(userId: number, sceneView: string) {
  const sections = sectionsFromView(sceneView)
  const paymentType = paymentTypeFromView(sceneView)
  // A filter without sections or without a payment type leaves that parameter out instead of
  // sending it empty. Sections travel as one value joined by commas, which URLSearchParams encodes
  // as %2C.
  const query = new URLSearchParams({
    ...(sections.length > 0 && {section: sections.join(',')}),
    ...(paymentType && {payment_type: paymentType}),
  })
  return `/api/v2/users/${userId}/articles?${query}`
}

/** Loads what somebody has listed, under one of the filters of their profile. */
export const fetchUserArticles = (
  userId: number,
  sceneView: string,
  page: number = PAGINATION.INITIAL_PAGE,
  resultsPerPage: number = PAGINATION.RESULTS_PER_PAGE,
): Thunk<Promise<true>> =>
  fetchPage({
    slice: 'users',
    path: articleListPath(userId),
    page,
    resultsPerPage,
    address: addressOf(userId, sceneView),
    type: 'USER_ARTICLES_FETCH_SUCCESS',
    payload: (articles: ServerListing[]) => ({articles, userId, sceneView}),
  })
