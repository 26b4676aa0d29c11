/*
 * Keeps the signed-in user's record in the store as an Immutable structure. Records from the
 * service pass through normaliseAccount on their way in, while smaller actions adjust single paths
 * such as counters, the avatar preview or the points.
 */
import {fromJS, Map as ImmutableMap, List} from 'immutable'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer, keep} from '@/core/store/createReducer'
import {mergeReply, toSlice} from '@/core/store/records'
import type {Slice} from '@/core/store/types'
import {normaliseAccount} from './account'
import {adjustCount, conversationRead} from './unreadCounters'

const initialState = toSlice({current_avatar: {preview: []}})

const PREVIEW = ['current_avatar', 'preview']
const UNREAD_ACTIVITIES = ['unreadCounters', 'activities', 'unread']
const POINTS = ['activity', 'points', 'total']

/**
 * Stops at zero: 3 becomes 2, while 0 or a missing count gives 0.
 */
const oneLess = (state: Slice, path: readonly string[]) =>
  state.updateIn(path, (count) => Math.max(((count as number | undefined) ?? 0) - 1, 0))

export const accountReducer = createReducer<Slice>(initialState, {
  [ACTION_TYPES.ACCOUNT_UPDATE]: (state, {payload}) => mergeReply(state, normaliseAccount(payload)),
  // A log-in without a home removes the stored one, so that an earlier home does not linger.
  [ACTION_TYPES.ACCOUNT_LOGIN]: (state, {payload}) => {
    const home = payload.notifications?.home
    return home ? mergeReply(state, {notifications: {home}}) : state.deleteIn(['notifications', 'home'])
  },
  [ACTION_TYPES.SIGNUP_SUCCESS]: (state, {payload}) =>
    state.merge(fromJS(normaliseAccount(payload.user ?? {})) as Slice),
  // Preferences that are not in the payload keep their values.
  [ACTION_TYPES.ACCOUNT_PREFERENCES_UPDATE]: (state, {payload}) =>
    state.update('preferences', ImmutableMap(), (stored) => (stored as Slice).merge(payload)),
  [ACTION_TYPES.ACCOUNT_UNREAD_NOTIFICATION_COUNT]: (state, {payload}) =>
    adjustCount(state, payload.unreadCounters, payload.adjustBy),
  [ACTION_TYPES.CONVERSATION_READ]: conversationRead,
  [ACTION_TYPES.ACTIVITIES_MARK_SINGLE_READ]: (state) => oneLess(state, UNREAD_ACTIVITIES),
  [ACTION_TYPES.ACTIVITIES_MARK_ALL_READ]: (state) => state.setIn(UNREAD_ACTIVITIES, 0),
  // Replaces the whole entry under its method, the same key that normaliseAccount uses.
  [ACTION_TYPES.VERIFICATION_UPDATED]: (state, {payload}) =>
    state.setIn(['verifications', String(payload.method)], fromJS(payload)),
  [ACTION_TYPES.AVATAR_UPLOAD_START]: (state, {payload}) => state.setIn(PREVIEW, List([payload])),
  [ACTION_TYPES.AVATAR_UPLOAD_FAIL]: (state) => state.setIn(PREVIEW, List()),
  [ACTION_TYPES.AVATAR_UPLOAD_SUCCESS]: (state) => state.setIn(PREVIEW, List()),
  [ACTION_TYPES.HOUSE_ADS_FETCH_SUCCESS]: (state, {payload}) => state.set('houseAds', fromJS(payload)),
  [ACTION_TYPES.APP_OPEN_EVENT]: (state, {payload}) => state.set('appOpen', payload.count),
  [ACTION_TYPES.CHARTER_ACCEPTED]: (state, {payload}) =>
    state.update('events', List(), (events) => (events as List<unknown>).push(ImmutableMap({name: payload.event}))),
  // A total of 120 and a challenge worth 30 give 150; a missing total counts as 0.
  [ACTION_TYPES.CHALLENGE_COMPLETE_SUCCESS]: (state, {payload}) =>
    state.updateIn(POINTS, (total) => ((total as number | undefined) ?? 0) + payload.status.points),
  [ACTION_TYPES.CLEAN_CACHED_DATA]: keep,
  // Logging out drops everything, whereas clearing cached data keeps the account.
  [ACTION_TYPES.LOGOUT]: () => initialState,
})
