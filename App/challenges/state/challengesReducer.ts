import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer} from '@/core/store/createReducer'
import {toSlice} from '@/core/store/records'
import type {Slice} from '@/core/store/types'

const initialState = toSlice({items: {}, users: {}, hasMore: false, showIntroduction: true})

export const challengesReducer = createReducer<Slice>(initialState, {
  [ACTION_TYPES.CLEAN_CACHED_DATA]: () => initialState,
})
