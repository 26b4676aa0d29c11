import {Map as ImmutableMap} from 'immutable'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer} from '@/core/store/createReducer'
import type {Slice} from '@/core/store/types'

const initialState: Slice = ImmutableMap()

/** The listing form. */
export const articleFormReducer = createReducer<Slice>(initialState, {
  [ACTION_TYPES.CLEAN_CACHED_DATA]: () => initialState,
})
