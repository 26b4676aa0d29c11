import {fromJS, Map as ImmutableMap} from 'immutable'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer} from '@/core/store/createReducer'
import type {Slice} from '@/core/store/types'

export const initialState: Slice = ImmutableMap({userId: null, dynamicLinkAttributes: ImmutableMap()})

export const trackingReducer = createReducer<Slice>(initialState, {
  [ACTION_TYPES.APP_DYNAMIC_LINK_OPEN]: (state, {payload}) => state.set('dynamicLinkAttributes', fromJS(payload)),
  [ACTION_TYPES.LOGOUT]: () => initialState,
})
