/*
 * Keeps the feed, its posts with their comments, the categories, the chosen filter and unsent
 * drafts in one immutable slice. A post lies once in `items`, under its id as a string, while
 * `order` holds the numeric ids that make up the feed. A page of the feed and a single fetch both
 * pass through `normaliseStory` and are merged into the same records. The handlers are grouped by
 * post, comment and category, then spread into one table, where the later group would win if two
 * named the same action.
 */
import {fromJS, List} from 'immutable'
import {PAGINATION} from '@/core/api/pagination'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer} from '@/core/store/createReducer'
import {LOADED, LOADING, NOT_FOUND, NOT_LOADED} from '@/core/store/loadStatus'
import {pageArrived, pagedListHandlers} from '@/core/store/pagedList'
import {mergeReply, toSlice} from '@/core/store/records'
import type {Action, Handlers, Slice} from '@/core/store/types'
import {cleanComment, likesAfter, normaliseComments, normaliseStory, type ServerCategory} from './normaliseStory'
import {ALL} from './stories'

const initialState = toSlice({
  items: {},
  order: [],
  hasMore: false,
  hasLoaded: false,
  categories: {},
  filter: {category: ALL},
  drafts: {},
})

const FEED_PAGE = PAGINATION.RESULTS_PER_PAGE_SMALL

/**
 * Immutable maps tell 5 from '5', and records made from plain objects have string keys. A path
 * with the bare number would miss the record and start a second one beside it.
 */
const storyPath = (id: number) => ['items', String(id)]
const categoryPath = (id: number) => ['categories', String(id)]
const commentPath = (storyId: number, id: number) => [...storyPath(storyId), 'comments', String(id)]

function storiesArrived(state: Slice, {payload, pagination, request}: Action<'STORIES_FETCH_SUCCESS'>) {
  const items = Object.fromEntries(payload.map((story) => [story.id, normaliseStory(story)]))
  // Objects list integer-like keys in ascending order, so `items` can't carry the order of the
  // feed: for a reply of 9, 4 it lists 4, 9. The `ids` keep 9, 4.
  return pageArrived(mergeReply(state, {items}), [], {ids: payload.map(({id}) => id), pagination, request})
}

function removeStory(state: Slice, id: number) {
  const order = state.get('order') as List<number>
  const removed = state.deleteIn(storyPath(id))
  // A post that was opened on its own need not be in the feed. Then only its record goes, and
  // order and page stay as they are.
  if (!order.includes(id)) return removed
  const left = order.filter((one) => one !== id)
  // What follows has moved up on the service, so a page that is no longer full is asked for again.
  const page = Math.min((state.get('page') as number | undefined) ?? 0, Math.floor(left.size / FEED_PAGE))
  // The page can only stay or go down, and a missing one counts as 0. With 10 posts to a page,
  // removing one of 20 on page 2 leaves 19, so min(2, 1) gives page 1.
  return removed.set('order', left).set('page', page)
}

const storyHandlers: Handlers<Slice> = {
  [ACTION_TYPES.STORY_FETCH_START]: (state, {payload: {id}}) => state.mergeIn(storyPath(id), {loadStatus: LOADING}),
  [ACTION_TYPES.STORY_FETCH_SUCCESS]: (state, {payload}) =>
    mergeReply(state, {items: {[payload.id]: normaliseStory(payload)}}),
  // Only the status is merged, here as at the start of a fetch, so a post that is already held
  // keeps its content when a newer version fails to arrive.
  STORY_FETCH_FAILED: (state, {payload: {id, loadStatus = NOT_LOADED}}) => state.mergeIn(storyPath(id), {loadStatus}),
  [ACTION_TYPES.STORY_NOT_FOUND]: (state, {payload}) => removeStory(state, payload.id),
  [ACTION_TYPES.STORY_DELETE_SUCCESS]: (state, {payload: id}) => removeStory(state, id),
  [ACTION_TYPES.STORY_TOGGLE_LIKE_SUCCESS]: (state, {payload: {id, data}}) =>
    state.setIn([...storyPath(id), 'likes'], fromJS(likesAfter(data))),
}

function commentsArrived(state: Slice, {payload, pagination}: Action<'STORIES_COMMENTS_FETCH_SUCCESS'>) {
  const {id, comments, total} = payload
  const {resultsPerPage} = pagination
  // More comments are offered only when both tests hold. At 10 per page, 10 out of 12 leaves more,
  // 2 out of 12 ends the list, and so does 10 out of 10.
  const story = {
    comments: normaliseComments(comments),
    commentCount: total,
    hasMoreComments: total > resultsPerPage && comments.length >= resultsPerPage,
    hasLoadedComments: true,
  }
  return mergeReply(state, {items: {[id]: story}})
}

const commentHandlers: Handlers<Slice> = {
  [ACTION_TYPES.STORIES_COMMENTS_FETCH_SUCCESS]: commentsArrived,
  [ACTION_TYPES.STORY_COMMENT_CREATE_SUCCESS]: (state, {payload}) =>
    mergeReply(state, {items: {[payload.story_id]: {comments: normaliseComments([payload])}}}),
  // Sets the whole comment instead of merging it, so no field of the former version lingers.
  [ACTION_TYPES.STORY_COMMENT_EDIT_SUCCESS]: (state, {payload}) =>
    state.setIn(commentPath(payload.story_id, payload.id), fromJS(cleanComment(payload))),
  // An empty string is stored like any other draft; only `undefined` removes the entry.
  STORY_COMMENT_DRAFTED: (state, {payload: {place, text}}) =>
    text === undefined ? state.deleteIn(['drafts', place]) : state.setIn(['drafts', place], text),
  [ACTION_TYPES.STORY_COMMENT_TOGGLE_LIKE_SUCCESS]: (state, {payload: {storyId, commentId, data}}) =>
    state.setIn([...commentPath(storyId, commentId), 'likes'], fromJS(likesAfter(data))),
}

const loaded = (categories: readonly ServerCategory[]) =>
  Object.fromEntries(categories.map((category) => [category.id, {...category, loadStatus: LOADED}]))

const categoryArrived = (state: Slice, {payload}: {payload: ServerCategory}) =>
  mergeReply(state, {categories: loaded([payload])})
const categoryMissing = (state: Slice, {payload: {id}}: {payload: {id: number}}) =>
  state.mergeIn(categoryPath(id), {id, loadStatus: NOT_FOUND})

const categoryHandlers: Handlers<Slice> = {
  // The full list replaces the map, so categories that it lacks disappear, whereas a category
  // fetched singly joins those already held.
  [ACTION_TYPES.STORIES_CATEGORIES_FETCH_SUCCESS]: (state, {payload}) =>
    state.set('categories', fromJS(loaded(payload))),
  [ACTION_TYPES.STORIES_CATEGORY_FETCH_SUCCESS]: categoryArrived,
  [ACTION_TYPES.STORIES_CATEGORY_FETCH_FAIL]: categoryMissing,
  [ACTION_TYPES.STORY_CATEGORY_FETCH_START]: (state, {payload: {id}}) =>
    state.mergeIn(categoryPath(id), {id, loadStatus: LOADING}),
  [ACTION_TYPES.STORY_CATEGORY_FETCH_SUCCESS]: categoryArrived,
  STORY_CATEGORY_FETCH_FAILED: (state, {payload: {id, loadStatus = NOT_LOADED}}) =>
    state.mergeIn(categoryPath(id), {loadStatus}),
  [ACTION_TYPES.STORY_CATEGORY_NOT_FOUND]: categoryMissing,
  [ACTION_TYPES.STORIES_SUBSCRIPTIONS_FETCH_SUCCESS]: (state, {payload}) =>
    state.set(
      'subscriptions',
      fromJS(payload.map(({id, category_id, status}) => ({id, categoryId: category_id, status}))),
    ),
  [ACTION_TYPES.STORIES_CATEGORY_FILTER]: (state, {payload: {id}}) => state.setIn(['filter', 'category'], id),
}

export const storiesReducer = createReducer<Slice>(initialState, {
  // The records in `items` stay, so a post that is open keeps its content while the feed starts
  // over.
  [ACTION_TYPES.STORIES_INITIAL_FETCH_START]: (state) => state.set('order', List()).set('hasLoaded', false),
  [ACTION_TYPES.STORIES_FETCH_SUCCESS]: storiesArrived,
  ...pagedListHandlers('stories'),
  ...storyHandlers,
  ...commentHandlers,
  ...categoryHandlers,
})
