/*
 * Takes a paged list through its asked, arrived and failed steps, with pages of two ids in a slice
 * that holds one list. Each request number is worked out from the state at hand and must be handed
 * on to the reply, for a reply with another number is not written.
 */
import {fromJS} from 'immutable'
import {pageArrived, pageAsked, pageFailed, requestFor} from './pagedList'
import {plain} from './records'
import type {Slice} from './types'

const empty = fromJS({things: {order: [], hasMore: true}}) as unknown as Slice
const path = ['things']
const pagination = (page: number) => ({page, resultsPerPage: 2})

const ask = (state: Slice, page: number) => {
  const request = requestFor(state, path, page)
  return {request, state: pageAsked(state, path, {page, request})}
}
const load = (state: Slice, page: number, ids: number[], keepsLater = false) => {
  const asked = ask(state, page)
  return pageArrived(asked.state, path, {ids, pagination: pagination(page), request: asked.request, keepsLater})
}
const list = (state: Slice) => plain(state.get('things'))

test('a page that failed is still the one to ask for', () => {
  const first = load(empty, 1, [1, 2])
  const {state, request} = ask(first, 2)
  expect(list(pageFailed(state, path, request))).toMatchObject({
    order: [1, 2],
    page: 1,
    asked: {page: 2},
    hasFailed: true,
    isLoading: false,
  })
})

test('replies to an older question, and to none, change nothing', () => {
  const {state, request} = ask(load(empty, 1, [1, 2]), 2)
  // Page 2 shares the number of the first page, while asking for page 1 again raises it, so the
  // late reply no longer matches.
  const newer = ask(state, 1).state
  const late = {ids: [3, 4], pagination: pagination(2), request}
  expect(pageArrived(newer, path, late)).toBe(newer)
  expect(pageFailed(newer, path, request)).toBe(newer)
  // A reply without a number is refused, even though the untouched list has none either.
  expect(pageArrived(empty, path, {ids: [3], pagination: pagination(1)})).toBe(empty)
})

test('a first page starts afresh, unless the later ones are kept', () => {
  // Page 2 brings one id where two fit, so hasMore is false from here on.
  const long = load(load(empty, 1, [1, 2]), 2, [3])
  expect(list(load(long, 1, [9, 1]))).toMatchObject({order: [9, 1], page: 1, hasMore: true})
  // Offset 0 puts 9 and 1 over 1 and 2. The 3 stays, and so do the page and the end already known.
  expect(list(load(long, 1, [9, 1], true))).toMatchObject({order: [9, 1, 3], page: 2, hasMore: false})
})
