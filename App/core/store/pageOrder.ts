import {List} from 'immutable'

export interface Pagination {
  page: number
  resultsPerPage: number
}

/**
 * Puts the ids of a page at their places in a paged list. Earlier and later pages stay as they are;
 * an id that has moved between pages keeps its first place only, and gaps close.
 */
export function placePage(order: List<number>, ids: number[], {page, resultsPerPage}: Pagination): List<number> {
  const offset = (page - 1) * resultsPerPage
  const placed = order.withMutations((list) => ids.forEach((id, index) => void list.set(offset + index, id)))
  const unique = new Set(placed)
  unique.delete(undefined as never)
  // Building a long list anew takes longer than a frame, and mostly a page only adds to the end.
  return unique.size === placed.size ? placed : List(unique)
}
