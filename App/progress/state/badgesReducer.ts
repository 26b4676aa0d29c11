/*
 * Keeps badge records in one shared table and lists of ids beside it, for the signed-in user and
 * for others by user id. Replies that bring whole badges go through storeBadges, while the paged
 * lists are left to pageArrived. Pages for the user's own list and for other people are first
 * checked against the current request, and a stale one leaves the state as it was.
 */
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {createReducer} from '@/core/store/createReducer'
import {isCurrent, pageArrived, pagedListHandlers} from '@/core/store/pagedList'
import {mergeReply, toSlice} from '@/core/store/records'
import type {Action, Slice} from '@/core/store/types'
import {cleanBadge, isEarned, type ServerBadge} from './badges'
import {newsHandlers} from './news'

const noIds = {order: [], hasMore: false}

const initialState = toSlice({
  items: {},
  users: {},
  news: {hasNewLevel: false, badgeIds: []},
  account: {earnedAchievable: noIds, achievable: noIds, hasEarned: false, total: 0, totalAchievable: 0},
})

/**
 * The check and the update of a page must use the same path, so it is written once.
 */
const OWN = ['account', 'earnedAchievable']

const storeBadges = (state: Slice, badges: readonly ServerBadge[]) =>
  state.set('items', mergeReply(state.get('items'), Object.fromEntries(badges.map((one) => [one.id, cleanBadge(one)]))))

function ownPage(state: Slice, {payload, pagination, request}: Action<'BADGE_USER_EARNED_ACHIEVABLE_LIST'>) {
  // The reply may be for somebody who has signed out since.
  if (!isCurrent(state, OWN, request)) return state
  const {badges, total, totalAchievable} = payload
  // Once true this stays true, even when a later page holds only unearned badges. It falls back
  // when the state is reset.
  const hasEarned = state.getIn(['account', 'hasEarned']) || badges.some((badge) => isEarned(cleanBadge(badge)))
  const ids = badges.map(({id}) => id)
  const stored = storeBadges(state, badges).mergeIn(['account'], {hasEarned, total, totalAchievable})
  // keepsLater lets a fresh first page leave the pages after it in place.
  return pageArrived(stored, OWN, {ids, pagination, request, keepsLater: true})
}

function userPage(state: Slice, {payload, pagination, request}: Action<'BADGES_USER_FETCH_SUCCESS'>) {
  // This reply brings only ids, so the records in items are not touched.
  const {userId, badgeIds: ids, total} = payload
  const path = ['users', String(userId)]
  if (!isCurrent(state, path, request)) return state
  // The total is set beside the page, because pageArrived is not given it.
  return pageArrived(state, path, {ids, pagination, request, keepsLater: true}).setIn([...path, 'total'], total)
}

export const badgesReducer = createReducer<Slice>(initialState, {
  ...pagedListHandlers('badges'),
  ...newsHandlers,
  [ACTION_TYPES.BADGE_FETCH_SUCCESS]: (state, {payload}) => storeBadges(state, [payload]),
  [ACTION_TYPES.BADGE_LIST_FETCH_SUCCESS]: (state, {payload}) => storeBadges(state, payload),
  [ACTION_TYPES.BADGE_USER_EARNED_ACHIEVABLE_LIST]: ownPage,
  // Without keepsLater, a new first page drops badges that have left the list.
  [ACTION_TYPES.BADGE_USER_ACHIEVABLE_LIST]: (state, {payload, pagination, request}) =>
    pageArrived(state, ['account', 'achievable'], {ids: payload, pagination, request}),
  [ACTION_TYPES.BADGES_USER_FETCH_SUCCESS]: userPage,
})
