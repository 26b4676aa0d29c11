import {List} from 'immutable'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer} from '@/core/store/createReducer'
import {pageArrived, pagedListHandlers} from '@/core/store/pagedList'
import {mergeReply, toSlice} from '@/core/store/records'
import type {Action, Slice} from '@/core/store/types'
import {normaliseStory} from './normaliseStory'
import {ALL} from './stories'

const initialState = toSlice({
  items: {},
  order: [],
  hasMore: false,
  hasLoaded: false,
  categories: {},
  filter: {category: ALL},
})

function storiesArrived(state: Slice, {payload, pagination, request}: Action<'STORIES_FETCH_SUCCESS'>) {
  const items = Object.fromEntries(payload.map((story) => [story.id, normaliseStory(story)]))
  return pageArrived(mergeReply(state, {items}), [], {ids: payload.map(({id}) => id), pagination, request})
}

export const storiesReducer = createReducer<Slice>(initialState, {
  [ACTION_TYPES.STORIES_INITIAL_FETCH_START]: (state) => state.set('order', List()).set('hasLoaded', false),
  [ACTION_TYPES.STORIES_FETCH_SUCCESS]: storiesArrived,
  ...pagedListHandlers('stories'),
  [ACTION_TYPES.CLEAN_CACHED_DATA]: () => initialState,
})
