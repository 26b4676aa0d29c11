import {fromJS} from 'immutable'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer} from '@/core/store/createReducer'
import type {Slice} from '@/core/store/types'

const initialState = fromJS({items: {}, users: {}, hasMore: false, showIntroduction: true}) as unknown as Slice

export const challengesReducer = createReducer<Slice>(initialState, {
  [ACTION_TYPES.CLEAN_CACHED_DATA]: () => initialState,
})
