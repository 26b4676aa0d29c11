/*
 * Tells from the counters in the account whether conversations or activities are unread. Missing
 * counters mean that nothing is.
 */
import type {RootState} from '@/core/store/types'
import {readAccount} from '@/profiles/state/account'

const counters = (state: RootState) => readAccount(state, 'unreadCounters')

export const hasUnreadConversations = (state: RootState) => !!counters(state)?.conversations?.unread
export const hasUnreadActivity = (state: RootState) => (counters(state)?.activities?.unread ?? 0) > 0
