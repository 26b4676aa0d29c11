import {List} from 'immutable'

export interface Pagination {
  page: number
  resultsPerPage: number
}

/**
 * Puts the ids of a page at their places in a paged list. Earlier and later pages stay as they are;
 * an id that has moved between pages keeps its first place only, and gaps close.
 */
export function placePage(
  order: List<number>,
  ids: readonly number[],
  {page, resultsPerPage}: Pagination,
): List<number> {
  const offset = (page - 1) * resultsPerPage
  const added = new Set(ids)
  // Mostly a page only adds to the end, and building a long list anew would take longer than a frame.
  if (offset >= order.size && !order.some((id) => added.has(id))) return order.concat(added)
  const placed = order.withMutations((list) => ids.forEach((id, index) => void list.set(offset + index, id)))
  return List(placed.filter((id) => id !== undefined).toOrderedSet())
}
