export const PAGINATION = {
  INDEX_PAGE: 0,
  INITIAL_PAGE: 1,
  RESULTS_PER_PAGE: 25,
  RESULTS_PER_PAGE_SMALL: 15,
  RESULTS_PER_PAGE_TINY: 5,
  RESULTS_PER_PAGE_MAX: 50,
  MAP_RESULTS: 75,
  /** Rows that a long list draws before it scrolls. */
  INITIAL_RENDER_RESULTS: 7,
} as const

/** The paging part of a list request's query. */
export const pageQuery = (page: number, resultsPerPage: number) => `page=${page}&per_page=${resultsPerPage}`

export const RESPONSE_HEADERS = {
  TOTAL_COUNT_HEADER: 'x-total-count',
  TOTAL_COMMENT_COUNT: 'x-comment-count',
  TOTAL_BADGE_COUNT: 'x-badge-count',
  ACHIEVABLE_BADGE_COUNT: 'x-badge-achievable-count',
  COLLECTION_SLOTS: 'x-collection-slots',
  VOLUNTEER_AD: 'x-volunteer-ad',
  /** Sent with the app-open call. */
  CLIENT_IDENTIFIER: 'X-Client-Identifier',
} as const
