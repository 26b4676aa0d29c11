/*
 * Keeps the activities in the store as entries by id plus a separate order. Arriving pages are
 * cleaned and merged in, and the read marks change entries in place within that structure.
 */
import type {List} from 'immutable'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer} from '@/core/store/createReducer'
import {pageArrived, pagedListHandlers} from '@/core/store/pagedList'
import {mergeReply, toSlice} from '@/core/store/records'
import type {Action, Slice} from '@/core/store/types'
import {cleanActivity} from './cleanActivity'

const initialState = toSlice({items: {}, order: [], hasMore: true})

function activitiesArrived(state: Slice, {payload, pagination, request}: Action<'ACTIVITIES_FETCH_SUCCESS'>) {
  const items = Object.fromEntries(payload.map((record) => [record.id, cleanActivity(record)]))
  // The ids are passed separately because an object lists whole-number keys in ascending order:
  // records 8, 3 would come back as 3, 8.
  return pageArrived(mergeReply(state, {items}), [], {ids: payload.map(({id}) => id), pagination, request})
}

/**
 * The keys of `items` are strings, and an Immutable map tells 7 from "7".
 */
const read = (state: Slice, id: number) => state.setIn(['items', String(id), 'read'], true)

/**
 * Marks ids up to and including `id`: with 3, 8, 5 in the list and 5 given, 8 stays unread.
 */
const allRead = (state: Slice, {payload: {id = 0}}: Action<'ACTIVITIES_MARK_ALL_READ'>) =>
  (state.get('order') as List<number>).filter((one) => one <= id).reduce(read, state)

export const activitiesReducer = createReducer<Slice>(initialState, {
  [ACTION_TYPES.ACTIVITIES_FETCH_SUCCESS]: activitiesArrived,
  ...pagedListHandlers('activities'),
  [ACTION_TYPES.ACTIVITIES_MARK_SINGLE_READ]: (state, {payload}) => read(state, payload.id),
  [ACTION_TYPES.ACTIVITIES_MARK_ALL_READ]: allRead,
})
