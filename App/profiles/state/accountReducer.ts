import {Map as ImmutableMap} from 'immutable'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer} from '@/core/store/createReducer'
import {mergeReply} from '@/core/store/records'
import type {Slice} from '@/core/store/types'

const initialState: Slice = ImmutableMap()

export const accountReducer = createReducer<Slice>(initialState, {
  [ACTION_TYPES.ACCOUNT_UNREAD_NOTIFICATION_COUNT]: (state, {payload}) =>
    mergeReply(state, {unreadCounters: payload.unreadCounters}),
  [ACTION_TYPES.ACCOUNT_PREFERENCES_UPDATE]: (state, {payload}) => mergeReply(state, {preferences: payload}),
  [ACTION_TYPES.APP_OPEN_EVENT]: (state, {payload}) => state.set('appOpen', payload.count),
  [ACTION_TYPES.LOGOUT]: () => initialState,
})
