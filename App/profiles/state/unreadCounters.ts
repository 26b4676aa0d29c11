import {fromJS} from 'immutable'
import type {Slice} from '@/core/store/types'
import type {UnreadCounters} from './account'

export const unreadConversationCountersPath = ['unreadCounters', 'conversations', 'unread'] as const
export const unreadCounterAdjustmentPath = ['unreadCounters', 'conversations', 'adjustIncomingCountBy'] as const

/** A message arrived while the app was open. */
export const INCREASE_COUNT_BY_ONE = 1
/** A thread was read. */
export const REDUCE_COUNT_BY_ONE = -1

const adjust = (account: Slice, by: number, unread: number) =>
  account.setIn(unreadCounterAdjustmentPath, by).setIn(unreadConversationCountersPath, unread)

const unreadIn = (account: Slice) => (account.getIn(unreadConversationCountersPath) as number | undefined) ?? 0

/** The service hears of it only when the messages are loaded, so counts that are on their way still include it. */
export function conversationRead(account: Slice): Slice {
  const unread = unreadIn(account)
  return unread > 0 ? adjust(account, REDUCE_COUNT_BY_ONE, unread - 1) : account
}

/**
 * Takes the service's counts without undoing a change that the app has just made itself: the service may not know of
 * it yet. Such a change holds against one reply at most.
 */
export function adjustCount(account: Slice, incoming: UnreadCounters, adjustBy?: number): Slice {
  const current = unreadIn(account)
  if (adjustBy === REDUCE_COUNT_BY_ONE) return adjust(account, adjustBy, Math.max(current - 1, 0))
  if (adjustBy === INCREASE_COUNT_BY_ONE && current === 0) return adjust(account, adjustBy, 1)

  const pending = account.getIn(unreadCounterAdjustmentPath) as number | undefined
  const difference = Math.abs(current - (incoming.conversations?.unread ?? 0))
  const isBehind = Boolean(pending) && Math.abs(pending ?? 0) === difference
  const counters = isBehind ? {...incoming, conversations: {...incoming.conversations, unread: current}} : incoming
  return account.set('unreadCounters', fromJS(counters))
}
