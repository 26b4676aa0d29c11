import {plain} from '@/core/store/records'
import type {RootState} from '@/core/store/types'
import type {Account} from '@/profiles/state/account'

const counters = (state: RootState) => plain<Account>(state.account).unreadCounters

export const hasUnreadConversations = (state: RootState) => !!counters(state)?.conversations?.unread
export const hasUnreadActivity = (state: RootState) => (counters(state)?.activities?.unread ?? 0) > 0
