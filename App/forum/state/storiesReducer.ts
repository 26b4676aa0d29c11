import {fromJS, List} from 'immutable'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer} from '@/core/store/createReducer'
import {placePage} from '@/core/store/pageOrder'
import {mergeReply} from '@/core/store/records'
import type {Action, Slice} from '@/core/store/types'
import {normaliseStory, type ServerStory} from './normaliseStory'

/** The feed's filter value for every category. */
export const ALL = 'all'

const initialState = fromJS({
  items: {},
  order: [],
  hasMore: false,
  hasLoaded: false,
  categories: {},
  filter: {category: ALL},
}) as unknown as Slice

function pageArrived(state: Slice, {payload, pagination}: Action<'STORIES_FETCH_SUCCESS'>) {
  const page = payload as ServerStory[]
  const ids = page.map(({id}) => id)
  return mergeReply(state, {items: Object.fromEntries(page.map((story) => [story.id, normaliseStory(story)]))})
    .set('order', placePage(state.get('order', List()) as List<number>, ids, pagination))
    .set('hasMore', page.length >= pagination.resultsPerPage)
    .set('hasLoaded', true)
}

export const storiesReducer = createReducer<Slice>(initialState, {
  [ACTION_TYPES.STORIES_INITIAL_FETCH_START]: (state) => state.set('order', List()).set('hasLoaded', false),
  [ACTION_TYPES.STORIES_FETCH_SUCCESS]: pageArrived,
  [ACTION_TYPES.CLEAN_CACHED_DATA]: () => initialState,
})
