import {fromJS, List} from 'immutable'
import {PAGINATION} from '@/core/api/pagination'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer} from '@/core/store/createReducer'
import {placePage} from '@/core/store/pageOrder'
import {mergeReply} from '@/core/store/records'
import type {Action, Slice} from '@/core/store/types'
import {cleanActivity, type ServerActivity} from './cleanActivity'

const initialState = fromJS({items: {}, order: [], hasMore: true}) as unknown as Slice

function pageArrived(state: Slice, {payload, pagination}: Action<'ACTIVITIES_FETCH_SUCCESS'>) {
  const page = payload as ServerActivity[]
  const ids = page.map(({id}) => id)
  // The first page starts the stream afresh.
  const order = pagination.page === PAGINATION.INITIAL_PAGE ? List<number>() : (state.get('order') as List<number>)
  return mergeReply(state, {items: Object.fromEntries(page.map((record) => [record.id, cleanActivity(record)]))})
    .set('order', placePage(order, ids, pagination))
    .set('hasMore', page.length >= pagination.resultsPerPage)
}

export const activitiesReducer = createReducer<Slice>(initialState, {
  [ACTION_TYPES.ACTIVITIES_FETCH_SUCCESS]: pageArrived,
  [ACTION_TYPES.CLEAN_CACHED_DATA]: () => initialState,
})
