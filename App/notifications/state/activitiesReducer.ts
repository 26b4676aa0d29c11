import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer} from '@/core/store/createReducer'
import {pageArrived, pagedListHandlers} from '@/core/store/pagedList'
import {mergeReply, toSlice} from '@/core/store/records'
import type {Action, Slice} from '@/core/store/types'
import {cleanActivity} from './cleanActivity'

const initialState = toSlice({items: {}, order: [], hasMore: true})

function activitiesArrived(state: Slice, {payload, pagination, request}: Action<'ACTIVITIES_FETCH_SUCCESS'>) {
  const items = Object.fromEntries(payload.map((record) => [record.id, cleanActivity(record)]))
  return pageArrived(mergeReply(state, {items}), [], {ids: payload.map(({id}) => id), pagination, request})
}

export const activitiesReducer = createReducer<Slice>(initialState, {
  [ACTION_TYPES.ACTIVITIES_FETCH_SUCCESS]: activitiesArrived,
  ...pagedListHandlers('activities'),
  [ACTION_TYPES.CLEAN_CACHED_DATA]: () => initialState,
})
